import { watchNetwork } from '@/core/platform/network';
import { pinghealth } from '@/data/session/offline';

/**
 * The network has been "lost" for a moment, is "offline" for so long that the app cannot be used, or has been "back"
 * for a moment.
 */
export type Connection = 'online' | 'lost' | 'offline' | 'back';

/** How long each state lasts before the next step. */
const LOST = 5000;
const OFFLINE = 3000;
const BACK = 600;

/**
 * Follows the connection. When the device reports a loss, the app first checks that no address answers. A report that
 * the network is back counts at once.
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
    // out of date: the device has reported since, or a newer check is running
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
