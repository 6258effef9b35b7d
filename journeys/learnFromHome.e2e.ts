import assert from 'node:assert/strict';
import { test } from 'node:test';
import { keep, placeOf, setOut } from './support';

test('an article and the quiz of the home go on in the feed, and a film leads back to its article', async () => {
  const { page, isQuiet, sees, press, isAt, arrived, signIn } = await setOut();
  await signIn();
  await sees('Learn something new');
  await press(/^Nobody from Orvanta asks/);
  await isAt('LEARN');
  await sees(/^We never ask for your PIN/);
  await keep(page, 'learn-article');

  await press(/^Nobody from Orvanta asks/);
  await isAt('YOUTUBE_PLAYER');
  const film = page.frameLocator('iframe').locator('video');
  await film.evaluate(
    (video: HTMLVideoElement) =>
      video.currentTime || new Promise((resolve) => video.addEventListener('timeupdate', resolve)),
  );
  await press('Close');
  await isAt('LEARN');
  await sees(/^We never ask for your PIN/);

  // the quiz of the day is only a taste: the feed still asks the question, and counts the answer
  await page.goBack();
  await press(/^21 million/);
  await sees('401 Participated');
  await keep(page, 'home-quiz');
  await press('Ask Me Another One');
  await page.getByRole('button', { name: '21 million', exact: true }).click();
  await sees('401 have answered');
  assert.equal(arrived('submitCryptoByteResponse').length, 1);
  isQuiet();
});

test('a user who comes back from the full text of an article is at the same place', async () => {
  const { page, sees, isAt, until, signIn } = await setOut();
  await signIn('/LEARN?id=116');
  await sees('Three words to start with');
  /** The second page of the feed fills the screen. */
  const isThere = () => until(async () => (await placeOf(page, 'y')) === 1);
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 120);
  await isThere();
  // the feed notes its place when it has come to rest, which takes a busy browser a moment
  await page.waitForTimeout(1000);
  await page.getByRole('button', { name: 'Read more' }).first().dispatchEvent('click');
  await isAt('GENERIC_WEBVIEW');
  await page.goBack();
  await isThere();
});
