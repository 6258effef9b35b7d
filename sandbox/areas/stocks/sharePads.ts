import type { ActionParams, AttributesOf, TypedNode } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import {
  all,
  CURRENT_BALANCE,
  calculated,
  checkedAmount,
  choice,
  DEPOSIT,
  feedInto,
  initialState,
  live,
  open,
  page,
  pills,
  row,
  set,
  sheet,
  strong,
  tile,
  when,
  withFooter,
} from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { identityOf, mayTrade } from '../../world/identity';
import { grouped, rupees } from '../../world/market';
import type { Paper } from '../../world/papers';
import { balanceOf } from '../../world/wallet';
import { toNextStep } from '../kyc/missing';
import { WATCHED } from './share';
import { freeOf, type OrderParams, sizeOf, type Terms, termsOf } from './shareTerms';

const TYPE = 'state_switchGroupPills_order_type_main';
const SIZE = 'state_ie_trade_textInput_main';
/** The entry that opens the warning about the share. */
export const WARNING = 'ie_trade_isWarning';

export const EMPTY = { value: '', error: '' };

/** The entry with the live price. Pages about several papers may be open, so that each has its own. */
const priceOf = ({ stream }: Paper) => `ie_trade_price_${stream.replace(/\W/g, '_')}`;
/** The live price, for expressions. */
export const priceNow = (paper: Paper) => `parseFloat("${priceOf(paper)}_exp")`;

/** The current price, in the form of an entered value, so that expressions and texts can read it. */
export const priceEntry = (paper: Paper) => ({ value: grouped(paper.price(), 2) });

/** The live price of a page about an order, and the fields with which the page begins. */
export function beginning(paper: Paper, fields: Record<string, unknown> = {}): readonly TypedNode[] {
  return [
    initialState({ [priceOf(paper)]: priceEntry(paper) }),
    // this widget writes only when the page opens, so that a refresh keeps what the user has entered
    { ...initialState(fields), type: 'setReduxComponentState' },
    feedInto(priceOf(paper), 'fetchIEPrice', [paper.symbol]),
  ];
}
export const shownPrice = (paper: Paper) =>
  row(note('Current price'), live(`${priceOf(paper)}.value`, { prefix: '₹' }));

/** Opens the next page of the order, and passes on what these entries hold. */
export function toOrder(
  { paper, isSale }: Terms,
  known: ActionParams,
  stateIdentifiers: Record<string, string>,
) {
  const { isClosed } = paper.share;
  const params = {
    page: 'IE_ORDER',
    symbol: paper.symbol,
    tradeType: isSale ? 'Sell' : 'Buy',
    ...known,
    stateIdentifiers,
    ...(isClosed && {
      isAMO: true,
      amoBottomSheetContent: {
        title: { children: 'The market is closed' },
        subTitle: { children: 'You can order now. We will place your order when the market opens.' },
        button: { title: 'Place order anyway' },
      },
    }),
  };
  return { name: 'pushPostConsolidatingStateIdentifiers', page: 'DYNAMIC', params } as const;
}

/** The button of an order page, with the warning that may come before the next page. */
export function leading(
  type: 'ieLimitTradeButton' | 'ieSLTradeButton' | 'ieTradeButton',
  { paper: { share } }: Terms,
  onClick: ReturnType<typeof toOrder>,
  look?: AttributesOf<'ieTradeButton'>,
): [button: TypedNode, warning: TypedNode] {
  return [
    node(type, {
      title: 'Check your order',
      isButtonFluid: true,
      iconSize: 'xxs',
      iconPosition: 'forward_leading',
      isUnderSurvelliance: share.isWatched,
      isUnderSurvellianceIndicator: WARNING,
      ...look,
      actions: { onClick },
    }),
    sheet(
      WARNING,
      `Be careful with ${share.name}`,
      note(`${WATCHED} You may not be able to sell at once.`, { mb: 'lg' }),
      box(
        { gap: 8 },
        button('Continue', all(set({ [WARNING]: false }), onClick), { variant: 'secondary' }),
        button('Not now', set({ [WARNING]: false })),
      ),
    ),
  ];
}

/** What the user can spend or sell, with a button that loads the page of this name again. */
export function means({ paper, isSale }: Terms, caller: Caller, pageName: string): TypedNode {
  const has = isSale
    ? sizeOf({ paper, size: freeOf(paper, caller) })
    : rupees(balanceOf(signedIn(caller), 'inr'));
  return row(
    note(isSale ? 'Available' : CURRENT_BALANCE),
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 8 },
      strong(has),
      node('refreshIcon', {
        name: 'refresh_white',
        size: 'xs',
        isPadding: true,
        actions: { onClick: { name: 'refetchPage', pageName } },
      }),
    ),
  );
}

/**
 * Shows a part only while the size costs more than the user has, or only while it does not. What a limit order costs
 * depends on its price, which they enter later.
 */
const byCost = (paper: Paper, balance: number) => (isTooMuch: boolean, part: TypedNode) =>
  fed('customExpression_main', node('fragment', { isHide: isTooMuch }, part), {
    isExpression: true,
    isDeepStateCalc: true,
    allowFalsy: true,
    expressionParams: ['size', 'price', 'type'],
    expressionCalcParams: [`${SIZE}.value`, `${priceOf(paper)}.value`, TYPE],
    expressions: {
      isHide: `${isTooMuch ? '!' : ''}(type === "Market" && parseFloat(size) * ${paper.lot} * parseFloat(price) > ${balance})`,
    },
  });

/** The button for what the user has to do before they can trade shares. */
export function stepBefore(account: Account): TypedNode | undefined {
  if (!mayTrade(account)) return toNextStep(account, ' to trade');
  return identityOf(account).shares === 'PASS'
    ? undefined
    : button('Open a demat account to trade', open('DYNAMIC', { pageName: 'IE_KYC' }));
}

const PAD = 'IE_TRADE';
export interface Asked {
  params?: OrderParams;
}

/** The page for the size and the kind of an order. */
export function sharePad({ params = {} }: Asked, caller: Caller): PageAnswer {
  const terms = termsOf(params);
  const { paper, isSale } = terms;
  const free = freeOf(paper, caller);
  const unit = paper.isContract ? 'lot' : 'share';
  const [next, warning] = leading(
    'ieTradeButton',
    terms,
    toOrder(terms, {}, { size: SIZE, orderType: TYPE }),
    { limitPriceText: 'Set your price' },
  );
  const limits = {
    min: 1,
    minErrorMessage: `1 ${unit} or more`,
    ...(isSale
      ? {
          max: free,
          maxErrorMessage: free ? `You have ${sizeOf({ paper, size: free })}` : 'You do not have any',
        }
      : { max: 10_000, maxErrorMessage: '10,000 at most' }),
  };
  const account = signedIn(caller);
  const shownIf = byCost(paper, balanceOf(account, 'inr'));
  const toMoney = {
    name: 'pushPostConsolidatingStateIdentifiers',
    page: 'DYNAMIC',
    params: { page: 'IE_ADD_MONEY', symbol: paper.symbol, stateIdentifiers: { size: SIZE } },
  } as const;
  const footer = isSale ? next : box({}, shownIf(false, next), shownIf(true, button(DEPOSIT, toMoney)));
  const types = isSale ? ['Market', 'Limit', 'Stop-loss'] : ['Market', 'Limit'];
  const size = `parseFloat("${SIZE}_exp")`;
  // without a size there is no total to show
  const about = calculated(strong('--'), `${size} > 0 ? ${size} * ${paper.lot} * ${priceNow(paper)} : ""`);
  return {
    pageName: PAD,
    ...withFooter(
      page(
        `${isSale ? 'Sell' : 'Buy'} ${paper.name}`,
        ...beginning(paper, { [SIZE]: EMPTY, [TYPE]: 'Market', [WARNING]: false }),
        tile(shownPrice(paper), means(terms, caller, PAD)),
        box({ height: 24 }),
        tile(
          note(paper.isContract ? `How many lots? One is for ${paper.lot} shares` : 'How many shares?'),
          checkedAmount(SIZE, limits, {
            prefix: '',
            precision: 0,
            placeholder: paper.isContract ? 'Lots' : 'Shares',
          }),
          row(note(isSale ? 'You get about' : 'Estimated cost'), about),
          ...(isSale ? [] : [shownIf(true, note('Your balance is too low for this.', { color: 'error' }))]),
        ),
        box({ height: 24 }),
        tile(
          note('Order type'),
          pills(...types.map((type) => choice(TYPE, type))),
          when(TYPE, 'Market', note('At the current price.', { variant: 'label2' })),
          when(
            TYPE,
            'Limit',
            note('At your price or better. The order waits for it.', { variant: 'label2' }),
          ),
          when(
            TYPE,
            'Stop-loss',
            note('Sells when the price falls to a level you set.', { variant: 'label2' }),
          ),
        ),
        warning,
      ),
      stepBefore(account) ?? footer,
    ),
  };
}
