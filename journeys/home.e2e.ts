import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('on the home prices move, a starred coin stays, and a lost connection comes back', async () => {
  const { page, context, server, complaints } = await setOut();
  const sees = (text: string) => page.getByText(text).locator('visible=true').first().waitFor();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const reach = (text: string) => page.getByText(text, { exact: true }).first().scrollIntoViewIfNeeded();
  const arrives = async (operation: string, count: number) => {
    const arrived = () => server.requests.filter(({ name }) => name === operation).length;
    for (let i = 0; arrived() < count && i < 50; i++) await page.waitForTimeout(100);
    assert.equal(arrived(), count, operation);
  };
  const bitcoinMoves = async () => {
    const price = await page
      .getByText(/^₹\d\d,\d\d,\d{3}\.\d\d$/)
      .first()
      .textContent();
    await page.waitForFunction((old) => !document.body.textContent.includes(old), String(price));
  };
  const unlock = async () => {
    await sees('Enter Your PIN');
    await page.keyboard.type(RETURNING.pin);
    await sees('Hello, Asha');
  };

  await sees('Enter your Mobile Number');
  await page.keyboard.type(RETURNING.phone);
  await page.keyboard.press('Enter');
  await sees('Enter OTP');
  await page.keyboard.type(OTP);
  await page.keyboard.press('Enter');
  await unlock();
  await bitcoinMoves();
  await keep(page, 'home');

  // pulled down, the page fetches the portfolio and the watchlist, too
  await arrives('getWatchlist', 1);
  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y.map((y) => ({ x: 180, y })) });
  await touch('touchStart', 180);
  for (let y = 200; y <= 400; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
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
  await unlock();
  await bitcoinMoves();
  await keep(page, 'home-small');
  await reach('Dogecoin');
  await reach('Top movers');
  await keep(page, 'home-small-lists');

  await context.setOffline(true);
  server.world.disconnect();
  await sees('Internet Not Found');
  await sees('Dogecoin');
  await context.setOffline(false);
  await sees('Back Online');
  await bitcoinMoves();
  assert.deepEqual(
    complaints.filter((text) => !/^Failed to load resource|WebSocket/.test(text)),
    [],
  );
});
