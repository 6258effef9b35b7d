/*
 * Puts the orders of each asset class on a page that is reached by a pill or a swipe. The chosen
 * asset belongs to the caller: both ways only log the choice and report it through onAsset, and
 * the page moves when the new asset comes back as a prop. The caller also supplies the content
 * through `draw`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { logService } from '@/core/telemetry/log';
import { Pills } from '@/design-system/basics/Pills';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { space } from '@/design-system/theme/spacing';
import { type Asset, assets, type View as OrdersView } from './landing';

/**
 * `asset` has to be one of `shown`, since its position there is the index of the open page.
 */
interface AssetTabsProps {
  view: OrdersView;
  shown: readonly Asset[];
  asset: Asset;
  /** `isForBoth`: the choice also holds for the other view. A press does that, a swipe does not. */
  onAsset: (asset: Asset, isForBoth: boolean) => void;
  draw: (asset: Asset) => ReactNode;
}

/**
 * The tenant is derived from the same asset class that is logged.
 */
const log = (name: string, assetClass: string) =>
  logService({
    name,
    tenant: getAssetClassEventLogTenant(assetClass),
    allProperties: { assetClass, page: 'Orders' },
  });

/** The orders of each asset class on a page of its own. With a single class there are no tabs. */
export function AssetTabs({ view, shown, asset, onAsset, draw }: AssetTabsProps) {
  if (shown.length === 1) return draw(asset);
  return (
    <TabContainer
      noTopMargin
      navigationState={{ index: shown.indexOf(asset), routes: shown.map((key) => ({ key })) }}
      renderTabBar={() => (
        <View style={{ flexDirection: 'row', gap: 4, paddingHorizontal: space(4), paddingTop: space(4) }}>
          {shown.map((each) => (
            <View key={each} style={{ flexGrow: 1 }}>
              <Pills
                label={assets[each].title}
                variant="secondary"
                size="md"
                isFluid
                isActive={each === asset}
                onClick={() => {
                  // The event of a press names the view, open orders or history; that of a swipe
                  // doesn't.
                  log(
                    `${view === 'open' ? 'Open' : 'History'} Orders Asset Type Clicked`,
                    assets[each].title,
                  );
                  onAsset(each, true);
                }}
              />
            </View>
          ))}
        </View>
      )}
      renderScene={({ route }) => draw(route.key)}
      handleChangeIndex={(index) => {
        const next = shown[index];
        // An index outside the shown classes is ignored, with neither a log nor a change.
        if (!next) return;
        log('Orders Asset Type Clicked', next);
        onAsset(next, false);
      }}
    />
  );
}
