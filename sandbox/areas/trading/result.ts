import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { finished, line, open, set, sheet, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { fateOf } from '../../world/fates';
import { type CoinOrder, coinOrdersOf, costs, quantity, tradeCount } from '../../world/orders';
import { conditions, sums } from './preview';

/** While an order is carried out. */
export const loader: PageAnswer = [
  {
    ...box(
      { gap: 24, px: 'sm', pt: 'xxxl' },
      text('Placing your order', { variant: 'header3', weight: 800, textAlign: 'center' }),
      node('progressBar', { progressPercentage: 0 }),
      note('This takes a few seconds.', { textAlign: 'center' }),
    ),
    componentIdentifier: 'loaderGroup_main',
  },
];

/** The headline about an order, and its figures. */
function tell(order: CoinOrder): [headline: string, ...TypedNode[]] {
  const { terms, state, amount, figures } = order;
  const { coin, isSale, type, pays } = terms;
  // this test amount never gets a result
  const isUntold = fateOf(terms.amount) === 'isNeverTold';
  const small = (words: string) => note(words, { textAlign: 'center' });
  if (state === 'FAILED') return ['Your order has failed', small('You were not charged.')];
  if (state === 'ACTIVE')
    return ['Your SIP has started', tile(line('Every month', amount), ...conditions(terms))];
  if (type === 'LIMIT' && order.isOpen) {
    const given = isSale ? line('You sell', quantity(coin, pays)) : line('You pay', amount);
    return ['Your limit order is placed', tile(given, ...conditions(terms))];
  }
  if (isUntold || order.isOpen)
    return ['Your order is being processed', small('You can see it in your orders.')];
  const coins = quantity(coin, figures.coins);
  return [
    state === 'PARTIAL' ? `Your order was partly executed` : `You ${isSale ? 'sold' : 'bought'} ${coin.name}`,
    isSale
      ? tile(line('You sold', coins), ...sums(costs(isSale, figures)), line('You received', amount))
      : tile(line('You paid', amount), line('You bought', coins)),
  ];
}

const REVIEW = 'show_rating_description_bottomsheet';
const askForReview = sheet(
  REVIEW,
  'Enjoying Orvanta?',
  button('Rate the app', { name: 'openInAppReview' }),
  button('Not now', set({ [REVIEW]: false }), { variant: 'ghost' }),
);

/** The order after which the user was asked how they like the app. */
const ratedAfter = perAccount((): { id?: string } => ({}));

/** Asks once, when the user knows the app: after the third trade, or a later one. */
function isRated(account: Account, { id, paid }: CoinOrder): boolean {
  const rated = ratedAfter(account);
  if (paid > 0 && tradeCount(account) >= 3) rated.id ??= id;
  return rated.id === id;
}

interface ResultArgs {
  apiData?: { order_id?: string };
}

/** The result of an order. Without one, the page leads to all orders. */
export function result({ apiData = {} }: ResultArgs, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const order = coinOrdersOf(account).find(({ id }) => id === apiData.order_id);
  // finished orders are in another tab than open ones
  const tab = order && !order.isOpen ? finished : {};
  const toOrders = button('My orders', open('ORDERS', tab), { variant: 'secondary' });
  if (!order) return [text('Your orders', { variant: 'header3', weight: 800 }), toOrders];
  const [headline, ...figures] = tell(order);
  const components = [
    text(headline, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1', my: 'sm' }),
    ...figures,
    box({ height: 24 }),
    ...(order.state === 'FAILED' ? [] : [button('My portfolio', open('PORTFOLIO')), box({ height: 12 })]),
    toOrders,
    { type: 'showNps', attributes: { isVisible: isRated(account, order) } } as object as TypedNode,
    askForReview,
  ];
  // that page shows the user's coins, so it is loaded again
  return { components, onInit: { actions: [{ name: 'refetchPage', params: { pageName: 'ENGINE' } }] } };
}
