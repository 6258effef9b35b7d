import { calculatedENV } from '@/core/config/settings';
import { watchNetwork } from '@/core/platform/network';
import { fetchWithTimeout, uncached } from '@/data/session/fetchWithTimeout';

const answers = async (address: string, method: 'HEAD' | 'GET') =>
  (await fetchWithTimeout(uncached(address), { method })).ok;

/** Whether the network answers. The second address counts only when the first cannot be reached at all. */
export const pinghealth = (): Promise<boolean> =>
  answers(calculatedENV('PING_PRIMARY_URL'), 'HEAD')
    .catch(() => answers(calculatedENV('PING_FALLBACK_URL'), 'GET'))
    .catch(() => false);

/**
 * - lost: a moment ago
 * - offline: for longer, so that there is no use in going on
 * - back: since a moment ago
 */
export type Connection = 'online' | 'lost' | 'offline' | 'back';

/** How long each state lasts before the next step. */
const LOST = 5000;
const OFFLINE = 3000;
const BACK = 600;

/**
 * Follows the connection. That a device has none is believed only when no address answers, either; that it has one
 * is believed at once.
 */
export function watchConnection(changed: (state: Connection) => void) {
  let state: Connection = 'online';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let newest = 0;
  const isDown = () => state === 'lost' || state === 'offline';

  function enter(next: Connection) {
    clearTimeout(timer);
    if (next === 'lost') timer = setTimeout(probe, LOST);
    if (next === 'offline') timer = setTimeout(probe, OFFLINE);
    if (next === 'back') timer = setTimeout(enter, BACK, 'online');
    if (next === state) return;
    state = next;
    changed(next);
  }

  async function probe() {
    const mine = ++newest;
    const isUp = await pinghealth();
    // the device has reported in the meantime, or somebody asked again
    if (mine !== newest) return;
    if (!isUp) enter(isDown() ? 'offline' : 'lost');
    else if (isDown()) enter('back');
  }

  const unwatch = watchNetwork((isConnected) => {
    if (!isConnected) {
      if (!isDown()) void probe();
      return;
    }
    newest++;
    if (isDown()) enter('back');
  });

  return {
    /** Asks now instead of at the next turn. */
    probe,
    stop: () => {
      newest++;
      clearTimeout(timer);
      unwatch();
    },
  };
}
