import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { calculatedENV } from '@/core/config/settings';
import { navigate, rootState } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { remoteDocument } from '@/data/cloud/remoteDocument';
import { isEligible, isUnderMaintenance } from '@/data/maintenance/maintenance';
import { onSession } from '@/data/session/events';
import { authState } from '@/data/session/session';
import { setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { tenantOfPage } from '@/sdui/page/dynamicRequest';
import { findRoute } from '@/shell/routes/routes';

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

interface OpenRoute {
  name: string;
  params?: object;
  state?: { index?: number; routes: readonly OpenRoute[] };
}

/** Whether an open route shows a page of the asset class. Of the tabs, only the one in front counts. */
function belongsTo(tenant: string, { name, params, state }: OpenRoute): boolean {
  const tab = state?.routes[state.index ?? 0];
  if (tab) return belongsTo(tenant, tab);
  const route = findRoute(name);
  // such as help, which may be about the asset class
  if (route?.when === 'always') return false;
  const { asset, assetType, page, pageName = page }: AnyRecord = { ...params };
  const named = [asset, assetType].map(getAssetClassQueryTenant);
  return [route?.tenant, ...named, tenantOfPage(String(pageName), { ...params })].includes(tenant);
}

/**
 * Leads home from the pages of an asset class when it closes, or when a user signs in while it is closed. Whoever is
 * busy with another one stays there.
 */
function leadAway(): () => void {
  let before: readonly string[] = [];
  return store.subscribe(() => {
    const closed = closedToUser();
    const news = closed.filter((tenant) => !before.includes(tenant));
    before = closed;
    if (!news.length) return;
    // later, because the tabs are not there yet right after an unlock
    setTimeout(() => {
      const open = rootState()?.routes ?? [];
      if (open.some((route) => news.some((tenant) => belongsTo(tenant, route)))) navigate('HOME');
    });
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
