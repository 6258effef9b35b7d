import type { PageScroll } from '@/charts/RangeChart';
import type { AnyRecord } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { CoinGraph } from './CoinGraph';
import { PortfolioGraph } from './PortfolioGraph';

export interface AssetGraphProps {
  /** "CRYPTO", "PORTFOLIO_ANALYSIS_GRAPH", or the kind of an asset whose price does not move all the time. */
  category: string;
  /** Of a coin in small letters, as in `allCoins`. */
  symbol?: string;
  /** Of the day, as long as no live price tells it. */
  percentChange?: number | string;
  /** Other ranges than the day can be had, too. */
  shouldFetch?: boolean;
  /** The range that is shown first. */
  defaultGraphIndex?: number;
  /** How many decimals a price has. */
  precisionTypeDetails?: { price?: number | string };
  /** The events of a press on a range, and on the button for candles. */
  logServiceEvent?: { timeClicked?: AnyRecord; graphTypeClicked?: AnyRecord };
  /** Times below the line. */
  showXAxisScale?: boolean;
  isCustomHeight?: boolean;
  customGraphHeight?: number;
  scrollAniValues?: PageScroll;
}

/** How a coin or a fund has fared; or the user's portfolio, beside the market. */
export const AssetGraph = widget<AssetGraphProps>('AssetGraph', { required: ['category'] }, (props) =>
  props.category === 'PORTFOLIO_ANALYSIS_GRAPH' ? (
    <PortfolioGraph {...props} />
  ) : (
    <CoinGraph key={`${props.category} ${props.symbol}`} {...props} />
  ),
);
