import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { dateOf } from '../sandbox/world/clock';
import { stockOrdersOf } from '../sandbox/world/stockOrders';
import { pastQuarters } from '../sandbox/world/taxYears';
import { keep, setOut } from './support';

/** The texts of a PDF whose parts are not compressed. */
const textsIn = (file: Buffer) => {
  const text = file.toString('latin1');
  assert.match(text, /^%PDF-1\.\d\n[\s\S]*%%EOF\n$/);
  return [...text.matchAll(/\((.*)\) Tj/g)].map(([, words]) => words);
};

test('statements are sent, the tax certificate opens, and reports on US stocks are saved', async () => {
  const { page, context, server, sees, press, isGone, isQuiet, arrived, signIn } = await setOut();
  await signIn('/REPORTS', INVESTOR);
  await sees('Statements and tax');
  await sees('Account statement');
  await keep(page, 'reports');

  await page.getByText('Everything you bought and sold', { exact: true }).click();
  await press('Send Statement');
  await sees(`Your statement is on its way to ${INVESTOR.email}`);
  await page.getByRole('radio', { name: 'Custom' }).click();
  await press('Start Date: Select');
  await keep(page, 'reports-date');
  await press('Confirm');
  await keep(page, 'reports-statement');
  await press('Back');

  const quarter = pastQuarters().at(-1)!;
  await page.getByText('Tax deducted from your sales').click();
  await sees(quarter.year);
  await sees(quarter.label);
  await keep(page, 'reports-certificate');
  const opened = context.waitForEvent('page');
  await press('Download certificate');
  // closed at once, because browsers slow down a page behind another one
  await (await opened).close();
  const [asked] = arrived('/tax-certificate');
  assert.deepEqual([asked?.args.year, asked?.args.quarter], [quarter.year, quarter.value]);
  const address = `${new URL(page.url()).origin}/tax-certificate?${new URLSearchParams(asked?.args as never)}`;
  const certificate = textsIn(await (await context.request.get(address)).body());
  assert.ok(certificate.includes(INVESTOR.fullName) && certificate.includes(quarter.label));
  await press('Back');

  await page.getByText('For your tax return').click();
  await sees('Whole year, so far');
  await keep(page, 'reports-profit');
  await press('Select Quarter: Whole year, so far');
  await keep(page, 'reports-profit-quarters');
  await page.getByRole('radio', { name: /^(January|April|July|October) to \w+, so far$/ }).click();
  await press('Send statement');
  await sees(`Your profits and losses up to ${dateOf(Date.now())} are on their way to ${INVESTOR.email}`);
  await press('Back');

  await press('US Stocks');
  await keep(page, 'reports-us');
  await page.getByText('Your stocks at the end of a month').click();
  await press('Month & Year: Select');
  await keep(page, 'reports-month');
  await press('Confirm');
  await isGone('Confirm');
  await keep(page, 'reports-us-statement');
  const saving = page.waitForEvent('download');
  await press('Download Report');
  const saved = await saving;
  await sees('Downloaded Successfully');
  assert.match(saved.suggestedFilename(), /^Account statement \d{4}-\d\d\.pdf$/);
  const statement = textsIn(await readFile(await saved.path()));
  const account = server.world.accounts.ofPhone(INVESTOR.phone)!;
  const apple = stockOrdersOf(account, 'USST').find(
    ({ symbol, state }) => symbol === 'AAPL' && state === 'EXECUTED',
  )!;
  assert.ok(statement.includes(`${apple.quantity} shares`), String(statement));
  await press('Back');

  await press('Mutual Funds');
  await page.getByText('Everything you bought and sold in a year').click();
  await keep(page, 'reports-year');
  const table = context.waitForEvent('page');
  await press('Download Report');
  await table;
  isQuiet();
});
