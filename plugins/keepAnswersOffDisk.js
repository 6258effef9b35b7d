const {
  CodeGenerator: { mergeContents },
  withAppDelegate,
  withMainApplication,
} = require('expo/config-plugins');

/** Adds lines before the one that matches `anchor`. */
const add = (anchor, newSrc) => (changed) => {
  const { contents: src } = changed.modResults;
  const addition = { tag: 'answers-off-disk', comment: '    //', anchor, offset: 0, newSrc };
  changed.modResults.contents = mergeContents({ ...addition, src }).contents;
  return changed;
};

const onIPhone = add(
  /let delegate = ReactNativeDelegate\(\)/,
  '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)',
);

// a client that is built without the app's context has no file
const onAndroid = add(
  /^ +loadReactNative\(this\)/,
  `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder().build()
    }`,
);

/**
 * Both systems would keep what the app reads from its backend in a file, the user's tokens included, even after a
 * sign-out. Pictures have caches of their own.
 */
module.exports = (config) => withMainApplication(withAppDelegate(config, onIPhone), onAndroid);
