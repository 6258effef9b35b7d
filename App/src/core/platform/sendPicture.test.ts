import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendPicture } from './sendPicture.ts';

const { phone, share } = vi.hoisted(() => ({
  phone: { isInstalled: true, download: vi.fn() },
  share: vi.fn(async () => ({ success: true })),
}));
vi.mock('react-native-share', () => ({
  default: { isPackageInstalled: async () => phone, shareSingle: share },
  Social: { Whatsapp: 'whatsapp' },
}));
vi.mock('expo-file-system', () => ({
  File: Object.assign(class {}, { downloadFileAsync: phone.download }),
  Paths: {},
}));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  share.mockClear();
  Platform.OS = 'android' as typeof Platform.OS;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  Platform.OS = 'web';
});

const comes = async () => ({ uri: 'file:///cache/message.jpg' });
const neverComes = (_: string, __: unknown, { signal }: { signal: AbortSignal }) =>
  new Promise((_, reject) => signal.addEventListener('abort', reject));

test.each([
  ['opens the chat', true, comes, true],
  // the package would open another app
  ['is not tried without WhatsApp', false, comes, false],
  ['is given up when the picture does not come', true, neverComes, false],
])('a picture for WhatsApp %s', async (_, isInstalled, download, isSent) => {
  phone.isInstalled = isInstalled;
  phone.download.mockImplementation(download);
  const sent = sendPicture('https://a.example/picture.jpg', 'Join me', '919820011005');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await sent).toBe(isSent);
  expect(share).toHaveBeenCalledTimes(isSent ? 1 : 0);
});
