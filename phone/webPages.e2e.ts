import { test } from 'node:test';
import { startPhone } from './phone.mjs';

const page = (address: string) => `ovd://?navigation=GENERIC_WEBVIEW&webURL=${encodeURIComponent(address)}`;

test('a web page is tried again when it does not load, makes room for the keyboard, and survives its process', async () => {
  const { signIn, open, press, sees, webPage, typeInPage, lookAway, lookBack, isQuiet, server } =
    await startPhone();
  await signIn();
  open(page(`http://127.0.0.1:${server.port}/articles/blockchain`));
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

test('links lead to pages of other companies outside of the app', async () => {
  const { signIn, open, leadsOutside, sees, isQuiet } = await startPhone();
  await signIn();
  open(page('https://news.example/'));
  await leadsOutside('https://news.example/');
  await sees('Home');
  await isQuiet();
});
