import { add, multiply, percentOf, roundAmount, subtract } from '@/core/money/decimal';
import { abbreviate, formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import type { Account } from './accounts';
import { type AssetClass, type Held, heldIn } from './ledger';
import { settlePayments } from './payments';
import { settleStocks } from './stockOrders';

/** The figures that every portfolio service sends for a holding. */
interface Worth {
  current_value: number;
  invested_value: number;
}

/** From here on, amounts on narrow cards are shortened. */
const LARGE = 1_000_000;

/** The figures, and the texts that an app shows for them. */
export function figures({ current_value: value, invested_value: invested }: Worth, currency = 'INR') {
  const profit = subtract(value, invested);
  const percentage = percentOf(profit, invested);
  const short = (amount: unknown) =>
    Math.abs(Number(amount)) < LARGE
      ? formatCurrency(amount, { currency })
      : abbreviate(amount, { currency, precision: 2 });
  return {
    current_value: value,
    current_value_formatted: formatCurrency(value, { currency }),
    current_value_formatted_and_shortened: short(value),
    invested_value: invested,
    invested_value_with_fee_formatted_and_rounded: formatCurrency(invested, { currency }),
    invested_value_with_fee_rounded_formatted_and_shortened: short(invested),
    profit_loss: Number(profit),
    profit_loss_formatted: formatCurrency(profit, { currency }),
    profit_loss_formatted_and_shortened: short(profit),
    profit_loss_percentage: Number(percentage),
    profit_loss_percentage_formatted: formatUnrealizedGain(percentage, false),
  };
}

/** Rounds to whole paise or cents, so that the totals match the sum of the holdings. */
export const worth = ({ quantity, invested }: Held, price: number): Worth => ({
  current_value: Number(roundAmount(multiply(quantity, price), 2)),
  invested_value: invested,
});
export const totalOf = (holdings: readonly Worth[]): Worth => ({
  current_value: Number(add(...holdings.map((each) => each.current_value))),
  invested_value: Number(add(...holdings.map((each) => each.invested_value))),
});

/** The user's holdings of assets that have a symbol. */
export const holdingsIn = <T extends { symbol: string }>(
  account: Account,
  assetClass: AssetClass,
  things: readonly T[],
) => {
  settlePayments(account);
  settleStocks(account);
  const all = heldIn(account, assetClass);
  return things.flatMap((thing) => {
    const own = all[thing.symbol];
    return own ? [{ ...thing, ...own }] : [];
  });
};
