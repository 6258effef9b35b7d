import { PermissionsAndroid, Platform } from 'react-native';

/**
 * For a web page that takes a picture: Android offers the camera there only to an app that has been allowed to use it.
 * The page opens in any case, for a picture that is there already will do.
 */
export async function askForCamera(): Promise<void> {
  if (Platform.OS === 'android') await PermissionsAndroid.request('android.permission.CAMERA');
}
