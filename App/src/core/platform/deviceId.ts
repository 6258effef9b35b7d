import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** An id that stays the same as long as the app is installed, also after a sign-out. */
export async function deviceId(): Promise<string> {
  return Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');
}
