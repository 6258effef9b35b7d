import type { AnyRecord } from '@/core/records';
import { handleError } from './errors';

const SECRET = /(token|pin|otp|password|authorization|headers|auth-key|refresh-key)$/i;

/**
 * A copy of the properties as the services get them. Callers leave secrets out; this is the net beneath them,
 * for properties whose name ends in a secret's ("enteredPin", but not "pin_code").
 */
export function withoutSecrets(properties: Readonly<AnyRecord> | undefined): AnyRecord {
  try {
    const text = JSON.stringify(properties ?? {}, (name, value) => (SECRET.test(name) ? undefined : value));
    return JSON.parse(text);
  } catch (error) {
    handleError(error);
    return {};
  }
}
