const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 an app may only ask for those other apps that its manifest names. */
const SCHEMES = ['gpay', 'paytmmp', 'phonepe', 'upi', 'whatsapp'];

module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults;
    const intent = SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return changed;
  });
