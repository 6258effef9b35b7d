import { withAttributes } from '@/core/layout';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import type { Patches } from '@/sdui/page/patchNodes';
import { ServerPage } from '@/sdui/page/ServerPage';

const request = {
  document: GET_LAYOUT,
  variables: { pageName: 'settings', params: { version: 'v2' } },
  tenant: 'lumeth',
};
const body = { stickyHeaderIndex: 1 } as const;
const biometrics = { 1: 'fingerprint', 2: 'face ID' } as const;

/** The settings: theme, unlocking and notifications. */
export function Settings() {
  const kind = useStore(({ authReducer }) => authReducer.authState.typeOfBiometric);
  const patches: Patches = {
    bioMetricCard: (card) =>
      kind && withAttributes(card, { subTitle: `Login with your ${biometrics[kind]}` }),
  };
  return <ServerPage request={request} patches={patches} body={body} />;
}
