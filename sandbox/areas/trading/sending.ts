/*
 * Lets a signed-in user send coins to wallets outside of the app: it keeps their addresses,
 * prepares withdrawals and draws the page on which the coin is chosen. That page opens the sending
 * form with a currency, the address list is filtered by the same currency, and a withdrawal then
 * names one address by its id. Symbols that come with a request to add an address or to withdraw
 * go through one lookup, which refuses unknown coins before anything is stored. A transfer that
 * was sent becomes a card among the orders.
 */
import { groupIndian } from '@/core/money/format';
import { box } from '@/core/nodes';
import { open, page } from '../../parts';
import { type Area, type Caller, done, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { fateOf, never } from '../../world/fates';
import { type Coin, coinBySymbol, coinLogo, rateAt, roughly } from '../../world/market';
import { quantity } from '../../world/orders';
import { orderStates } from '../../world/states';
import {
  type Address,
  addAddress,
  addressesOf,
  isAddressOf,
  networkFee,
  prepare,
  type Transfer,
} from '../../world/transfers';
import { balanceOf, walletOf } from '../../world/wallet';
import { noCoins } from '../portfolio/empty';
import { coinChoice } from './pages';

/**
 * An unknown symbol ends in a refusal with 400, so callers can use the result without a check for
 * undefined.
 */
function coinOf(currency = '') {
  const coin = coinBySymbol.get(currency);
  if (!coin) throw new Refusal(400, 'We could not find this coin');
  return coin;
}

/**
 * The limits keep one significant digit, so that they are round numbers. With an opening of 3,000,
 * 500 / 3,000 = 0.1667 becomes 0.2 coins, and 500,000 / 3,000 = 166.7 becomes "2e+2", which Number
 * turns into 200. They follow from opening and not from the current rate, so they stay the same
 * while prices move.
 */
const described = ({ id, coin, label, address, activeFrom }: Address) => {
  const { opening, quantityDecimals } = coinOf(coin);
  return {
    user_label: label,
    address,
    crypto_withdraw_address_uuid: id,
    activated_at: new Date(activeFrom).toISOString(),
    // worth about 500 rupees, and five lakh
    min_withdrawable_amount: Number((500 / opening).toPrecision(1)),
    max_withdrawable_amount: Number((500_000 / opening).toPrecision(1)),
    withdrawal_fee: networkFee(coinOf(coin)),
    coin_qty_precision: quantityDecimals,
  };
};

interface Wanted {
  currency?: string;
  amount?: number;
  user_crypto_withdrawal_address_uuid?: string;
}

/**
 * The transfer is prepared before the fate of the amount is looked at. An amount that gets no
 * answer has therefore been through prepare all the same, and just the reply is held back.
 */
function withdraw({ currency, amount = 0, ...wanted }: Wanted, caller: Caller) {
  const account = signedIn(caller);
  const answer = done(() => {
    const to = wanted.user_crypto_withdrawal_address_uuid;
    return { data: { withdrawal_id: prepare(account, coinOf(currency), amount, to).id } };
  });
  return fateOf(amount) === 'isNeverAnswered' ? never() : answer;
}

/** A transfer among the orders, as the app's cards show it. */
export function sentCard({ id, coin, amount, fee, to, sentAt, state }: Required<Transfer>, origin: string) {
  // Required in the signature means that the caller has to rule out missing fields first.
  // toISOString throws on an invalid time, so a transfer without sentAt cannot be drawn.
  const created_at = new Date(sentAt).toISOString();
  const inCoins = (label: string, count: number) => ({
    label,
    value: { amount: groupIndian(count), currency: coin.symbol },
  });
  return {
    id,
    assetSymbol: coin.symbol,
    assetName: coin.name,
    assetIcon: coinLogo(coin, origin),
    created_at,
    timeStamp: created_at,
    orderStatus: orderStates[state],
    orderType: 'Sent',
    orderOperation: quantity(coin, amount),
    children: [
      inCoins('Amount', amount),
      inCoins('Fee', fee),
      { label: 'To', value: { type: 'value', amount: to.label } },
    ],
  };
}

/** Lets the user choose the coin that they want to send. */
function whichCoin(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // A held symbol without a coin would make coinOf refuse the whole page, so wallets may contain
  // known coins only.
  const held = Object.keys(walletOf(account).coins).map(coinOf);
  const free = (coin: Coin) => {
    const amount = balanceOf(account, coin.symbol);
    return `${quantity(coin, amount)}, worth ${roughly(amount * rateAt(coin))}`;
  };
  return page(
    'Send coins',
    box(
      { gap: 8 },
      ...held.map((coin) =>
        coinChoice(coin, caller.origin, open('SEND_CRYPTO', { currency: coin.symbol }), free(coin)),
      ),
    ),
    ...(held.length ? [] : [noCoins(account, 'Once you have coins, you can send them to another wallet.')]),
  );
}

/** Wallets outside of the app, and coins that are sent there. */
export const sending: Area = {
  operations: {
    // The symbols are merely compared here, so a currency without addresses gives an empty list
    // and not a refusal.
    getCryptoWalletDetails: ({ currency }: { currency?: string }, caller) => ({
      data: addressesOf(signedIn(caller))
        .filter(({ coin }) => coin === currency)
        .map(described),
    }),
    validateAddress: ({ params = {} }: { params?: { currency?: string; address?: string } }) => ({
      data: { isvalid: isAddressOf(params.currency ?? '', params.address ?? '') },
    }),
    addCryptoWalletAddress: (
      { currency, userLabel, address }: { currency?: string; userLabel?: string; address?: string },
      caller,
    ) =>
      done(() => {
        // Looking up the coin first stops an unknown currency before addAddress runs.
        addAddress(signedIn(caller), coinOf(currency).symbol, userLabel, address);
        return { logServiceEvent: { name: 'Wallet Address Added' } };
      }),
    deleteCryptoAddress: (
      { user_crypto_withdrawal_address_uuid: id }: { user_crypto_withdrawal_address_uuid?: string },
      caller,
    ) =>
      done(() => {
        // Deleting relies on addressesOf handing out the account's own array: splice changes it in
        // place, and nothing is written back.
        const mine = addressesOf(signedIn(caller));
        const place = mine.findIndex((each) => each.id === id);
        // When the same deletion comes twice, findIndex gives -1 the second time. Without this
        // check, splice(-1, 1) would remove the last address instead.
        if (place < 0) throw new Refusal(400, 'This address is already deleted');
        mine.splice(place, 1);
        return undefined;
      }),
    withdrawCryptoV1: withdraw,
  },
  pages: { SEND_COINS: whichCoin },
};
