import type { Page } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { line, open, page, set, sheet, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type CoinOrder, coinOrdersOf, fateOf, magicAmounts, quantity } from '../../world/orders';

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

function headline(order: CoinOrder): string {
  const { isSale, type } = order.terms;
  if (order.state === 'FAILED') return 'Your order has failed';
  if (order.state === 'ACTIVE') return 'Your plan has begun';
  if (order.isOpen) return type === 'LIMIT' ? 'Your order waits for its price' : 'Your order is on its way';
  const verb = isSale ? 'sold' : 'bought';
  return order.state === 'PARTIAL' ? `You have ${verb} a part of it` : `You have ${verb} ${order.title}`;
}

const REVIEW = 'show_rating_description_bottomsheet';
const askForReview = sheet(
  REVIEW,
  'Would you tell others, too?',
  button('Rate the app', { name: 'openInAppReview' }),
  button('Not now', set({ [REVIEW]: false }), { variant: 'ghost' }),
);

interface ResultArgs {
  apiData?: { order_id?: string };
  totalTradeCount?: number;
}

/** What has come of an order. Without one, the user is led to all that there are. */
export function result({ apiData = {}, totalTradeCount = 0 }: ResultArgs, caller: Caller): PageAnswer {
  const order = coinOrdersOf(signedIn(caller)).find(({ id }) => id === apiData.order_id);
  const toOrders = button('My orders', open('ORDERS'), { variant: 'secondary' });
  if (!order) return [text('Your orders', { variant: 'header3', weight: 800 }), toOrders];
  const { terms, state, paid, got } = order;
  const { coin, isSale } = terms;
  // nobody tells how this one went
  const isTold = fateOf(terms.amount) !== 'isNeverTold';
  const isDone = isTold && paid > 0;
  const rating = { type: 'showNps', attributes: { isVisible: isDone && !totalTradeCount } };
  return [
    text(isTold ? headline(order) : 'Your order is on its way', {
      variant: 'header3',
      weight: 800,
      textAlign: 'center',
      renderAs: 'h1',
      my: 'sm',
    }),
    ...(isDone
      ? [
          tile(
            line(isSale ? 'You gave' : 'You paid', isSale ? quantity(coin, paid) : order.amount),
            line('You got', isSale ? order.amount : quantity(coin, got)),
          ),
        ]
      : [note(isTold ? order.words : 'You find it among your orders.', { textAlign: 'center' })]),
    box({ height: 24 }),
    ...(state === 'FAILED' ? [] : [button('My portfolio', open('PORTFOLIO'))]),
    box({ height: 12 }),
    toOrders,
    rating as Page,
    askForReview,
  ];
}

/** Amounts with which every end of an order can be tried. */
export const endings = page(
  'Amounts for trying',
  note('Type one of these, in rupees or in coins, wherever an amount is asked for.', { mb: 'sm' }),
  tile(...Object.entries(magicAmounts).map(([amount, { words }]) => line(amount, words))),
);
