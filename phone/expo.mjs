import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { modulesFrom } from './native.mjs';

/** What Expo's packages have beneath them. */
export function expoCore() {
  installExpoGlobalPolyfill();
  const { expo } = globalThis;
  const secrets = new Map();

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
  const answers = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [1],
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ status: 'undetermined' }) },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
    },
    ExpoVideo: { VideoPlayer },
  };
  return {
    ...expo,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: modulesFrom((name) => Object.assign(new expo.NativeModule(), answers[name])),
  };
}
