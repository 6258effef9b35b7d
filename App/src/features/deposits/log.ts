import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';

/** Events about fixed deposits. */
export const log = (name: string, allProperties?: AnyRecord) =>
  logService({ name, tenant: 'fixed_deposit', allProperties });
