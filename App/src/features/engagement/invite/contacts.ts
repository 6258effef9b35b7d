import { askForContacts, type Contact, readContacts } from '@/core/platform/contacts';
import { logService } from '@/core/telemetry/log';
import type { ContactEntry } from '@/data/store/contacts';
import { put } from '@/data/store/put';

/** The ten digits of an Indian mobile number. Any other country's number would reach a stranger in India. */
const MOBILE = /^(?:\+91|0)?([6-9]\d{9})$/;

/** One entry for each Indian mobile number of a contact. */
export function contactEntries({ id: recordID, name, phones }: Contact): ContactEntry[] {
  const entries = new Map<string, ContactEntry>();
  for (const { id, label, number: written } of phones) {
    const number = MOBILE.exec(written.replace(/[\s()-]/g, ''))?.[1];
    if (number && !entries.has(number))
      entries.set(number, { id, displayName: name || number, recordID, label, number });
  }
  return [...entries.values()];
}

const log = (action: string) => logService({ name: 'Read Contacts Permission', allProperties: { action } });

/** Reads the phone's address book into the store, if the user allows it. Nothing of it stays on the device. */
export async function loadContacts(): Promise<void> {
  put('contacts', { isContactsLoading: true });
  try {
    log('Permission Requested');
    const answer = await askForContacts();
    log(answer);
    const isPermissionDenied = answer !== 'granted';
    put('contacts', { isPermissionDenied, permissionErrCode: isPermissionDenied ? answer : '' });
    if (isPermissionDenied) return;
    const people = await readContacts();
    if (!people) throw new Error('the contacts could not be read');
    put('contacts', { contactList: people.flatMap(contactEntries) });
  } finally {
    put('contacts', { isContactsLoading: false });
  }
}
