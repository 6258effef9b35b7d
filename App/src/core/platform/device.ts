import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export const device = {
  platform: Platform.OS,
  model: modelName ?? '',
  os: [osName, osVersion].filter(Boolean).join(' '),
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  /** Empty in a browser. */
  buildNumber: nativeBuildVersion ?? '',
};
