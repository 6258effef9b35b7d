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

/**
 * Asks the user for permission, and returns whether there is one afterwards. After a final refusal the system does not
 * ask again.
 */
export async function askForNotifications(): Promise<boolean> {
  await Notifications.requestPermissionsAsync().catch(() => {});
  return notificationsAllowed();
}
