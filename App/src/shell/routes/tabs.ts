/*
 * Joins entries of a tab list with the components that their `id` names. `tabsFor` takes the
 * built-in list for mutual funds if these are enabled, else the server's list, else the default
 * one, and each passes through the same filter.
 */
import { dashboardConfig, superAppTabs } from '@/content/layouts/bottomTabs';
import type { AppRoute } from '@/core/navigation/routes';
import { isRecord, own } from '@/core/records';
import type { DashboardTabEntry } from '@/data/store/dashboard';
import { screen as learn } from '@/features/engagement/learn/routes';
import { screen as rewards } from '@/features/engagement/rewards/routes';
import { Home } from '@/features/home/Home';
import { screen as market } from '@/features/market/routes';
import { screen as portfolio } from '@/features/portfolio/routes';
import { Dynamic } from '@/sdui/page/Dynamic';
import { webpage } from './files';

interface TabScreen {
  getComponent: AppRoute['getComponent'];
  /** Its content fades in whenever the tab is chosen. */
  fades?: true;
}

/** Tab screens by the `id` that a list of tabs names. */
const screens: Readonly<Record<string, TabScreen>> = {
  home: { getComponent: () => Home },
  market: { getComponent: market('Market'), fades: true },
  portfolio: { getComponent: portfolio('NewPortfolio') },
  rewards: { getComponent: rewards('Rewards'), fades: true },
  dynamic: { getComponent: () => Dynamic },
  learn: { getComponent: learn('Learn'), fades: true },
  genericWebView: { getComponent: webpage('GenericWebView') },
};

export type Tab = DashboardTabEntry & TabScreen;

/** The bottom tabs. From the server's list, unknown screens and repeated names are left out. */
export function tabsFor(isMutualFundsEnabled: boolean, sent: readonly DashboardTabEntry[]): readonly Tab[] {
  const known = (entries: readonly DashboardTabEntry[]) =>
    entries.filter(isRecord).flatMap((entry, i, all) => {
      const screen = own(screens, entry.id);
      // With the names A, B, A the third entry finds its name at index 0 instead of 2, so it is
      // dropped and the first one stays.
      const isFirst = all.findIndex(({ name }) => name === entry.name) === i;
      // The screen is spread last, so its `getComponent` and `fades` win over fields of the same
      // name in the entry. An empty array makes `flatMap` leave the entry out.
      return screen && entry.name && isFirst ? [{ ...entry, ...screen }] : [];
    });
  if (isMutualFundsEnabled) return known(superAppTabs);
  const usable = known(sent);
  // An empty list from the server and one without a usable entry are treated alike: both give way
  // to the default tabs.
  return usable.length ? usable : known(dashboardConfig());
}
