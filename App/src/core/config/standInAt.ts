import { calculatedENV } from './settings';

/**
 * Where the backend of a development build stands in for a service. It does so for keys and accounts that begin with
 * "local"; all others are real, and have no such address.
 */
export const standInAt = (key: string, path: string): string | undefined =>
  key.startsWith('local') ? `${calculatedENV('SUPERAPP_BASE_URL')}/${path}` : undefined;
