import { type AnyRecord, isRecord, recordsIn } from '@/core/records';

/** What a user holds in one asset class: totals, and the holdings by symbol. */
export interface PortfolioRecord {
  portfolio_summary: AnyRecord;
  portfolio_balance: Readonly<Record<string, AnyRecord>>;
}
/** A `PortfolioRecord` as the server sends it. Its holdings are usually a list. */
export interface PortfolioAnswer {
  portfolio_summary?: AnyRecord;
  portfolio_balance?: unknown;
}

export const emptyPortfolio: PortfolioRecord = { portfolio_summary: {}, portfolio_balance: {} };

/** The same answer. For a user without holdings the server may leave out what these are worth, which is nothing. */
export function withTotal(answer: PortfolioAnswer): PortfolioAnswer {
  const { portfolio_summary, portfolio_balance } = answer;
  const isEmpty = portfolio_balance !== undefined && !Object.keys(portfolio_balance ?? {}).length;
  return isEmpty ? { ...answer, portfolio_summary: { current_value: 0, ...portfolio_summary } } : answer;
}

/** What the user holds of a US stock. The server may keep it under another name than the symbol. */
export const stockIn = ({ portfolio_balance }: PortfolioRecord, symbol: string) =>
  Object.values(portfolio_balance).find((holding) => holding.symbol === symbol);

type Join = (earlier: AnyRecord | undefined, holding: AnyRecord) => AnyRecord;

function normalise(answer: PortfolioAnswer, join: Join): PortfolioRecord {
  const { portfolio_summary = {}, portfolio_balance } = answer;
  if (isRecord(portfolio_balance)) return { portfolio_summary, portfolio_balance } as PortfolioRecord;
  const holdings = new Map<string, AnyRecord>();
  for (const holding of recordsIn(portfolio_balance)) {
    // the exchange's code for a share, such as 500325, may come as a number
    const symbol = String(holding.symbol ?? '');
    if (symbol) holdings.set(symbol, join(holdings.get(symbol), { ...holding, symbol }));
  }
  return { portfolio_summary, portfolio_balance: Object.fromEntries(holdings) };
}

/** Entries of the same symbol describe one holding together. */
export const updatePortfolioState = (answer: PortfolioAnswer) =>
  normalise(answer, (earlier, holding) => ({ ...earlier, ...holding }));

/** The last entry of a symbol is the holding. */
export const updateMutualFundPortfolioState = (answer: PortfolioAnswer) =>
  normalise(answer, (_, holding) => holding);
