const left = null;

module.exports = {
  dependencies: {
    // The analytics package brings a storage of its own, in whose place it uses the app's: see analyticsClient.ts.
    '@react-native-async-storage/async-storage': { platforms: { android: left, ios: left } },
    // Only Android's WhatsApp takes a picture and words: see sendPicture.ts.
    'react-native-share': { platforms: { ios: left } },
  },
};
