import { showNotification } from '@/core/platform/notifications';

interface PushMessage {
  data?: { conversation_id?: string };
  notification?: { title?: string; body?: string };
}

/** A push message that arrives while the app is open is shown by the app itself; the support chat shows its own. */
export function receivePush({ data, notification }: PushMessage) {
  if (data?.conversation_id || !notification?.title || !notification.body) return;
  void showNotification(notification.title, notification.body);
}
