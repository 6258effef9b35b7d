import type { DataHook, LayoutNode } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { choosePill, type Pill, useChosenPill, usePills, usePillTitle } from '@/features/shared/assets/pills';
import { runAction } from '@/sdui/kit/runAction';

/** The category until the user chooses one. */
const usual: Pill = {
  actionType: 'pillSelection',
  category: 'Equity',
  categoryKey: 'tax-savings',
  id: 'large_cap',
  min_aaa_holdings: '',
  returnTimePeriod: 'ThreeYearsReturn',
  sub_category: 'Tax-Saving',
};

/** The category whose coins the page shows. */
export const useCategory = () => useChosenPill('portfolioAnalysis') ?? usual;

function begin(pill: Pill) {
  choosePill('portfolioAnalysis', pill);
  logEvent(pill.eventDetails);
}

/** Chooses the category of the pill, and then runs the pill's own action from the layout. */
function press({ attributes = {} }: LayoutNode, reported?: unknown) {
  const { actions, variant: _, ...pill } = attributes;
  choosePill('portfolioAnalysis', pill as Pill);
  const own = actions?.onClick;
  return typeof own?.name === 'function' ? own.name(reported) : runAction(own?.name, own, reported);
}

/** The pills for large, middle and small coins, or the button that opens the next page with the chosen one. */
export const usePortfolioExploreCards: DataHook = (node) =>
  usePills(node, { keeper: 'portfolioAnalysis', chosenId: useCategory().id, begin, press });

/** The title above the coins, which names the chosen category. */
export const usePortfolioAssetCardListFilter: DataHook = (node) => usePillTitle(node, 'portfolioAnalysis');
