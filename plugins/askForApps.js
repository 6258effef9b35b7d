const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 an app may only ask for those other apps that its manifest names. */
const SCHEMES = ['gpay', 'paytmmp', 'phonepe', 'upi', 'whatsapp'];
/** The camera's app, which takes the pictures that web pages ask for. */
const CAMERA = ['android.media.action.IMAGE_CAPTURE', 'android.media.action.VIDEO_CAPTURE'];

const action = (name) => [{ $: { 'android:name': name } }];

module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults;
    const intent = [
      ...SCHEMES.map((scheme) => ({
        action: action('android.intent.action.VIEW'),
        data: [{ $: { 'android:scheme': scheme } }],
      })),
      ...CAMERA.map((name) => ({ action: action(name) })),
    ];
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return changed;
  });
