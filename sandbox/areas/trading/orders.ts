import { box, button, note } from '@/core/nodes';
import { outcome, page, row, strong, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type Order, ordersOf } from '../../world/orders';

const list = (orders: readonly Order[]) =>
  box(
    { py: 'sm', gap: 12 },
    ...orders.map(({ title, amount, words }) =>
      tile(row(strong(title, { flexShrink: 1 }), strong(amount)), note(words, { variant: 'label2' })),
    ),
    ...(orders.length ? [] : [note('No orders yet.')]),
  );

/** The orders of one kind, as a tab asks for them. */
export const ordersOfKind =
  (kind: Order['kind']) =>
  ({ params: { tabName } = {} }: { params?: { tabName?: string } }, caller: Caller) =>
    list(
      ordersOf(signedIn(caller)).filter(
        (each) => each.kind === kind && !each.isOpen === (tabName === 'Done'),
      ),
    );

interface Params {
  order?: string;
  /** The backend's answer to the order. */
  apiData?: { order_id?: string };
}
/** The result of an order. Without one there is no success to show, so the page lists all orders. */
export function receipt({ params = {} }: { params?: Params }, caller: Caller): PageAnswer {
  const id = params.order ?? params.apiData?.order_id;
  const orders = ordersOf(signedIn(caller));
  const order = orders.find((each) => each.id === id);
  const done = button('Done', { name: 'goToPage', page: 'HOME' });
  if (!order) return withFooter(page('Your orders', list(orders)), done);
  return {
    pageAttributes: { stickyFooterIndex: 1, removePtr: true },
    onInit: { actions: [{ name: 'refetchPage', params: { pageName: 'ENGINE' } }] },
    components: [outcome(order.title, note(order.words, { textAlign: 'center' })), done],
  };
}
