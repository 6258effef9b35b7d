import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { coinBySymbol, setChange } from '../sandbox/world/market';
import { keep, setOut } from './support';

test('a gainer that loses leaves the list, and whoever comes back from a coin finds it as it was', async () => {
  const { page, sees, press, isQuiet, signIn } = await setOut();
  const row = (symbol: string) => page.getByTestId(`AssetCardLite ${symbol}`).locator('visible=true').last();
  const place = async (symbol: string) => (await row(symbol).boundingBox())?.y;
  const isGone = (symbol: string) => row(symbol).waitFor({ state: 'detached' });
  const lose = (symbol: string) => setChange(coinBySymbol.get(symbol)!, -9);
  /** From top to bottom, those that the user sees. */
  const seen = async () => {
    const rows = await page.getByTestId(/^AssetCardLite /).all();
    const places = await Promise.all(
      rows.map(async (each) => ({
        symbol: String(await each.getAttribute('data-testid')).slice(14),
        box: await each.boundingBox(),
      })),
    );
    return places.flatMap(({ symbol, box }) =>
      box && box.x > 0 && box.x < 300 && box.y > 100 && box.y < 650 ? symbol : [],
    );
  };

  await signIn();
  await page.getByText('See the market').scrollIntoViewIfNeeded();
  await press('See the market');
  await sees(/^Market is /);
  await page.waitForTimeout(500);
  await keep(page, 'market');
  const [first = ''] = await seen();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 1500);
  await page.waitForTimeout(500);
  const [top = '', second = '', third = ''] = await seen();
  const before = await place(third);

  lose(first);
  await isGone(first);
  assert.equal(await place(third), before);
  lose(second);
  await isGone(second);
  assert.equal(await place(top), (await place(third))! - 84);

  await row(third).click();
  await sees('Trade');
  const left = await place(top);
  assert.equal(left, undefined);
  await page.goBack();
  await row(top).waitFor();
  assert.equal(await place(third), before! - 84);
  isQuiet();
});
