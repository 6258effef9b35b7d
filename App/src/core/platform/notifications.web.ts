const supported = () => 'Notification' in globalThis;

export const notificationsAllowed = async () => supported() && Notification.permission === 'granted';

export async function askForNotifications(): Promise<boolean> {
  if (supported()) await Notification.requestPermission();
  return notificationsAllowed();
}

export async function showNotification(title: string, body: string): Promise<boolean> {
  if (!(await notificationsAllowed())) return false;
  try {
    new Notification(title, { body });
    return true;
  } catch {
    // browsers on phones have the name but refuse the call
    return false;
  }
}
