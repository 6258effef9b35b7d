import { initialState, page } from '../../parts';
import type { Caller } from '../../server/area';
import { livePrices, livePricesState } from '../market/livePrices';
import { netWorth } from '../portfolio/pages';
import { shareWatchlist, shareWatchlistState } from '../stocks/pages';
import { bankForm, bankState } from './bankForm';
import { cardPin, cardPinState } from './cardPin';
import { wallet, walletState } from './wallet';

/** A wallet with the data hooks and the payment actions that no other page uses. */
export const hooksPage = (_: unknown, caller: Caller) =>
  page(
    'Wallet',
    initialState({
      ...livePricesState,
      ...walletState,
      ...bankState,
      ...shareWatchlistState,
      ...cardPinState,
    }),
    netWorth(caller),
    ...wallet,
    ...livePrices,
    bankForm,
    shareWatchlist,
    cardPin,
  );
