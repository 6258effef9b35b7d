/*
 * Builds one flat record for analytics from the route parameters of an order, the portfolio in the
 * store and the offer inside apiData. Missing parts become undefined fields, and whole records are
 * sent as JSON strings.
 */
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';

/** What product analytics learns of an order: the trade, its price, and what the user had before. */
export function tradeProperties(params: AnyRecord): AnyRecord {
  const { mode, depositCoin, destinationCoin } = params;
  // The coin is the side that is not rupees: buying btc with inr takes the destination, and any
  // mode other than BUY takes the deposit.
  const coin = mode === 'BUY' ? destinationCoin : depositCoin;
  const symbol = typeof coin === 'string' ? coin : '';
  const { portfolioData } = entries();
  const summary = readPath(portfolioData, 'portfolio_summary');
  // Without a symbol nothing is looked up.
  const held = symbol ? readPath(portfolioData, `portfolio_balance.${symbol}`) : undefined;
  // The empty record lets the fields below be read for a coin the user does not hold, while held
  // stays undefined, so that assetPortfolioData is left undefined too.
  const holding = isRecord(held) ? held : {};
  const offer = readPath(params, 'apiData.offerApiResponse.data');
  const breakdown = readPath(offer, 'amount_breakdown');
  return {
    orderSystem: 'REAL_TIME',
    asset_class: 'Crypto',
    asset_symbol: symbol,
    asset_name: holding.name,
    tradeType: mode,
    order_type: params.orderType,
    inr_worth_trade: params.depositCoinAmount,
    asset_worth_trade: params.destinationCoinAmount,
    // swapped on purpose: the reports expect them like this
    sellPrice: holding.buy_rate,
    buyPrice: holding.sell_rate,
    asset_price: holding.sell_rate,
    asset_balance: holding.main_balance,
    asset_balance_locked: holding.total_blocked_balance,
    current_value: holding.current_value,
    current_value_locked: holding.current_total_blocked_value,
    avg_buy_price: holding.buy_average_price,
    gain_loss: holding.profit_loss_percentage,
    portfolioData: JSON.stringify(summary),
    assetPortfolioData: JSON.stringify(held),
    inr_free_balance: readPath(summary, 'inr_free_balance'),
    watchlisted: store.getState().assets.watchlistAssets.includes(symbol),
    applied_fees: readPath(breakdown, 'FEE.amount'),
    applied_discount: readPath(breakdown, 'DISCOUNT.fee_after_discount_amount'),
    offerApiResponseBreakDown: JSON.stringify(breakdown),
    offerApiResponse: JSON.stringify(offer),
  };
}
