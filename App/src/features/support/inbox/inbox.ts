import { Platform } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { engagement, type InboxMessage } from '@/core/platform/vendors/engagement';
import { own, recordsIn } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { withoutNull } from '@/core/withoutNull';
import { forThisUser } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { newest } from '@/sdui/kit/newest';

export interface ReceivedMessage {
  /** The account of the engagement service that has the message. Each asset class has its own. */
  account: string;
  id: string;
  isRead: boolean;
  /** Seconds since 1970; 0 when the service does not tell. */
  at: number;
  title: string;
  words: string;
  link: string;
  /** Up to two. */
  buttons: readonly { label: string; link: string }[];
}

const isApple = Platform.OS === 'ios';

const linkIn = (links: Readonly<Record<string, { text?: string }>> = {}) =>
  own(links, isApple ? 'ios' : 'android')?.text ?? '';

export function readMessage({ id, _id, isRead, msg }: InboxMessage, account: string): ReceivedMessage {
  const { title, message, action } = msg?.content?.[0] ?? {};
  const links = (action?.links ?? []).filter(Boolean);
  return {
    account,
    id: (isApple && _id) || id,
    isRead: isRead === true,
    at: Number(String(id).split('_')[1]) || 0,
    title: title?.text ?? '',
    words: message?.text ?? '',
    link: linkIn(action?.url),
    buttons: links.slice(0, 2).map(({ text = '', url }) => ({ label: text, link: linkIn(url) })),
  };
}

async function messagesOf(account: string) {
  const messages = await engagement.inbox(account);
  return (
    withoutNull(recordsIn<InboxMessage>(messages))
      .map((message) => readMessage(message, account))
      // what the user cannot see must not count as unread
      .filter(({ title, words }) => title && words)
  );
}

/** The accounts that know who the user is. That of Indian shares only knows the device, and has no messages for them. */
const accounts = () =>
  [calculatedENV('CRYPTO_CLEVERTAP_ID'), calculatedENV('MF_CLEVERTAP_ID')].filter(Boolean);

/**
 * The messages of all accounts, newest first; it fails only when none of them answers. All pages learn whether there is
 * one that the user has not read.
 */
export const readInbox = () =>
  newest('inbox', async (signal): Promise<readonly ReceivedMessage[]> => {
    const answers = await forThisUser()(Promise.allSettled(accounts().map(messagesOf)));
    const failures = answers.filter((answer) => answer.status === 'rejected');
    if (failures[0] && failures.length === answers.length) throw failures[0].reason;
    for (const { reason } of failures) handleError(reason);
    const messages = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
    const hasUnread = messages.some(({ isRead }) => !isRead);
    // an account that does not answer may have some, too
    if (!signal.aborted && (hasUnread || !failures.length)) setEntries({ isNewNotification: hasUnread });
    return messages.sort((a, b) => b.at - a.at);
  });

/** Fails when any of them could not be marked, and only after all have been tried. */
export async function markRead(messages: readonly ReceivedMessage[]) {
  const ends = await Promise.allSettled(messages.map(({ account, id }) => engagement.markRead(account, id)));
  for (const end of ends) if (end.status === 'rejected') throw end.reason;
}
