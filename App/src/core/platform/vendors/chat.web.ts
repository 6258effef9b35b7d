import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import type { chat as native } from './chat';

/** A browser has no chat screens of its own: the help centre's page takes their place, and asks who the user is. */
const openPage = () =>
  navigate('GENERIC_WEBVIEW', {
    webURL: `${calculatedENV('HELP_CENTRE_ORIGIN')}/chat`,
    articleTitle: 'Chat with us',
    disablePointerEvents: false,
  });

export const chat: typeof native = {
  start: openPage,
  converse: openPage,
  resume: openPage,
  forget: () => {},
};
