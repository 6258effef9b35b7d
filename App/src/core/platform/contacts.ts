import { ContactField, Contact as Contacts, requestPermissionsAsync } from 'expo-contacts';
import { handleError } from '@/core/telemetry/errors';

export interface Contact {
  id: string;
  name: string;
  phones: readonly { id: string; label: string; number: string }[];
}

/** "blocked": the system asks no more; only its settings can change the answer. "missing": there is no address book. */
export type ContactsAnswer = 'granted' | 'denied' | 'blocked' | 'missing';

export async function askForContacts(): Promise<ContactsAnswer> {
  try {
    const { granted, canAskAgain } = await requestPermissionsAsync();
    return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
  } catch (error) {
    handleError(error);
    return 'denied';
  }
}

/** All contacts of the device; nothing when they cannot be read. */
export async function readContacts(): Promise<Contact[] | undefined> {
  try {
    const found = await Contacts.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES] as const);
    return found.map(({ id, fullName, phones }) => ({
      id,
      name: fullName ?? '',
      phones: phones.map((phone) => ({ id: phone.id, label: phone.label ?? '', number: phone.number ?? '' })),
    }));
  } catch (error) {
    handleError(error);
    return undefined;
  }
}
