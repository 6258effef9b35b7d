import { NativeModules, Platform } from 'react-native';

/** The service that keeps conversations, as the backend names it. */
export interface ChatService {
  apiUrl?: string;
  orgId?: string;
  name?: string;
}
export interface ChatUser {
  email?: string;
  full_name?: string;
  user_uuid?: string;
  phone_number?: string;
}

function moduleNamed(name: string) {
  const found = NativeModules[name];
  if (!found) throw new Error(`the app was built without ${name}`);
  return found;
}
const isApple = Platform.OS === 'ios';

/**
 * Chats with the support, on screens that the app's native side brings. There are two services: one begins a new chat
 * each time, the other keeps one conversation with each user.
 */
export const chat = {
  /** Opens a new chat. The last token tells who the user is. */
  start: (channelKey: string, pushToken: string, chatToken: string): void =>
    moduleNamed('ZendeskModule').initialize(channelKey, pushToken, chatToken),
  /** For sign-out, and before a new chat: forgets who the user was. */
  forget: (): void => NativeModules.ZendeskModule?.logout(),
  /** Opens the user's conversation, which begins with the first use of its id. */
  converse({ apiUrl, orgId, name }: ChatService, id: string, user: ChatUser): void {
    const all = [apiUrl, orgId, name, id, user.email, user.full_name, user.user_uuid];
    if (isApple) moduleNamed('SalesforceChatModule').initialiseChatSDK(...all);
    else moduleNamed('SalesforceMessagingModule').openConversationActivity(...all, user.phone_number);
  },
  /** Opens a conversation that has news. */
  resume(id: string): void {
    if (isApple) moduleNamed('SalesforceChatModule').resumeChat(id);
    else moduleNamed('SalesforceMessagingModule').openChatFromNotification(id);
  },
};
