import type { Told } from '@/core/layout';
import { pageAddress } from '@/core/platform/reload';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { letGo } from '@/data/graphql/send';
import { onSession } from '@/data/session/events';
import type { ThisScreen } from './thisScreen';

export const orderSent: Told = {
  title: 'Your last order was sent',
  words: 'Please check your orders before you place another one.',
  look: { title: 'Go to Orders', page: 'ORDERS', params: { activeTab: 'open' } },
};

export const requestSent: Told = {
  title: 'This was already sent',
  words: 'Please check the result before you send it again.',
};

/** Something that was sent, as long as nobody knows how it has ended. */
export interface Sent {
  /** What the user reads before they send more. Only what moves money has a page to look at. */
  told: Told;
  operation?: string;
  /** The screen that has sent it, and the promise of its answer. The end of the app takes both away. */
  screen?: ThisScreen;
  outcome?: Promise<unknown>;
  at: number;
  /** Nobody waits for its answer any more. */
  isLost?: boolean;
  /** Before the app has begun anew, the user was at the screen that has sent it, or above. */
  isFromHere?: boolean;
}
const unanswered = new Set<Sent>();

/** The keys of the screens that have sent an order which was not refused. A browser can bring a closed screen back. */
const senders = new Set<unknown>();

onSession('ended', () => {
  unanswered.clear();
  senders.clear();
});

const current = (isLeaving: boolean) => ({
  // a browser that ends without warning does so wherever the user is then
  address: isLeaving ? pageAddress() : undefined,
  sent: [...unanswered].map(
    ({ screen, outcome: _, ...sent }): Sent => ({
      ...sent,
      isLost: true,
      isFromHere: screen ? screen.isOpen() : sent.isFromHere,
    }),
  ),
});
const copy = reloadCopy('sent', current, { isLasting: true });

function remove(sent: Sent) {
  if (unanswered.delete(sent)) copy.keep();
}

/**
 * Follows what must not be sent a second time before the user was told of the first. The name of the operation is for a
 * screen on which a press has sent it: one that only shows the result may open again.
 */
export function followSent(
  outcome: Promise<unknown>,
  screen: ThisScreen,
  told: Told,
  operation?: string,
): void {
  const sent: Sent = { told, operation, screen, outcome, at: Date.now() };
  unanswered.add(sent);
  if (told.look && operation) senders.add(screen.key);
  copy.keep();
  const isSame = (other: Sent) => other.screen?.key === screen.key && other.operation === operation;
  const refused = () => {
    senders.delete(screen.key);
    remove(sent);
  };
  const follow = (work: Promise<unknown>): unknown =>
    work.then(
      (answer) => {
        if (refusalIn(answer)) return refused();
        // it was sent again from the same screen until it was done: this tells how the earlier tries have ended
        for (const other of unanswered) if (isSame(other)) remove(other);
      },
      (error: unknown) => {
        if (error instanceof Unconfirmed) {
          // it stays until the user has read of it
          sent.isLost = true;
          return error.late && follow(error.late);
        }
        return refused();
      },
    );
  follow(outcome);
}

/** Whether something was sent from the page in front, and nobody knows yet how it ended. */
export const isUnanswered = () => [...unanswered].some(({ screen }) => screen?.isInFront());

/** The newest of these that nobody knows the end of. */
export const findUnanswered = (matches: (sent: Sent) => boolean) => [...unanswered].findLast(matches);

/** The user was told of it, and goes on. */
export function forgetSent(sent: Sent): void {
  remove(sent);
  if (sent.outcome) letGo(sent.outcome);
}

export const hasSentOrder = (key: string) => senders.has(key);

/**
 * Brings back what was unanswered when the app had to begin anew, and answers with what the user had sent from the page at
 * this address, or from one beneath it.
 */
export function takeSentBefore(address: string | undefined): Sent | undefined {
  const { address: left, sent = [] } = copy.take() ?? {};
  for (const each of sent) unanswered.add(each);
  if (unanswered.size) copy.keep();
  return left === undefined || left === address ? sent.findLast(({ isFromHere }) => isFromHere) : undefined;
}
