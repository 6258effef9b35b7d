/*
 * Draws the market with its own row of tabs and a page for each category, and keeps the open
 * position in local state. That position changes in two ways: a `categoryKey` put into the
 * `market` store opens a category from elsewhere, and the tab container reports a new index to
 * `select`, which also logs it. The effect for the store runs again when the categories arrive, so
 * a wish made early is not lost. Loaded rows are dropped from the store when the component
 * unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import {
  getAmplitudeAssetClass,
  getAssetClassEventLogTenant,
  getAssetClassQueryTenant,
} from '@/core/config/assetClasses';
import { readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { CategoryList } from './CategoryList';
import { CategoryTabs, TABS_HEIGHT } from './CategoryTabs';
import type { Category } from './category';
import { type CategoriesQuery, useCategories } from './useCategories';

export interface ExchangeTabLayoutProps {
  queryParams: CategoriesQuery;
  lazyPreloadDistance?: number;
  /** `dataFetchDetails.params.assetCategory` names the asset class for analytics. */
  item?: object;
}

/**
 * Funds share one event name and send the category's title. Other classes put the `categoryKey`
 * into the name and send a position counted from 1, so index 2 is logged as 3.
 */
function logTab(assetClass: unknown, { title, attributes }: Category, index: number) {
  const isFunds = getAssetClassQueryTenant(assetClass) === 'MUTUAL_FUNDS';
  logService({
    name: isFunds ? 'Market Category Clicked' : `Market ${attributes?.categoryKey} Clicked`,
    tenant: getAssetClassEventLogTenant(assetClass),
    allProperties: {
      assetClass: getAmplitudeAssetClass(assetClass),
      ...(isFunds ? { category: title } : { position: index + 1 }),
    },
  });
}

/** The market: a tab for each category, and pages to swipe through. */
export const ExchangeTabLayout = widget<ExchangeTabLayoutProps>(
  'ExchangeTabLayout',
  { required: ['queryParams'] },
  ({ queryParams, lazyPreloadDistance, item }) => {
    const { categories, hasFailed, retry } = useCategories(queryParams);
    const [index, setIndex] = useState(0);
    const wanted = useStore(({ market }) => market.categoryKey);
    // `place` is -1 while the categories are absent and also when none has the wanted key. In both
    // cases the wish stays in the store and the open tab does not change.
    const open = useEffectEvent(() => {
      const place = categories?.findIndex(({ attributes }) => attributes?.categoryKey === wanted) ?? -1;
      if (!wanted || place < 0) return;
      // Clearing the key uses up the wish. A later request for the same category is then a change
      // again and runs the effect, while the run caused by the empty key stops at the check above.
      put('market', { categoryKey: '' });
      setIndex(place);
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: a wish may come before the categories
    useEffect(() => open(), [wanted, categories]);

    // a user who opens the market again sees fresh lists
    useEffect(() => () => setEntries({ marketTabData: {} }), []);

    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (!categories)
      return (
        <View style={{ flex: 1, paddingTop: TABS_HEIGHT }}>
          <ScreenBody isLoading shimmerType="market" />
        </View>
      );
    const select = (next: number) => {
      setIndex(next);
      const category = categories[next];
      if (category) logTab(readPath(item, 'dataFetchDetails.params.assetCategory'), category, next);
    };
    // The lists get no `isOpen`, so its default of true applies and each one may load as soon as
    // its scene is mounted.
    return (
      <TabContainer
        navigationState={{ index, routes: categories }}
        lazyPreloadDistance={lazyPreloadDistance}
        noTopMargin
        renderTabBar={({ jumpTo }) => (
          <CategoryTabs categories={categories} index={index} onSelect={jumpTo} />
        )}
        renderScene={({ route }) => (
          <CategoryList category={route} isLive={route.dataFetchType === 'REALTIME'} />
        )}
        handleChangeIndex={select}
      />
    );
  },
);
