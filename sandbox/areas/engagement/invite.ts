/*
 * Answers what the app asks about inviting friends: the address book, who has been invited, and
 * what the user has earned by it. The state is in the referrals of the account, which inviteFriend
 * and remindFriend change and invitations reads.
 */
import { type Area, type Caller, done, signedIn } from '../../server/area';
import { addressBook } from '../../world/addressBook';
import { inviteFriend, numbersOf, REWARD, referralsOf, remindFriend } from '../../world/referrals';

/** Tells who has invited a new user. */
const linkOf = (caller: Caller) => `${caller.origin}/in?ref_tag=${signedIn(caller).uuid.slice(0, 8)}`;

function invitations(caller: Caller) {
  const account = signedIn(caller);
  const referrals = referralsOf(account);
  const { friends, allowed } = referrals;
  // Lists the friends in one state, with the country code put before each number. The type of the
  // state is borrowed from numbersOf, so the two cannot drift apart.
  const numbers = (friend: Parameters<typeof numbersOf>[1]) =>
    numbersOf(referrals, friend).map((phone_number) => ({ phone_number: `+91${phone_number}` }));
  // Kept, because the answer needs both the list and its length.
  const joined = numbers('joined');
  return {
    contacts_joined: joined.length,
    all_contacts_invited: friends.size,
    referrals_done: friends.size,
    allowed_referrals: allowed,
    contact_invite_msg: `I invest with Orvanta. Join me, and we both get ₹${REWARD} in Bitcoin: ${linkOf(caller)}`,
    contact_remind_msg: `Your ₹${REWARD} in Bitcoin is still waiting for you: ${linkOf(caller)}`,
    phone_numbers_invited: numbers('invited'),
    phone_numbers_joined: joined,
    phone_numbers_to_remind: numbers('toRemind'),
    phone_numbers_reminded: numbers('reminded'),
    invite_channel: account.hasFunds ? 'WHATSAPP' : 'SMS_GATEWAY',
  };
}

export const invite: Area = {
  rest: { 'GET /device/contacts': () => addressBook },
  operations: {
    getInvitedContacts: (_, caller) => ({ success: true, data: invitations(caller) }),
    inviteContact: (
      { phoneNumber = '', isInvite: isReminder }: { phoneNumber?: string; isInvite?: boolean },
      caller,
    ) =>
      done(() => {
        // A set isInvite sends a reminder; false or absent, it sends an invitation.
        (isReminder ? remindFriend : inviteFriend)(referralsOf(signedIn(caller)), phoneNumber);
        // Built after the change, so the app gets the new lists and counts at once.
        return { data: invitations(caller) };
      }),
    /** left empty, because the app has texts of its own */
    getRewardDetails: () => ({
      additional_data: { share_text: { default: '', whatsapp: '' }, referrer_amount: REWARD },
    }),
    getUserAdditionalData: (_, caller) => ({
      data: {
        rewards: {
          total_referral_earnings: numbersOf(referralsOf(signedIn(caller)), 'joined').length * REWARD,
          referral_share_link: linkOf(caller),
          is_referral_enabled: true,
        },
      },
    }),
  },
};
