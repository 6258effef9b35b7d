import * as Notifications from 'expo-notifications';

const CHANNEL = 'ovd_android';

/** Whether the system shows this app's notifications, as it stands now. */
export async function notificationsAllowed(): Promise<boolean> {
  try {
    const { granted, ios } = await Notifications.getPermissionsAsync();
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  } catch {
    return false;
  }
}

/** Asks the user, who may have refused for good before; answers what then holds. */
export async function askForNotifications(): Promise<boolean> {
  await Notifications.requestPermissionsAsync().catch(() => {});
  return notificationsAllowed();
}

/** Shows a notification at once, also while the app is open. False: not shown. */
export async function showNotification(title: string, body: string): Promise<boolean> {
  if (!(await notificationsAllowed())) return false;
  try {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: 'Orvanta_Android',
      importance: Notifications.AndroidImportance.HIGH,
    });
    await Notifications.scheduleNotificationAsync({
      content: { title, body, sound: 'default' },
      trigger: { channelId: CHANNEL },
    });
    return true;
  } catch {
    return false;
  }
}
