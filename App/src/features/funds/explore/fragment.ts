/*
 * Ties the hooks for the pills, the fund cards and the title to their names in the server's
 * layout.
 */
import { fragment } from '@/core/layout';
import { useFundList } from './fundList';
import { useFundListTitle, useFundPills } from './pills';

export const explore = fragment({
  hooks: {
    explore_mf_funds_pill_funds: useFundPills,
    listContainer_mf_assetCard_main: useFundList,
    listContainer_mf_filter_main: useFundListTitle,
  },
});
