import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { BEGINNER, INVESTOR } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('a user who is new to funds learns what they are for, and finds one that fits', async () => {
  const { page, signIn, press, sees, isAt, isQuiet } = await setOut({ width: 360, height: 640 });
  await signIn('/ASSETHOME?asset=MF', BEGINNER);
  await sees('50 companies, one fund');
  await sees('Five stars');
  await keep(page, 'fund-home');
  await press('Steady');
  await sees('Small ups and downs');
  await sees('Lotus Liquid Fund');
  await keep(page, 'fund-home-list');
  await press('1 year');
  await sees('₹24,000');
  await keep(page, 'fund-home-plan');

  await press('For the long run: Ten years or more, for higher growth');
  await sees('Banyan Mid Cap Fund');
  await keep(page, 'fund-goal');
  await press('See all funds');
  await sees('3Y returns');
  await sees('Marigold Small Cap Fund');

  await press('Search funds');
  await sees('Top rated');
  await keep(page, 'fund-search');
  await page.getByPlaceholder('Fund name or category').click();
  await page.keyboard.type('gold');
  await press(/^Sunbird Gold Fund/);
  await isAt('ASSET_MUTUAL_FUND');
  isQuiet();
});

test('a user who comes back from a fund finds the same filter, and the same place in the list', async () => {
  const { page, signIn, press, sees, isGone, until, isQuiet } = await setOut();
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
  await signIn('/MARKET?asset=MF', INVESTOR);
  await sees('Marigold Small Cap Fund');
  await keep(page, 'fund-market');
  await press('Filters');
  await tick('Index');
  await press('Risk');
  await tick('Moderate');
  await press('Fund house');
  await page.getByPlaceholder('Fund house').click();
  await page.keyboard.type('LOT');
  await isGone('Banyan Funds');
  await tick('Lotus Funds');
  await keep(page, 'fund-filter-house');
  // no fund is an index fund of moderate risk
  await press('Apply');
  await sees('No funds found');
  await keep(page, 'fund-market-empty');
  await press('Filters');
  await press('Category');
  await keep(page, 'fund-filter');
  await tick('Index');
  await press('Fund house');
  await tick('Lotus Funds');
  await press('Risk');
  await tick('Very high');
  await press('Apply');
  await sees('Sunbird Gilt Fund');
  await isGone('Marigold Balanced Fund');
  await keep(page, 'fund-market-filtered');

  const row = page.getByText('Sunbird Gilt Fund').locator('visible=true');
  await row.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  const place = await row.boundingBox();
  await row.click();
  await sees(/^NAV/);
  await page.goBack();
  await row.waitFor();
  await until(async () => isDeepStrictEqual(await row.boundingBox(), place));
  await isGone('Marigold Balanced Fund');
  isQuiet();
});
