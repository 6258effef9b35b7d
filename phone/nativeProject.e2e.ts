import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { SYSTEM } from './native.mjs';

const root = join(import.meta.dirname, '..');

/** What the system needs to find in the generated project, by file. */
const needed: Record<string, [file: string, text: RegExp][]> = {
  ios: [
    // without it, iOS 27 ends the app at launch
    ['ios/Orvanta/Info.plist', /UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate/],
    ['ios/Orvanta/AppDelegate.swift', /ExpoReactNativeFactoryProvider.*isExcludedFromBackup = true/s],
  ],
  android: [
    ['android/app/src/main/AndroidManifest.xml', /<queries>.*IMAGE_CAPTURE.*<\/queries>/s],
    [
      'android/app/src/main/java/org/example/orvanta/MainActivity.kt',
      /savedInstanceState != null.*intent.data = null.*super.onCreate/s,
    ],
  ],
};

test('the native project is generated with all that the system asks for', () => {
  const project = mkdtempSync(join(tmpdir(), 'project-'));
  after(() => rmSync(project, { recursive: true }));
  for (const part of ['app.json', 'package.json', 'index.ts', 'assets', 'plugins'])
    cpSync(join(root, part), join(project, part), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  const command = join(root, 'node_modules/.bin/expo');
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
  execFileSync(command, ['prebuild', '--no-install', '--platform', SYSTEM], { cwd: project, env });
  for (const [file, text] of needed[SYSTEM]!) assert.match(readFileSync(join(project, file), 'utf8'), text);
});
