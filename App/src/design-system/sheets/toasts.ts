import type { ReactNode } from 'react';
import { textOf } from '@/core/expressions/values';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import type { FrameProps, ThemeName } from '@/design-system/frame/widget';
import type {
  CardColour,
  IconName,
  Size,
  TextColour,
  ToastPosition,
  ToastVariant,
} from '@/design-system/theme/vocabulary';

export interface ToastContent extends Pick<FrameProps, 'theme' | 'onError' | 'testId'> {
  title?: string;
  titleAccessLabel?: string;
  toastLabelTestId?: string;
  iconName?: IconName;
  iconSize?: Size;
  isDismissible?: boolean;
  onClose?: () => void;
  /** Takes the place of everything in the card. */
  customChildren?: ReactNode;
  /** These two only apply to a custom toast. */
  titleColor?: TextColour;
  closeIconName?: IconName;
}

export interface ToastOptions {
  type?: ToastVariant | 'success';
  position?: ToastPosition;
  /** Pixels between the upper edge of the screen and a toast at the top. */
  topOffset?: number;
  /** Milliseconds. */
  visibilityTime?: number | string;
  /** False keeps the toast until the user closes it. Other toasts are shown before it. */
  autoHide?: boolean;
  /**
   * The toast tells how something ended that the user has asked for. It stays until it could be read, even when the
   * user goes to another page.
   */
  isOwed?: boolean;
  props?: ToastContent;
}

export interface ToastLook {
  color?: CardColour;
  titleColor?: TextColour;
  closeIconName?: IconName;
  /** Theme of the text and icons, because the card has the same colour in both themes. */
  theme?: ThemeName;
}
export const toastLooks: Readonly<Record<ToastVariant, ToastLook>> = {
  positive: { color: 'positive', titleColor: 'black01', closeIconName: 'close_black', theme: 'light' },
  pending: { color: 'pending', titleColor: 'white', closeIconName: 'close_white', theme: 'dark' },
  error: { color: 'error', titleColor: 'white', closeIconName: 'close_white', theme: 'dark' },
  action: { color: 'action', titleColor: 'white', closeIconName: 'close_white', theme: 'dark' },
  custom: {},
};

export interface ShownToast extends ToastOptions {
  type: ToastVariant;
  id: number;
}
type Host = (toast: ShownToast | undefined) => void;

/** Milliseconds for which a toast is to be seen. A layout may write it as a text. */
const wanted = ({ visibilityTime }: ToastOptions) => parseAmount(visibilityTime) ?? 2000;
/** Milliseconds in which a toast can be read, if it is shown for so long. */
const toRead = (toast: ToastOptions) =>
  Math.min(wanted(toast), Math.max(1500, 50 * textOf(toast.props?.title ?? '').length));

let ids = 0;
/** The toasts to show. The first one is on screen. */
let queue: readonly ShownToast[] = [];
let since = 0;
/** Milliseconds for which the user had seen the first toast when they left the app. */
let seen = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
let hosts: readonly Host[] = [];

const stays = ({ autoHide }: ToastOptions) => autoHide === false;

function change(next: readonly ShownToast[], restart = next[0]?.id !== queue[0]?.id) {
  queue = next;
  if (restart) {
    since = Date.now();
    seen = 0;
  }
  show();
}

const seenFor = () => (hosts.length ? Date.now() - since : seen);

function show() {
  for (const host of hosts) host(host === hosts.at(-1) ? queue[0] : undefined);
  clearTimeout(timer);
  const [first, second] = queue;
  // without a host the toast is not visible, so its time does not run
  if (!first || stays(first) || !hosts.length) return;
  const time = second && !stays(second) ? toRead(first) : wanted(first);
  timer = setTimeout(closeToast, since + time - Date.now());
}

/** The toasts with `isOwed` that wait while the app is locked. Nothing while it is unlocked. */
let withheld: readonly ShownToast[] | undefined;

const takeBack = (id: number) => () => {
  withheld = withheld?.filter((toast) => toast.id !== id);
  change(queue.filter((toast) => toast.id !== id));
};

/**
 * Shows a message over everything else, after those that wait already. A type without a look shows nothing. Returns a
 * function that removes this message again.
 */
export function showToast({ type = 'pending', ...options }: ToastOptions): () => void {
  if (type === 'success' || !own(toastLooks, type)) return () => {};
  const toast: ShownToast = { ...options, type, id: ++ids };
  if (withheld && toast.isOwed) {
    withheld = [...withheld, toast];
    return takeBack(toast.id);
  }
  const title = toast.props?.title;
  // two placed orders need two messages, even with the same words
  const isOneMore = toast.isOwed && type === 'positive';
  const twin =
    title && !isOneMore && queue.find((other) => other.type === type && other.props?.title === title);
  // nobody reads the same words twice: they stay longer instead
  if (twin) {
    const renewed = queue.map((other) => (other === twin ? { ...toast, id: twin.id } : other));
    change(renewed, twin === queue[0]);
    return takeBack(twin.id);
  }
  const passing = queue.filter((other) => !stays(other));
  change(stays(toast) ? [...passing, toast] : [...passing, toast, ...queue.filter(stays)]);
  return takeBack(toast.id);
}

/**
 * Removes the toast and those that wait: they belong to the page that the user leaves. Toasts with `isOwed` stay until
 * they could be read.
 */
export function hideToast() {
  const isRead = !!queue[0] && seenFor() >= toRead(queue[0]);
  change(queue.filter((toast, i) => toast.isOwed && !(i === 0 && isRead)));
}

/** For sign-out: drops the toasts with `isOwed`, which are not for the next user. */
export function forgetOwed() {
  withheld &&= [];
  change(queue.filter(({ isOwed }) => !isOwed));
}

/**
 * While the app is locked, toasts with `isOwed` wait: anybody may hold the phone. They appear when the user unlocks the
 * app.
 */
export function withholdOwed(isLocked: boolean) {
  const waiting = withheld ?? [];
  withheld = isLocked ? [...waiting, ...queue.filter(({ isOwed }) => isOwed)] : undefined;
  change(isLocked ? queue.filter(({ isOwed }) => !isOwed) : [...waiting, ...queue]);
}

/** Lets the toast on screen go as soon as it could be read, because it may cover what the user has to read next. */
export function makeWay() {
  const [first, ...others] = queue;
  if (first && !stays(first)) change([{ ...first, visibilityTime: toRead(first) }, ...others]);
}

/** Removes the toast on screen, so that the next one appears. */
export const closeToast = () => change(queue.slice(1));

/** Of several hosts the newest one shows the toasts, for it lies on top. */
export function addToastHost(host: Host) {
  if (!hosts.length) since = Date.now() - seen;
  hosts = [...hosts, host];
  show();
  return () => {
    seen = seenFor();
    hosts = hosts.filter((other) => other !== host);
    host(undefined);
    show();
  };
}
