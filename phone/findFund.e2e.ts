import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('the home of the funds leads to one, and the filter narrows their market', async () => {
  const { signIn, open, sees, press, scrollTo, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=ASSETHOME&asset=MF');
  await sees('A little every month');
  await scrollTo('Steady');
  await press('Steady');
  await sees('Lotus Conservative Hybrid Fund');
  await scrollTo('What is a mutual fund?');
  await press('Market');
  await press('Filters');
  await press('Risk');
  await press('Low');
  await press('Apply');
  await press(/^Lotus Liquid Fund/);
  await sees('1Y Returns');
  await isQuiet();
});
