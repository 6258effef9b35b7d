import { useState } from 'react';
import { AssetChart } from '@/charts/AssetChart';
import { type Point, parseSeries } from '@/charts/model/points';
import type { TimeRange } from '@/charts/model/ranges';
import { parseAmount } from '@/core/money/parse';
import { isRecord, own } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_PORTFOLIO_ANALYSIS_GRAPH_DATA } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { entries, setEntries } from '@/data/store/entries';
import type { ChartSeries } from '@/data/store/graph';
import { useTheme } from '@/design-system/theme/useTheme';
import type { AssetGraphProps } from './AssetGraph';
import { EMPTY, FAILED } from './emptyTexts';
import { useRangeSeries } from './useRangeSeries';

/** The answer of the backend. Each series contains only the chosen range, maybe under the key of another one. */
interface Answer {
  comparisionDataTimeLine?: readonly TimeRange[];
  graphComparisonPoints?: readonly ChartSeries[];
  comparisionGraphColor?: readonly string[];
  /** The bounds of one scale for all series. */
  overAllMaxY?: number | string;
  overAllMinY?: number | string;
  max_days?: number;
}

interface Comparison {
  /** The place of the range in `ranges`. */
  index: number;
  ranges: readonly TimeRange[];
  lines: readonly (readonly Point[])[];
  colours: readonly string[];
  highest?: number;
  lowest?: number;
  days: number;
}

const NAMES = ['Portfolio Value', 'Market Value'];
const page = 'PORTFOLIO_ANALYSIS';

async function fetchComparison(index: number, last: Comparison | undefined, signal: AbortSignal) {
  logService({
    // the stray quote is part of the name under which these events are counted
    name: "Portfolio Analysis graph data Called'",
    amplitudeProperties: { graphData: 'PORTFOLIO_ANALYSIS_GRAPH', page },
  });
  const params = {
    currentIndex: index,
    currentAxisCords: last?.ranges ?? [],
    totalMaxDays: last?.days ?? 0,
  };
  const data = await ask(GET_PORTFOLIO_ANALYSIS_GRAPH_DATA, { params }, { signal });
  const answer: Answer = isRecord(data) ? data : {};
  logService({ name: 'Portfolio Analysis graph data Injected', amplitudeProperties: { page } });
  const ranges = answer.comparisionDataTimeLine ?? [];
  return {
    index,
    ranges,
    // a series that is missing keeps its place, which tells its name and colour
    lines: (answer.graphComparisonPoints ?? []).map((series) => {
      const prices = series?.prices ?? {};
      const filled = Object.values(prices).find((range) => range?.prices?.length);
      return parseSeries((own(prices, ranges[index]?.key) ?? filled)?.prices);
    }),
    colours: answer.comparisionGraphColor ?? [],
    highest: parseAmount(answer.overAllMaxY),
    lowest: parseAmount(answer.overAllMinY),
    days: answer.max_days ?? 0,
  };
}

/** What the user's coins are worth, beside the same money in the whole market. */
export function PortfolioGraph({ defaultGraphIndex = 0, ...props }: AssetGraphProps) {
  // the page around it is fetched anew with each choice, and may begin with another chart
  const [selected, select] = useState(() => Number(entries().portfolioGraphIndex ?? defaultGraphIndex));
  const [last, setLast] = useState<Comparison>();
  const { series, isLoading, hasFailed, refetch } = useRangeSeries<Comparison>({
    range: String(selected),
    isPassing: true,
    load: (signal) => fetchComparison(selected, last, signal),
  });
  // the ranges to choose from stay when one of them fails to load
  if (series && series !== last) setLast(series);
  const { ranges = [], days = 0 } = last ?? {};
  const { text } = useTheme();
  const { index = selected, lines = [], colours = [], highest, lowest } = series ?? {};
  return (
    <AssetChart
      ranges={ranges}
      selected={selected}
      shown={index}
      onSelect={(index) => {
        setEntries({
          portfolioGraphIndex: JSON.stringify(index),
          portfolioAxis: ranges,
          totalMaxDays: days,
        });
        logService({
          name: 'Portfolio Insights Time Clicked',
          amplitudeProperties: { time: ranges[index]?.graphLabel, axisData: JSON.stringify(ranges), page },
        });
        if (index === selected) refetch();
        else select(index);
      }}
      compared={lines.map((points, i) => ({ points, colour: colours[i] ?? text.white, name: NAMES[i] }))}
      highest={highest}
      lowest={lowest}
      decimals={2}
      isLoading={isLoading}
      onRetry={refetch}
      emptyTexts={hasFailed ? FAILED : EMPTY}
      label={`Your portfolio beside the market, ${ranges[index]?.graphLabel ?? ''}`}
      hasTimes={props.showXAxisScale}
      height={props.isCustomHeight ? props.customGraphHeight : undefined}
      scroll={props.scrollAniValues}
    />
  );
}
