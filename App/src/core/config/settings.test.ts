import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/** Loads the app's configuration as in a build with these settings. */
async function buildWith(settings: Record<string, string>, api = 'http://sandbox:1') {
  vi.stubEnv('EXPO_PUBLIC_API', api);
  vi.stubEnv('EXPO_PUBLIC_SETTINGS', JSON.stringify(settings));
  return { ...(await import('./settings')), ...(await import('./cipher')) };
}

beforeEach(() => vi.resetModules());
afterEach(() => vi.unstubAllEnvs());

test('one address serves everything that the build does not set', async () => {
  const { calculatedENV } = await buildWith({ FD_API_URL: ' https://fd.example\n' });
  expect(calculatedENV('OV_CLIENT_API_URL')).toBe('http://sandbox:1');
  expect(calculatedENV('OV_CLIENT_SOCKET')).toBe('ws://sandbox:1');
  expect(calculatedENV('FD_API_URL')).toBe('https://fd.example');
});

test('a build with settings of its own uses no service that these do not name', async () => {
  const beside = await buildWith({});
  expect(beside.calculatedENV('CLOUD_PROJECT')).toBe('local');
  vi.resetModules();
  const { calculatedENV } = await buildWith({ MF_AMPLITUDE_ID: 'funds' });
  expect(calculatedENV('MF_AMPLITUDE_ID')).toBe('funds');
  expect(calculatedENV('CLOUD_PROJECT')).toBe('');
});

test('an exported web app asks the server that it came from', async () => {
  const { calculatedENV } = await buildWith({}, '');
  expect(calculatedENV('SUPERAPP_BASE_URL')).toBe(location.origin);
});

test.each([
  { build: 'ENABLED', selected: 'uat', mode: 'STAGE', api: 'https://api-uat.orvanta.example' },
  { build: 'ENABLED', selected: 'release', mode: 'RELEASE', api: 'https://api.orvanta.example' },
  { build: 'ENABLED', selected: 'UAT', mode: 'own', api: 'http://sandbox:1' },
  { build: 'ENABLED', selected: 'constructor', mode: 'own', api: 'http://sandbox:1' },
  { build: 'ENABLED', selected: undefined, mode: 'own', api: 'http://sandbox:1' },
  { build: 'enabled', selected: 'uat', mode: 'own', api: 'http://sandbox:1' },
])('environment $selected in a build $build', async ({ build, selected, mode, api }) => {
  const { calculatedENV, selectEnvironment } = await buildWith({
    BUILDCOMBINED: build,
    APP_BUILD_IN_MODE: 'own',
    SPRIG_KEY: 'survey',
  });
  selectEnvironment(selected);
  expect(calculatedENV('APP_BUILD_IN_MODE')).toBe(mode);
  expect(calculatedENV('SUPERAPP_BASE_URL')).toBe(api);
  expect(calculatedENV('SPRIG_KEY')).toBe('survey');
});

test('the cipher', async () => {
  const { decryptKey } = await buildWith({ CONFIG_CIPHER_KEY: 'Kx7' });
  // K^a = 0x2a, x^b = 0x1a, 7^c = 0x54, K^ÿ = 0xb4
  expect(['', 'Kg==', 'KhpUtA==', 'no base64!'].map(decryptKey)).toEqual(['', 'a', 'abcÿ', 'no base64!']);
});

test('without a key a text stays as it is', async () => {
  const { decryptKey } = await buildWith({});
  expect(decryptKey('KhpU')).toBe('KhpU');
});
