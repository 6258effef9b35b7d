import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { add, cutAmount, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { INVESTOR } from '../sandbox/world/accounts';
import { RUPEES_PER_DOLLAR } from '../sandbox/world/usStocks';
import { keep, setOut } from './support';

/** The first amount beside each caption, or in the part with that test id, all of the same moment. */
const amounts = (page: Page, captions: readonly string[]) =>
  page.evaluate((captions) => {
    const texts = ':not(:has(*))';
    return captions.map((caption) => {
      let part =
        document.querySelector(`[data-testid="${caption}"]`) ??
        [...document.querySelectorAll(texts)].find((each) => each.textContent === caption)?.parentElement;
      for (; part; part = part.parentElement)
        for (const { textContent } of part.querySelectorAll(texts))
          if (/^[₹$]\d[\d,.]*[KL]?$/.test(textContent)) return textContent;
      return undefined;
    });
  }, captions);

/** Looks at the amounts for a while, in which the prices move. */
async function watch(page: Page, captions: readonly string[], check: (told: (string | undefined)[]) => void) {
  const seen = new Set<string>();
  for (let i = 0; i < 40; i++) {
    const told = await amounts(page, captions);
    check(told);
    seen.add(String(told));
    await page.waitForTimeout(100);
  }
  assert.ok(seen.size > 2, `nothing has moved: ${[...seen]}`);
}

/** The amount beside a caption, once it has stood still for two seconds. */
async function settled(page: Page, caption: string): Promise<string | undefined> {
  let last: string | undefined;
  for (let calm = 0; calm < 20; calm++) {
    const [told] = await amounts(page, [caption]);
    if (told !== last) calm = 0;
    last = told;
    await page.waitForTimeout(100);
  }
  return last;
}

test('coins are worth the same on the home, in the portfolio, in its analysis and on their page', async (t) => {
  const { page, sees, isAt, press, isQuiet, pull, arrived, until, signIn, seesPriceMove } = await setOut();
  const told = (caption: string) => settled(page, caption);
  await signIn();
  await sees('Your investments');
  await seesPriceMove(/^₹1,\d\d,\d{3}\.\d\d$/);
  // stops the clock, and with it the prices: screens beneath others do not follow them
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const home = await told('Your investments');
  assert.ok(home);

  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await sees('Bitcoin');
  await sees('Deposit');
  await keep(page, 'portfolio');
  assert.equal(await told('Current'), home);
  await pull();
  await until(() => arrived('fetchPortfolioCoinList').length === 2);

  await page.getByRole('tab', { name: 'Boosted' }).click();
  await sees('3X');
  await keep(page, 'portfolio-boosted');
  await page.getByText('3X', { exact: true }).locator('visible=true').click();
  await isAt('ASSET_ORDERS');
  await sees(/^Sell/);
  await press('Back');
  await page.getByText('Performance').click();
  await sees('Your allocation');
  await sees('1M');
  assert.equal(await told('Current value'), home);
  await keep(page, 'portfolio-analysis');
  await page.getByText('Your coins by size').scrollIntoViewIfNeeded();
  await page.getByText('Mid cap').click();
  await keep(page, 'portfolio-categories');

  await page.goBack();
  await page.getByRole('tab', { name: 'Spot' }).click();
  const card = 'PortfolioAssetCardLite Bitcoin';
  const short = await told(card);
  await page.getByTestId(card).click();
  await sees('Your Bitcoin Portfolio');
  const whole = await told('Current Value');
  assert.equal(short, `₹${cutAmount((parseAmount(whole) ?? 0) / 1000, 2)}K`);
  isQuiet();
});

test('all asset classes add up to the paisa while prices move, and each has a home of its own', async () => {
  const { page, sees, press, signIn, dismiss, isQuiet } = await setOut();
  await signIn('/', INVESTOR);
  await sees('All your investments, since you bought');
  await sees('Indian stocks');
  const classes = ['Crypto', 'Mutual funds', 'Fixed deposits', 'US stocks', 'Indian stocks'];
  await watch(page, ['All your investments, since you bought', ...classes], ([total, ...parts]) => {
    const rupees = parts.map((part = '') =>
      part.startsWith('$') ? multiply(part, RUPEES_PER_DOLLAR) : add(part),
    );
    assert.equal(add(...rupees), add(total), String([total, ...parts]));
  });
  await keep(page, 'portfolio-home');

  const held = ['Chainlink', 'Sunbird Gold Fund', 'Godavari Finance', 'Microsoft', 'Reliance 2,925 Call'];
  for (const [i, name] of classes.entries()) {
    await page.getByRole('button').filter({ hasText: name }).locator('visible=true').click();
    await page.getByRole('heading', { name, exact: true, level: 1 }).waitFor();
    await sees(held[i]!);
    // it asks whether it may send notifications
    if (name === 'Indian stocks') await dismiss("You'll Love Hearing From Us");
    await keep(page, `portfolio-${name.toLowerCase().replace(' ', '-')}`);
    await press('Back');
    await sees('All your investments, since you bought');
  }

  await press('All holdings');
  await sees('Ethereum');
  await keep(page, 'portfolio-classes');
  await page.getByText('Godavari Finance').click();
  await sees('Earning interest');
  await keep(page, 'portfolio-deposit');
  isQuiet();
});
