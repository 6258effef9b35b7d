import { header, initialState } from '../../parts';
import type { Caller } from '../../server/area';
import { account, accountState } from './account';
import { livePrices, livePricesState } from './livePrices';
import { wallet, walletState } from './wallet';

/** A wallet in which every data hook and every action of money is at work. */
export const hooksPage = (_: unknown, caller: Caller) => ({
  pageAttributes: { stickyHeaderIndex: 1 },
  components: [
    header('Wallet'),
    initialState({ ...livePricesState, ...walletState, ...accountState }),
    ...wallet(caller),
    ...livePrices,
    ...account,
  ],
});
