import { useState } from 'react';
import { getAmplitudeAssetClass, getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import type { LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { isRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { setTransactionHistoryMaintenance } from '@/data/maintenance/maintenance';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { useTheme } from '@/design-system/theme/useTheme';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import type { ServerPageState } from '@/sdui/page/useServerPage';
import { helpOn } from './helpOn';
import { knownTabs } from './knownTabs';
import { TransactionSheets } from './TransactionSheets';

/** The asset class of each tab, by the tab's key. */
const assets = { crypto: 'CRYPTO', usStocks: 'USST', mutualFunds: 'MUTUAL_FUNDS' } as const;

interface Route {
  key: keyof typeof assets;
  title: string;
  subComponents: readonly LayoutNode[];
}
const isTab = (route: unknown): route is Route => isRecord(route) && Array.isArray(route.subComponents);

function log(name: string, assetClass: string, allProperties: object) {
  logService({ name, tenant: getAssetClassEventLogTenant(assetClass), allProperties: { ...allProperties } });
}

const FRESH = { isFresh: true };

interface HistoryTabsProps {
  routes: unknown;
  /** The asset class that is open at first. */
  asset?: string | undefined;
  page: Pick<ServerPageState, 'isPulled' | 'refresh'>;
}

/** The transactions, with a tab for each asset class. */
export function HistoryTabs({ routes, asset, page }: HistoryTabsProps) {
  const tabs = knownTabs(Array.isArray(routes) ? routes.filter(isTab) : [], assets);
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      tabs.findIndex(({ key }) => assets[key] === asset),
    ),
  );
  const { text } = useTheme();
  const assetAt = (place: number) => assets[tabs[place]?.key ?? 'crypto'];
  const change = (next: number) => {
    const assetClass = getAmplitudeAssetClass(assetAt(next));
    setTransactionHistoryMaintenance(assetClass);
    log('History Toggle Asset Clicked', assetClass, { assetClass });
    setIndex(next);
  };
  const help = (label: string) => {
    const assetType = getAmplitudeAssetClass(assetAt(index));
    helpOn(assetAt(index), label);
    log('Need Help Clicked', assetType, { page: 'Transaction History Bottomsheet', assetType });
  };
  return (
    <>
      <PillTabs
        tabs={tabs}
        index={index}
        onIndex={change}
        draw={({ key, subComponents }) => (
          <ScreenBody
            horizontalPadding="sm"
            topPadding="xs"
            refreshControl={
              <PullToRefresh
                isRefreshing={page.isPulled}
                onRefresh={() => page.refresh('pull')}
                colour={text.white}
              />
            }
          >
            {/* mutual funds change slowly, so a cached answer is good enough for them */}
            <LayoutNodes nodes={subComponents} place={key === 'mutualFunds' ? undefined : FRESH} />
          </ScreenBody>
        )}
      />
      <TransactionSheets onHelp={help} />
    </>
  );
}
