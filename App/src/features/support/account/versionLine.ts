import { calculatedENV } from '@/core/config/settings';
import { device } from '@/core/platform/device';
import { Storage } from '@/core/storage/storage';

/** Parts of the backend's address that mark a test backend. The first match counts. */
const testBackends = [
  ['STAGE_MARKER', 'stage'],
  ['UAT_MARKER', 'uat'],
  ['LOAD_TEST_MARKER', '1box'],
] as const;

/** The version of the app, such as "v4.2.0 (uat - 512) (canaryMode)". A missing part leaves its blank. */
export function versionLine(): string {
  const address = calculatedENV('OV_CLIENT_API_URL');
  const [, backend] =
    testBackends.find(([marker]) => {
      const part = calculatedENV(marker);
      return part !== '' && address.includes(part);
    }) ?? [];
  const modes = Storage.readJson<{ draftMode?: boolean; canaryMode?: boolean }>('canaryModeInfo');
  const mode = modes?.draftMode ? 'draftMode' : modes?.canaryMode ? 'canaryMode' : '';
  return [
    `v${device.appVersion}`,
    // a browser has no builds
    backend ? `(${[backend, device.buildNumber].filter(Boolean).join(' - ')})` : '',
    mode && `(${mode})`,
  ].join(' ');
}
