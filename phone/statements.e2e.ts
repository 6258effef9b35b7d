import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a report is fetched and offered to the user, and gone once they sign out', async () => {
  const { signIn, open, press, offered, files, sees, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=US_STOCK_REPORTS');
  await press('Month & Year: Select');
  await press('Confirm');
  await press('Download Report');
  const { name, content } = await offered();
  assert.match(name, /^Account statement \d{4}-\d\d\.pdf$/);
  assert.match(content, /^%PDF/);
  assert.equal(files().length, 1);
  open('ovd://?navigation=PROFILE');
  await press('Sign out');
  await press('Yes, sign out');
  await sees('Verify Number');
  assert.deepEqual(files(), []);
  await isQuiet();
});
