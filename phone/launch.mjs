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
/** What `npm run export:phone` takes for the address of the backend. */
const BACKEND = 'http://phone.test';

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
  let passed = 0;
  const now = () => performance.now() + passed;
  const modules = {};
  const emit = (event, payload) => modules.RCTDeviceEventEmitter().emit(event, payload);
  const { fabric, ...views } = createViews(app, emit, complain);
  const worklets = startWorklets(app, { now, complain });

  delete app.console;
  Object.assign(app, {
    atob,
    btoa,
    TextEncoder: class {
      encode = (text) => new app.Uint8Array(new TextEncoder().encode(text));
    },
    // timers do not keep the test running, and long ones wait ten times as long, so that the app does not give up on a
    // busy machine
    setTimeout: (work, ms, ...given) => setTimeout(work, ms >= 30_000 ? 10 * ms : ms, ...given).unref(),
    setInterval: (...given) => setInterval(...given).unref(),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (draw) => app.setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: silent({ hasPromise: () => true }),

    nativePerformanceNow: now,
    nativeLoggingHook: (text, level) => void (level === 2 && complain(text)),
    nativeFabricUIManager: fabric,
    nativeModuleProxy: nativeModules(app, { emit, dom: fabric, worklets }),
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
  const [file] = readdirSync(folder);
  const bundle = readFileSync(join(folder, file), 'utf8').replaceAll(BACKEND, backend);
  vm.runInContext(bundle, context, { filename: 'bundle' });
  app.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...views,
    shown: () => (app.expo.isCovered() ? [] : views.shown()),
    complaints,
    emit,
    addFinger: app.expo.addFinger,
    offered: app.expo.offered,
    files: app.expo.files,
    /** Puts the app's clock forward. */
    pass: (ms) => {
      passed += ms;
    },
  };
}
