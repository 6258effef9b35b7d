import { directionOf, trendColour } from '@/core/money/change';
import { add, compare, cutAmount, multiply, percentOf, subtract } from '@/core/money/decimal';
import { abbreviate, formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';

/** The live data of a coin. Prices are texts with grouped digits. */
export interface CoinPrice {
  sell_rate?: string;
  ltp_rate?: string;
  coin_qty_precision?: number;
  coin_rate_precision?: number;
}

const numberOf = (amount: unknown) => parseAmount(amount) ?? 0;
/** Reads a price. 0 counts as missing. */
const rateOf = (amount: unknown) => parseAmount(amount) || undefined;
const money = (amount: unknown) => formatCurrency(amount, { stripTrailingZeros: true });
const short = (amount: unknown) => abbreviate(amount, { currency: 'INR', precision: 2 });

/**
 * The invested amount without the fractions that fees leave: up to 2 paise are dropped, 90 or more make a full rupee.
 */
function roundInvested(amount: unknown): string {
  const whole = cutAmount(amount, 0) || '0';
  const fraction = subtract(amount, whole);
  if (compare(fraction, 0.02) <= 0) return whole;
  return compare(fraction, 0.9) < 0 ? cutAmount(amount) : add(whole, 1);
}

const QUANTITIES = ['main_balance', 'blocked_balance_limit', 'blocked_balance_stake'];

/**
 * A coin that the user holds, at its live price. Without one it keeps its last price, and `is_price_missing` says so.
 * The holding is as the server sent it, or as it was valued before.
 */
export function calculateForAssetV2(
  holding: Readonly<AnyRecord>,
  price: CoinPrice | undefined,
  symbol: string,
): AnyRecord {
  const live = rateOf(price?.sell_rate);
  const is_price_missing = live === undefined;
  const rate = live ?? rateOf(holding.sell_rate);
  // a holding without any known quantity cannot be valued, and must not count as 0
  const isCounted = QUANTITIES.some((name) => parseAmount(holding[name]) !== undefined);
  if (rate === undefined || !isCounted) return { ...holding, is_price_missing };

  const quantityDecimals = numberOf(holding.coin_qty_precision) || parseAmount(price?.coin_qty_precision);
  const rateDecimals = numberOf(holding.coin_rate_precision) || numberOf(price?.coin_rate_precision);
  const quantity = (amount: unknown) => cutAmount(amount, quantityDecimals);

  const free = numberOf(holding.main_balance);
  const inOrders = numberOf(holding.blocked_balance_limit);
  const staked = numberOf(holding.blocked_balance_stake);
  const blocked = add(inOrders, staked);
  const total = add(free, blocked);
  const value = multiply(total, rate);
  const blockedValue = multiply(blocked, rate);

  // the server's own `invested_value` includes the fees, and the one below does not
  const withFee = numberOf(holding.invested_value_with_fee ?? holding.invested_value);
  const withoutFee = numberOf(holding.invested_value_excluding_fee);
  const investedWithFee = roundInvested(withFee);
  const invested = roundInvested(withoutFee);
  const profit = subtract(value, invested);
  const percentage = percentOf(profit, invested);
  const isProfit = compare(profit, 0) > 0;

  return {
    symbol,
    name: holding.name ?? '',
    logo: holding.logo ?? '',
    stringForNotAvailableData: holding.stringForNotAvailableData,
    is_price_missing,
    coin_qty_precision: quantityDecimals,
    coin_rate_precision: rateDecimals,
    inr_precision: numberOf(holding.inr_precision),

    invested_value: Number(invested),
    invested_value_with_fee: withFee,
    invested_value_with_fee_rounded: Number(investedWithFee),
    invested_value_with_fee_rounded_formatted_and_shortened: short(investedWithFee),
    invested_value_without_fee: withoutFee,
    invested_value_excluding_fee: withoutFee,

    main_balance: free,
    main_balance_formatted: quantity(free),
    // these two are not cut, because the next valuation starts from them and would lose a little each time
    blocked_balance_stake: staked,
    blocked_balance_limit: inOrders,
    blocked_balance_order: quantity(inOrders),
    total_blocked_balance: quantity(blocked),
    total_balance: Number(total),
    total_balance_formatted: quantity(total),

    sell_rate: rate,
    current_value: Number(value),
    current_value_formatted: money(value),
    current_value_formatted_and_shortened: short(value),
    current_value_without_blocked_formatted: money(multiply(free, rate)),
    current_total_blocked_value: Number(blockedValue),
    current_total_blocked_value_formatted: money(blockedValue),
    buy_average_price: numberOf(holding.buy_average_price),
    buy_average_price_formatted: formatCurrency(holding.buy_average_price ?? 0, { precision: rateDecimals }),

    profit_loss: Number(profit),
    profit_loss_formatted: money(profit),
    profit_loss_formatted_and_shortened: short(profit),
    profit_loss_label: isProfit ? 'Total Profit' : 'Total Loss',
    profit_loss_percentage: Number(percentage),
    profit_loss_percentage_formatted: formatUnrealizedGain(percentage, false),
    profit_loss_percentage_label: isProfit ? 'Profit%' : 'Loss%',
  };
}

/** Whether the holding has been valued since it came from the server. */
export const isValued = (holding: Readonly<AnyRecord>) => holding.is_price_missing !== undefined;

/** The invested amount with fees. A holding that was never valued only has the server's own field. */
const investedIn = (holding: Readonly<AnyRecord>) =>
  holding.invested_value_with_fee_rounded ?? roundInvested(holding.invested_value);

/** Adds up the holdings. The figures of the wallet are taken from the old summary. */
export function calculateSummary(
  holdings: readonly Readonly<AnyRecord>[],
  before: Readonly<AnyRecord>,
): AnyRecord {
  // a holding without a known value is left out of both totals, or it would look like a loss
  const known = holdings.filter(({ current_value }) => parseAmount(current_value) !== undefined);
  if (!known.length) return before;
  const value = add(...known.map(({ current_value }) => current_value));
  const invested = add(...known.map(investedIn));
  const profit = subtract(value, invested);
  const percentage = percentOf(profit, invested);
  const percentageText = formatUnrealizedGain(percentage, false);
  const isProfit = compare(profit, 0) >= 0;
  const total_inr_deposit = before.total_inr_deposit ?? 0;
  const total_inr_withdrawal = before.total_inr_withdrawal ?? 0;

  return {
    current_value: Number(value),
    current_value_formatted: formatCurrency(value),
    current_value_formatted_and_shortened: short(value),
    invested_value: Number(invested),
    invested_value_with_fee: Number(invested),
    invested_value_with_fee_formatted_and_rounded: formatCurrency(roundInvested(invested)),

    profit_loss: Number(profit),
    profit_loss_formatted: formatCurrency(profit).replace('-', ''),
    profit_loss_text: isProfit ? 'Profit INR' : 'Loss INR',
    profit_loss_color: trendColour(directionOf(percentageText)),
    profit_loss_percentage: Number(percentage),
    profit_loss_percentage_formatted: percentageText,
    profit_loss_percentage_formatted_unit: `${Math.abs(Number(percentageText))}%`,
    profit_loss_per_text: isProfit ? 'Profit%' : 'Loss%',

    total_inr_deposit,
    total_inr_deposit_formated: formatCurrency(total_inr_deposit),
    total_inr_withdrawal,
    total_inr_withdrawal_formated: formatCurrency(total_inr_withdrawal),
    inr_free_balance: before.inr_free_balance,
    inr_blocked_balance: before.inr_blocked_balance,
    usd_inr: before.usd_inr,
    stringForNotAvailableData: before.stringForNotAvailableData,
  };
}
