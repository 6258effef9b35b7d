import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('an investor changes who gets their funds, and cancels a SIP', async () => {
  const { signIn, open, press, sees, fill, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=MF_NOMINEE_SCREEN&isUpdate=true');
  await press('Edit');
  await press('Remove Kiran Iyer');
  await press('Remove');
  await fill('Nominee’s name', 'Om Iyer');
  await press('Son');
  await press('Date of birth: Select');
  await press('Confirm');
  await sees("You cannot select today's date");
  await sees('Guardian’s name');

  open('ovd://?navigation=MF_MANAGE_SIP');
  await press('Report a problem with a fund');
  await press('Tell us');
  open('ovd://?navigation=MF_MANAGE_SIP');
  await press(/^Orchid Nifty 50/);
  await press('Cancel this SIP');
  await sees('No SIPs yet');
  await isQuiet();
});
