import type { Told } from '@/core/layout';
import { pageAddress } from '@/core/platform/reload';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { onSession } from '@/data/session/events';
import type { ThisScreen } from './thisScreen';

export const orderSent: Told = {
  title: 'Your last order was sent',
  words: 'Please check your orders before you place another one.',
  look: { title: 'Go to Orders', page: 'ORDERS' },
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
  /** The screen that has sent it. A browser's reload takes it away. */
  screen?: ThisScreen;
  at: number;
}
const unanswered = new Set<Sent>();

/** The keys of the screens that have sent an order which was not refused. A browser can bring a closed screen back. */
const senders = new Set<unknown>();

onSession('ended', () => {
  unanswered.clear();
  senders.clear();
});

const copy = reloadCopy('sent', () => ({
  address: pageAddress(),
  sent: [...unanswered].map(({ screen, ...sent }) => ({ ...sent, isFromHere: !!screen?.isOpen() })),
}));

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
  // the user knows of what they send again from the same screen, and the newest answer tells how it has ended
  for (const earlier of unanswered) if (earlier.screen?.key === screen.key) unanswered.delete(earlier);
  const sent: Sent = { told, operation, screen, at: Date.now() };
  unanswered.add(sent);
  if (told.look && operation) senders.add(screen.key);
  copy.keep();
  const follow = (work: Promise<unknown>): unknown =>
    work.then(
      () => unanswered.delete(sent),
      (error: unknown) => {
        // without an answer it stays until the user has read of it
        if (error instanceof Unconfirmed) return error.late && follow(error.late);
        senders.delete(screen.key);
        return unanswered.delete(sent);
      },
    );
  follow(outcome);
}

/** Whether something was sent from the page in front, and nobody knows yet how it ended. */
export const isUnanswered = () => [...unanswered].some(({ screen }) => screen?.isInFront());

/** The newest of these that nobody knows the end of. */
export const findUnanswered = (matches: (sent: Sent) => boolean) => [...unanswered].findLast(matches);

/** The user was told of it, and goes on. */
export const forgetSent = (sent: Sent) => unanswered.delete(sent);

export const hasSentOrder = (key: string) => senders.has(key);

type Kept = ReturnType<typeof copy.read>;
const sentFrom = (address: string | undefined, kept: Kept): Sent | undefined =>
  kept?.address === address ? kept?.sent.findLast(({ isFromHere }) => isFromHere) : undefined;

/** What had been sent from the page at this address, or from one beneath it, when a browser loaded it again. */
export const sentBeforeReload = (address: string | undefined) => sentFrom(address, copy.read());

/** The same. From now on it is known here again, with all else that is unanswered. */
export function takeSentBeforeReload(address: string | undefined): Sent | undefined {
  const kept = copy.take();
  for (const sent of kept?.sent ?? []) unanswered.add(sent);
  if (unanswered.size) copy.keep();
  return sentFrom(address, kept);
}
