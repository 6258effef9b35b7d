import { Platform } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { chat } from '@/core/platform/vendors/chat';
import { isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { handleError, isOver } from '@/core/telemetry/errors';
import { commonlog } from '@/core/telemetry/log';
import { GET_CHAT_SUPPORT, GET_USER_INFO, GET_ZENCHAT_TOKEN } from '@/data/catalogue/support';
import { ask } from '@/data/graphql/ask';
import { authState } from '@/data/session/session';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { showErrorToast } from '@/design-system/sheets/messages';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface ContactParams {
  /** Otherwise the user writes a ticket. */
  isChat?: boolean;
  /** In the service that keeps one conversation with each user. */
  isSalesforce?: boolean;
  /** The form of the ticket. */
  webURL?: string;
  /** What the user asks about; without it, what the help page is about from which they come. */
  assetType?: string;
}

const isApple = Platform.OS === 'ios';

/** Agents are divided by what they know, and by whom they serve. */
export function channelKeyIn(keys: unknown, isForStocks: boolean, isPremium: boolean): string {
  const kind = isForStocks ? 'stocks' : isPremium ? 'premium' : 'other';
  const names = isApple
    ? { stocks: 'usStocksIOSUserKey', premium: 'iosPremiumUserKey', other: 'iosUserKey' }
    : { stocks: 'usStocksUserKey', premium: 'androidPremiumUserKey', other: 'androidUserKey' };
  const key = readPath(keys, names[kind]);
  return typeof key === 'string' && key
    ? key
    : calculatedENV(isApple ? 'ZENDESK_IOS_KEY' : 'ZENDESK_ANDROID_KEY');
}

/** Answers with what opens the chat. */
async function prepareChat(assetType: string) {
  chat.forget();
  const isPremium = readPath(await ask(GET_USER_INFO), 'is_premium_user') === true;
  const answer = await ask(GET_ZENCHAT_TOKEN);
  const key = channelKeyIn(readPath(answer, 'keyData'), assetType === 'us-stocks', isPremium);
  const token = String(readPath(answer, 'data.tokenString') ?? '');
  return () => chat.start(key, authState().fcmToken, token);
}

export const CONVERSATION = 'conversationId';

async function prepareConversation() {
  const service = readPath(await ask(GET_CHAT_SUPPORT, {}, { isCached: true }), 'keyData');
  if (!isRecord(service)) throw new Error('the backend does not tell where conversations are kept');
  const id = Storage.getItem(CONVERSATION) ?? chat.newId();
  Storage.setItem(CONVERSATION, id);
  return () => chat.converse(service, id, store.getState().user.userInfo);
}

async function openChat({ isSalesforce, assetType }: ContactParams) {
  // whoever holds a locked phone would go on with the conversation of its owner
  if (!authState().access_token) {
    showErrorToast({ message: 'To chat with us, sign in first.' });
    return;
  }
  const screen = thisScreen();
  const service = isSalesforce ? 'salesforce' : 'zendesk';
  try {
    const open = await (isSalesforce
      ? prepareConversation()
      : prepareChat(assetType || store.getState().support.assetType));
    if (!screen.isInFront()) return;
    open();
    commonlog(`open ${service} chat initialize`);
  } catch (error) {
    if (isOver(error)) return;
    handleError(error);
    commonlog(`open ${service} chat error`, { error: String(error) });
    if (screen.isInFront()) showErrorToast({ type: 'error', showIcon: true });
  }
}

/** The form fills in by itself who the user is. */
const openTicket = ({ webURL }: ContactParams) =>
  navigate('GENERIC_WEBVIEW', {
    webURL: webURL || `${calculatedENV('TICKET_PORTAL_URL')}/s/mobile-support`,
    articleTitle: 'Create Ticket',
    isSupportTicket: true,
    disablePointerEvents: false,
  });

/** Lets the user chat with the support, or write to it. */
export const openZendeskChat: Action<ContactParams> = ({ params }) => {
  put('support', { isBottomSheetVissible: false });
  return params.isChat ? openChat(params) : openTicket(params);
};
