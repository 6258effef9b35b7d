import { holdingsHaveChanged, loadHoldingsOf } from '@/features/shared/balances/holdings';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** After an order for shares: asks anew what the user has. Who has left the order's pages learns that it is placed. */
export function reloadShares() {
  holdingsHaveChanged('INDIAN_STOCKS');
  // their rupees come with the coins
  void loadHoldingsOf('CRYPTO');
  if (!thisScreen().isInFront()) tellEnd('positive', 'Your order is placed. You find it among your orders');
}
