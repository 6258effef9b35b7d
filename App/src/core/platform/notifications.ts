import * as Notifications from 'expo-notifications';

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
