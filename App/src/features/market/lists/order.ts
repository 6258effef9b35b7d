import type { LayoutNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { own, readKeys } from '@/core/records';
import { isGiven } from '@/design-system/financial/kit/figures';

/** The first of these that is known. */
const known = (live: unknown, sent: unknown) => (isGiven(live) ? live : sent);

/** What a row is compared by: its live figures in `coins`, the entry `allCoins`, else those that came with it. */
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

/** The rows in the order that the key names; those without the figure come last. */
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

/** Only gainers and losers can stop being what they are. */
export const isFickle = (category: string) => Object.hasOwn(sides, category);

/** Whether a row still is what the category says of it. */
export function belongs(row: LayoutNode, category: string, live: unknown): boolean {
  const isOn = own(sides, category);
  if (!isOn) return true;
  const change = parseAmount(known(live, row.attributes?.percentChange));
  return change !== undefined && isOn(change);
}
