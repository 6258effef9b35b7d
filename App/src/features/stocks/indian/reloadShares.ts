import { holdingsHaveChanged, loadHoldingsOf } from '@/features/shared/balances/holdings';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

/**
 * After an order for shares: loads the holdings again, and tells a user who has left the pages of the order that it is
 * placed.
 */
export function reloadShares() {
  holdingsHaveChanged('INDIAN_STOCKS');
  // the rupees that shares are paid from are loaded with the coins
  void loadHoldingsOf('CRYPTO');
  if (!thisScreen().isInFront()) tellEnd('positive', 'Your order is placed. You can see it in your orders');
}
