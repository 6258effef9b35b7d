// The analytics package brings a storage of its own, in whose place it uses the app's: see analyticsClient.ts.
const left = { platforms: { android: null, ios: null } };

module.exports = { dependencies: { '@react-native-async-storage/async-storage': left } };
