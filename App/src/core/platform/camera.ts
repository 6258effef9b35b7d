import { type Permission, PermissionsAndroid, Platform } from 'react-native';

const ask = async (...permissions: Permission[]) => {
  if (Platform.OS === 'android') await PermissionsAndroid.requestMultiple(permissions);
};

/**
 * Call it before a web page that takes a picture: Android offers the camera there only to an app that has permission.
 * The page opens in any case, because the user may also choose an old picture.
 */
export const askForCamera = () => ask('android.permission.CAMERA');

/**
 * Call it before an identity check on a web page, which also wants to know where the user is. The web view would ask for
 * the exact place alone, and Android refuses that without asking the user.
 */
export const askForCheck = () =>
  ask(
    'android.permission.CAMERA',
    'android.permission.ACCESS_COARSE_LOCATION',
    'android.permission.ACCESS_FINE_LOCATION',
  );
