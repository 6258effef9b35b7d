import { sleep } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { reportsLoss } from '@/core/platform/network';
import { fetchWithTimeout, uncached } from './fetchWithTimeout';

const answers = async (address: string, method: 'HEAD' | 'GET') =>
  (await fetchWithTimeout(uncached(address), { method })).ok;

/** Whether the network answers. The second address counts only when the first cannot be reached at all. */
export const pinghealth = (): Promise<boolean> =>
  answers(calculatedENV('PING_PRIMARY_URL'), 'HEAD')
    .catch(() => answers(calculatedENV('PING_FALLBACK_URL'), 'GET'))
    .catch(() => false);

/** Milliseconds for which the user waits until an address answers. */
const PATIENCE = 3000;

/**
 * Whether the device has no connection. Some report a loss by mistake, so an address has the last word. Ask this before
 * something is sent that changes anything: then the user can be told for certain that nothing was.
 */
export const isOffline = async (): Promise<boolean> =>
  (await reportsLoss()) && !(await Promise.race([pinghealth(), sleep(PATIENCE)]));
