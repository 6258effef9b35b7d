/*
 * Answers the data hooks of a wallet page with figures from the sandbox's market and accounts. The
 * two feeds hand a function and `ended` to `changes`, while each operation gives one answer per
 * call, often a state update or an action for the app to carry out. The one thing kept between
 * calls is the payment record of each account: getPaymentProgress moves it on with every poll and
 * builds the list of paid amounts from it.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@/core/layout';
import { note } from '@/core/nodes';
import { own } from '@/core/records';
import { live, row, strong, tile } from '../../parts';
import { type Area, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { changes } from '../../world/feed';
import { type Coin, coins, priceOf, rupees } from '../../world/market';
import { LARGE } from './livePrices';
import { AMOUNT } from './wallet';

/**
 * The two rates become text with a rupee sign, while the day's change goes out as it is, without a
 * unit.
 */
function quote(coin: Coin) {
  const { ltp_rate, sell_rate, change_day } = priceOf(coin);
  return { price: `₹${ltp_rate}`, sell: `₹${sell_rate}`, value: change_day };
}
/**
 * The filter runs over the known coins, so an unknown symbol is simply absent from the result and
 * one asked for twice appears once.
 */
const quotes = (symbols: readonly string[]) =>
  Object.fromEntries(
    coins.filter(({ symbol }) => symbols.includes(symbol)).map((coin) => [coin.symbol, quote(coin)]),
  );

/**
 * A coin whose change is exactly 0 counts as falling, so both counts add up to all coins. With 3
 * of 8 rising, falling is 5 and share is 37.5.
 */
function mood() {
  const rising = coins.filter((coin) => priceOf(coin).change_day > 0).length;
  return { rising, falling: coins.length - rising, share: (100 * rising) / coins.length };
}

/**
 * Keyed by the first four characters of a bank code, in capitals.
 */
const banks = { HDFC: 'HDFC Bank', ICIC: 'ICICI Bank', SBIN: 'State Bank of India', UTIB: 'Axis Bank' };

/** How far the payment of each user is, in percent, and those that are done. */
const paymentsOf = perAccount(() => ({ percent: 0, paid: [] as Page[] }));

/** Moves the progress bar of the app, which layouts reach by a condition that never holds. */
const moveBar = (value: number) => ({
  functionName: 'validateAndPush',
  navigationParams: {
    conditionParams: {
      reducerPath: 'user',
      stateCheckKey: 'userId',
      compareValue: 'nobody',
      fallBackParams: { action: 'stateUpdate', params: { stateKey: 'loadingProgress', value } },
    },
  },
});

/** What the data hooks of the page "HOOKS" ask for and follow. */
export const hookAnswers = {
  feeds: {
    fetchMarketMood: (_, __, ended) => changes(mood, ended),
    // Without assetSymbols the answer is an empty object, not the quotes of all coins.
    fetchQuotes: ({ params = {} }: { params?: { assetSymbols?: readonly string[] } }, _, ended) =>
      changes(() => quotes(params.assetSymbols ?? []), ended),
  },
  operations: {
    // The name stays blank until the code has exactly 11 characters. Then HDFC0001234 gives "HDFC
    // Bank", and an unlisted beginning gives "Another bank".
    getBankOfCode: ({ params: { code = '' } = {} }: { params?: { code?: string } }) => ({
      stateIdentifier: 'account_bank',
      data: code.length === 11 ? (own(banks, code.slice(0, 4)) ?? 'Another bank') : '',
    }),
    // The wait varies from 2 to 4 minutes with the clock: at second 31, 31 % 3 is 1, which makes
    // "3 minutes".
    getBankWait: () => ({
      navigateTo: true,
      functionName: 'updateComponentState',
      navigationParams: { identifiers: { wallet_wait: `${2 + (new Date().getSeconds() % 3)} minutes` } },
    }),
    getFollowedCoins: () => ({ updateStateParams: { prices_symbols: LARGE } }),
    getPaymentFee: ({ params: { amount = '' } = {} }: { params?: { amount?: string } }) => {
      // Commas have to go first, as Number('10,001') is NaN and would count as free. Exactly
      // 10,000 is still free.
      const fee = Number(amount.replaceAll(',', '')) > 10_000 ? rupees(5) : 'Free';
      return { attributes: { text: amount ? fee : '–' } };
    },
    getPaymentProgress: (
      { params = {} }: { params?: { amount?: { value?: string }; isInitialCall?: boolean } },
      caller,
    ) => {
      const payment = paymentsOf(signedIn(caller));
      // The first poll starts again at 25, whatever an earlier payment left behind. The next two
      // give 50 and 75, and the fourth reaches 100 and ends the polling.
      payment.percent = params.isInitialCall ? 25 : payment.percent + 25;
      if (payment.percent < 100) return { navigateTo: true, ...moveBar(payment.percent) };
      const amount = rupees(Number(params.amount?.value?.replaceAll(',', '')));
      payment.paid = [tile(row(strong(amount), note('Paid', { color: 'marketUp' }))), ...payment.paid];
      // The whole list is sent, newest first, and the amount entry is emptied together with its
      // error.
      const stateUpdates = {
        wallet_isPaying: false,
        wallet_payments: payment.paid,
        [AMOUNT]: { value: '', error: '' },
      };
      return { isPollingComplete: true, navigateTo: true, navigationParams: { stateUpdates } };
    },
    saveRiskProfile: async ({ params = {} }: { params?: { profile?: string } }) => {
      await sleep(300);
      return { label: `Saved: ${params.profile}` };
    },
    searchCoins: async ({ params: { searchInput = '' } = {} }: { params?: { searchInput?: string } }) => {
      await sleep(200);
      const word = searchInput.toLowerCase();
      // Fewer than three letters find nothing. Without this, an empty search would match every
      // coin, since each name includes an empty text.
      const hits = word.length < 3 ? [] : coins.filter(({ name }) => name.toLowerCase().includes(word));
      return {
        isEmpty: !hits.length,
        data: hits
          .slice(0, 5)
          .map(({ symbol, name }) => row(strong(name), live(`allCoins.${symbol}.buy_rate`, { prefix: '₹' }))),
      };
    },
  },
} satisfies Area;
