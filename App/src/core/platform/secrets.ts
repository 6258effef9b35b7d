import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Texts that the phone keeps enciphered. */
export const secrets = {
  read: (name: string): Promise<string | null> => getItemAsync(name),
  write: (name: string, secret: string): Promise<void> => setItemAsync(name, secret),
  remove: (name: string): Promise<void> => deleteItemAsync(name),
};
