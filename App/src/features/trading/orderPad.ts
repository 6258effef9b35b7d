import type { Action, JsonRecord, PageTraits } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import { type AnyRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { setEntries } from '@/data/store/entries';
import { fetchPad, padKey, type Side } from '@/features/shared/orders/orderPad';
import { onceKnown } from '@/sdui/kit/onceKnown';
import { runAction } from '@/sdui/kit/runAction';
import { symbolIn } from '@/sdui/page/dynamicRequest';

interface OrderPad {
  mode?: Side;
  /** The variables of the query for the pad's layout. */
  variables?: { page: string; params?: JsonRecord };
}

/** Whether the form begins with another kind of order than the stored ones. */
const isSpecial = ({ selectedOrderType }: AnyRecord) => !!selectedOrderType;

/** The page of a coin fetches the form beforehand, for buying and for selling. */
export const orderPad: PageTraits = {
  prefetched: (params) => (isSpecial(params) ? undefined : padKey(params)),
  steps: { size: 9, wait: 50 },
  stickyFooterIndex: 1,
};

const isStored = (params: AnyRecord) => readPath(Storage.readJson(padKey(params)), 'pagename') === 'trade';

const showLoading = (mode?: string) =>
  setEntries({
    buyCta_isHaveLoading_main: mode === 'BUY',
    sellCta_isHaveLoading_main: mode === 'SELL',
  });

/** Opens the form for an order. Its layout is fetched before, so that the form is there at once. */
export const handleBuySellOrderPadNavigation: Action<OrderPad & AnyRecord> = async ({
  page,
  // kept out of the route: they hold personal data, and routes reach addresses and logs
  params: { variables, ...given },
}) => {
  // a layout may name the coin only there: without it, the form would be that of the page before
  const symbol = symbolIn(given) ?? symbolIn({ ...variables?.params });
  const params = { ...given, ...(symbol !== undefined && { symbol }) };
  const { name, params: shown = {} } = currentRoute() ?? {};
  if (name === page && padKey(shown as AnyRecord) === padKey(params)) return;

  const load = async () => {
    showLoading(params.mode);
    try {
      await fetchPad(params, { variables });
    } finally {
      showLoading();
    }
  };
  await onceKnown(isSpecial(params) || isStored(params), load, () => runAction('push', { page, params }));
};
