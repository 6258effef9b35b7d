import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { expoCore } from './expo.mjs';
import { startLayout } from './layout.mjs';
import { nativeModules, SYSTEM, silent } from './native.mjs';
import { createViews } from './views.mjs';
import { startWorklets } from './worklets.mjs';

const { PHONE = 'dist/phone' } = process.env;
const folder = join(import.meta.dirname, '..', PHONE, '_expo/static/js', SYSTEM);
const [file] = readdirSync(folder);
const exported = readFileSync(join(folder, file), 'utf8');
/** The app. It finds its backend among the globals, instead of at the address that `npm run export:phone` gives it. */
const bundle = new vm.Script(exported.replace('"http://phone.test"', 'backend'), { filename: 'bundle' });

/** Starts the exported app against a backend. */
export async function launch(backend, startedBy) {
  await startLayout();
  const context = vm.createContext();
  const app = vm.runInContext('globalThis', context);

  const complaints = new Set();
  const complain = (message, stack = message) => {
    const names = Array.from(stack.matchAll(/at (\w+) \(/g), ([, name]) => name);
    complaints.add([message.split('\n    at ')[0], ...names.slice(0, 9)].join(' < '));
  };
  let isOn = true;
  const intervals = [];
  const whileOn = (work) =>
    function run(...given) {
      if (isOn) work(...given);
    };
  let passed = 0;
  const now = () => performance.now() + passed;
  const modules = {};
  const emit = (event, payload) => modules.RCTDeviceEventEmitter().emit(event, payload);
  const { fabric, ...views } = createViews(app, emit, complain);
  const worklets = startWorklets(app, { now, complain });

  const native = nativeModules(app, { emit, dom: fabric, worklets });

  delete app.console;
  Object.assign(app, {
    backend,
    atob,
    btoa,
    TextEncoder: class {
      encode = (text) => new app.Uint8Array(new TextEncoder().encode(text));
    },
    // timers do not keep the test running, and long ones wait ten times as long, so that the app does not give up on a
    // busy machine
    setTimeout: (work, ms, ...given) =>
      setTimeout(whileOn(work), ms >= 30_000 ? 10 * ms : ms, ...given).unref(),
    setInterval(work, ...given) {
      intervals.push(setInterval(whileOn(work), ...given).unref());
      return intervals.at(-1);
    },
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (draw) => app.setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: silent({ hasPromise: () => true }),

    nativePerformanceNow: now,
    nativeLoggingHook: (text, level) => void (level === 2 && complain(text)),
    nativeFabricUIManager: fabric,
    nativeModuleProxy: native.modules,
    expo: expoCore(startedBy),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => void Object.assign(modules, { [name]: get }),
    RN$handleException(error) {
      complain(error.message, error.componentStack ?? error.stack);
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
  });
  bundle.runInContext(context);
  app.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...views,
    shown: () => (app.expo.isCovered() ? [] : views.shown()),
    complaints,
    emit,
    addFinger: app.expo.addFinger,
    said: native.said,
    opened: native.opened,
    asked: app.expo.asked,
    offered: app.expo.offered,
    files: app.expo.files,
    /** Ends the app, which would go on while other phones are tested. */
    turnOff() {
      isOn = false;
      intervals.forEach(clearInterval);
    },
    /** Puts the app's clock forward. */
    pass: (ms) => {
      passed += ms;
    },
  };
}
