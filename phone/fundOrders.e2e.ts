import { test } from 'node:test';
import { INVESTOR, OTP } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a fund is ordered, and a user who leaves the page of the bank is told where to find the order', async () => {
  const { signIn, open, press, sees, fill, type, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=TRADE&pageQuery=MutualFundTradeInputV2&assetCoinSymbol=GOLD&mode=buy');
  await fill('How much?', '550');
  await sees('Amount should be multiple of 100');
  await fill('How much?', '500');
  await press('Every month');
  await fill('How much?', '700');
  await press('Edit Date');
  await press('12th');
  await press(/^I know what this fund/);
  await press('Proceed');
  await sees('Invest ₹700 every month');
  await type(OTP);
  await press('Verify OTP');
  await sees('₹700 every month');
  await press(/^UPI/);
  await sees('Your bank');
  await press('Back');
  await sees('We could not confirm this. Please check your orders before you try again');
  await isQuiet();
});
