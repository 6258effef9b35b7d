import { afterEach, expect, test, vi } from 'vitest';
import { build } from '@/core/config/build';
import type { LayoutNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { device } from '@/core/platform/device';
import { Storage } from '@/core/storage/storage';
import { patchNodes } from '@/sdui/page/patchNodes';
import { profileRows } from './profileRows';

const settings = vi.hoisted(() => ({ address: '' }));
vi.mock('@/core/config/settings', () => ({
  calculatedENV: (key: keyof typeof build) => (key === 'OV_CLIENT_API_URL' ? settings.address : build[key]),
}));
vi.mock('@/core/platform/appStore', () => ({
  storeUrl: () => (device.platform === 'web' ? null : `https://${device.platform}.example`),
}));
afterEach(() => {
  Storage.clear();
  device.platform = 'web';
});

/** What the profile makes of a node of the server, whatever its type. */
const draw = (row: LayoutNode, identity?: object) =>
  patchNodes([row], profileRows({ identity, isBankAccountVerified: false }))[0];
const drawn = (testId: string, identity?: object) => draw(node('button', { testId }), identity)?.attributes;

test.each([
  [true, false, true, 'Verified', 'done'],
  [true, true, false, 'Re-Verify', 'error'],
  [false, true, false, 'Re-Verify', 'error'],
  [false, false, true, 'Re-Verify', 'error'],
  [false, false, false, 'Not Verified', 'error'],
])(
  'identity shown %s, wanted again %s, expired %s: %s',
  (shown, again, expired, badgeLabel, badgeVariant) => {
    const identity = { is_kyc_complete: shown, is_rekyc_enabled: again, is_kyc_expired: expired };
    expect(drawn('userKyc', identity)).toMatchObject({ badgeLabel, badgeVariant });
  },
);

test('while the state of the identity check is unknown, its row has no badge', () => {
  expect(drawn('userKyc')).not.toHaveProperty('badgeLabel');
});

test.each([
  ['https://api.orvanta.example', {}, 'v4.2.0  '],
  ['https://api-uat.orvanta.example', { canaryMode: true }, 'v4.2.0 (uat - 512) (canaryMode)'],
  [
    'https://api-uat.x-stage.example',
    { canaryMode: true, draftMode: true },
    'v4.2.0 (stage - 512) (draftMode)',
  ],
])('the version of an app at %s in the modes %j', (address, modes, subTitle) => {
  Object.assign(device, { appVersion: '4.2.0', buildNumber: '512' });
  settings.address = address;
  Storage.writeJson('canaryModeInfo', modes);
  expect(drawn('appVersion')).toMatchObject({ subTitle });
});

test.each([
  ['android', true, 'https://android.example'],
  ['ios', false, 'https://ios.example'],
  ['web', true, undefined],
] as const)('on %s the account can be closed: %s, and the app is rated at %s', (platform, canClose, url) => {
  device.platform = platform;
  const close = node('verificationCard', { title: '', testId: 'closeAccount', isVisibleInAndroid: true });
  expect(draw(close) !== undefined).toBe(canClose);
  const rate = {
    title: '',
    testId: 'profileRateUs',
    actions: { onClick: { name: 'externalLink' } },
  } as const;
  const onClick = draw(node('verificationCard', rate))?.attributes?.actions?.onClick;
  expect(onClick).toEqual(url && { name: 'externalLink', url });
});
