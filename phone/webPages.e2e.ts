import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a web page is tried again when it does not load, makes room for the keyboard, and survives its process', async () => {
  const { signIn, open, press, sees, webPage, typeInPage, lookAway, lookBack, isQuiet } = await startPhone();
  await signIn();
  open(`ovd://?navigation=GENERIC_WEBVIEW&webURL=${encodeURIComponent('https://news.example/')}`);
  await webPage('fails');
  await press('Try again');
  await webPage('loads');
  await sees('Article');
  await typeInPage();
  lookAway();
  await webPage('ends');
  lookBack();
  await webPage('fails');
  await sees('Try again');
  await isQuiet();
});
