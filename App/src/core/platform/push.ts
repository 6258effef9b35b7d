import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { APP_NAME } from '@/core/config/appName';
import type { AnyRecord } from '@/core/records';
import { notificationsAllowed } from './notifications';

export interface PushMessage {
  /** What it carries for the app. */
  data?: Readonly<AnyRecord>;
  notification?: { title?: string | null; body?: string | null };
}

const CHANNEL = 'ovd_android';

/** Android asks the user for permission only when there is a channel, and does not show a push for an unknown one. */
const createChannels = () =>
  Promise.all([
    Notifications.setNotificationChannelAsync(CHANNEL, {
      name: `${APP_NAME}_Android`,
      importance: Notifications.AndroidImportance.HIGH,
    }),
    // the engagement service names this one in its messages
    Notifications.setNotificationChannelAsync('Orvanta', {
      name: APP_NAME,
      description: 'clevertap notification',
      importance: Notifications.AndroidImportance.MAX,
      showBadge: true,
    }),
  ]);

// An iPhone's token is Apple's, which the backend's messaging service does not know.
const hasToken = Platform.OS === 'android';

/** The token by which the messaging service finds this device; empty where there is none. */
export async function token(): Promise<string> {
  if (!hasToken) return '';
  await createChannels();
  const { data } = await Notifications.getDevicePushTokenAsync();
  return data ?? '';
}

/** Calls back with each new token: the messaging service may replace it at any time. */
export function onNewToken(changed: (token: string) => void): () => void {
  if (!hasToken) return () => {};
  const listener = Notifications.addPushTokenListener(({ data }) => changed(data));
  return () => listener.remove();
}

type Request = Notifications.NotificationRequest;

const isPush = ({ trigger }: Request) => !!trigger && 'type' in trigger && trigger.type === 'push';

function dataOf({ content, trigger }: Request): Readonly<AnyRecord> {
  // on an iPhone the content of a push has only what lies in its "body"
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return payload ?? content.data ?? {};
}

/** Tells of a push that arrives while the app is open: the system does not show that one. */
export function onMessage(arrived: (message: PushMessage) => void): () => void {
  const listener = Notifications.addNotificationReceivedListener(({ request }) => {
    if (isPush(request)) arrived({ data: dataOf(request), notification: request.content });
  });
  return () => listener.remove();
}

/** Shows a notification at once, also while the app is open; `data` is told when it is tapped. False: not shown. */
export async function showNotification(
  title: string,
  body: string,
  data?: Readonly<AnyRecord>,
): Promise<boolean> {
  if (!(await notificationsAllowed())) return false;
  try {
    Notifications.setNotificationHandler({
      handleNotification: async ({ request }) => {
        // a push itself stays hidden: the app shows a copy of it, if the user is to see it
        const isShown = !isPush(request);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: false,
        };
      },
    });
    await createChannels();
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data, sound: 'default' },
      trigger: { channelId: CHANNEL },
    });
    return true;
  } catch {
    return false;
  }
}

/** Hands over what a notification carries when the user taps it, also when that has started the app. */
export function onTap(opened: (data: Readonly<AnyRecord>) => void): () => void {
  let last: string | undefined;
  const take = ({ notification: { request } }: Notifications.NotificationResponse) => {
    // the tap that starts the app may be told twice, and would be again after a restart of the script
    Notifications.clearLastNotificationResponse();
    if (request.identifier && request.identifier === last) return;
    last = request.identifier;
    opened(dataOf(request));
  };
  const first = Notifications.getLastNotificationResponse();
  if (first) take(first);
  const listener = Notifications.addNotificationResponseReceivedListener(take);
  return () => listener.remove();
}
