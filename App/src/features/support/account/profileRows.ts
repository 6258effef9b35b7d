import { type LayoutNode, withAttributes } from '@/core/layout';
import { storeUrl } from '@/core/platform/appStore';
import { device } from '@/core/platform/device';
import { own } from '@/core/records';
import type { UserInfo } from '@/data/store/user';
import type { BadgeVariant } from '@/design-system/theme/vocabulary';
import type { Patches } from '@/sdui/page/patchNodes';
import { versionLine } from './versionLine';

declare module '@/core/layout' {
  interface HookAttributes {
    /** On which systems the row for closing the account is shown. */
    isVisibleInAndroid?: boolean;
    isVisibleInIOS?: boolean;
  }
}

/** What the app knows of its user, and the server's page does not. */
export interface Known {
  isBankAccountVerified: boolean;
  /** Undefined while unknown. */
  identity: Pick<UserInfo, 'is_kyc_complete' | 'is_kyc_expired' | 'is_rekyc_enabled'> | undefined;
}

const badge = (badgeLabel: string, badgeVariant: BadgeVariant) => ({ badgeLabel, badgeVariant });
const verified = badge('Verified', 'done');
const notVerified = badge('Not Verified', 'error');
const again = badge('Re-Verify', 'error');

function identityBadge(identity: Known['identity']) {
  if (!identity) return {};
  if (identity.is_rekyc_enabled) return again;
  // an old check counts until a new one is asked for
  if (identity.is_kyc_complete) return verified;
  return identity.is_kyc_expired ? again : notVerified;
}

function withStore(row: LayoutNode): LayoutNode | null {
  const url = storeUrl();
  const actions = row.attributes?.actions;
  // a browser's app is in no store
  if (!url) return null;
  return actions?.onClick
    ? withAttributes(row, { actions: { ...actions, onClick: { ...actions.onClick, url } } })
    : row;
}

function whereOffered(row: LayoutNode): LayoutNode | null {
  const { isVisibleInAndroid: android, isVisibleInIOS: ios } = row.attributes ?? {};
  return own({ android, ios, web: true }, device.platform) === true ? row : null;
}

/** Adds what only the app knows to the rows of the profile, or removes them. */
export const profileRows = (known: Known): Patches => ({
  '#appVersion': (row) => withAttributes(row, { subTitle: versionLine() }),
  '#bankVerification': (row) => withAttributes(row, known.isBankAccountVerified ? verified : notVerified),
  '#closeAccount': whereOffered,
  '#profileRateUs': withStore,
  '#userKyc': (row) => withAttributes(row, identityBadge(known.identity)),
});
