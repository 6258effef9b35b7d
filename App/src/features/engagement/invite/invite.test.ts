/*
 * Checks inviting from the numbers of a contact up to the text that is shared. The first tests
 * call the helpers with hand-made data; the later ones run the real load and actions, and replace
 * only `fetch` or `shareText`. All use the same store, and the hooks further down apply to the
 * tests above them too, so each test starts after a sandbox reset and a sign-in.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import * as share from '@/core/platform/share';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { contactEntries } from './contacts';
import { loadInvitations, pillsBy } from './invitations';
import { referralText } from './referral';

// Both spellings in the first row reduce to 9820011001 and give one entry. In the second,
// 02226451100 drops out because the digit after the 0 must be 6 to 9. 919820011001 fails because
// 91 counts as a prefix only with its plus sign.
test.each([
  [['+91 98200-11001', '0 (98200) 11001'], ['9820011001']],
  [
    ['98200 11001', '022 2645 1100', '98200 11002'],
    ['9820011001', '9820011002'],
  ],
  // no plus sign; Singapore; Uzbekistan
  [['919820011001', '+65 9123 4567', '+998 76 543 21 00'], []],
])('of the numbers %j, %j can be invited', (written, expected) => {
  const phones = written.map((number) => ({ id: number, label: '', number }));
  const found = contactEntries({ id: '1', name: '', phones });
  expect(found.map(({ number, displayName }) => [number, displayName])).toEqual(
    expected.map((number) => [number, number]),
  );
});

const ASHOK = '9820011001';
// The label comes from the first matching list, in the order of `labels`. A number in both
// `to_remind` and `invited` therefore reads `Remind` but is disabled, as only a number in no list
// or in `to_remind` alone can be pressed.
test.each([
  ['nobody yet', [], 3, 'Invite', false],
  ['nobody, and no invitation is left', [], 0, 'Invite', true],
  ['somebody to remind', ['to_remind'], 3, 'Remind', false],
  ['somebody to remind, and no invitation is left', ['to_remind'], 0, 'Remind', true],
  ['somebody to remind who is invited', ['to_remind', 'invited'], 3, 'Remind', true],
  ['somebody who was reminded and has joined', ['reminded', 'joined'], 3, 'Joined', true],
])('the button beside %s', (_, lists, left, label, isDisabled) => {
  const on = (list: string) => (lists.includes(list) ? [{ phone_number: `+91 ${ASHOK}` }] : []);
  // With 5 done and 5 + `left` allowed, `invitesLeft` returns `left` itself.
  const pillOf = pillsBy({
    contacts_joined: 0,
    all_contacts_invited: 0,
    referrals_done: 5,
    allowed_referrals: 5 + left,
    contact_invite_msg: '',
    contact_remind_msg: '',
    phone_numbers_invited: on('invited'),
    phone_numbers_joined: on('joined'),
    phone_numbers_to_remind: on('to_remind'),
    phone_numbers_reminded: on('reminded'),
    invite_channel: 'SMS',
  });
  expect(pillOf(ASHOK)).toEqual({ label, isDisabled });
});

// An amount of 1000 is grouped to ₹1,000; `undefined` becomes `NaN`, which is falsy, so the
// sentence about the gift is left out.
test.each([
  [1000, 'https://a.in/?b=1', 'Hi! I am sending you ₹1,000 worth of BTC. Sign up on Orvanta using this link'],
  [undefined, 'https://a.in/?b=1', 'Hi! Sign up on Orvanta using this link and claim your BTC.'],
  [1000, '', 'Hi! Sign up on Orvanta.'],
])('an offer of %s with the link "%s" reads "%s"', (referrer_amount, referral_share_link, start) => {
  const rest = { total_referral_earnings: '', is_referral_enabled: '' };
  put('rewards', {
    rewardDetails: { additional_data: { referrer_amount, share_text: { default: '' } } },
    userRewardData: { ...rest, referral_share_link },
  });
  const text = referralText('default');
  expect(text.startsWith(start)).toBe(true);
  expect(text.endsWith(referral_share_link)).toBe(true);
});

beforeAll(installRegistries);
beforeEach(async () => {
  vi.restoreAllMocks();
  await sandbox.reset();
  await signInForTest();
});

test('a damaged field of an answer does not spoil the other fields', async () => {
  // Taken before the spy is set: reading the global inside the mock would call the mock again
  // without end.
  const { fetch } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (...call) => {
    const text = await (await fetch(...call)).text();
    // The object in place of a list makes that field fall back to its initial value, while the
    // stray 5 is filtered out and the rest of its list survives.
    const damaged = text
      .replace(/"phone_numbers_invited":\[.*?\]/, '"phone_numbers_invited":{}')
      .replace(/"phone_numbers_joined":\[/, '"phone_numbers_joined":[5,');
    return new Response(damaged, { headers: { 'content-type': 'application/json' } });
  });
  await loadInvitations();
  const pillOf = pillsBy(store.getState().contacts.referralContact);
  expect(['9820011002', ASHOK].map((number) => pillOf(number).label)).toEqual(['Invite', 'Joined']);
});

test.each([
  ['invite', { message: 'Join me' }, /^Join me http\S+ref_tag=\w+$/],
  ['invite', { message: 'Join me: https://a.in' }, /^Join me: https:\/\/a\.in$/],
  ['openSocialShare', { params: { source: 'TWITTER' } }, /₹100 worth of BTC.+\n http\S+ref_tag=\w+$/],
  ['whatsappInvite', { params: {} }, /₹100 worth FREE BTC\. http\S+ref_tag=\w+$/],
] as const)(
  '"%s" with %j shares the link, which nobody has loaded before',
  async (action, request, words) => {
    // The WhatsApp paths reach this only after `openOutside` has not opened a chat.
    const shareText = vi.spyOn(share, 'shareText').mockResolvedValue('shared');
    await runAction(action, request);
    expect(shareText.mock.calls).toEqual([[expect.stringMatching(words)]]);
  },
);
