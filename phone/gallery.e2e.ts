import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('every sample of the gallery draws, and a field takes what is typed', async () => {
  const { signIn, open, sees, buttons, press, fill, isQuiet } = await startPhone();
  await signIn();
  open('ovd://?navigation=GALLERY');
  await sees('Gallery');
  const groups = buttons();
  assert.notEqual(groups.length, 0);
  for (const group of groups) {
    await press(group);
    await sees('All groups');
    await isQuiet();
    await press('All groups');
    await sees('Gallery');
  }
  await press('Fields');
  await fill('Name as on your PAN card', 'Asha');
  await sees('Asha');
});

test('a carousel begins anew behind its last slide', async () => {
  const { signIn, open, sees, press, turn, isQuiet } = await startPhone();
  await signIn();
  open('ovd://?navigation=GALLERY');
  await press('Slides');
  await sees('Invest from ₹100.');
  for (let turns = 0; turns < 5; turns++) await turn('Invest from ₹100.');
  await isQuiet();
});

test('the end of a long sheet can be reached', async () => {
  const { signIn, open, press, isQuiet } = await startPhone();
  await signIn();
  open('ovd://?navigation=GALLERY');
  await press('Sheets');
  await press('Open a long sheet');
  await press('Close the long sheet');
  await isQuiet();
});
