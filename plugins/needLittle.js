const { withAndroidManifest } = require('expo/config-plugins');

/** What the app's permissions make the store take for a must. Only a few of its pages use any of these. */
const FEATURES = ['camera', 'camera.autofocus', 'location', 'microphone'];

/** Devices that lack a part, such as tablets without a rear camera, get the app all the same. */
module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults;
    const features = FEATURES.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    manifest['uses-feature'] = [...(manifest['uses-feature'] ?? []), ...features];
    return changed;
  });
