import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** The same for as long as the app is installed; signing out does not change it. */
export async function deviceId(): Promise<string> {
  return Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');
}
