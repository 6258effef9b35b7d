import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { SYSTEM } from './native.mjs';

const root = join(import.meta.dirname, '..');

function emptyFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'project-'));
  after(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** Runs a command of Expo, as a build machine does. */
const expo = (args: readonly string[], cwd: string, settings = {}) =>
  execFileSync(join(root, 'node_modules/.bin/expo'), args, {
    cwd,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
  });

/** What the system needs to find in the generated project, by file. The app's name and id are part of their paths. */
const needed: Record<string, [file: string, text: RegExp][]> = {
  ios: [
    // without it, iOS 27 ends the app at launch
    ['/Info.plist', /UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate/],
    [
      '/AppDelegate.swift',
      /ExpoReactNativeFactoryProvider.*isExcludedFromBackup = true.*URLCache\(.*Factory\(/s,
    ],
  ],
  android: [
    ['/main/AndroidManifest.xml', /<queries>.*IMAGE_CAPTURE.*<\/queries>/s],
    [
      '/main/AndroidManifest.xml',
      /<uses-feature android:name="android.hardware.camera" android:required="false"/,
    ],
    ['/MainActivity.kt', /savedInstanceState != null.*intent.data = null.*super.onCreate/s],
    ['/MainApplication.kt', /setOkHttpClientFactory.*loadReactNative/s],
  ],
};

test('the native project is generated with all that the system asks for', () => {
  const project = emptyFolder();
  for (const part of ['app.json', 'package.json', 'index.ts', 'assets', 'plugins'])
    cpSync(join(root, part), join(project, part), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  expo(['prebuild', '--no-install', '--platform', SYSTEM], project);
  const files = readdirSync(join(project, SYSTEM), { recursive: true, encoding: 'utf8' });
  for (const [end, text] of needed[SYSTEM]!) {
    const file = files.find((path) => path.endsWith(end)) ?? assert.fail(`no ${end}`);
    assert.match(readFileSync(join(project, SYSTEM, file), 'utf8'), text);
  }
});

test('native code that only Android needs is part of the app for Android alone', () => {
  // Gradle and CocoaPods ask like this. Where such code is missing, the app does less, and says nothing
  const linked = (what: string) =>
    execFileSync(
      join(root, 'node_modules/.bin/expo-modules-autolinking'),
      [what, '--json', '--platform', SYSTEM],
      { cwd: root, encoding: 'utf8' },
    );
  const found = [
    linked('resolve').includes('AppUpdateModule'),
    linked('react-native-config').includes('react-native-share'),
  ];
  const isAndroid = SYSTEM === 'android';
  assert.deepEqual(found, [isAndroid, isAndroid]);
});

test('each build has its own address and keys, whatever was built on the machine before', () => {
  const bundle = join(emptyFolder(), 'main.js');
  // as Gradle and Xcode call it, but for the settings alone
  const embed = `export:embed --platform ${SYSTEM} --dev false --reset-cache --entry-file App/src/core/config/build.ts`;
  const build = (address: string, key: string) =>
    expo([...embed.split(' '), '--bundle-output', bundle], root, {
      EXPO_PUBLIC_API: address,
      EXPO_PUBLIC_SETTINGS: JSON.stringify({ CLOUD_API_KEY: key }),
    });
  assert.throws(() => build('', 'key'), /A release needs EXPO_PUBLIC_API/);
  for (const name of ['staging', 'production']) {
    build(`https://address-of-${name}.test`, `key-of-${name}`);
    const found = readFileSync(bundle, 'utf8').match(/(address|key)-of-\w+/g);
    assert.deepEqual(new Set(found), new Set([`address-of-${name}`, `key-of-${name}`]));
  }
});
