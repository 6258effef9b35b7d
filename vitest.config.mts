import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformAsync } from '@babel/core';
import { defineConfig, type Plugin } from 'vitest/config';

const root = import.meta.dirname;
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'];
const mainFields = ['browser', 'module', 'main'];
const ASSET = /\.(png|jpg|ttf|otf|mp4)$/;

/** Every package that the web app's sources import: they are bundled once, before the tests. */
function packagesInUse(): string[] {
  const found = new Set(['react/jsx-dev-runtime', 'react-dom', 'react-dom/client', '@testing-library/react']);
  for (const entry of readdirSync(join(root, 'App/src'), { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    const phoneOnly = /\.native\./.test(path) || existsSync(path.replace(/(?<!\.web)\.(tsx?)$/, '.web.$1'));
    if (
      !entry.isFile() ||
      !/\.tsx?$/.test(path) ||
      /\.d\.ts$/.test(path) ||
      (phoneOnly && !/\.web\./.test(path))
    ) {
      continue;
    }
    for (const [, name] of readFileSync(path, 'utf8').matchAll(
      /^(?:import|export|\}) .*?from '([^.].*?)';$/gm,
    )) {
      if (name && !/^(@\/|@assets\/|node:|vitest$)/.test(name) && !ASSET.test(name)) found.add(name);
    }
  }
  found.delete('react-native');
  return [...found, 'react-native-web'].sort();
}

/** Reanimated needs its worklets marked, on the web too; only the files that use it pay for that. */
const worklets = (): Plugin => ({
  name: 'worklets',
  enforce: 'pre',
  async transform(code, id) {
    if (!/\/src\/.*\.tsx?$/.test(id) || !/react-native-(reanimated|worklets|gesture-handler)/.test(code))
      return;
    const done = await transformAsync(code, {
      filename: id,
      babelrc: false,
      configFile: false,
      sourceMaps: 'inline',
      parserOpts: { plugins: ['typescript', 'jsx'] },
      plugins: ['react-native-worklets/plugin'],
    });
    return done?.code ?? undefined;
  },
});

/** A picture, font or film is its file name in a test. */
const assets = () => ({
  name: 'assets',
  enforce: 'pre' as const,
  resolveId: {
    order: 'pre' as const,
    handler: (id: string) => (ASSET.test(id) ? `\0${id.split('/').pop()}.js` : undefined),
  },
  load: (id: string) =>
    id.startsWith('\0') && ASSET.test(id.slice(0, -3))
      ? `export default ${JSON.stringify(id.slice(1, -3))}`
      : undefined,
});

/** Cached modules name the bundled packages by address: when the bundle changes, they are of no use. */
const cacheFollowsPackages = (): Plugin => ({
  name: 'cache-follows-packages',
  configureVitest({ experimental_defineCacheKeyGenerator: define }) {
    define(({ environment, sourceCode }) =>
      // a file that is added changes what this one holds
      !sourceCode.includes('import.meta.glob') && environment.depsOptimizer?.metadata.browserHash);
  },
});

export default defineConfig({
  plugins: [assets(), worklets(), cacheFollowsPackages()],
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${root}/App/src/` },
      { find: /^@assets\//, replacement: `${root}/assets/` },
      { find: /^react-native$/, replacement: 'react-native-web' },
    ],
    extensions,
    mainFields,
  },
  test: {
    experimental: { fsModuleCache: true },
    environment: 'jsdom',
    // libraries run as they do in a browser, not in their test modes
    env: { NODE_ENV: 'development', EXPO_OS: 'web', DEBUG_PRINT_LIMIT: '2000' },
    isolate: false,
    // with it, a run whose tests all pass may fail over the last line that a test has written
    disableConsoleIntercept: true,
    include: ['App/src/**/*.test.{ts,tsx}'],
    exclude: ['**/*.native.test.*'],
    // tests that run the whole app take their time on a busy machine
    testTimeout: 180_000,
    hookTimeout: 180_000,
    // frames go on: packages that have asked for one while the clock stood would wait for it in all later tests
    fakeTimers: {
      toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'],
    },
    globalSetup: './vitest.sandbox.ts',
    setupFiles: ['./vitest.setup.ts'],
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: packagesInUse(),
          rolldownOptions: {
            resolve: { extensions, mainFields },
            plugins: [assets()],
            // expo-modules-core ships TypeScript that imports types as if they were values
            shimMissingExports: true,
          },
        },
      },
    },
  },
});
