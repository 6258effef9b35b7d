import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

/**
 * Whether the system shows this app's notifications, as it stands now. Always true on an iPhone: no push reaches it, so
 * no page should ask its user to allow them.
 */
export async function notificationsAllowed(): Promise<boolean> {
  if (Platform.OS === 'ios') return true;
  try {
    return (await Notifications.getPermissionsAsync()).granted;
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
