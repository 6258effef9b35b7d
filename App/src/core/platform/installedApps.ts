import { Linking, Platform } from 'react-native';

const apps = ['gpay', 'paytmmp', 'phonepe', 'whatsapp'] as const;
export type InstalledApps = Partial<Record<(typeof apps)[number], boolean>>;

/** Which payment and message apps an Android phone has; an empty record elsewhere. */
export async function installedApps(): Promise<InstalledApps> {
  if (Platform.OS !== 'android') return {};
  const found = await Promise.all(apps.map((app) => Linking.canOpenURL(`${app}://`).catch(() => false)));
  return Object.fromEntries(apps.map((app, i) => [app, found[i]]));
}
