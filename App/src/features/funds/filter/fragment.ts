/*
 * Registers what the server's filter page needs from the app: the button widget, the action behind
 * a tick, and the hooks that fill groups, options and search results.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { useFilterGroup, useFilterOptions } from './groups';
import { useOptionBox, useOptionRow, useOptionTitle } from './options';
import { useOptionSearch, useSearchedOptions } from './search';
import { handleMFCheckbox } from './selection';

/**
 * The widgets are imported on demand, under the names listed here. The same box hook serves both
 * the plain options and those found by a search.
 */
export const filter = fragment({
  components: later(() => import('./widgets'), ['filterDynamic']),
  actions: {
    handleMFCheckbox: { run: handleMFCheckbox, logs: false },
  },
  hooks: {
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
