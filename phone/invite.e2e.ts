import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { SYSTEM } from './native.mjs';
import { startPhone } from './phone.mjs';

test('a user who first keeps the contacts private, then shares them, invites a friend by WhatsApp', async () => {
  const { signIn, press, sees, scrollTo, open, leadsOutside, offered, arrives, server, isQuiet } =
    await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=INVITECONTACT');
  await press('Invite your friends');
  await press('Grant Access');
  await sees('Ananya Iyer');
  await press('Invite 9820011005');
  await leadsOutside(/^whatsapp:.*Join%20me.*ref_tag%3D\w+&phone=919820011005$/);
  if (SYSTEM === 'android') assert.equal((await offered())?.name, 'message.jpg');
  await sees('Invited 9820011005');
  await press('Search');
  await press('Cancel');
  await scrollTo('Invite more friends');
  await arrives('inviteContact', /9820011005/);
  const invited = server.requests.filter(({ name }) => name === 'inviteContact');
  assert.deepEqual(
    invited.map(({ args }) => args),
    [{ phoneNumber: '9820011005', isInvite: false }],
  );
  await isQuiet();
});
