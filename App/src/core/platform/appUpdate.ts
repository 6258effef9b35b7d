import { requireOptionalNativeModule } from 'expo';
import { applicationId } from 'expo-application';
import { Alert, Platform } from 'react-native';
import { openStorePage } from './appStore';
import { device } from './device';

/** The half of `modules/app-update`, which an iPhone lacks. */
interface PlayStore {
  /** Whether there is a newer version, and the store lets it be installed in this way. */
  find(isImmediate: boolean): Promise<boolean>;
  start(isImmediate: boolean): Promise<void>;
}
const playStore = requireOptionalNativeModule<PlayStore>('AppUpdate');

/** "1.10" is newer than "1.9.2". */
function isNewer(version: string, present: string): boolean {
  const parts = present.split('.');
  const difference = version
    .split('.')
    .map((part, i) => Number(part) - Number(parts[i] ?? 0))
    .find((each) => each !== 0);
  return difference !== undefined && difference > 0;
}

async function isAtApple(): Promise<boolean> {
  const answer = await fetch(`https://itunes.apple.com/lookup?country=in&bundleId=${applicationId}`);
  const { results } = (await answer.json()) as { results: [{ version: string }] };
  return isNewer(results[0].version, device.appVersion);
}

const WORDS = 'There is a new version of the app available on the App Store, do you want to update it?';
const askUser = () =>
  Alert.alert('Update available', WORDS, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Update', onPress: openStorePage },
  ]);

/**
 * Asks the store for a newer version, and gives what starts the update. Nothing if there is none, or the store cannot
 * tell. On Android an immediate update covers the app until it is installed; any other is loaded in the background, and
 * installed when the app starts next. An iPhone asks the user, and opens the store.
 */
export async function findUpdate(isImmediate: boolean): Promise<(() => unknown) | undefined> {
  try {
    if (Platform.OS === 'ios') return (await isAtApple()) ? askUser : undefined;
    return (await playStore?.find(isImmediate)) ? () => playStore?.start(isImmediate) : undefined;
  } catch {
    return undefined;
  }
}
