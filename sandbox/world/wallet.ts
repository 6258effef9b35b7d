import { type Account, perAccount } from './accounts';
import { type Coin, coinBySymbol, coinLogo, DAY, priceOf, rateAt } from './market';

interface Holding {
  free: number;
  inOrders: number;
  staked: number;
  /** Rupees paid for what is held, fees left out. */
  invested: number;
}

export interface Wallet {
  rupees: number;
  rupeesInOrders: number;
  /** By coin symbol. */
  coins: Record<string, Holding>;
  /** What was there yesterday. */
  before: Readonly<Record<string, Holding>>;
}

const bought = (free: number, price: number): Holding => ({
  free,
  inOrders: 0,
  staked: 0,
  invested: free * price,
});

const RETURNING = {
  btc: bought(0.01, 4_980_000),
  eth: bought(0.25, 262_000),
  sol: bought(3, 13_350),
  doge: bought(1500, 9.8),
};

export const walletOf = perAccount<Wallet>(({ isVerified }) => {
  const before = isVerified ? RETURNING : {};
  return { rupees: isVerified ? 100_000 : 0, rupeesInOrders: 0, coins: structuredClone(before), before };
});

const quantityOf = ({ free, inOrders, staked }: Holding) => free + inOrders + staked;

const FEE = 0.002;

function holding(coin: Coin, each: Holding, origin: string) {
  const { free, inOrders, staked, invested } = each;
  const held = quantityOf(each);
  return {
    symbol: coin.symbol,
    name: coin.name,
    logo: coinLogo(coin, origin),
    main_balance: free,
    blocked_balance_limit: inOrders,
    blocked_balance_stake: staked,
    buy_average_price: held && invested / held,
    invested_value: invested * (1 + FEE),
    invested_value_excluding_fee: invested,
    current_value: held * rateAt(coin),
    sell_rate: priceOf(coin).sell_rate.replaceAll(',', ''),
    inr_precision: 2,
    coin_qty_precision: coin.quantityDecimals,
    coin_rate_precision: coin.rateDecimals,
  };
}

/** What the portfolio services answer: the holdings by coin, and their totals. */
export function portfolioOf(account: Account, origin: string) {
  const wallet = walletOf(account);
  const balance = Object.fromEntries(
    Object.entries(wallet.coins).map(([symbol, held]) => [
      symbol,
      holding(coinBySymbol.get(symbol)!, held, origin),
    ]),
  );
  const total = (field: 'current_value' | 'invested_value') =>
    Object.values(balance).reduce((sum, each) => sum + each[field], 0);
  return {
    portfolio_summary: {
      inr_free_balance: wallet.rupees,
      inr_blocked_balance: wallet.rupeesInOrders,
      usd_inr: 85,
      current_value: total('current_value'),
      invested_value: total('invested_value'),
    },
    portfolio_balance: balance,
  };
}

/** What the coins have gained since yesterday. What was paid for new ones is no gain. */
export function gainOfDay(account: Account) {
  const { coins, before } = walletOf(account);
  const total = (held: Wallet['coins'], of: (each: Holding, symbol: string) => number) =>
    Object.entries(held).reduce((sum, [symbol, each]) => sum + of(each, symbol), 0);
  const worthAt = (moment: number) => (each: Holding, symbol: string) =>
    quantityOf(each) * rateAt(coinBySymbol.get(symbol)!, moment);
  const paid = ({ invested }: Holding) => invested;
  const now = Date.now();
  const putIn = total(before, worthAt(now - DAY)) + total(coins, paid) - total(before, paid);
  const amount = total(coins, worthAt(now)) - putIn;
  return { amount, percentage: (100 * amount) / putIn };
}
