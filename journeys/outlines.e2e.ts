/*
 * Guards against a layout that jumps: it holds back the requests for holdings, records where the
 * words stand, lets the answers in and compares. The same test runs for four pages, each given by
 * its address, its user, a text to wait for and further requests to delay.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { INVESTOR, RETURNING } from '../sandbox/world/accounts';
import { setOut } from './support';

/** It brings the coins, and the classes that are open to the user: the home of a class waits for those. */
const START = 'getHomeInitialLoadData';
const HOLDINGS = [
  'fetchPortfolioAPIv2',
  'fetchMutualFundPortfolioAPI',
  'fetchUSStocksPortfolioAPI',
  'fetchFDPortfolio',
  'fetchIEPortfolioAPIv2',
];

/** How far down each word stands that is on the page once. */
const places = (page: Page) =>
  page.evaluate(() => {
    const found = new Map<string, number>();
    // Only visible texts with three Latin letters in a row count, which leaves out the placeholder
    // dashes and plain figures, as those are meant to change.
    const all = [...document.querySelectorAll('[dir=auto]')].filter(
      (each) => /[a-z]{3}/i.test(each.textContent) && each.checkVisibility(),
    );
    for (const each of all) {
      // Words are matched by their text between the two measurements, so a text that stands on the
      // page twice would be ambiguous and is left out.
      const isOnce = all.every((other) => other === each || other.textContent !== each.textContent);
      if (isOnce) found.set(each.textContent, Math.round(each.getBoundingClientRect().top));
    }
    return Object.fromEntries(found);
  });

for (const [what, address, user, last, ...more] of [
  ['the home', '/', INVESTOR, 'All holdings', START],
  ['the home of a user who only has coins', '/', RETURNING, 'Popular coins', START],
  ['the list of all holdings', '/DYNAMIC?pageName=ALL_HOLDINGS', INVESTOR, 'Statements and tax', START],
  ['the home of an asset class', '/PORTFOLIO?asset=MF', INVESTOR, 'Statements and tax'],
] as const)
  test(`nothing moves on ${what} when the holdings arrive late`, async () => {
    const { page, server, signIn, sees, isGone } = await setOut({ width: 360, height: 640 });
    // The promise runs its function at once, so arrive is the real release before anything can
    // call it; the empty function only gives it a first value.
    let arrive = () => {};
    const until = new Promise<void>((done) => {
      arrive = done;
    });
    // The delays are in place before signing in, or the first load could already bring the
    // holdings.
    for (const operation of [...HOLDINGS, ...more])
      server.faults.add({ operation, kind: 'delay', ms: 0, until });
    await signIn(address, user);
    // The dashes stand where figures are still missing, so they mark the waiting state here, and
    // their disappearance marks the end of it below.
    await sees('--');
    await sees(last);
    const before = await places(page);
    // Makes sure that the measurement reached this text; otherwise the comparison could pass on
    // hardly any words.
    assert.ok(last in before);
    arrive();
    await isGone('--');
    const after = await places(page);
    // other words came and went with the figures
    const stayed = Object.entries(before).filter(([words]) => words in after);
    assert.deepEqual(
      Object.fromEntries(stayed.map(([words]) => [words, after[words]])),
      Object.fromEntries(stayed),
    );
  });
