/*
 * Holds the pages that follow the order form: the choice of a payment method, a waiting page and
 * the result. The payment page works from what the app sends along, and hands these params on with
 * the chosen method. The result page instead looks up the order by its id and judges by the state
 * on record. Plans get extra lines and buttons on both pages, for the SIP date and for autopay.
 * Other modules share the page names and some of the small helpers.
 */
import { ordinal } from '@/core/dates';
import type { ActionParams, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { finished, line, open, page, payable, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { dateOf } from '../../world/clock';
import { type FundOrder, fundNamed, fundOrdersOf, isUntold } from '../../world/fundOrders';
import { isInForce, mandatesOf } from '../../world/mandates';
import { rupees } from '../../world/market';
import { nextInstalment, type Plan, plansOf } from '../../world/plans';
import { setupOf } from './mandateParts';

/** When a SIP is paid. */
export const sipDate = (day: number) => line('SIP date', `${ordinal(day)} of every month`);
/**
 * Needs just the day of a plan, so it also works before a whole plan exists.
 */
export const dueDate = (label: string, plan: Pick<Plan, 'day'>) => line(label, dateOf(nextInstalment(plan)));
const hint = (words: string) => note(words, { textAlign: 'center' });

/**
 * The order pad names this as its next page, and `beginPurchase` as its route, so the two can't
 * part ways.
 */
export const PAYMENT = 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN';
/**
 * Used both for the page that is opened after the payment and for the key under which `result` is
 * registered. Both must have the same name.
 */
export const RESULT = 'MutualFundTradeFeedbackV2';

/** What the app knows of a purchase on its way to the payment. */
export interface Wanted extends ActionParams {
  /**
   * Holds the symbol of the fund, not its name.
   */
  scheme?: string;
  amount?: number;
  /**
   * 'SIP' means a plan. Any other value, or none, is treated as a one-time purchase.
   */
  trade_type?: string;
  installment_day?: number;
  /** The plan still needs a mandate. `navigateToPageName` is the page that sets one up. */
  autoNavigate?: boolean;
  /** False if the first instalment of a plan is not due yet. */
  paymentFlow?: boolean;
  /**
   * If this is missing, the payment page shows no button for autopay.
   */
  navigateToPageName?: string;
  /**
   * With 'v2', a page name and no `autoNavigate`, autopay is offered as another way to pay.
   * Otherwise a hint takes its place.
   */
  version?: string;
}

/**
 * `type` is sent as `payment_type`, while the other fields only shape the card.
 */
const ways = [
  { type: 'UPI', title: 'UPI', color: 'purple08', words: 'With any UPI app' },
  { type: 'NETBANKING', title: 'Net banking', color: 'green08', words: 'On your bank’s website' },
] as const;

/** How the later instalments of a plan are paid. With the registrar, a mandate pays the first one, too. */
const later = (params: Wanted): readonly TypedNode[] =>
  params.version === 'v2' && !params.autoNavigate && params.navigateToPageName
    ? [button('Pay by autopay', open(params.navigateToPageName, params), { variant: 'secondary' })]
    : [
        hint(
          params.autoNavigate
            ? 'Your bank can pay the next instalments automatically. You can set that up afterwards.'
            : 'Autopay takes care of the next instalments.',
        ),
      ];

/** Lets the user choose how to pay for a purchase. */
export function paymentWays({ params = {} }: { params?: Wanted }, caller: Caller): PageAnswer {
  signedIn(caller);
  const { scheme, amount = 0, trade_type, installment_day: day } = params;
  const isPlan = trade_type === 'SIP';
  // Compared with `false` on purpose: a missing `paymentFlow` means that the first instalment is
  // due now.
  const isLater = isPlan && params.paymentFlow === false;
  const total = `${rupees(amount, 0)}${isPlan ? ' every month' : ''}`;
  // A SIP of 500 whose first instalment is due later shows "Nothing" to pay now, while the total
  // above still says 500 every month. A one-time purchase shows the fund alone.
  const about = tile(
    line('Fund', fundNamed(scheme).name),
    ...(isPlan && day ? [sipDate(Number(day))] : []),
    ...(isPlan ? [line('Amount to pay now', isLater ? 'Nothing' : rupees(amount, 0))] : []),
  );
  // With nothing due today, there is no payment method to choose, so this returns before the cards
  // are built. The one button leads to the mandate that will pay the first instalment.
  if (isLater && params.navigateToPageName)
    return withFooter(
      page('Your SIP', ...payable(total, 'Your bank pays the first instalment on its due date.'), about),
      button(
        params.autoNavigate ? 'Set up autopay' : 'Pay by autopay',
        open(params.navigateToPageName, params),
      ),
    );
  // The params are spread first, so the fields set here win over any of the same name. The rest of
  // the purchase travels on unchanged.
  const cards = ways.map(({ type, title, color, words }) =>
    node(
      'paymentMethodCard',
      {
        title,
        titleColor: 'black01',
        backgroundColor: color,
        actions: {
          onClick: {
            name: 'mutualFundPaymentCardClick',
            params: {
              ...params,
              transition_page: 'GENERIC_LOADING_SCREEN',
              orderType: trade_type,
              payment_info: { payment_type: type },
            },
          },
        },
      },
      text(words, { variant: 'label1', weight: 700, color: 'black03' }),
    ),
  );
  return page(
    'Pay for your fund',
    ...payable(total, 'How do you want to pay?'),
    box({ gap: 12 }, ...cards),
    box({ height: 24 }),
    about,
    ...(isPlan ? [box({ height: 24 }), ...later(params)] : []),
  );
}

/**
 * Depends on neither the caller nor the request, so it is a fixed answer and not a function.
 */
export const loader: PageAnswer = [
  box(
    { gap: 24, px: 'sm', pt: 'xxxl' },
    text('One moment', { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1' }),
    fed('genericProgressBarContainer_main', box({}, node('progressBar', { progressPercentage: 0 }))),
    hint('This takes a few seconds.'),
  ),
];

/**
 * Reopens the purchase form for the same fund and the same kind of order. The amount isn't carried
 * over.
 */
const padFor = (assetCoinSymbol: string, isPlan: boolean) => ({
  pageQuery: 'MutualFundTradeInputV2',
  assetCoinSymbol,
  mode: 'buy',
  orderType: isPlan ? 'SIP' : 'LUMPSUM',
});

/** Why nothing was bought. */
export const reasonOf = ({ payment }: Pick<FundOrder, 'payment'>) =>
  payment?.state === 'REFUNDED'
    ? 'Your money is refunded to your bank account within three days.'
    : 'Your bank declined the payment.';

interface Ended {
  /**
   * Just the id is read. The status that `createOrder` puts beside it is left alone, since the
   * order on record decides.
   */
  apiData?: { order_id?: string };
}

/** How a purchase has ended, whatever the app has heard from the page of the bank. */
export function result({ apiData = {} }: Ended, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // Searches the caller's own orders, so an id from another account finds nothing.
  const order = fundOrdersOf(account).find(({ id }) => id === apiData.order_id);
  // finished orders are in another tab than open ones
  // it may be paid while the user reads this
  const tab =
    order && ['DONE', 'FAILED'].includes(order.state) ? finished : { activeTab: 'open', orderId: order?.id };
  // Opens the tab that holds this order. If it isn't finished, its id goes along, too.
  const toOrders = (look: { variant?: 'secondary' } = {}) =>
    button('My orders', open('ORDERS', { asset: 'MF', assetType: 'MUTUAL_FUNDS', ...tab }), look);
  const headed = (title: string) =>
    text(title, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1', my: 'sm' });
  // Without an order there is nothing to report, so the page stays neutral and leads to the list.
  if (!order) return [headed('Your orders'), toOrders()];
  const { symbol, amount, quantity, state, isFromPlan } = order;
  const { name } = fundNamed(symbol);
  // A plan has the same id as the order that began it, so a one-time purchase finds none.
  const plan = plansOf(account).find(({ id }) => id === order.id);
  const gap = box({ height: 12 });
  if (state === 'FAILED')
    return [
      headed('Nothing was bought'),
      hint(reasonOf(order)),
      box({ height: 24 }),
      button('Try again', open('TRADE', padFor(symbol, isFromPlan))),
      gap,
      toOrders({ variant: 'secondary' }),
    ];
  // Must come before the success page below, so that an order for which `isUntold` holds isn't
  // announced as done.
  if (state === 'INITIATED' || isUntold(order))
    return [
      headed(state === 'INITIATED' ? 'Your payment is pending' : 'Your order is being processed'),
      hint('You can see it in your orders.'),
      box({ height: 24 }),
      toOrders(),
    ];
  // Autopay is suggested for a plan as long as no mandate of the account is in force. One mandate
  // in force is enough to drop the button.
  const next =
    plan && !mandatesOf(account).some(isInForce) ? [button('Set up autopay', setupOf(caller)), gap] : [];
  // If autopay is offered, the last button steps back to the secondary look, so the two don't
  // compete.
  const look = next.length ? ({ variant: 'secondary' } as const) : {};
  // Failed, initiated and untold orders have left by now. What isn't 'DONE' here is still being
  // processed.
  return [
    headed(
      state === 'DONE'
        ? isFromPlan
          ? 'Your SIP has started'
          : 'You have invested'
        : 'Your payment is being processed',
    ),
    tile(
      line('Fund', name),
      line(isFromPlan ? 'Every month' : state === 'DONE' ? 'Paid' : 'Amount', rupees(amount, 0)),
      ...(plan ? [sipDate(plan.day), dueDate('Next instalment', plan)] : []),
      ...(quantity ? [line('Units', String(quantity))] : []),
    ),
    box({ height: 24 }),
    ...next,
    isFromPlan && state === 'DONE' ? button('My SIPs', open('MF_MANAGE_SIP'), look) : toOrders(look),
  ];
}
