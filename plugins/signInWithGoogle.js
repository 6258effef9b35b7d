const { default: withGoogle } = require('@react-native-google-signin/google-signin/app.plugin.js');

/** Google leads back to an iPhone's app by an address that the build's client id contains. */
module.exports = (config) => {
  const { GOOGLE_IOS_CLIENT_ID = '' } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
  const [, id] = /^(.+)\.apps\.googleusercontent\.com$/.exec(GOOGLE_IOS_CLIENT_ID) ?? [];
  return id ? withGoogle(config, { iosUrlScheme: `com.googleusercontent.apps.${id}` }) : config;
};
