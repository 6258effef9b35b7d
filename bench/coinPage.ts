import type { Browser } from 'playwright-core';
import { signIn } from '../journeys/support';
import { start } from '../sandbox/server/main';
import type { Figure } from './figure';

/** How many parts of what the user sees change within three seconds. A text, as in `scrolling.ts`. */
const CHANGED = `new Promise((done) => {
  const changed = new Set();
  new MutationObserver((all) => {
    for (const { target } of all) {
      const part = target instanceof Element ? target : target.parentElement;
      if (part?.checkVisibility()) changed.add(part);
    }
  }).observe(document.body, { subtree: true, attributes: true, childList: true, characterData: true });
  setTimeout(() => done(changed.size), 3000);
})`;

/** The page of a coin, while some fifty prices change each second. */
export async function coinPage(browser: Browser): Promise<Figure[]> {
  const server = await start(0, 'dist/web');
  async function changedOn(symbol: string, name: string): Promise<number> {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(`http://127.0.0.1:${server.port}/`);
    await signIn(page, `/ASSET?symbol=${symbol}`);
    await page.getByText(`About ${name}`, { exact: true }).waitFor();
    await page.waitForTimeout(2000);
    const changed = await page.evaluate<number>(CHANGED);
    await page.close();
    return changed;
  }
  const [still, moving] = [await changedOn('halt', 'Haltcoin'), await changedOn('btc', 'Bitcoin')];
  await server.close();
  // a change in percent counts twice, as a text and as the name that screen readers tell; not each of them moves within
  // three seconds
  return [
    {
      what: "redrawn on a still coin's page: its change, 12 offers",
      measured: still,
      bound: { most: 14 },
    },
    {
      what: "redrawn on Bitcoin's page: 2 changes, 2 amounts, 12 offers, 10 prices, chart",
      measured: moving,
      bound: { most: 34 },
    },
  ];
}
