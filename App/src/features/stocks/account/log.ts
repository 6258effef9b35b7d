import { logService } from '@/core/telemetry/log';

/** Logs what the user does in the sheet that opens an account for US stocks. */
export const log = (name: string, more: object = {}) =>
  logService({ name, allProperties: { assetClass: 'US Stocks', ...more } });
