const {
  AndroidConfig: { Manifest },
  withAndroidManifest,
} = require('expo/config-plugins');

/** Changes at which Android would start the app's screen anew: the user unfolds the phone, or wants larger texts. */
const CHANGES = ['density', 'fontScale'];

/** The user stays where they are when such a change comes. */
module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const { $: activity } = Manifest.getMainActivityOrThrow(changed.modResults);
    const known = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return changed;
  });
