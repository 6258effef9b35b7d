import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { createContacts } from './contacts.mjs';
import { createFiles } from './files.mjs';
import { modulesFrom, SYSTEM } from './native.mjs';

/** What the system reports when the user taps a push message with these data. iPhones put them into another field. */
export function tapOn(data) {
  const [payload, content] = SYSTEM === 'ios' ? [data, {}] : [undefined, { data }];
  const request = { identifier: crypto.randomUUID(), trigger: { type: 'push', payload }, content };
  return { notification: { request } };
}

/** The native side of Expo's packages. A tapped push message with the data `startedBy` may have started the app. */
export function expoCore(startedBy) {
  installExpoGlobalPolyfill();
  const { expo } = globalThis;
  const secrets = new Map();
  let isCovered = false;
  let lastTap = startedBy && tapOn(startedBy);

  class NativeResponse extends expo.SharedObject {
    text = () => this.answer.text();
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    get status() {
      return this.answer?.status ?? -1;
    }
    get url() {
      return this.answer.url;
    }
  }
  class NativeRequest extends expo.SharedObject {
    stop = new AbortController();
    cancel = () => this.stop.abort();
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method, headers, redirect }, body) {
      this.response.answer = await fetch(url, { method, headers, redirect, body, signal: this.stop.signal });
      return this.response;
    }
  }
  class VideoPlayer extends expo.SharedObject {
    play() {}
    pause() {}
  }
  const { offered, offer, files, ...fileModules } = createFiles(expo);
  /** What the user was asked to allow. */
  const asked = [];
  const answers = {
    ...fileModules,
    ExpoApplication: { nativeApplicationVersion: '1.0.0' },
    ExpoClipboard: { setStringAsync: async () => true },
    ExpoContactsNext: createContacts(),
    ExpoCrypto: { digestStringAsync: async () => 'digest' },
    ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocalAuthentication: { supportedAuthenticationTypesAsync: async () => [1] },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => ({ status: 'undetermined' }),
      requestPermissionsAsync: async () => void asked.push('notifications'),
    },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => lastTap,
      clearLastNotificationResponse: () => {
        lastTap = undefined;
      },
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token of this phone' },
    ExpoSecureStore: {
      canUseBiometricAuthentication: () => true,
      getValueWithKeyAsync: async (key) => secrets.get(key)?.value ?? null,
      setValueWithKeyAsync: async (value, key, { requireAuthentication }) =>
        void secrets.set(key, { value, isGuarded: requireAuthentication }),
      deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
    },
    // on an iPhone it finds no window to open in
    ExpoSharing: SYSTEM === 'android' && { shareAsync: async (uri) => offer(uri) },
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => {
        isCovered = true;
      },
      hide: () => {
        isCovered = false;
      },
    },
    ExpoTrackingTransparency: { requestPermissionsAsync: async () => ({ granted: false }) },
    ExpoVideo: { VideoPlayer },
  };
  return {
    ...expo,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    asked,
    offered,
    offer,
    files,
    modules: modulesFrom((name) => Object.assign(new expo.NativeModule(), answers[name])),
    /** Whether the start picture still hides the app. */
    isCovered: () => isCovered,
    /** Adds a finger to the phone, which makes it forget the secrets that only the earlier ones may unlock. */
    addFinger() {
      for (const [key, { isGuarded }] of secrets) if (isGuarded) secrets.delete(key);
    },
  };
}
