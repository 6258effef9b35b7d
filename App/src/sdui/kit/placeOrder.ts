import { push } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { wasRead } from '@/design-system/frame/usePress';
import { findUnanswered, type Sent } from './followSent';
import { type ThisScreen, thisScreen } from './thisScreen';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    sentEarlier: Sent;
  }
}

/** Milliseconds after which the same request from another page is no double press any more. */
const ANEW = 5000;

interface Order {
  /** The backend's name for what the press sends, if it sends that at once. */
  operation?: string;
  /** False for what moves no money, as far as the app can tell. */
  isOrder?: boolean;
  /** False for a press that may count before the user can have read its button. */
  isRead?: boolean;
}

/** Tells the user what they have sent earlier, above the page in front. They decide there whether to go on. */
export const showSent = (sent: Sent) => push('SENT_EARLIER', ticket('sentEarlier', sent));

/**
 * Goes around all that a press does which places an order or leads to one: call it before anything else. The press does
 * nothing if the user cannot have read its button. As long as nobody knows how the last order has ended, the user reads
 * of that first. What a page does by itself is not held back.
 */
export function placeOrder<T>(
  place: (screen: ThisScreen) => T,
  { operation, isOrder = true, isRead = true }: Order = {},
): T | undefined {
  const screen = thisScreen();
  if (!screen.isAskedFor) return place(screen);
  if (isRead && !wasRead()) return undefined;
  /** The same was sent from another page, and this is no double press. */
  const isAgain = (sent: Sent) =>
    sent.operation === operation &&
    sent.screen?.key !== screen.key &&
    (sent.isLost || Date.now() - sent.at > ANEW);
  const earlier = findUnanswered((sent) => (isOrder && !!sent.told.look) || (!!operation && isAgain(sent)));
  if (!earlier) return place(screen);
  showSent(earlier);
  return undefined;
}
