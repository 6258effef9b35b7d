import { capitalise } from '@/core/capitalise';
import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { entries, setEntries } from '@/data/store/entries';
import { readSelection, type Selection, selected, TICKED } from './selection';

// The filter of the funds has three stages: what the user is editing, what they have applied, and what the list is
// asked for.

export const APPLIED = 'mfSaveFilter';

export const isEmpty = (selection: unknown) => !isRecord(selection) || !Object.keys(selection).length;

/** Editing begins with what is applied. The boxes of the page read their state anew. */
export const beginEditing = () =>
  setEntries({ [TICKED]: readSelection(entries()[APPLIED]), mfClearFilter: true });

export const clearEdited = () => setEntries({ [TICKED]: {}, mfClearFilter: true });

export function giveUp() {
  logFilter(selected(), 'Cancel');
  setEntries({ [TICKED]: {}, mfClearFilter: true });
}

/** The parameters with which the list of funds is loaded. */
export function queryOf(selection: Selection) {
  const groups = Object.keys(selection);
  return {
    ...selection,
    category: groups.length ? groups : '',
    subCategory: Object.values(selection)
      .map((options) => `${options},`)
      .join(''),
    appliedFilters: selection,
  };
}

export function apply() {
  const selection = selected();
  const isFilter = !isEmpty(selection);
  logFilter(selection, 'Apply');
  setEntries({
    [APPLIED]: selection,
    filterDynamicParams: {
      isFilter,
      params: {
        queryParams: queryOf(selection),
        isHeaderFilterIncluded: true,
        isFilter,
        appliedFilters: selection,
      },
    },
  });
}

const listed = (texts: Iterable<string>) => [...texts].map((text) => `${text},`).join('');

/** Tells analytics which filters were applied or given up. */
export const logFilter = (selection: Selection, action: 'Apply' | 'Cancel') =>
  attempt(() => {
    if (isEmpty(selection)) return;
    const parents = new Set<string>();
    const values = Object.entries(selection).flatMap(([group, options]) => {
      if (group !== 'category' && group !== 'amc') return options;
      return options.map((option) => {
        const [parent, value] = JSON.parse(option) as [string, string];
        if (group === 'category') parents.add(parent);
        return value;
      });
    });
    logService({
      name: `Market Filter ${action} Clicked`,
      tenant: 'mutual_fund',
      allProperties: {
        parent: Object.keys(selection).map(capitalise).join(),
        value: listed(values),
        assetClass: 'Mutual Funds',
        page: 'Market',
        ...(parents.size && { subParent: listed(parents) }),
      },
    });
  });
