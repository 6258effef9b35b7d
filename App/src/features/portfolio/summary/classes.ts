import { add, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, own } from '@/core/records';
import { emptyPortfolio, type PortfolioAnswer } from '@/data/store/portfolioRecord';
import type { RootState } from '@/data/store/store';
import type { ReadEntry } from '@/data/store/useStore';
import { LIVE_SHARES } from '@/features/shared/balances/holdings';

/** Rupees for a dollar, when no portfolio has the rate. */
const USUAL_RATE = 80;

export const coinSummary = (entry: ReadEntry) =>
  (entry('portfolioData.portfolio_summary') ?? {}) as AnyRecord;

const figures = {
  investedValue: 'invested_value_with_fee_formatted_and_rounded',
  currentValue: 'current_value_formatted',
  profitLoss: 'profit_loss_formatted',
  profitLossLabel: 'profit_loss_text',
  profitLossPercentage: 'profit_loss_percentage_formatted_unit',
  profitLossPercentageLabel: 'profit_loss_per_text',
  pnlTextColor: 'profit_loss_color',
};
/** The figures of all coins for the summary card. Unknown ones are left out. */
export const summaryFigures = (summary: AnyRecord): AnyRecord =>
  Object.fromEntries(
    Object.entries(figures).flatMap(([name, field]) => (summary[field] ? [[name, summary[field]]] : [])),
  );

const summaryIn = (isOpen: boolean, portfolio: PortfolioAnswer, live?: unknown): AnyRecord | undefined => {
  if (!isOpen) return { current_value: 0 };
  return portfolio === emptyPortfolio ? undefined : { ...portfolio.portfolio_summary, ...(live as object) };
};

/**
 * What the user has in each asset class that is open to them. US stocks count in dollars. Classes whose holdings have not
 * come yet are undefined.
 */
export function summariesOf({ authReducer, user }: RootState, entry: ReadEntry): Summaries {
  const has = authReducer.authState;
  const coins = coinSummary(entry);
  return {
    CRYPTO: parseAmount(coins.current_value) === undefined ? undefined : coins,
    USST: summaryIn(has.isUSStockEnabled, user.usPortfolioData),
    MUTUAL_FUNDS: summaryIn(has.isMutualFundsEnabled, user.mutualFundPortfolioData),
    FIXED_DEPOSIT: summaryIn(has.isFixedDepositEnabled, user.fixedDepositPortfolioData),
    INDIAN_STOCKS: summaryIn(
      has.isIndianEquitiesEnabled,
      user.iePortfolioData,
      entry(`${LIVE_SHARES}.SUMMARY`),
    ),
  };
}
export type Summaries = Readonly<
  Record<'CRYPTO' | 'FIXED_DEPOSIT' | 'INDIAN_STOCKS' | 'MUTUAL_FUNDS' | 'USST', AnyRecord | undefined>
>;

/** Whether the holdings of all classes have come: only then can they be added up. */
export const isComplete = (summaries: Summaries) => !Object.values(summaries).includes(undefined);

/** The asset classes by their names in layouts. Any other name stands for coins. */
const names: Readonly<Record<string, keyof Summaries>> = {
  us_stock: 'USST',
  MUTUAL_FUNDS: 'MUTUAL_FUNDS',
  FIXED_DEPOSIT: 'FIXED_DEPOSIT',
  INDIAN_STOCKS: 'INDIAN_STOCKS',
};
export const classNamed = (type: unknown) => own(names, type) ?? 'CRYPTO';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The asset class that a card or a list is about. */
    type?: string;
  }
}

/** One figure of each asset class, converted to rupees. */
export function inRupees(summaries: Summaries, field: 'current_value' | 'invested_value') {
  const { CRYPTO, USST } = summaries;
  const rate = parseAmount(CRYPTO?.usd_inr) ?? parseAmount(USST?.usd_inr) ?? USUAL_RATE;
  return {
    CRYPTO: add(CRYPTO?.[field]),
    USST: multiply(USST?.[field], rate),
    MUTUAL_FUNDS: add(summaries.MUTUAL_FUNDS?.[field]),
    FIXED_DEPOSIT: add(summaries.FIXED_DEPOSIT?.[field]),
    INDIAN_STOCKS: add(summaries.INDIAN_STOCKS?.[field]),
  } satisfies Record<keyof Summaries, string>;
}

export const together = (figures: Readonly<Record<string, string>>) => add(...Object.values(figures));
