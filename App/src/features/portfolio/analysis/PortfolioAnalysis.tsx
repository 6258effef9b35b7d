import { useEffect, useMemo, useState } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { directionOf, trendColour } from '@/core/money/change';
import { cutAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { useAnswer } from '@/core/react/useAnswer';
import { readPath } from '@/core/records';
import { PORTFOLIO_ANALYSIS_GRAPH_DATA, PORTFOLIO_ANALYSIS_LAYOUT } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { coinSummary } from '@/features/portfolio/summary/classes';
import { useDrawable } from '@/sdui/core/nodeQuery';
import type { Patches } from '@/sdui/page/patchNodes';
import { readPage } from '@/sdui/page/readPage';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useWayBack } from '@/sdui/page/useWayBack';

const HELP = 'portfolioAnalysisHelp';
const FIRST_RANGE = '0';

/** The value of all coins, and their gain or loss, from the same summary as everywhere else in the app. */
const useFigures = () =>
  useStore((_, entry) => {
    const summary = coinSummary(entry);
    const worth = formatCurrency(summary.current_value);
    // without coins there is neither a gain nor a loss
    const percentage = worth && cutAmount(summary.profit_loss_percentage ?? 0, 2);
    const direction = directionOf(percentage);
    return {
      worth: worth || '-',
      gain: {
        text: percentage ? `${percentage.replace('-', '')}%` : '-',
        icon: direction ? (direction > 0 ? 'arrow_up_green' : 'arrow_down_red') : undefined,
        textColor: trendColour(direction),
      },
    };
  });

const withText = (node: LayoutNode, children: unknown) => withAttributes(node, { text: undefined, children });

/** How the user's coins have done over a time that they choose in their chart. */
export function PortfolioAnalysis() {
  // kept from the start: a price change must not load the page again
  const [portfolioSummary] = useState(() => coinSummary((path = '') => readPath(entries(), path)));
  const asked = useStore((_, entry) => ({
    activeCap: entry('portfolioGraphIndex') ?? FIRST_RANGE,
    portfolioAxis: entry('portfolioAxis') ?? {},
    totalMaxDays: entry('totalMaxDays') ?? 0,
  }));
  const params = { ...asked, portfolioSummary };
  const page = useServerPage({ document: PORTFOLIO_ANALYSIS_LAYOUT, variables: { params } });
  useWayBack(page);
  const graph = useAnswer(
    String(asked.activeCap),
    (signal) => ask(PORTFOLIO_ANALYSIS_GRAPH_DATA, { params }, { signal }),
    { repeats: true },
  );
  useEffect(() => () => setEntries({ portfolioGraphIndex: FIRST_RANGE }), []);

  const { worth, gain } = useFigures();
  const isHelpOpen = useStore(({ bottomSheet }) => bottomSheet.showBottomSheet && bottomSheet.name === HELP);
  const given = useMemo(() => readPage(graph.value)?.nodes, [graph.value]);
  // until the chart can be drawn, the page shows its own placeholder
  const chart = useDrawable(given);
  const patches = useMemo(
    (): Patches => ({
      pa_parent_portfolio_graph_info: (node) => (chart?.length ? { ...node, subComponents: chart } : node),
      pa_child_portfolio_price: (node) => withText(node, worth),
      pa_grandchild_portfolio_gain_loss: (node) => withAttributes(node, gain),
      bottomSheet: (node) =>
        readPath(node, 'name') === HELP || node.attributes?.name === HELP
          ? withAttributes(node, { isVisible: isHelpOpen })
          : node,
    }),
    [chart, worth, gain, isHelpOpen],
  );
  return (
    <PageView
      page={page}
      patches={patches}
      body={{ color: 'black03', horizontalPadding: 'zero', shimmerType: 'asset' }}
    />
  );
}
