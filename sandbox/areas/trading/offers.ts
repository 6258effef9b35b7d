import { cutAmount, divide, multiply, raiseAmount } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { type Answer, Refusal, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { type Coin, coinBySymbol } from '../../world/market';
import {
  hasFeeOnTop,
  LIMITS,
  nextPurchase,
  type OrderType,
  type Quote,
  quote,
  rateFor,
  type Terms,
} from '../../world/orders';
import { balanceOf, FEE } from '../../world/wallet';

/** How the app describes a trade, to a page or in a request for a price. */
export interface TradeArgs {
  symbol?: string;
  mode?: string;
  orderType?: string;
  /** The kind of order that is selected at first. */
  selectedOrderType?: string;
  depositCoin?: string;
  destinationCoin?: string;
  depositCoinAmount?: number | string;
  limitPrice?: number;
  /** Days for which a limit order waits. */
  expiryPeriod?: number;
  /** When a recurring purchase buys for the second time, in seconds. */
  startDate?: number;
}

/** Turns the app's description into the terms of an order. */
export function termsOf(args: TradeArgs, type?: OrderType): Terms {
  const { symbol, mode, depositCoin = 'inr', destinationCoin, startDate } = args;
  const isSale = mode ? mode.toUpperCase() === 'SELL' : depositCoin !== 'inr';
  const coin = coinBySymbol.get(symbol ?? (isSale ? depositCoin : destinationCoin) ?? '');
  if (!coin) throw new Refusal(400, 'We could not find this coin');
  const named = String(args.orderType).toUpperCase();
  return {
    coin,
    isSale,
    type: type ?? (named in LIMITS ? (named as OrderType) : 'INSTANT'),
    amount: parseAmount(args.depositCoinAmount) ?? 0,
    price: args.limitPrice,
    days: args.expiryPeriod,
    day: startDate ? new Date(startDate * 1000).getUTCDate() : undefined,
  };
}

/** The least and the most that an order may be for: rupees for a purchase, and for a sale coins that the user has. */
export function limitsOf(account: Account, coin: Coin, isSale: boolean) {
  const rate = rateFor(coin, isSale);
  const balance = balanceOf(account, coin.symbol);
  const coins = (amount: number) => divide(amount, rate);
  const least = (amount: number) => (isSale ? raiseAmount(coins(amount), coin.quantityDecimals) : amount);
  const most = (amount: number) =>
    isSale ? Math.min(balance, Number(cutAmount(coins(amount), coin.quantityDecimals))) : amount;
  const { INSTANT, LIMIT } = LIMITS;
  return {
    instantOrderMinTradeLimit: groupIndian(least(INSTANT.least)),
    instantOrderMaxTradeLimit: groupIndian(most(INSTANT.most)),
    limitOrderMinTradeLimit: groupIndian(least(LIMIT.least)),
    limitOrderMaxTradeLimit: groupIndian(most(LIMIT.most)),
  };
}

/** What the order pad needs to know about a fee that comes on top. */
export function feesOf(account: Account, coin: Coin, isSale: boolean) {
  const isOnTop = hasFeeOnTop(coin);
  const balance = balanceOf(account, isSale ? coin.symbol : 'inr');
  const most = cutAmount(divide(balance, 1 + FEE), isSale ? coin.quantityDecimals : 2);
  return {
    isFeeOutEnabledCoin: isOnTop,
    max_trade_amount: isOnTop ? Number(most) : 0,
    net_fee_factor: isOnTop ? FEE : 0,
    // for this coin the pad asks the backend for the total of each purchase
    isFadeEnabled: coin.symbol === 'bnb' && !isSale,
    total_payable_amount: 0,
  };
}

const offered = ({ id, rate, coin, isSale, amount, gets, fee, expiresAt }: Quote) => ({
  offerReferenceId: id,
  rate,
  depositCoin: isSale ? coin.symbol : 'inr',
  destinationCoin: isSale ? 'inr' : coin.symbol,
  depositCoinAmount: amount,
  destinationCoinAmount: gets,
  ovd_actual_fee: fee,
  fee_discount_percentage: 0,
  fee_after_discount: fee,
  forceRefreshAfterInSec: Math.round((expiresAt - Date.now()) / 1000),
});

type Asked = TradeArgs & { interval_unit?: number };

/** What the order pad requests while an amount is entered, and before the next page. */
export const offers: Record<string, Answer> = {
  fetchMinMaxConfig: ({ coin = '', isBuyType = true }: { coin?: string; isBuyType?: boolean }, caller) => {
    const found = coinBySymbol.get(coin);
    return found ? limitsOf(signedIn(caller), found, !isBuyType) : null;
  },
  getMaxTradedAmount: ({ params = {} }: { params?: { userInput?: number } }) => ({
    data: { total_payable_amount: Number(multiply(params.userInput ?? 0, 1 + FEE)), isFadeEnabled: true },
  }),
  // only limit orders ask for this price
  fixedRateOffer: (args: Asked, caller) => ({
    data: offered(quote(signedIn(caller), termsOf(args, 'LIMIT'))),
  }),
  fixedRateOfferSIP: (args: Asked, caller) => {
    const next = nextPurchase(args.interval_unit ?? 1);
    const terms = { ...termsOf(args, 'SIP'), day: next.getUTCDate() };
    const { depositCoinAmount, destinationCoinAmount, forceRefreshAfterInSec, ...offer } = offered(
      quote(signedIn(caller), terms, caller.world.quoteSeconds),
    );
    return {
      data: {
        ...offer,
        deposit_amount: depositCoinAmount,
        destination_amount: destinationCoinAmount,
        force_refresh_after_in_sec: forceRefreshAfterInSec,
        start_date: next.getTime() / 1000,
        disclaimer_data: {},
        tds_fee_text: '',
        fee_text: '',
      },
    };
  },
};
