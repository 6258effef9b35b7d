import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { remoteDocument } from '@/data/live/remoteDocument';
import { isEligible, isUnderMaintenance } from '@/data/maintenance/maintenance';
import { onSession } from '@/data/session/events';
import { setMaintenanceBottomSheetInfo } from '@/data/store/localState';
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

/** The user stands on pages of an asset class that has just closed. */
function isHit(): boolean {
  const { isMutualFundsEnabled, isFixedDepositEnabled } = store.getState().authReducer.authState;
  return (
    isEligible() &&
    ((isMutualFundsEnabled && isUnderMaintenance('MUTUAL_FUNDS')) ||
      (isFixedDepositEnabled && isUnderMaintenance('FIXED_DEPOSIT')))
  );
}

/** Keeps the announcement of closed asset classes in the component state, where the rules about them read it. */
export function followAnnouncement(): () => void {
  const collection = calculatedENV('MAINTENANCE_BOTTOMSHEET');
  if (!collection) return () => {};
  let keep = () => {};
  const stop = remoteDocument<AnyRecord>(collection, 'data').watch((announcement) => {
    keep = () => store.dispatch(setMaintenanceBottomSheetInfo(announcement));
    keep();
    if (isHit()) navigate('HOME');
  });
  // signing out empties the component state
  const offSession = onSession('ended', () => keep());
  return () => {
    stop();
    offSession();
  };
}
