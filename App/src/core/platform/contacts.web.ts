import { calculatedENV } from '@/core/config/settings';
import { standInAt } from '@/core/config/standInAt';
import type { Contact } from './contacts';

/** A browser has no address book. The backend of a development build keeps one, so that the pages can be seen. */
const addressBook = () => standInAt(calculatedENV('BROWSER_CONTACTS'), 'device/contacts');

export const askForContacts = async () => (addressBook() ? 'granted' : 'missing');

export async function readContacts(): Promise<Contact[] | undefined> {
  const address = addressBook();
  return address && (await fetch(address)).json();
}
