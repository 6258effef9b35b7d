import type { DataHook, EventDetails, LayoutNode } from '@/core/layout';
import { cutAmount } from '@/core/money/decimal';
import { type AnyRecord, readKeys } from '@/core/records';
import { MF_EXPLORE_FUNDS } from '@/data/catalogue/funds';
import { useAsk } from '@/data/graphql/useAsk';
import { cardList, cardOf } from '@/features/shared/assets/cardList';
import { type Pill, useChosenPill } from '@/features/shared/assets/pills';

/** The card of one fund, with what it has returned in the period of the chosen pill. */
function fundCard(template: LayoutNode, fund: AnyRecord, pill: Pill | undefined): LayoutNode {
  const [name, category, subCategory] = ['fund_name', 'category', 'sub_category'].map((field) =>
    String(fund[field] ?? ''),
  );
  const shown = {
    coinSymbol: name,
    coinName: `${category} ${subCategory}`.trim(),
    rating: fund.rating,
    coinIcon: fund.logo,
    // a fund that is younger than the period has no return to show
    percentChange: cutAmount(readKeys(fund.returns, [String(pill?.returnTimePeriod)]), 2) || '--',
  };
  const property = (value: unknown) => ({ type: 'all', value: String(value ?? '') });
  const tell = (event?: EventDetails): EventDetails => ({
    ...event,
    event_properties: {
      ...event?.event_properties,
      assetClass: property('Mutual Funds'),
      assetType: property(category),
      assetCap: property(subCategory),
      assetName: property(name),
      type: property(pill?.title),
    },
  });
  return cardOf(template, String(fund.isin), shown, tell);
}

/** The funds of the chosen pill. */
export const useFundList: DataHook = (node) => {
  const pill = useChosenPill('mfHome');
  const answer = useAsk(MF_EXPLORE_FUNDS, { params: { ...pill } }, { isCached: true, skip: !pill });
  return cardList(node, answer, (template, fund) => fundCard(template, fund, pill));
};
