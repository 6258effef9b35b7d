import type { Browser, Page } from 'playwright-core';
import { signIn } from '../journeys/support';
import { start } from '../sandbox/server/main';
import type { Figure } from './figure';

/**
 * The times of all frames of six seconds. The script is a text, because the compiler adds helpers to functions, which
 * the page lacks.
 */
const FRAMES = `new Promise((done) => {
  const times = [];
  requestAnimationFrame(function next(time) {
    times.push(time);
    if (time - times[0] < 6000) requestAnimationFrame(next);
    else done(times);
  });
})`;

/** Scrolls up and down while prices tick: the share of frames that came too late. The text must move with the page. */
async function late(page: Page, text: string): Promise<number> {
  const moving = page.getByText(text, { exact: true }).locator('visible=true').last();
  await moving.waitFor();
  await page.waitForTimeout(2000);
  const place = async () => (await moving.boundingBox())?.y;
  const first = await place();
  const frames = page.evaluate<number[]>(FRAMES);
  await page.mouse.move(195, 500);
  for (let i = 0; i < 100; i++) {
    await page.mouse.wheel(0, i % 50 < 25 ? 60 : -60);
    await page.waitForTimeout(50);
    if (i === 24 && (await place()) === first) throw new Error('the page stands still');
  }
  const times = await frames;
  return (100 * times.filter((time, i) => i > 0 && time - times[i - 1]! > 32).length) / (times.length - 1);
}

/** The number of endless animations, visible or not. */
const moving = (page: Page) =>
  page.evaluate(
    () =>
      document
        .getAnimations()
        .filter((each) => each.playState === 'running' && each.effect?.getTiming().iterations === Infinity)
        .length,
  );

/** Scrolls the pages on which most prices move. In the sandbox, fifty of two hundred coins change each second. */
export async function scrolling(browser: Browser): Promise<Figure[]> {
  const server = await start(0, 'dist/web');
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`http://127.0.0.1:${server.port}/`);
  await signIn(page);
  const home = await late(page, 'Top movers');
  await page.getByRole('button', { name: 'See the market' }).click();
  await page.getByRole('tab', { name: 'DeFi' }).waitFor();
  const market = await late(page, 'Kyber Network');
  const restless = await moving(page);
  await page.close();
  await server.close();
  return [
    { what: 'home page scrolled: frames over 32 ms', measured: home, unit: '%', bound: { most: 5 } },
    { what: 'market scrolled: frames over 32 ms', measured: market, unit: '%', bound: { most: 5 } },
    { what: 'market at rest: what moves by itself', measured: restless, bound: { exactly: 0 } },
  ];
}
