import type { LayoutNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { own, readKeys } from '@/core/records';
import { isGiven } from '@/design-system/financial/kit/figures';

/** The live value, or the one that was sent when there is none. */
const known = (live: unknown, sent: unknown) => (isGiven(live) ? live : sent);

/**
 * The value by which a row is sorted: the live one in `coins`, the entry `allCoins`, else the one that came with the
 * row.
 */
type Figure = (row: LayoutNode, coins: unknown) => number | string | undefined;

const price: Figure = ({ attributes = {} }, coins) =>
  parseAmount(
    known(
      readKeys(coins, [String(attributes.coinSymbol), attributes.isLTP ? 'ltp_rate' : 'buy_rate']),
      attributes.price,
    ),
  );
const change: Figure = ({ attributes = {} }, coins) =>
  parseAmount(
    known(readKeys(coins, [String(attributes.coinSymbol), 'change_day']), attributes.percentChange),
  );
const marketCap: Figure = ({ attributes }) => parseAmount(attributes?.marketCap);
const name: Figure = ({ attributes }) => String(attributes?.coinName ?? '').toLowerCase();

const orders: Readonly<Record<string, [figure: Figure, direction: 1 | -1]>> = {
  plth: [price, 1],
  phtl: [price, -1],
  pclth: [change, 1],
  pchtl: [change, -1],
  name: [name, 1],
  marketcap: [marketCap, -1],
};

/** Sorts the rows by `key`. Rows without that value come last. */
export function sorted(rows: readonly LayoutNode[], key: string | undefined, coins: unknown) {
  const [figure, direction] = own(orders, key) ?? [];
  if (!figure || !direction) return rows;
  return rows
    .map((row) => ({ row, value: figure(row, coins) }))
    .sort(({ value: a }, { value: b }) => {
      if (a === b) return 0;
      if (a === undefined) return 1;
      if (b === undefined) return -1;
      return a < b ? -direction : direction;
    })
    .map(({ row }) => row);
}

const sides: Readonly<Record<string, (change: number) => boolean>> = {
  gainers: (change) => change >= 0,
  top_gainers: (change) => change >= 0,
  losers: (change) => change < 0,
  top_losers: (change) => change < 0,
};

/** Whether rows can drop out of the category when prices move: only those of gainers and losers do. */
export const isFickle = (category: string) => Object.hasOwn(sides, category);

/** Whether a row still belongs to its category: a gainer must not have lost, a loser must have. */
export function belongs(row: LayoutNode, category: string, live: unknown): boolean {
  const isOn = own(sides, category);
  if (!isOn) return true;
  const change = parseAmount(known(live, row.attributes?.percentChange));
  return change !== undefined && isOn(change);
}
