import { push } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { closeBottomSheet } from '@/data/store/sheets';
import { wasRead } from '@/design-system/frame/usePress';
import type { CallbackRequest } from './callBack';
import { findUnanswered, type Sent } from './followSent';
import { comingFrom, origin } from './origin';
import { findAction } from './registries';
import { type ActionRecord, type NextAction, outlasts } from './runAction';
import { type ThisScreen, thisScreen } from './thisScreen';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    sentEarlier: { sent: Sent; isPressHeldBack: boolean };
  }
}

/** Something that a press sends, or leads to. */
export interface Sending {
  /** The backend's name for it, if the press sends it at once. */
  operation?: string;
  /** It moves money, as far as the app can tell. */
  isOrder?: boolean;
  /** False for what may be sent before the user can have read the button. */
  isRead?: boolean;
}

declare const gate: unique symbol;
/** The screen of a press that the gate has let through. Nothing else can make one, and `carryOut` takes no other. */
export interface Pressed extends ThisScreen {
  readonly [gate]: true;
}

type Sends<A extends unknown[]> = (...args: A) => readonly Sending[];

/** Milliseconds after which the same request from another page is no double press any more. */
const ANEW = 5000;

/** Tells the user what they have sent earlier, above the page in front. They decide there whether to go on. */
export function showSent(sent: Sent, isPressHeldBack = false) {
  // it would lie above the notice
  closeBottomSheet();
  push('SENT_EARLIER', ticket('sentEarlier', { sent, isPressHeldBack }));
}

/** What the user must read of before they send this. */
const earlierThan = ({ operation, isOrder }: Sending, { key }: ThisScreen) =>
  findUnanswered(
    (sent) =>
      (isOrder && !!sent.told.look) ||
      // the same was sent from another page, and this is no double press
      (!!operation &&
        sent.operation === operation &&
        sent.screen?.key !== key &&
        (!!sent.isLost || Date.now() - sent.at > ANEW)),
  );

/**
 * Makes the handler of a press that sends something. All of the press happens, or nothing: it does not count if the user
 * cannot have read its button, and as long as nobody knows how their last order has ended, they read of that first.
 * `sends` tells what the press would send, and changes nothing. What a page does by itself is not held back.
 */
export function gated<A extends unknown[], T>(sends: Sends<A>, run: (screen: Pressed, ...args: A) => T) {
  const handler = (...args: A): T | undefined => {
    const screen = thisScreen() as Pressed;
    if (!screen.isAskedFor) return run(screen, ...args);
    // the press may have passed a gate around this one. It may also have made possible what that one did not see.
    const { passed = [] } = origin();
    const isNew = (one: Sending) =>
      !passed.some(({ operation, isOrder }) => operation === one.operation && isOrder === one.isOrder);
    const more = sends(...args).filter(isNew);
    if (more.some(({ isRead = true }) => isRead) && !wasRead()) return undefined;
    for (const one of more) {
      const earlier = earlierThan(one, screen);
      if (earlier) return void showSent(earlier, true);
    }
    return comingFrom({ passed: [...passed, ...more] }, () => run(screen, ...args));
  };
  return Object.assign(handler, { sends });
}

/** Makes the handler of a button that places an order, or leads to one. */
export const ordering = <A extends unknown[], T>(run: (screen: Pressed, ...args: A) => T) =>
  gated<A, T>(() => [{ isOrder: true }], run);

/** Makes the handler of a press that moves no money by itself, but must not happen by mistake. */
export const deliberate = <A extends unknown[], T>(run: (screen: Pressed, ...args: A) => T) =>
  gated<A, T>(() => [{}], run);

/** What the action of that name would send. An action that starts others asks this for its own gate. */
export function sentBy(name: unknown, record: ActionRecord = {}, reported?: unknown): readonly Sending[] {
  const entry = findAction(name);
  const { unseen } = origin();
  if (!entry || (unseen && !outlasts(name, record, unseen.isOpen()))) return [];
  const run = typeof entry === 'function' ? entry : entry.run;
  const { sends } = run as { sends?: Sends<unknown[]> };
  try {
    return sends?.({ ...record, params: record.params ?? {} }, reported) ?? [];
  } catch {
    // it fails again when it runs, where that is reported, and must not keep the others from running
    return [];
  }
}

export const sentByNext = (next?: NextAction, reported?: unknown) =>
  sentBy(next?.name, next?.params as ActionRecord | undefined, reported);

export const sentByCallBack = ({ action, params }: CallbackRequest = {}, value?: unknown) =>
  sentByNext({ name: action, params }, value || undefined);
