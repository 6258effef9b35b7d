import { calculatedENV } from './settings';

/** Hides a setting from a casual look into the build. It protects no secret. */
const xor = (key: string, text: string) =>
  text.replace(/./gs, (char, i: number) =>
    String.fromCharCode(char.charCodeAt(0) ^ key.charCodeAt(i % key.length)),
  );

/** Where no key is set, or the text cannot be converted, it comes back as it is. */
const withKey = (convert: (key: string, text: string) => string) => (text: string) => {
  const key = calculatedENV('CONFIG_CIPHER_KEY');
  try {
    return key ? convert(key, text) : text;
  } catch {
    return text;
  }
};

export const encryptKey = withKey((key, text) => btoa(xor(key, text)));
export const decryptKey = withKey((key, text) => xor(key, atob(text)));
