import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('on the home prices move, a starred coin stays, and a lost connection comes back', async () => {
  const {
    page,
    context,
    server,
    isQuiet,
    sees,
    press,
    until,
    arrived,
    pull,
    signIn,
    seesPriceMove,
    glimpses,
  } = await setOut();
  const reach = (text: string) => page.getByText(text, { exact: true }).first().scrollIntoViewIfNeeded();
  const arrives = (operation: string, count: number) => until(() => arrived(operation).length === count);

  await signIn();
  await sees('Hello, Asha');
  await seesPriceMove();
  // what the coins have gained since yesterday
  await seesPriceMove(/^[+-]₹[\d,]+\.\d\d$/);
  await keep(page, 'home');

  // pulled down, the page fetches the portfolio and the watchlist, too
  await arrives('getWatchlist', 1);
  await pull();
  await arrives('fetchPortfolioAPIv2', 1);
  await arrives('getWatchlist', 2);

  await reach('Watchlist');
  await keep(page, 'home-lists');
  await press('Add More');
  await press('Add Dogecoin to the watchlist');
  await keep(page, 'home-stars');
  await page.goBack();
  await sees('Dogecoin');

  // from here on with a small phone
  await page.setViewportSize({ width: 360, height: 640 });
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees('Hello, Asha');
  await seesPriceMove();
  await keep(page, 'home-small');
  // no part may be wider than the page: the browser would shift it sideways while scrolling
  const isWider = () =>
    [...document.querySelectorAll('*')].some(
      (part) => part.clientWidth === innerWidth && part.scrollWidth > innerWidth,
    );
  assert.equal(await page.evaluate(isWider), false);
  await reach('Dogecoin');
  await reach('Top movers');
  await keep(page, 'home-small-lists');

  await glimpses('Internet Not Found', async () => {
    await context.setOffline(true);
    server.world.disconnect();
  });
  await sees('Dogecoin');
  await glimpses('Back Online', () => context.setOffline(false));
  await seesPriceMove();
  isQuiet(/^Failed to load resource|WebSocket/);
});
