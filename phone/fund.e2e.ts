import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('the page of a fund shows how it has done, and what it invests in', async () => {
  const { signIn, open, sees, press, scrollTo, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=ASSET_MUTUAL_FUND&symbol=FLEXI');
  await sees('1Y Returns');
  await press('1M');
  await sees('1M Returns');
  await scrollTo('Companies');
  await press('Companies');
  await sees('Infosys');
  await scrollTo('Exit load: 1% within a year');
  await press('Exit load: 1% within a year');
  await press('Got it');
  await press('Invest once');
  await isQuiet();
});
