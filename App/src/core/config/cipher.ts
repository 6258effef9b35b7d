import { calculatedENV } from './settings';

/**
 * Reads a setting that is hidden from a casual look into the build; this protects no secret. Where no key is set, or
 * the text is not base64, it comes back as it is.
 */
export function decryptKey(text: string): string {
  const key = calculatedENV('CONFIG_CIPHER_KEY');
  if (!key) return text;
  try {
    const codes = [...atob(text)].map((char, i) => char.charCodeAt(0) ^ key.charCodeAt(i % key.length));
    return String.fromCharCode(...codes);
  } catch {
    return text;
  }
}
