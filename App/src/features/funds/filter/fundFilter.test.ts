/*
 * Checks the stages of the filter through the store entries: editing, giving up and applying.
 * Applying has two results, the request for the list and the analytics event, and both are derived
 * from the same selection. Each test that needs entries sets them itself.
 */
import { expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { apply, beginEditing, clearEdited, giveUp } from './fundFilter';
import { matching } from './search';

// The blank is ignored, as is case, so "axis " still finds Axis alone.
test('a word with a blank after it finds the same as without', () => {
  const options = ['Axis', 'Lotus'].map((label) => ({ attributes: { label } }));
  expect(matching(options, 'axis ')).toEqual([options[0]]);
});

/**
 * An option of `category` is the JSON text of a pair: the part it belongs to, then its name.
 */
const equity = ['["Large","Large cap"]', '["Large & mid","Mid cap"]'];

test('an applied filter changes the request for funds, and is logged', () => {
  // The stub keeps the event from going out and records it for the check below.
  const event = vi.spyOn(productAnalytics, 'event').mockReturnValue();
  const selection = { category: equity, amc: ['["A","Axis"]'], risk: ['Low', 'High'] };
  onlyEntries({ mfFilterSelectedCategory: selection });
  apply();
  // `subCategory` strings the options of all groups together with a comma after each, including
  // the last.
  expect(entries()).toMatchObject({
    mfSaveFilter: selection,
    filterDynamicParams: {
      isFilter: true,
      params: {
        isHeaderFilterIncluded: true,
        queryParams: {
          category: ['category', 'amc', 'risk'],
          subCategory: `${equity},["A","Axis"],Low,High,`,
          risk: ['Low', 'High'],
          appliedFilters: selection,
        },
      },
    },
  });
  // For `category` and `amc` the log takes the second item of the pair. Only `category` adds its
  // first item to `subParent`, so the "A" of Axis is absent.
  expect(event).toHaveBeenCalledWith('mutual_fund', 'Market Filter Apply Clicked', {
    parent: 'Category,Amc,Risk',
    subParent: 'Large,Large & mid,',
    value: 'Large cap,Mid cap,Axis,Low,High,',
    assetClass: 'Mutual Funds',
    page: 'Market',
  });
});

test('changes that were not applied are discarded, and an empty selection is no filter', () => {
  const applied = { risk: ['Low'] };
  onlyEntries({ mfSaveFilter: applied, mfFilterSelectedCategory: { risk: ['High'] } });
  // Giving up empties the edited selection; High is gone when editing begins again from the
  // applied Low.
  giveUp();
  beginEditing();
  expect(entries().mfFilterSelectedCategory).toEqual(applied);
  // Clearing alone must leave the applied filter in place; only `apply` then stores the empty
  // selection.
  clearEdited();
  expect(entries().mfSaveFilter).toEqual(applied);
  apply();
  expect(entries()).toMatchObject({ mfSaveFilter: {}, filterDynamicParams: { isFilter: false } });
});
