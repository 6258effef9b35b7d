import { PermissionsAndroid, Platform } from 'react-native';

/**
 * Call it before a web page that takes a picture: Android offers the camera there only to an app that has permission.
 * The page opens in any case, because the user may also choose an old picture.
 */
export async function askForCamera(): Promise<void> {
  if (Platform.OS === 'android') await PermissionsAndroid.request('android.permission.CAMERA');
}
