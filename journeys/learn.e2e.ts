import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { type Journey, keep, placeOf, setOut } from './support';

/** Turns pages of the feed by the wheel of a mouse. */
async function turn({ page, until }: Journey, pages: number) {
  const way = Math.sign(pages);
  const first = await placeOf(page, 'y');
  await page.mouse.move(190, 250);
  for (let i = 1; i <= Math.abs(pages); i++) {
    await page.mouse.wheel(0, 100 * way);
    await until(async () => (await placeOf(page, 'y')) === first + i * way);
    // the next notch belongs to the same turn of the wheel if it comes at once
    await page.waitForTimeout(500);
  }
}

/** Waits until words are before the user's eyes: the pages beside the one in front are drawn, too. */
const reads = (page: Journey['page'], words: string) =>
  page.waitForFunction(
    (words) =>
      [...document.querySelectorAll('*')].some((part) => {
        const { left, top, right, bottom } = part.getBoundingClientRect();
        const isInSight =
          left >= 0 && top >= 0 && left < right && right <= innerWidth && bottom <= innerHeight;
        return isInSight && part.textContent === words;
      }),
    words,
  );

test('answers stay while the user reads on, and another topic starts at its first page', async () => {
  const journey = await setOut();
  const { page, sees, press, until, arrived, signIn, isQuiet } = journey;
  const answer = (name: string) => page.getByRole('button', { name, exact: true }).waitFor();
  await signIn('/', INVESTOR);
  await page.getByRole('tab', { name: 'Learn' }).click();
  await sees(/^A blockchain is a list/);

  await turn(journey, 3);
  await press('12 million');
  await answer('12 million Selected, Wrong answer');
  await turn(journey, 2);
  await press('Send nothing, and report it');
  await answer('Send nothing, and report it Selected, Right answer');
  await keep(page, 'learn-quiz');
  await turn(journey, 5);
  await turn(journey, -5);
  await answer('Send nothing, and report it Selected, Right answer');
  await turn(journey, -2);
  await answer('12 million Selected, Wrong answer');
  await until(() => arrived('submitCryptoByteResponse').length === 2);

  await press('Discover');
  await reads(page, 'Topics');
  await keep(page, 'learn-discover');
  await press('How markets move');
  await reads(page, 'Why prices jump at night');

  // the tab always opens at the feed, even if the user has left it at the topics
  await press('Discover');
  // a click on a page that still slides in would stop it
  await until(async () => (await placeOf(page, 'x')) === 1);
  await press('Back');
  await reads(page, 'Why prices jump at night');
  await press('Discover');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Learn' }).click();
  await reads(page, 'Why prices jump at night');
  isQuiet();
});

test('a shared entry opens first, and after a failure the user can try again', async () => {
  const { page, server, sees, press, tryAgain, isAt, until, signIn, isQuiet } = await setOut();
  const shared: string[] = [];
  await page.exposeFunction('share', (text: string) => shared.push(text));
  await page.addInitScript(() => {
    const { share } = window as unknown as { share: (text?: string) => Promise<void> };
    navigator.share = (data) => share(data?.text);
  });
  server.faults.add({ operation: 'getCryptoBytesLayoutV2', kind: 'fail' });
  await signIn('/in?navigation=CRYPTO_BYTES&id=113');
  await sees('Try again');
  await keep(page, 'learn-failed');
  await tryAgain('getCryptoBytesLayoutV2');
  await reads(page, 'What a wallet keeps');

  await page.getByLabel('Share', { exact: true }).click();
  await until(() => shared.length === 1);
  assert.match(shared[0]!, /\/in\?navigation=CRYPTO_BYTES&id=113$/);
  await press('Discover');
  await reads(page, 'Topics');
  await page.goBack();
  await reads(page, 'What a wallet keeps');
  await press('Back');
  await isAt('HOME');
  isQuiet();
});
