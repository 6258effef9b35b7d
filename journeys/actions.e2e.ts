import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import { keep, setOut } from './support';

async function openProfile() {
  const journey = await setOut();
  const { page, sees, signIn } = journey;
  await signIn('/DYNAMIC?pageName=ACTIONS');
  await sees('Good to know');
  return {
    ...journey,
    type: (field: string, text: string) => page.getByPlaceholder(field).locator('visible=true').fill(text),
  };
}

test('what a user enters on their profile is checked, sent and kept', async () => {
  const { page, isQuiet, sees, press, type, isGone } = await openProfile();
  await keep(page, 'actions');
  await type('PAN', 'ABCDE');
  await sees('e.g. ABCDE1234F');
  await type('PAN', 'ABCDE1234F');
  await sees('Thank you');
  await press('Where is it?');
  await sees('Where is my PAN?');
  await keep(page, 'actions-sheet');
  await press('Got it');
  await isGone('Where is my PAN?');
  for (const [born, answer] of [
    ['01/01/2020', 'You must be 18 or older to invest'],
    ['31/12/1990', 'You can invest'],
  ] as const) {
    await type('Date of birth', born);
    await page.keyboard.press('Tab');
    await sees(answer);
  }
  for (const name of ['Mira', 'Ravi']) {
    await type('Name of a nominee', name);
    await press('Add');
    await sees(name);
  }
  await press('Remove the first');
  await isGone('Mira');
  await sees('Ravi');

  const box = (name: string) => page.getByRole('checkbox', { name });
  await box('By text message').click();
  assert.equal(await box('Send me portfolio updates').isChecked(), true);
  await press('Remember it');
  await sees('is remembered');
  await press('Forget it');
  await sees('is forgotten');
  await press('Lock it');
  await sees('locked');
  await keep(page, 'actions-settings');
  await press('Update');
  await isGone('A new version is here');
  await press('Check for updates');
  await sees('You have the latest version');
  await press('Not much');
  await press('Speed');
  isQuiet();
});

test('each action that opens a page leads there, and back to where the user was', async () => {
  const { page, isQuiet, sees, isAt, press, until, arrived, pull } = await openProfile();
  const home = 'Good to know';
  const back = async () => {
    await page.goBack();
    await sees(home);
  };
  await press('Buy Bitcoin');
  await sees(/^For how much/);
  await back();
  await press('What others ask');
  await isAt('SUPPORT');
  await back();
  await press('Pay by UPI');
  await sees('No such app here');

  for (const [link, words] of [
    ['Locked coins', /open order or staked/],
    ['One check for everything', /Once your PAN/],
    ['My last transfer to the US', '$120 is on its way'],
  ] as const) {
    await press(link);
    await sees(words);
    await press('Close');
    await sees(home);
  }

  // an article can open another one above itself or in its own place, or close all of them
  await press('What does it cost?');
  await press('Next: is it safe?');
  await press('Close');
  await sees(/^Buying and selling cost/);
  await press('Next: is it safe?');
  await press('Next: taxes');
  await keep(page, 'actions-article');
  await press('Close');
  await sees(home);

  await press('My orders');
  await sees('Waiting for your price');
  await keep(page, 'actions-orders');
  await press('Matched');
  await page.getByRole('tab', { name: 'Done' }).locator('visible=true').click();
  await sees(/^0\.01 BTC bought/);
  await press('Funds I have sold');
  await sees('210.5 units sold');
  const asked = arrived('getFundOrders').length;
  await pull();
  await until(() => arrived('getFundOrders').length > asked);
  await back();
  for (const next of ['What does it cost?', 'Next: is it safe?', 'Next: taxes', 'Open my wallet'])
    await press(next);
  await isAt('WALLET');
  await page.goBack();
  await sees('Hello, Asha');
  isQuiet();
});

test('shared and copied texts are complete, and downloads stay in their folder', async () => {
  const { page, context, server, isQuiet, sees, press, until } = await openProfile();
  const origin = `http://127.0.0.1:${server.port}`;
  await context.grantPermissions(['clipboard-read', 'clipboard-write'], { origin });
  const copied = () => page.evaluate(() => navigator.clipboard.readText());

  await press('Invite a friend');
  await sees('Copied to clipboard');
  assert.equal(await copied(), `Join me & save: ${origin}/in?a=1&b=2 #now`);
  await press('Copy my account number');
  await sees('Copied to Clipboard');
  assert.equal(await copied(), '50100012345678');
  await press('Copy my customer number');
  await sees('Copied to clipboard');
  assert.equal(await copied(), 'ORV-4712');

  const [website] = await Promise.all([context.waitForEvent('page'), press('Our website')]);
  await website.getByText('A blockchain is a list of records').waitFor();
  await website.close();

  const files: string[] = [];
  page.on('download', (each) => files.push(each.suggestedFilename().replace(/\d\d-\d\d-\d{4}/, 'today')));
  await press('All statements');
  await until(() => files.length > 1);
  assert.deepEqual(files, ['april_today.json', 'may_today.json']);
  const download = page.waitForEvent('download');
  await press('Tax report');
  const file = await download;
  assert.match(file.suggestedFilename(), /^tax_\d\d-\d\d-\d{4}\.json$/);
  assert.ok((await readFile(await file.path())).length);
  await sees('Downloaded Successfully');
  await press('Call us');
  await sees('+91 12345 67890');
  isQuiet();
});
