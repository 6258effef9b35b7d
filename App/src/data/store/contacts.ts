/** One mobile number of a contact. */
export interface ContactEntry {
  id: string;
  displayName: string;
  rawContactId?: string;
  recordID?: string;
  label?: string;
  /** Ten digits. */
  number: string;
}
type Numbers = readonly { phone_number: string }[];

export const contacts = {
  /** Only layouts read this, and the two other flags that begin with "is". */
  isContactsLoading: true,
  isPermissionDenied: false,
  /** Why the app has no contacts: the answer of `askForContacts`, empty when it has some. */
  permissionErrCode: '',
  /** The user was sent to the device's settings to grant the permission. */
  requestPermissionAgain: undefined as boolean | undefined,
  contactList: [] as readonly ContactEntry[],
  isSearchVisible: false,
  /** Whom the user invited, as the server knows it. */
  referralContact: {
    contacts_joined: 0,
    all_contacts_invited: 0,
    referrals_done: 0,
    allowed_referrals: 0,
    contact_invite_msg: '',
    contact_remind_msg: '',
    phone_numbers_invited: [] as Numbers,
    phone_numbers_joined: [] as Numbers,
    phone_numbers_to_remind: [] as Numbers,
    phone_numbers_reminded: [] as Numbers,
    /** "SMS", "WHATSAPP" or "SMS_GATEWAY". */
    invite_channel: '',
  },
};
