import type { EventDetails } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

/** A category of assets as its pill in the layout describes it. */
export interface Pill extends AnyRecord {
  id?: string;
  label?: string;
  eventDetails?: EventDetails;
}

/** As long as the user has chosen none. */
export const usualPill: Pill = {
  actionType: 'pillSelection',
  category: 'Equity',
  categoryKey: 'tax-savings',
  id: 'large_cap',
  min_aaa_holdings: '',
  returnTimePeriod: 'ThreeYearsReturn',
  sub_category: 'Tax-Saving',
};

/** All parts of the page follow it: the pills, the title, the coins, their growth and the way on. */
export const useChosenPill = () =>
  useStore(({ user }) => user.portfolioAnalysis?.currentPill as Pill | undefined);

export const choosePill = ({ eventDetails: _, ...currentPill }: Pill) =>
  mergeField('user', 'portfolioAnalysis', { currentPill });
