/*
 * Invites contacts under two conditions: with a limited number of invitations, and with a share
 * sheet that the user may dismiss. The first test uses up what the account has, loses one answer
 * on the way, and then compares the whole list of requests. The second replaces the browser's
 * share function before the app loads, so that the test decides which share succeeds.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('the user invites friends until no invitation is left, and reminds one', async () => {
  const { page, server, isQuiet, sees, isAt, press, arrived, signIn } = await setOut();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Accepts both ways of being off, the native attribute and the one for assistive technology.
  const isOff = (name: string) => button(name).and(page.locator(':disabled, [aria-disabled=true]')).waitFor();

  await signIn();
  await press('Invite');
  await isAt('INVITECONTACT');
  await sees('Invite more friends');
  await keep(page, 'invite');
  await press('Remind Diya Kapoor');
  await isOff('Reminded Diya Kapoor');

  // an answer that got lost does not invite twice
  server.faults.add({ operation: 'inviteContact', kind: 'drop', times: 1 });
  await press('Invite Ishaan Rao');
  await isOff('Invited Ishaan Rao');
  await sees(/We could not confirm this/);

  await press('Search');
  await page.keyboard.type('ZOY');
  // Waiting for a contact that does not match to leave shows that the search has taken effect.
  await button('Invite Kavya Nair').waitFor({ state: 'detached' });
  await keep(page, 'invite-search');
  await press('Invite Zoya Khan');
  await isOff('Invited Zoya Khan');
  await page.getByPlaceholder('Search contacts by name').click();
  await page.keyboard.type('x');
  await sees('No result found');
  await page.goBack();
  await sees('Invite more friends');
  await press('Invite Kavya Nair');
  // The button still says Invite but is off: Ishaan, Zoya and Kavya have taken the last three
  // invitations.
  await isOff('Invite Rohan Gupta');
  await keep(page, 'invite-none-left');
  // Each number stands here once, so the lost answer caused no second request. The flag is true
  // for the reminder and false for the new invitations.
  assert.deepEqual(
    arrived('inviteContact').map(({ args }) => [args.phoneNumber, args.isInvite]),
    [
      ['9820011003', true],
      ['9820011005', false],
      ['9820011012', false],
      ['9820011006', false],
    ],
  );
  isQuiet();
});

test('an invitation that the user does not share does not count', async () => {
  const { page, server, press, tryAgain, until, arrived, signIn, isQuiet } = await setOut();
  const shared: string[] = [];
  await page.exposeFunction('share', (text: string) => shared.push(text));
  await page.addInitScript(() => {
    const { share } = window as unknown as { share: (text?: string) => Promise<number> };
    navigator.share = async (data) => {
      // The exposed function returns the new length of the list: 1 for the first share, which is
      // dismissed, and 2 for the next, which goes through.
      if ((await share(data?.text)) === 1) throw new DOMException('dismissed', 'AbortError');
    };
  });
  server.faults.add({ operation: 'getInvitedContacts', kind: 'fail' });
  await signIn('/INVITECONTACT', INVESTOR);
  await tryAgain('getInvitedContacts');
  await press('Invite Zoya Khan');
  // The first share has to be over before the next press, as their order decides which one is
  // dismissed.
  await until(() => shared.length === 1);
  await press('Invite Kavya Nair');
  await page.getByRole('button', { name: 'Invited Kavya Nair' }).waitFor();
  assert.match(shared[1]!, /^I invest with Orvanta.*ref_tag=/);
  assert.deepEqual(
    arrived('inviteContact').map(({ args }) => args.phoneNumber),
    ['9820011006'],
  );
  isQuiet();
});
