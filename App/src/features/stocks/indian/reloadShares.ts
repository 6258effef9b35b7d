import { holdingsHaveChanged, loadHoldingsOf } from '@/features/shared/holdings';

/** After an order for shares: asks anew what the user has. */
export function reloadShares() {
  holdingsHaveChanged('INDIAN_STOCKS');
  // their rupees come with the coins
  void loadHoldingsOf('CRYPTO');
}
