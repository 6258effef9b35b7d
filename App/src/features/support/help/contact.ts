import { Platform } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { askForCamera } from '@/core/platform/camera';
import { newId } from '@/core/platform/newId';
import { chat } from '@/core/platform/vendors/chat';
import { isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { attempt } from '@/core/telemetry/attempt';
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
  /** Opens a chat. Otherwise the form for a ticket opens. */
  isChat?: boolean;
  /** Uses the chat service that keeps one conversation with each user. */
  isSalesforce?: boolean;
  /** The address of the form for a ticket. */
  webURL?: string;
  /** The asset class that the question is about. Without it, that of the last help page counts. */
  assetType?: string;
}

const isApple = Platform.OS === 'ios';

/** The key of the support channel: there are separate ones for stocks and for premium users. */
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

/** Prepares a chat, and returns the function that opens it. */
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
  const id = Storage.getItem(CONVERSATION) ?? newId();
  Storage.setItem(CONVERSATION, id);
  return () => chat.converse(service, id, store.getState().user.userInfo);
}

async function openChat({ isSalesforce, assetType }: ContactParams) {
  // a stranger who holds a locked phone could go on with the owner's conversation
  if (!authState().access_token) {
    showErrorToast({ message: 'To chat with us, sign in first.' });
    return;
  }
  const screen = thisScreen();
  const service = isSalesforce ? 'salesforce' : 'zendesk';
  let message: string | undefined;
  try {
    const open = await (isSalesforce
      ? prepareConversation()
      : prepareChat(assetType || store.getState().support.assetType));
    if (!screen.isInFront()) return;
    // another try would not help
    message = 'The chat is not available on this device. Please write to us instead.';
    open();
    commonlog(`open ${service} chat initialize`);
  } catch (error) {
    if (isOver(error)) return;
    handleError(error);
    commonlog(`open ${service} chat error`, { error: String(error) });
    if (screen.isInFront()) showErrorToast({ type: 'error', message, showIcon: true });
  }
}

/** Opens the form for a ticket, to which the user may add pictures. The web view fills in who they are. */
async function openTicket({ webURL }: ContactParams) {
  const screen = thisScreen();
  await attempt(askForCamera);
  if (!screen.isInFront()) return;
  navigate('GENERIC_WEBVIEW', {
    webURL: webURL || `${calculatedENV('TICKET_PORTAL_URL')}/s/mobile-support`,
    articleTitle: 'Create Ticket',
    isSupportTicket: true,
    disablePointerEvents: false,
  });
}

/** Lets the user chat with the support, or write to it. */
export const openZendeskChat: Action<ContactParams> = ({ params }) => {
  put('support', { isBottomSheetVissible: false });
  return params.isChat ? openChat(params) : openTicket(params);
};
