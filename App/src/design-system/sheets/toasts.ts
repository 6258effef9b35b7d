import type { ReactNode } from 'react';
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
  /** These two count on a custom toast only. */
  titleColor?: TextColour;
  closeIconName?: IconName;
}

export interface ToastOptions {
  type?: ToastVariant | 'success';
  position?: ToastPosition;
  /** Pixels between the upper edge of the screen and a toast at the top. */
  topOffset?: number;
  /** Milliseconds. */
  visibilityTime?: number;
  /** False: it stays until it is closed. Passing toasts are shown in front of it. */
  autoHide?: boolean;
  /**
   * Tells how something ended that the user has asked for, wherever they are by then. It stays when a page goes, until
   * it could be read.
   */
  isOwed?: boolean;
  props?: ToastContent;
}

export interface ToastLook {
  color?: CardColour;
  titleColor?: TextColour;
  closeIconName?: IconName;
  /** Of its text and icons: the card has the same colour in both. */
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

/** As long as a toast is shown at least, however many wait behind it. */
const BRIEF = 1500;

let ids = 0;
/** The first one is on screen. */
let queue: readonly ShownToast[] = [];
let since = 0;
/** For how long the user had it before them when they left the app. */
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
  // without a host nobody sees it
  if (!first || stays(first) || !hosts.length) return;
  const wanted = first.visibilityTime ?? 2000;
  const time = second && !stays(second) ? Math.min(wanted, BRIEF) : wanted;
  timer = setTimeout(closeToast, since + time - Date.now());
}

/** What is owed to the owner of a locked phone; nothing while it is unlocked. */
let withheld: readonly ShownToast[] | undefined;

const takeBack = (id: number) => () => {
  withheld = withheld?.filter((toast) => toast.id !== id);
  change(queue.filter((toast) => toast.id !== id));
};

/**
 * Shows a message over everything else, after those that wait already. A type without a look shows nothing.
 * Gives back what takes this one message away again.
 */
export function showToast({ type = 'pending', ...options }: ToastOptions): () => void {
  if (type === 'success' || !own(toastLooks, type)) return () => {};
  const toast: ShownToast = { ...options, type, id: ++ids };
  if (withheld && toast.isOwed) {
    withheld = [...withheld, toast];
    return takeBack(toast.id);
  }
  const title = toast.props?.title;
  // two orders that are placed are two, though they have the same words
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

/** Takes the toast off the screen, and those that wait: they belong to what the user leaves. What is owed stays. */
export function hideToast() {
  const isRead = seenFor() >= BRIEF;
  change(queue.filter((toast, i) => toast.isOwed && !(i === 0 && isRead)));
}

/** Nothing is owed to the next user. */
export function forgetOwed() {
  withheld &&= [];
  change(queue.filter(({ isOwed }) => !isOwed));
}

/** Anybody may hold a locked phone: how something has ended that its owner has asked for waits until they unlock. */
export function withholdOwed(isLocked: boolean) {
  const waiting = withheld ?? [];
  withheld = isLocked ? [...waiting, ...queue.filter(({ isOwed }) => isOwed)] : undefined;
  change(isLocked ? queue.filter(({ isOwed }) => !isOwed) : [...waiting, ...queue]);
}

/** Makes room for the next one. */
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
