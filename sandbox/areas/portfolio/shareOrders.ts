/*
 * Shows the user's orders for Indian shares in two lists, open and past, and lets a waiting order
 * be cancelled or given a new price. A card writes the id of its order into the app's state, where
 * the cancel sheet finds it, or opens the page for a new price with that id. Both ways end in a
 * mutation made by change and handled in shareOrders. The answer, built by told, has the app load
 * the orders again, so that the lists match the new state.
 */
import type { ActionParams, ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import {
  all,
  checkedAmount,
  line,
  open,
  page,
  set,
  sheet,
  tile,
  toast,
  whenAmountIsFine,
  withFooter,
} from '../../parts';
import { type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { paperOf } from '../../world/papers';
import { orderStates } from '../../world/states';
import { cancelStockOrder, repriceStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { companyLogo } from '../stocks/logo';
import { CLOSED, toPage } from '../stocks/share';
import { beginning, EMPTY, shownPrice } from '../stocks/sharePads';
import { band } from '../stocks/sharePrices';
import { sizeOf } from '../stocks/shareTerms';
import { empty } from './empty';

/**
 * This is the key of the page, the target of toShareOrders and the page that told loads again, so
 * the three must agree.
 */
const PAGE = 'IE_ORDERS';
/**
 * Holds the id of the order that the cancel sheet is about. The card sets it together with ASKING,
 * so the sheet never opens without an order.
 */
const CHOSEN = 'ie_order';
const ASKING = 'ie_isCancelling';
const PRICE = 'ie_newPrice';

const shown = (label: string, value: string) => ({ label, value: { type: 'value', value } });

function card(order: StockOrder, { origin }: Caller): TypedNode {
  const { id, symbol, name, isSale, isLimit, quantity, price, amount, placedAt, state, trigger } = order;
  // An open order can be cancelled, but a new price also needs a limit order, as a market order
  // has no limit to change.
  const isOpen = state === 'OPEN';
  // A trigger wins over the limit in the order type: a sale with a trigger reads 'Stop-loss Sell'
  // even if isLimit is true. The label 'Limit price' is kept for limit orders that are still open;
  // for the others it is 'Price'.
  const attributes = {
    assetName: name,
    assetIcon: companyLogo(symbol, origin),
    orderStatus: orderStates[state],
    orderType: `${trigger ? 'Stop-loss' : isLimit ? 'Limit' : 'Market'} ${isSale ? 'Sell' : 'Buy'}`,
    created_at: new Date(placedAt).toISOString(),
    quantity,
    priceType: isOpen && isLimit ? 'Limit price' : 'Price',
    price,
    hasChildren: true,
    isCancellable: isOpen,
    isModifiable: isOpen && isLimit,
    children: [
      ...(trigger ? [shown('When it falls to', rupees(trigger))] : []),
      shown('Amount', rupees(amount)),
      { label: 'Placed', value: { type: 'date', date: new Date(placedAt).toISOString() } },
      shown('Order number', id),
    ],
    actions: {
      onCancel: set({ [CHOSEN]: id, [ASKING]: true }),
      onModify: open('DYNAMIC', { pageName: 'IE_CHANGE_ORDER', order: id }),
    },
  };
  // The id is put on the node itself, beside its attributes and not among them.
  return { ...node('ieOrderCard', attributes as object), id } as TypedNode;
}

interface Filter {
  Type?: readonly string[];
  Share?: readonly string[];
  isOpen?: boolean;
}
/**
 * A missing or empty list lets all orders pass, and two filled lists must both match. The share is
 * compared by the symbol of the paper's underlying share, so a filter for TCS also keeps orders
 * for other papers on that share.
 */
const isWanted = (order: StockOrder, { Type = [], Share = [] }: Filter) =>
  (!Type.length || Type.includes(order.isSale ? 'SELL' : 'BUY')) &&
  (!Share.length || Share.includes(paperOf(order.symbol)!.share.symbol));

const LENGTH = 10;
/**
 * Filtering comes before slicing, so page numbers count matching orders only. Page 2 takes the
 * matches at indexes 10 to 19, and a page past the end is empty.
 */
const cards = (caller: Caller, isOpen: boolean, filter: Filter = {}, number = 1) =>
  stockOrdersOf(signedIn(caller), 'INDIAN_STOCKS')
    .filter((order) => (order.state === 'OPEN') === isOpen && isWanted(order, filter))
    .slice((number - 1) * LENGTH, number * LENGTH)
    .map((order) => card(order, caller));

interface Asked {
  params?: { page_number?: number; filterData?: Filter };
}
/**
 * Makes the handler for one of the two lists. A request without params, filter or page number
 * falls back to the defaults of cards: no filter and the first page.
 */
const more =
  (isOpen: boolean) =>
  ({ params: { page_number, filterData } = {} }: Asked, caller: Caller) =>
    cards(caller, isOpen, filterData, page_number);

/**
 * The values are what isWanted compares, so they must stay 'BUY' and 'SELL' and the symbols of
 * shares, whatever the labels say.
 */
const sections = [
  {
    label: 'Type',
    selectType: 'single',
    items: [
      { label: 'Buy', value: 'BUY' },
      { label: 'Sell', value: 'SELL' },
    ],
  },
  {
    label: 'Stock',
    selectType: 'multiple',
    items: [
      { label: 'Reliance', value: 'RELIANCE' },
      { label: 'TCS', value: 'TCS' },
      { label: 'Infosys', value: 'INFY' },
    ],
  },
] as const;

/**
 * The order counts: listOf takes the first name for open orders and the second for the rest.
 */
const LISTS = ['ie_openOrders', 'ie_closedOrders'] as const;
/**
 * The first page of orders comes with the node, and later ones through fetchMoreQuery, whose names
 * must be those of the operations in shareOrders.
 */
const listOf = (caller: Caller, isOpen: boolean) =>
  node('paginationListContainer', {
    data: cards(caller, isOpen),
    emptyComponent: [empty('No orders found', 'Orders for Indian stocks appear here.')],
    fetchMoreQuery: { query: isOpen ? 'getIEOpenOrders' : 'getIEClosedOrders' },
    filterData: sections,
    stateKey: LISTS[isOpen ? 0 : 1],
  });

/**
 * Wraps a mutation as an action of the app. Plain variables are fixed when the page is built,
 * while those under identifiers name an entry of the app's state, such as CHOSEN, so its value is
 * the one at the time of the click.
 */
const change = (name: string, variables: ActionParams): ActionRequest => ({
  name: 'callAPI',
  params: { queries: [{ name, type: 'mutation', variables }] },
});

/**
 * The order must match bodyData on the page, where the open orders come first. History is
 * therefore index 1, the one that isOver selects.
 */
const TABS = ['Open', 'History'];

/** The entry that tells which tab is open. */
const TAB = 'nestedSelectedTabData';

/** Opens the orders: those that are over, or those that still wait. */
export const toShareOrders = (isOver = false) => toPage(PAGE, { isOver });

/** The user's orders for Indian shares. */
const orders = ({ params = {} }: { params?: { isOver?: boolean | string } }, caller: Caller): PageAnswer => {
  const { components } = page('Indian stock orders');
  // Because isOver may come as a boolean or as text, it is compared as a string: true and 'true'
  // both give tab 1, anything else gives tab 0.
  return {
    pageName: PAGE,
    pageAttributes: { fragmentContainer: true },
    components: [
      ...components,
      node('reduxInitialState', {
        initialState: {
          [ASKING]: false,
          [CHOSEN]: '',
          [TAB]: { 0: { selectedNestedIndex: Number(String(params.isOver) === 'true') } },
        },
        allStates: [ASKING, CHOSEN, TAB, ...LISTS],
      }),
      fed(
        'math_expression_main',
        node(
          'collapsibleTabContainer',
          {
            updateProps: { selectedNestedTabIndex: `${TAB}.0.selectedNestedIndex` },
            noTabView: true,
            tabRoutes: ['ORDERS'],
            nestedTabs: { ORDERS: TABS },
            actions: { onNestedTabClick: { name: 'handleTabularNestedTabClick' } },
          },
          box(
            { px: 'sm', pt: 'sm' },
            node('ieOrderHistory', {
              bodyData: [true, false].map((isOpen) => listOf(caller, isOpen)),
              index: 0,
            }),
          ),
        ),
      ),
      sheet(
        ASKING,
        'Cancel this order?',
        note('It will not be executed.', { mb: 'lg' }),
        box(
          { gap: 8 },
          button(
            'Yes, cancel',
            all(set({ [ASKING]: false }), change('cancelIEOrder', { identifiers: { order: CHOSEN } })),
            {
              variant: 'secondary',
            },
          ),
          button('No', set({ [ASKING]: false })),
        ),
      ),
    ],
  };
};

interface ChangeParams {
  params?: { order?: string };
}
/** The page on which the user changes the price of a waiting order. */
const changeOrder = ({ params = {} }: ChangeParams, caller: Caller): PageAnswer => {
  // The search covers just the caller's own orders, so the id of another user's order gives the
  // same 404 as an unknown one.
  const order = stockOrdersOf(signedIn(caller), 'INDIAN_STOCKS').find(({ id }) => id === params.order);
  if (!order) throw new Refusal(404, 'We could not find this order');
  const paper = paperOf(order.symbol)!;
  // The order counts shares, but sizeOf wants lots: 150 shares in lots of 50 are a size of 3.
  const size = sizeOf({ paper, size: order.quantity / paper.lot });
  // The field, the check around the button and the mutation all use the entry PRICE. With
  // different names the button would follow, or send, something other than what was typed.
  return withFooter(
    page(
      'Change your order',
      ...beginning(paper, { [PRICE]: EMPTY }),
      tile(
        line(order.isSale ? 'You sell' : 'You buy', `${size} of ${paper.name}`),
        line('Limit price', rupees(order.price)),
        shownPrice(paper),
        note(order.isSale ? 'New lowest price per share' : 'New highest price per share'),
        checkedAmount(PRICE, band(paper), { placeholder: 'Price' }),
      ),
      note(
        paper.share.isClosed
          ? CLOSED
          : 'If the market is already at your new price, your order is executed right away.',
        { textAlign: 'center', my: 'sm' },
      ),
    ),
    whenAmountIsFine(
      PRICE,
      button('Change the price', change('changeIEOrder', { order: order.id, identifiers: { price: PRICE } })),
    ),
  );
};

/** Shows a message, and loads the list again. */
const told = (words: string, ...next: readonly ActionRequest[]) => {
  // The message comes first, then the reload, then any further step. Below, each action is split
  // into a name and its params: the reload becomes the name 'refetchPage' with the params {
  // pageName }.
  const actions = [toast(words), { name: 'refetchPage', pageName: PAGE } as const, ...next];
  return {
    success: true,
    callback: {
      functionName: 'executeMultiOperations',
      callbackParams: { params: actions.map(({ name, ...params }) => ({ name, params })) },
    },
  };
};

interface Change {
  params?: { order?: string; price?: { value?: string } };
}
export const shareOrders: Area = {
  operations: {
    getIEOpenOrders: more(true),
    getIEClosedOrders: more(false),
    cancelIEOrder: ({ params = {} }: Change, caller) => {
      // If this throws, told is not reached, so the user sees no word of success.
      cancelStockOrder(signedIn(caller), params.order);
      return told('Your order is cancelled');
    },
    changeIEOrder: ({ params = {} }: Change, caller) => {
      // The price comes as the text that was typed, perhaps with grouping commas: '1,250.50'
      // becomes 1250.5.
      const price = Number(params.price?.value?.replaceAll(',', ''));
      const { state } = repriceStockOrder(signedIn(caller), params.order, price);
      // A new price can execute the order at once, so the message depends on the state after the
      // change. The app goes back in both cases.
      const isWaiting = state === 'OPEN';
      return told(isWaiting ? 'The price of your order is changed' : 'Your order is executed', {
        name: 'goBack',
      });
    },
  },
  pages: { [PAGE]: orders, IE_CHANGE_ORDER: changeOrder },
};
