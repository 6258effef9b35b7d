/*
 * Registers the route, the widgets and the `reloadShares` action of Indian stocks; each widget
 * name must match an export of `./widgets`, which a deferred import loads.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { reloadShares } from './reloadShares';
import { routes } from './routes';

export const indian = fragment({
  routes,
  components: {
    ...later(
      () => import('./widgets'),
      [
        'ieAssetHeaderChip',
        'ieLimitTradeButton',
        'ieSLTradeButton',
        'ieTradeButton',
        'ieassetHeaderPrice',
        'refreshIcon',
      ],
    ),
  },
  actions: { reloadShares: { run: reloadShares, logs: false, outlasts: true } },
});
