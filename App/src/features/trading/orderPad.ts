import type { ActionDescriptor, ActionParams, JsonRecord, PageTraits } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { client } from '@/data/graphql/client';
import { handlePush } from '@/sdui/actions/navigation';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { thisScreen } from '@/sdui/kit/thisScreen';

type OrderPad = ActionParams & {
  mode?: 'BUY' | 'SELL';
  /** Of the query for its layout. */
  variables?: { page: string; params?: JsonRecord };
};

/** The asset page fetches the form beforehand, for buying and for selling. */
export const orderPad: PageTraits = {
  prefetched: ({ mode }) => (mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout'),
  steps: { size: 9, wait: 50 },
  stickyFooterIndex: 1,
};

const showLoading = (mode?: string) =>
  modifyMultipleLocalState({
    buyCta_isHaveLoading_main: mode === 'BUY',
    sellCta_isHaveLoading_main: mode === 'SELL',
  });

/** Opens the form for an order. Its layout is fetched before, so that the form is there at once. */
export async function handleBuySellOrderPadNavigation({ page, params = {} }: ActionDescriptor) {
  const { mode, variables } = params as OrderPad;
  const route = currentRoute();
  if (route?.name === page && readPath(route?.params, 'mode') === mode) return;

  // the asset page fetches both forms together: where one is, the other is too
  if (readPath(Storage.readJson('orderBuyLayout'), 'pagename') !== 'trade') {
    const screen = thisScreen();
    showLoading(mode);
    try {
      const { data } = await client.query({
        query: FETCH_DYNAMIC_LAYOUT,
        variables: variables ?? { page: '' },
        context: { tenant: 'CRYPTO' },
        fetchPolicy: 'no-cache',
      });
      const layout = data?.fetchDynamicLayout;
      if (layout) Storage.writeJson(mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout', layout);
    } finally {
      showLoading();
    }
    if (!screen.isInFront()) return;
  }
  handlePush({ page, params });
}
