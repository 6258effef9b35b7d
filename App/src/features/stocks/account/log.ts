import { logService } from '@/core/telemetry/log';

/** Logs what the user does about US stocks. */
export const log = (name: string, more: object = {}) =>
  logService({ name, allProperties: { assetClass: 'US Stocks', ...more } });
