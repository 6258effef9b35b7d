import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a web page that does not load is tried again, and one that the phone has ended starts again', async () => {
  const { signIn, open, press, sees, webPage, lookAway, lookBack, isQuiet } = await startPhone();
  await signIn();
  open(`ovd://?navigation=GENERIC_WEBVIEW&webURL=${encodeURIComponent('https://news.example/')}`);
  await webPage('fails');
  await press('Try again');
  await webPage('loads');
  await sees('Article');
  lookAway();
  await webPage('ends');
  lookBack();
  await webPage('fails');
  await sees('Try again');
  await isQuiet();
});
