import { isRecord, mapRecord, own, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { INVITE_CONTACT, INVITED_CONTACT } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { contacts } from '@/data/store/contacts';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { showErrorToast } from '@/design-system/sheets/messages';
import { submit } from '@/sdui/kit/submit';
import { sendInvitation, shareInvitation } from './referral';

type Referrals = typeof contacts.referralContact;

/** The value that was sent, if it can be read as the same kind as the initial value; otherwise the initial value. */
function readAs(known: unknown, sent: unknown) {
  if (Array.isArray(known)) return Array.isArray(sent) ? sent.filter(isRecord) : known;
  if (typeof known === 'number') return Number(sent) || known;
  return typeof sent === 'string' ? sent : known;
}

/** Stores the user's invitations. Every answer contains all of them, so it replaces what was known. */
function keep(answer: unknown) {
  const data = readPath(answer, 'data');
  if (readPath(answer, 'success') !== true || !isRecord(data)) throw new Error('no invitations came');
  const read = mapRecord(contacts.referralContact, (known, field) => readAs(known, data[field]));
  put('contacts', { referralContact: read as Referrals });
}

export const loadInvitations = async () => keep(await ask(INVITED_CONTACT));

export const invitesLeft = ({ allowed_referrals, referrals_done }: Referrals) =>
  allowed_referrals - referrals_done;

const labels = {
  phone_numbers_to_remind: 'Remind',
  phone_numbers_invited: 'Invited',
  phone_numbers_joined: 'Joined',
  phone_numbers_reminded: 'Reminded',
} as const;

/** What the button beside a number says, and whether it does anything. */
export function pillsBy(referrals: Referrals) {
  const known = Object.entries(labels).map(([list, label]) => {
    const numbers = referrals[list as keyof typeof labels];
    // the backend sends numbers with or without the country code
    const digits = numbers.map(({ phone_number }) => String(phone_number).replace(/\D/g, '').slice(-10));
    return { label, numbers: new Set(digits) };
  });
  const isOver = invitesLeft(referrals) <= 0;
  return (number: string) => {
    const found = known.flatMap(({ label, numbers }) => (numbers.has(number) ? label : []));
    const isOpen = found.length === 0 || (found.length === 1 && found[0] === 'Remind');
    return { label: found[0] ?? 'Invite', isDisabled: isOver || !isOpen };
  };
}

/** The ways to send an invitation, by the backend's names for them. Each answers false if nothing was sent. */
const channels: Record<string, (text: string, number: string) => Promise<boolean>> = {
  SMS: shareInvitation,
  WHATSAPP: sendInvitation,
  // the backend sends the message itself
  SMS_GATEWAY: async () => true,
};

/** Invites a friend or reminds one. The backend counts it only after the message was sent. */
export async function inviteFriend(number: string, isReminder: boolean): Promise<void> {
  const { invite_channel, contact_invite_msg, contact_remind_msg } =
    store.getState().contacts.referralContact;
  const sendBy = own(channels, invite_channel);
  if (!sendBy) {
    showErrorToast({ type: 'error', message: 'Invitations are not possible at the moment' });
    return;
  }
  if (!(await sendBy(isReminder ? contact_remind_msg : contact_invite_msg, number))) return;
  try {
    // despite its name, `isInvite` is true for a reminder and false for a first invitation
    const variables = { phoneNumber: number, isInvite: isReminder };
    const done = `Your friend is ${isReminder ? 'reminded' : 'invited'}`;
    keep(await submit(INVITE_CONTACT, variables, { lookAt: 'your invitations', done }));
  } catch (error) {
    void attempt(loadInvitations);
    throw error;
  }
}
