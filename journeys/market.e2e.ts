/*
 * Checks that lists of coins hold still under the user while prices change, and that they can be
 * sorted and read to the end. Two helpers carry this: one reads which rows are really in sight and
 * where, the other repeats that until two looks agree. Tests then compare whole lists of names and
 * positions, so a shift by a few pixels fails as surely as a wrong order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { coinBySymbol, setChange } from '../sandbox/world/market';
import { type Journey, keep, setOut } from './support';

/** The coins in sight, from top to bottom, with the position of each. */
const rowsOf = async ({ page }: Journey) =>
  new Map(
    await page.evaluate(() =>
      Array.from({ length: 60 }, (_, i) => document.elementFromPoint(195, 10 * i)).flatMap((element) => {
        const row = element?.closest<HTMLElement>('[data-testid^="AssetCardLite "]');
        // The prefix with its space has 14 characters, so "AssetCardLite btc" gives "btc". Several
        // points hit the same row, and the map keeps it once, in the place of its first hit.
        return row ? [[String(row.dataset.testid).slice(14), row.getBoundingClientRect().y] as const] : [];
      }),
    ),
  );

/** Waits until the list stands still with another coin than `old` on top. */
async function resting(journey: Journey, old?: string) {
  let before = '';
  for (let i = 0; i < 150; i++) {
    const rows = await rowsOf(journey);
    const now = String([...rows]);
    // Positions are part of the comparison, so a list that still glides does not count as resting,
    // nor does an empty one. With 150 looks, 200 ms apart, it gives up after about 30 seconds.
    if (rows.size && now === before && [...rows.keys()][0] !== old) return rows;
    before = now;
    await journey.page.waitForTimeout(200);
  }
  return assert.fail('the list does not come to rest');
}

test('a gainer that loses leaves the list, and after a look at a coin the list is as it was', async () => {
  const journey = await setOut();
  const { page, sees, press, isQuiet, signIn } = journey;
  const lose = (symbol = '') => setChange(coinBySymbol.get(symbol)!, -9);

  await signIn();
  await page.getByText('See the market').scrollIntoViewIfNeeded();
  await press('See the market');
  await sees(/^Market is /);
  const [first] = (await resting(journey)).keys();
  await keep(page, 'market');
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 1500);

  const before = [...(await resting(journey))];
  // This coin was on top before the scroll; losing it must not move the rows the user looks at
  // now.
  lose(first);
  // prices come once a second
  await page.waitForTimeout(2500);
  assert.deepEqual([...(await rowsOf(journey))], before);

  const [, second, third] = before.map(([symbol]) => symbol);
  lose(second);
  await page.getByTestId(`AssetCardLite ${second}`).waitFor({ state: 'detached' });
  const after = await resting(journey);
  // The row above the one that left keeps its coin and its position.
  assert.deepEqual([...after][0], before[0]);

  // Clicks 40 pixels below the upper edge of the row, at its place after the change.
  await page.mouse.click(195, after.get(third!)! + 40);
  await sees('Buy');
  await page.goBack();
  await sees(/^Market is /);
  assert.deepEqual([...(await resting(journey))], [...after]);
  isQuiet();
});

test('the market can be sorted, and scrolled to its end', async () => {
  const journey = await setOut();
  const { page, sees, press, arrived, isQuiet, signIn } = journey;
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).locator('visible=true').click();

  await signIn('/MARKET?categoryKey=all');
  await sees('All coins');
  assert.equal([...(await resting(journey)).keys()][0], 'btc');
  // Counts requests that start at the first row, which is where a refresh begins.
  const asked = () => arrived('getMarketRows').filter(({ args }) => args.offset === 1).length;
  const before = asked();
  await journey.pull();
  await journey.until(() => asked() === before + 1);
  await press('Sorted by Market cap');
  await press('Sorted by Price');
  // The list in its old order would already be at rest, so the wait asks for a coin other than btc
  // on top.
  await resting(journey, 'btc');
  await keep(page, 'market-all');
  await page.mouse.move(195, 400);
  // the list grows while the user scrolls
  const last = page.getByText('Sooncoin', { exact: true });
  // The limit ends the loop if the last coin does not turn up; the next line then fails.
  for (let i = 0; i < 600 && !(await last.isVisible()); i++) await page.mouse.wheel(0, 500);
  await sees('Sooncoin');
  await keep(page, 'market-end');
  const pages = arrived('getMarketRows').filter(({ args }) => args.limit && args.offset === 11);
  // Many turns of the wheel, yet the rows from the eleventh on were asked for once.
  assert.equal(pages.length, 1);

  await tab('Watchlist');
  await resting(journey);
  await press('Sort by');
  await sees('Change: high to low');
  await keep(page, 'market-orders');
  isQuiet();
});

test('with all asset classes, the coins have a home of their own', async () => {
  const { page, sees, press, isQuiet, signIn } = await setOut();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).locator('visible=true').click();
  await signIn('/', INVESTOR);
  await page.getByText('See the market').scrollIntoViewIfNeeded();
  await press('See the market');
  await sees('Watchlist');
  await page.waitForTimeout(1000);
  await keep(page, 'asset-home-market');
  await tab('Explore');
  await sees('Good to know');
  await keep(page, 'asset-home');
  // One step back leaves both tabs behind: changing between them adds nothing to the history.
  await page.goBack();
  await sees('Hello, Meera');
  isQuiet();
});
