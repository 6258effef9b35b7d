import { createRequire } from 'node:module';
import { setTimeout as sleep } from 'node:timers/promises';
import { WebSocket } from 'ws';

const versionOf = (name) => createRequire(import.meta.url)(`${name}/package.json`).version;

/**
 * The system whose bundle runs: "android" or "ios". For Android also how many pixels an inch has: 420 on most phones,
 * 440 on many others.
 */
export const { SYSTEM = 'android', DPI = '420' } = process.env;
/**
 * The pixels of a common phone: its screen, the bars above and below the app, and a point. On Android, the last is hardly
 * ever a whole number.
 */
export const PIXELS =
  SYSTEM === 'ios'
    ? { width: 1179, height: 2556, top: 177, bottom: 102, scale: 3 }
    : { width: 1080, height: 2400, top: 118, bottom: 63, scale: DPI / 160 };
export const SCREEN = { width: PIXELS.width / PIXELS.scale, height: PIXELS.height / PIXELS.scale };
/** The native side has fewer digits than a script. */
const inPoints = (pixels) => Math.fround(pixels / PIXELS.scale);
export const INSETS = { top: inPoints(PIXELS.top), left: 0, right: 0, bottom: inPoints(PIXELS.bottom) };
/** The place of the closest pixel: nothing scrolls by less than one. */
export const onPixel = (points) => inPoints(Math.round(points * PIXELS.scale));

/** A native object with the given functions. All others do nothing. */
export const silent = (answers) =>
  new Proxy(answers, {
    get(_, name) {
      if (name in answers || typeof name !== 'string' || name === 'then') return answers[name];
      answers[name] = name.endsWith('Async') ? async () => null : () => {};
      return answers[name];
    },
  });

/** Modules that only other builds have. If they were there, the app would use them. */
const ABSENT = [
  'BugsnagReactNativePerformance',
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'NativePerformanceCxx',
  'PlatformLocalStorage',
  'RNCAsyncStorage',
  'RNC_AsyncSQLiteDBStorage',
];
/** Modules by their names, each made when it is first asked for. */
export const modulesFrom = (make) =>
  new Proxy(
    {},
    {
      get(made, name) {
        if (!ABSENT.includes(name)) made[name] ??= silent(make(name));
        return made[name];
      },
    },
  );

function webSockets(emit) {
  const open = new Map();
  return {
    connect(url, protocols, _options, id) {
      const socket = new WebSocket(url, protocols ?? []);
      open.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
      socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
    },
    send: (text, id) => open.get(id).send(text),
    close: (code, reason, id) => open.get(id).close(code, reason),
  };
}

/** The modules of React Native, and of packages that are made like them. */
export function nativeModules(app, { emit, dom, worklets }) {
  const [major, minor, patch] = versionOf('react-native').split('.').map(Number);
  const { width, height, scale } = PIXELS;
  const screen = { width, height, scale, fontScale: 1 };
  const constants = {
    DeviceInfo: { Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen } },
    PlatformConstants: { reactNativeVersion: { major, minor, patch }, Version: 35, osVersion: '26.0' },
    SettingsManager: { settings: {} },
    SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
  };
  const stored = new Map();
  const storage = silent({
    getString: (key) => stored.get(key),
    set: (key, text) => void stored.set(key, text),
    remove: (key) => stored.delete(key),
    clearAll: () => stored.clear(),
  });
  // packages that look for their native half among the globals
  Object.assign(app, {
    NitroModulesProxy: silent({
      version: versionOf('react-native-nitro-modules'),
      box: (value) => ({ REANIMATED_MAGIC_KEY: true, unbox: () => value }),
      createHybridObject: () => silent({ createMMKV: () => storage }),
    }),
    _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
    _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
  });
  /** The addresses that the system was told to open elsewhere. */
  const opened = [];
  const links = {
    getInitialURL: async () => null,
    canOpenURL: async () => false,
    openURL: async (address) => void opened.push(address),
    /** The user changes something in the system's settings, and comes back. */
    async openSettings() {
      for (const app_state of ['background', 'active']) {
        emit('appStateDidChange', { app_state });
        await sleep(100);
      }
    },
  };
  /** What a screen reader was told to say. */
  const said = [];
  const speech = {
    announceForAccessibility: (words) => void said.push(words),
    announceForAccessibilityWithOptions: (words) => void said.push(words),
  };
  const google = { user: { email: 'asha@gmail.test' }, idToken: 'token of Google' };
  const answers = {
    AccessibilityInfo: speech,
    AccessibilityManager: speech,
    ActionSheetManager: {
      showShareActionSheetWithOptions({ url }, _failed, closed) {
        app.expo.offer(url);
        closed(true);
      },
    },
    Adjust: {
      getAttribution: (tell) => tell({ network: 'Search' }),
      getAdid: (tell) => tell('install 1'),
    },
    AmplitudeReactNativeConnectivity: { getNetworkConnectivityStatus: async () => ({ isConnected: true }) },
    ImageLoader: { getSize: async () => [300, 200], prefetchImage: async () => true },
    IntentAndroid: links,
    LinkingManager: links,
    NativeDOMCxx: dom,
    NativeMicrotasksCxx: { queueMicrotask },
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
    RNGoogleSignin: { configure: async () => {}, signOut: async () => {}, signIn: async () => google },
    // opens a chat as the link to it does, but with a file
    RNShare: {
      isPackageInstalled: async () => true,
      async shareSingle({ message, url, whatsAppNumber }) {
        app.expo.offer(url);
        opened.push(`whatsapp://send?text=${encodeURIComponent(message)}&phone=${whatsAppNumber}`);
        return { success: true };
      },
    },
    WebSocketModule: webSockets(emit),
    WorkletsModule: {
      installTurboModule() {
        app.__workletsModuleProxy = worklets;
      },
    },
  };
  const modules = modulesFrom((name) => ({ getConstants: () => constants[name] ?? {}, ...answers[name] }));
  return { modules, said, opened };
}
