import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord, isSame, own, readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';

/** The flags under which the backend announces the maintenance of an asset class. */
const flags: Record<string, string> = {
  FIXED_DEPOSIT: 'isFDUnderMaintenance',
  MUTUAL_FUNDS: 'isMFUnderMaintenance',
};

function announcement(): AnyRecord {
  const { maintenanceBottomSheetData } = entries();
  return isRecord(maintenanceBottomSheetData) ? maintenanceBottomSheetData : {};
}

export const isUnderMaintenance = (tenant: string): boolean =>
  announcement()[own(flags, tenant) ?? ''] === true;

/** Whether a maintenance, of whichever asset class, concerns the signed-in user. An empty list means everybody. */
export function isEligible(): boolean {
  if (!Object.keys(flags).some(isUnderMaintenance)) return false;
  const users = readPath(announcement(), 'maintenanceBottomSheetData.users');
  if (!Array.isArray(users)) return false;
  const { id } = store.getState().user.userInfo;
  return !users.length || (id !== null && users.some((user) => isSame(user, id)));
}

/** Tells the user of the maintenance. */
export const openMaintenanceSheet = () => setEntries({ isMaintenanceBottomSheetOpened: true });

/** For the transaction history, each time one of its tabs opens. */
export function setTransactionHistoryMaintenance(tabName: string): void {
  if (tabName === 'Mutual Funds' && isUnderMaintenance('MUTUAL_FUNDS') && isEligible())
    openMaintenanceSheet();
}

/** For the reports, when their second tab opens. */
export function setReportMaintenanceMode({ tabName }: { tabName?: string }): void {
  if (getAssetClassQueryTenant(tabName) === 'MUTUAL_FUNDS' && isEligible()) openMaintenanceSheet();
}

/** The card as it is. During a maintenance, pressing it tells the user of that instead. */
export function setAutoPayMandateMaintenance(card: LayoutNode): LayoutNode {
  if (!isEligible()) return card;
  const onClick = { name: 'updateComponentState', identifiers: { isMaintenanceBottomSheetOpened: true } };
  return withAttributes(card, { actions: { ...card.attributes?.actions, onClick } });
}
