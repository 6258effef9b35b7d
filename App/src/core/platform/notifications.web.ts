const supported = () => 'Notification' in globalThis;

export const notificationsAllowed = async () => supported() && Notification.permission === 'granted';

export async function askForNotifications(): Promise<boolean> {
  if (supported()) await Notification.requestPermission();
  return notificationsAllowed();
}
