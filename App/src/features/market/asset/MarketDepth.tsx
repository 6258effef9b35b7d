import {
  RealtimeMarketDepth,
  type RealtimeMarketDepthProps,
} from '@/design-system/financial/RealtimeMarketDepth';
import { widget } from '@/design-system/frame/widget';

export type MarketDepthProps = Pick<RealtimeMarketDepthProps, 'bid' | 'ask' | 'totBuyQty' | 'totSellQty'>;

/** The best offers to buy and sell an asset, as they were when the page was loaded. */
export const MarketDepth = widget<MarketDepthProps>('MarketDepth', {}, (book) => (
  <RealtimeMarketDepth {...book} leftTitleTwo="Quantity" rightTitleTwo="Quantity" disbaleBottomBorder />
));
