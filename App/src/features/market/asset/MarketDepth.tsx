import {
  RealtimeMarketDepth,
  type RealtimeMarketDepthProps,
} from '@/design-system/financial/RealtimeMarketDepth';
import { widget } from '@/design-system/frame/widget';

export type MarketDepthProps = Pick<RealtimeMarketDepthProps, 'bid' | 'ask' | 'totBuyQty' | 'totSellQty'>;

/** Prices are as wide as they need: an amount is never cut. */
const rowProps = {
  cellWidths: ['auto', 'auto'],
  cellProps: [{ pr: '1b', flexShrink: 0 }, { flexShrink: 1 }],
} as const;

/** The best offers for an asset, as they were when the page came. */
export const MarketDepth = widget<MarketDepthProps>('MarketDepth', {}, (book) => (
  <RealtimeMarketDepth
    {...book}
    leftTitleTwo="Quantity"
    rightTitleTwo="Quantity"
    disbaleBottomBorder
    rowProps={rowProps}
  />
));
