import { LateFile } from '@/core/lateFile';

/** The package fails to load in an app that was built without its native half. */
export const googleSdk: LateFile<typeof import('@react-native-google-signin/google-signin')> | undefined =
  new LateFile(() => import('@react-native-google-signin/google-signin'));
