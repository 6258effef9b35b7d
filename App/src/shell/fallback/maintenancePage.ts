import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { remoteDocument } from '@/data/cloud/remoteDocument';
import { isEligible, isUnderMaintenance } from '@/data/maintenance/maintenance';
import { onSession } from '@/data/session/events';
import { authState } from '@/data/session/session';
import { setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';

/** What the backend shows in place of the app while `status` is true. */
export interface MaintenancePage {
  status?: boolean;
  title?: string;
  subTitle?: string;
  image?: string;
}

export const maintenancePage = () =>
  remoteDocument<MaintenancePage>(calculatedENV('MAINTENANCE_SCREEN') || 'MAINTENANCE_SCREEN', 'data');

/** The asset classes that are enabled for the user, but closed for maintenance. */
function closedToUser(): readonly string[] {
  const { access_token, isMutualFundsEnabled, isFixedDepositEnabled } = authState();
  if (!access_token || !isEligible()) return [];
  const own = { MUTUAL_FUNDS: isMutualFundsEnabled, FIXED_DEPOSIT: isFixedDepositEnabled };
  return Object.entries(own).flatMap(([tenant, has]) => (has && isUnderMaintenance(tenant) ? tenant : []));
}

/**
 * Leads home when an asset class closes, or when a user signs in while one is closed: they may be on one of its pages.
 */
function leadAway(): () => void {
  let before: readonly string[] = [];
  return store.subscribe(() => {
    const closed = closedToUser();
    // later, because the tabs are not there yet right after an unlock
    if (closed.some((tenant) => !before.includes(tenant))) setTimeout(navigate, 0, 'HOME');
    before = closed;
  });
}

/** Keeps the announcement of closed asset classes in the component state, where the rules about them read it. */
export function followAnnouncement(): () => void {
  const collection = calculatedENV('MAINTENANCE_BOTTOMSHEET');
  if (!collection) return () => {};
  let keep = () => {};
  const stop = remoteDocument<AnyRecord>(collection, 'data').watch((announcement) => {
    keep = () => setEntries({ maintenanceBottomSheetData: announcement });
    keep();
  });
  // signing out empties the component state
  const offSession = onSession('ended', () => keep());
  const stay = leadAway();
  return () => {
    stay();
    stop();
    offSession();
  };
}
