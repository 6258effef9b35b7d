import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';
import { APP_NAME } from '@/core/config/appName';

/** What the phone says where it asks for finger or face. */
const authenticationPrompt = `Unlock ${APP_NAME}`;
/** No backup carries them to another phone. */
const keychainAccessible = WHEN_UNLOCKED_THIS_DEVICE_ONLY;

/** Texts that the phone keeps enciphered. */
export const secrets = {
  /**
   * For a guarded text the phone asks for finger or face first, and the call fails when the user declines. Once the
   * phone knows another finger or face, the text is gone.
   */
  read: (name: string): Promise<string | null> => getItemAsync(name, { authenticationPrompt }),

  async write(name: string, secret: string, isGuarded = false): Promise<void> {
    // an iPhone would ask before it changes a guarded text, but not before it keeps a new one
    if (isGuarded) await deleteItemAsync(name);
    const options = { keychainAccessible, requireAuthentication: isGuarded, authenticationPrompt };
    await setItemAsync(name, secret, options);
  },

  remove: (name: string): Promise<void> => deleteItemAsync(name),
};
