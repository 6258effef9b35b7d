import { Linking } from 'react-native';
import { isAppAddress, isWebAddress, withoutIntent } from './addresses';

/** Opens a web address in the browser, or another app by its own address. False: nothing opened. */
export async function openOutside(given: unknown): Promise<boolean> {
  const address = withoutIntent(given);
  if (!isWebAddress(address) && !isAppAddress(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}

/** Opens the app's page in the system's settings. False where there is none. */
export const openSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
