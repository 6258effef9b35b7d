import type { PageScroll } from '@/charts/RangeChart';
import type { AnyRecord } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { CoinGraph } from './CoinGraph';
import { PortfolioGraph } from './PortfolioGraph';

export interface AssetGraphProps {
  /** "CRYPTO", "PORTFOLIO_ANALYSIS_GRAPH", or the kind of an asset whose price does not move all the time. */
  category: string;
  /** The symbol of the coin in lower case, as in `allCoins`. */
  symbol?: string;
  /** Today's change in percent, until a live price brings a newer one. */
  percentChange?: number | string;
  /** Also loads other ranges than today. Without it, they stay empty. */
  shouldFetch?: boolean;
  /** The range that is shown first. */
  defaultGraphIndex?: number;
  /** How many decimals a price has. */
  precisionTypeDetails?: { price?: number | string };
  /** The events that are logged for a press on a range, and on the button for candles. */
  logServiceEvent?: { timeClicked?: AnyRecord; graphTypeClicked?: AnyRecord };
  /** Times below the line. */
  showXAxisScale?: boolean;
  isCustomHeight?: boolean;
  customGraphHeight?: number;
  scrollAniValues?: PageScroll;
}

/** The price chart of a coin or a fund, or the user's portfolio compared with the market. */
export const AssetGraph = widget<AssetGraphProps>('AssetGraph', { required: ['category'] }, (props) =>
  props.category === 'PORTFOLIO_ANALYSIS_GRAPH' ? (
    <PortfolioGraph {...props} />
  ) : (
    <CoinGraph key={`${props.category} ${props.symbol}`} {...props} />
  ),
);
