import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';

/** Events about fixed deposits. */
export const log = (name: string, allProperties?: AnyRecord) =>
  logService({ name, tenant: 'fixed_deposit', allProperties });

/** The user agrees to a declaration, or takes that back. */
export const logConsent = (name: string, isGiven: boolean) =>
  log(name, { category: 'FD', status: isGiven ? 'tick' : 'untick' });
