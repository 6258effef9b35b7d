import type { AnyRecord } from '@/core/records';
import { notificationsAllowed } from './notifications';
import type * as phone from './push';

// Nothing reaches a browser by push: it knows only the notifications that the page itself shows.

export type { PushMessage } from './push';
export const token: typeof phone.token = async () => '';
export const onNewToken: typeof phone.onNewToken = () => () => {};
export const onMessage: typeof phone.onMessage = () => () => {};

const listeners = new Set<(data: Readonly<AnyRecord>) => void>();

export const onTap: typeof phone.onTap = (opened) => {
  listeners.add(opened);
  return () => void listeners.delete(opened);
};

export const showNotification: typeof phone.showNotification = async (title, body, data = {}) => {
  if (!(await notificationsAllowed())) return false;
  try {
    const shown = new Notification(title, { body });
    shown.onclick = () => {
      window.focus();
      shown.close();
      for (const opened of listeners) opened(data);
    };
    return true;
  } catch {
    // browsers on phones have the name but refuse the call
    return false;
  }
};
