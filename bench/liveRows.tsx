/*
 * Measures 500 live prices of which 25 change at a time. One tick is counted first, to see that
 * just the rows concerned are drawn; then series of ticks are timed beside rows that each have
 * their own selector. Prices must be in the store before the rows are drawn.
 */
import { appendEntry, setEntries } from '@/data/store/entries';
import type { Figure } from './figure';
import { ran, Selected, Value } from './followers';
import { compare, draw, writing } from './harness';

const coins = Array.from({ length: 500 }, (_, i) => `coin${i}`);
const path = (coin: string) => `localState.componentState.allCoins.${coin}.buy_rate`;
const prices = (some: readonly string[], price: number) =>
  Object.fromEntries(some.map((coin) => [coin, { buy_rate: `${price}` }]));

/** Changes every twentieth price, each time those of other coins. */
const tick = (n: number) =>
  appendEntry(
    'allCoins',
    prices(
      coins.filter((_, i) => i % 20 === n % 20),
      n,
    ),
  );

const live = coins.map((coin) => <Value key={coin} stateKey={path(coin)} />);
const selected = coins.map((coin) => <Selected key={coin} path={path(coin)} />);

export async function liveRows(): Promise<Figure[]> {
  setEntries({ allCoins: prices(coins, 1000) });
  await draw(() => live);
  // Clears the 500 drawings of the first screen, so that the tick is counted alone.
  ran.widgets = 0;
  // Changes coin1, coin21 and so on up to coin481, from 1000 to 1: 25 rows.
  tick(1);
  await null;
  const drawn = ran.widgets;
  const times = await compare(
    () => writing(live, tick),
    () => writing(selected, tick),
  );
  return [
    { what: 'of 500 live rows drawn by a tick of 25', measured: drawn, bound: { exactly: 25 } },
    { what: 'that tick, beside a selector a row', ...times, unit: 'ms', bound: { most: 4 } },
  ];
}
