import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { findQueryTenant } from '@/sdui/kit/registries';
import { CategoryList } from './CategoryList';
import type { Category } from './category';

export interface LoadedPillTabBodyProps {
  item: Category;
  /** The user is on its page. */
  isFocused?: boolean;
}

/** A category inside a page that scrolls as a whole. In a category of mutual funds, the page's filter applies. */
export const LoadedPillTabBody = widget<LoadedPillTabBodyProps>(
  'LoadedPillTabBody',
  { required: ['item'] },
  ({ item, isFocused = false }) => {
    const isOfFunds = findQueryTenant(item.dataFetchDetails?.query) === 'MUTUAL_FUNDS';
    const filter = useStore((_, entry) =>
      isOfFunds && entry('filterDynamicParams.isFilter') === true
        ? (entry('filterDynamicParams.params.queryParams') as AnyRecord)
        : undefined,
    );
    return <CategoryList category={item} isOpen={isFocused} filter={filter} isLive isFilteredOutside />;
  },
);
