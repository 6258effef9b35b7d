import type { Action, JsonRecord, PageTraits } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import { type AnyRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { isOver } from '@/core/telemetry/errors';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { runAction } from '@/sdui/kit/runAction';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface OrderPad {
  mode?: 'BUY' | 'SELL';
  /** Of the query for its layout. */
  variables?: { page: string; params?: JsonRecord };
}

/** The asset page fetches the form beforehand, for buying and for selling. */
export const orderPad: PageTraits = {
  prefetched: ({ mode }) => (mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout'),
  steps: { size: 9, wait: 50 },
  stickyFooterIndex: 1,
};

const showLoading = (mode?: string) =>
  setEntries({
    buyCta_isHaveLoading_main: mode === 'BUY',
    sellCta_isHaveLoading_main: mode === 'SELL',
  });

/** Opens the form for an order. Its layout is fetched before, so that the form is there at once. */
export const handleBuySellOrderPadNavigation: Action<OrderPad & AnyRecord> = async ({ page, params }) => {
  const { mode, variables } = params;
  const route = currentRoute();
  if (route?.name === page && readPath(route?.params, 'mode') === mode) return;

  // the asset page fetches both forms together: where one is, the other is too
  if (readPath(Storage.readJson('orderBuyLayout'), 'pagename') !== 'trade') {
    const screen = thisScreen();
    showLoading(mode);
    try {
      const layout = await ask(FETCH_DYNAMIC_LAYOUT, variables ?? { page: '' }, { tenant: 'CRYPTO' });
      if (layout) Storage.writeJson(mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout', layout);
    } catch (error) {
      if (!isOver(error) && screen.isInFront()) showNotificationToast('error', undefined, true);
      throw error;
    } finally {
      showLoading();
    }
    if (!screen.isInFront()) return;
  }
  await runAction('push', { page, params });
};
