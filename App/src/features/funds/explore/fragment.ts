import { fragment } from '@/core/layout';
import { useFundList } from './fundList';
import { useFilterGroup, useFilterOptions } from './groups';
import { useOptionBox, useOptionRow, useOptionTitle } from './options';
import { useFundListTitle, useFundPills } from './pills';
import { useOptionSearch, useSearchedOptions } from './search';
import { handleMFCheckbox } from './selection';

export const explore = fragment({
  actions: {
    handleMFCheckbox: { run: handleMFCheckbox, logs: false },
  },
  hooks: {
    explore_mf_funds_pill_funds: useFundPills,
    listContainer_mf_assetCard_main: useFundList,
    listContainer_mf_filter_main: useFundListTitle,
    mfFilterCategoryCard: useFilterGroup,
    mfFilterCheckbox: useOptionBox,
    mfFilterSearch: useOptionSearch,
    mfFilterSearchList: useSearchedOptions,
    mfFilterSubCategory: useFilterOptions,
    mfFilterSubCategoryCard_main: useOptionRow,
    mfFilterSubCategoryTitle: useOptionTitle,
    mfSearchFilterCheckbox: useOptionBox,
  },
});
