import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { CategoryList } from './CategoryList';
import { type Category, tenantFor } from './category';

export interface LoadedPillTabBodyProps {
  item: Category;
  /** That of the page, such as "MUTUAL_FUNDS". */
  assetClass?: string;
  /** The user is on its page. */
  isFocused?: boolean;
}

/** A category inside a page that scrolls as a whole. In a category of mutual funds, the page's filter applies. */
export const LoadedPillTabBody = widget<LoadedPillTabBodyProps>(
  'LoadedPillTabBody',
  { required: ['item'] },
  ({ item, assetClass, isFocused = false }) => {
    const { query, params } = item.dataFetchDetails ?? {};
    const isOfFunds = [assetClass, tenantFor(query, params)].includes('MUTUAL_FUNDS');
    const filter = useStore((_, entry) =>
      isOfFunds && entry('filterDynamicParams.isFilter') === true
        ? (entry('filterDynamicParams.params.queryParams') as AnyRecord)
        : undefined,
    );
    return <CategoryList category={item} isOpen={isFocused} filter={filter} isLive isFilteredOutside />;
  },
);
