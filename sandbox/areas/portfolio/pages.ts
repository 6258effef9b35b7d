/*
 * Builds the net worth section from a single portfolio summary, so that the current value and the
 * gain belong together. The gain travels in the params of the choice button, while the live nodes
 * below show price and percentage.
 */
import type { TypedNode } from '@/core/layout';
import { fed, note } from '@/core/nodes';
import { choice, live, row, section, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { portfolioOf } from '../../world/wallet';

/** All that the user owns, or what it has gained. */
export function netWorth(caller: Caller): TypedNode {
  const { current_value, invested_value } = portfolioOf(signedIn(caller), caller.origin).portfolio_summary;
  // With 1,200 now and 1,000 invested the gain is 200, or 20 percent; below the invested sum both
  // turn negative.
  const gain = current_value - invested_value;
  return section(
    'Your coins',
    tile(
      row(
        fed('updateAttributes_main', note('Current value'), { mapper: { text: 'netWorthBtnLabel' } }),
        choice('gainLossBtn', true, 'Gain', {
          name: 'netWorthType',
          params: {
            pnlvalue: rupees(gain),
            pnlChangePercentage: (100 * gain) / invested_value,
            pnlBtnName: 'Your gain',
          },
        }),
      ),
      live('pnlPrice', { value: rupees(current_value), variant: 'header2' }),
      live('pnlPricePercentage', { isMarketPrice: true }),
    ),
  );
}
