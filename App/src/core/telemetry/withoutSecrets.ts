import type { AnyRecord } from '@/core/records';
import { handleError } from './errors';

const SECRETS = '(?:token|pin|otp|password|authorization|headers|auth-key|refresh-key)';
const isSecret = new RegExp(`${SECRETS}$`, 'i');
const inAddress = new RegExp(`([?&][^=&#]*${SECRETS}=)[^&#]*`, 'gi');

function withoutSecret(name: string, value: unknown) {
  if (isSecret.test(name)) return undefined;
  return typeof value === 'string' ? value.replace(inAddress, '$1') : value;
}

/**
 * A copy of the properties as the services get them. Callers leave secrets out; this is the net beneath them, for
 * properties and parameters of links whose name ends in a secret's ("enteredPin", but not "pin_code").
 */
export function withoutSecrets(properties: Readonly<AnyRecord> | undefined): AnyRecord {
  try {
    return JSON.parse(JSON.stringify(properties ?? {}, withoutSecret));
  } catch (error) {
    handleError(error);
    return {};
  }
}
