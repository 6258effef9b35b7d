import { initialState, page } from '../../parts';
import type { Caller } from '../../server/area';
import { voucher, voucherState } from '../engagement/pages';
import { riskProfile, riskState } from '../funds/pages';
import { livePrices, livePricesState } from '../market/livePrices';
import { bankForm, bankState } from '../payments/bankAccount';
import { refund } from '../payments/refund';
import { wallet, walletState } from '../payments/wallet';
import { netWorth } from '../portfolio/pages';
import { shareWatchlist, shareWatchlistState } from '../stocks/pages';

/** A wallet in which every data hook and every action of money is at work. */
export const hooksPage = (_: unknown, caller: Caller) =>
  page(
    'Wallet',
    initialState({
      ...livePricesState,
      ...walletState,
      ...bankState,
      ...riskState,
      ...shareWatchlistState,
      ...voucherState,
    }),
    netWorth(caller),
    ...wallet,
    ...livePrices,
    bankForm,
    riskProfile,
    shareWatchlist,
    refund,
    voucher,
  );
