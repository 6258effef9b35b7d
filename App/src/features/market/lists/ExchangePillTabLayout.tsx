/*
 * Shows one category of the market inside a surrounding screen of tabs, and shares the choice of
 * category through store entries. Once `useCategories` has delivered, an effect turns the wanted
 * `categoryKey` into a position and writes it to `nestedSelectedTabData` under this page's
 * `index`. Rendering reads the position back from that entry, so a new position written there by
 * other code also changes the page. A failure, a pending answer and an empty set of categories are
 * dealt with in that order before the body is drawn.
 */
import { useEffect, useEffectEvent } from 'react';
import type { EventDetails } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { mergeEntry, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { renderNode } from '@/sdui/core/renderNode';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { marketDefaultEmptyView } from './emptyView';
import { LoadedPillTabBody } from './LoadedPillTabBody';
import { type CategoriesQuery, useCategories } from './useCategories';

export interface ExchangePillTabLayoutProps {
  queryParams: CategoriesQuery;
  marketCategories?: unknown;
  /** Name of the tab whose page this is, and its place among the tabs. */
  tab?: string;
  index?: number;
  isFocused?: boolean;
  onLoadEvent?: EventDetails;
}

/** Drops the rows of all categories when the user pulls the page down, so that they load again. */
function useRefresh(isFocused: boolean) {
  const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  useEffect(() => {
    // One write empties the rows and lowers the flag, so a single pull causes a single reset.
    // Pages without focus leave the flag alone.
    if (isFocused && isPulled) setEntries({ marketTabData: {}, tabularScreenOnRefreshLoading: false });
  }, [isFocused, isPulled]);
}

/** The market as a page in a screen of tabs. That screen draws the row of categories, and scrolls. */
export const ExchangePillTabLayout = widget<ExchangePillTabLayoutProps>(
  'ExchangePillTabLayout',
  { required: ['queryParams'] },
  ({ queryParams, marketCategories, tab = 'Market', index = 1, isFocused = false, onLoadEvent }) => {
    // Spread last, `marketCategories` replaces a parameter of the same name, even when it is
    // undefined.
    const params = { ...queryParams.params, marketCategories };
    const { categories, hasFailed, retry } = useCategories({ ...queryParams, params }, () =>
      logEvent(onLoadEvent),
    );
    const wanted = useStore((_, entry) => entry('assetHomeSelectedTabParams.categoryKey'));
    const place = useStore((_, entry) => entry(`nestedSelectedTabData.${index}.selectedNestedIndex`));
    useRefresh(isFocused);

    const select = useEffectEvent(() => {
      if (!isFocused || !categories) return;
      const asked = categories.findIndex(({ attributes }) => attributes?.categoryKey === wanted);
      // A key that no category has gives -1, which becomes 0 and opens the first category; a match
      // at 2 stays 2.
      const selectedNestedIndex = Math.max(0, asked);
      const record = {
        selectedParentName: tab,
        selectedParentIndex: index,
        selectedNestedName: categories[selectedNestedIndex]?.attributes?.title,
        selectedNestedIndex,
      };
      mergeEntry('nestedSelectedTabData', { [index]: record });
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back begins anew
    useEffect(() => select(), [categories, wanted, isFocused]);

    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (!categories) return <Skeleton type="market" />;
    // Until the effect has written a position, 0 applies. A position past the end falls back to
    // the first category, so only an empty array leaves nothing to draw.
    const category = categories[Number(place ?? 0)] ?? categories[0];
    if (!category) return renderNode(marketDefaultEmptyView(), 'empty');
    const assetClass = queryParams.params?.assetClass as string | undefined;
    return (
      <LoadedPillTabBody key={category.key} item={category} assetClass={assetClass} isFocused={isFocused} />
    );
  },
);
