import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { calculated, finished, line, live, orderSent, row, set, strong, tile } from '../../parts';
import { type Area, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { boostedOf, paidFor, type Sold, sellBoosted, soldOf } from '../../world/boosted';
import { RATE, TAX } from '../../world/coinTax';
import { type Coin, coinBySymbol, rupees } from '../../world/market';

const EXIT = 'boostOrderSellBottomSheet_main';
const EXITED = 'boostOrderSoldBottomSheet';
const CHOSEN = 'boostOrder';
const SOLD_FOR = 'boostOrderSoldFor';
const TAXED = 'boostOrderTax';

const positionsOf = (account: Account) =>
  Object.entries(boostedOf(account)).map(([symbol, position]) => ({
    coin: coinBySymbol.get(symbol)!,
    paid: paidFor(position),
    leverage: position.boost_leverage,
  }));
type Position = ReturnType<typeof positionsOf>[number];

// What a sale would bring now, each figure to the paisa, so that they add up.
const VALUE = 'floor(100 * current_value_exp) / 100';
const DEDUCTED = `round(${100 * RATE} * ${VALUE}) / 100`;
const LEFT = `${VALUE} - ${DEDUCTED}`;

/** Shows one of these figures of a position. */
const figure = ({ coin }: Position, expression: string, part = strong('--'), prefix = '') =>
  calculated(part, expression, {
    componentStateKey: `portfolioBoostData.portfolio_balance.${coin.symbol}`,
    prefix,
  });

const positionCard = (position: Position): TypedNode => {
  const { coin, paid, leverage } = position;
  return tile(
    row(strong(coin.name), strong(`${leverage}X`)),
    line('Invested', rupees(paid)),
    row(note('Current value'), figure(position, VALUE)),
    button('Sell', set({ [CHOSEN]: coin.symbol, [EXIT]: true }), { variant: 'secondary', size: 'medium' }),
  );
};

const soldCard = ({ coin, paid, tax, got }: Sold): TypedNode =>
  tile(
    strong(coin.name),
    line('Invested', rupees(paid)),
    line(TAX, rupees(tax)),
    line('You received', rupees(got)),
  );

const sell: ActionRequest = {
  name: 'callAPI',
  params: {
    queries: [{ name: 'sellBoosted', type: 'mutation', variables: { identifiers: { symbol: CHOSEN } } }],
    sent: orderSent('ORDERS', finished),
  },
};

/** Shown on the sheet if this coin's position is the chosen one. */
const ifChosen = (coin: Coin, ...content: TypedNode[]): TypedNode =>
  fed(
    'math_expression_main',
    box(
      {
        gap: 12,
        isVisible: false,
        operation: 'equal',
        identifiers: { value: CHOSEN, compareToValue: coin.symbol },
        success: { isVisible: true },
      },
      ...content,
    ),
  );
const question = (position: Position) =>
  ifChosen(
    position.coin,
    text(`Sell your boosted ${position.coin.name}?`, { variant: 'header3', weight: 800 }),
    note('The price can change until you sell. You never lose more than you invested.'),
    tile(row(note('Current value'), figure(position, VALUE)), row(note(TAX), figure(position, DEDUCTED))),
    figure(position, LEFT, button('Sell now', sell), 'Sell for about '),
    button('Keep it', set({ [EXIT]: false }), { variant: 'secondary' }),
  );
/** The answer to the sale got lost, and the user has come back to the sheet. */
const alreadySold = (sold: Sold) =>
  ifChosen(
    sold.coin,
    text('Sold', { variant: 'header3', weight: 800 }),
    soldCard(sold),
    button('Done', set({ [EXIT]: false })),
  );
const exitSheet = (positions: readonly Position[], sold: readonly Sold[]) =>
  box({ gap: 12 }, ...positions.map(question), ...sold.map(alreadySold));
const exitedSheet = box(
  { gap: 12 },
  text('Sold', { variant: 'header3', weight: 800 }),
  row(note(TAX), live(TAXED)),
  row(note('You received'), live(SOLD_FOR)),
  button('Done', set({ [EXITED]: false })),
);

/** Orders with borrowed money. */
export const boostedOrders: Area = {
  operations: {
    getBoostOrderHistory: ({ symbol }: { symbol?: string }, caller) => {
      const account = signedIn(caller);
      const positions = positionsOf(account).filter(({ coin }) => !symbol || coin.symbol === symbol);
      const sold = soldOf(account);
      return {
        data: {
          open: positions.map(positionCard),
          history: sold.map(soldCard),
          showBoostMode: positions.length + sold.length > 0,
        },
        boostExitBottomSheetObj: node('bottomSheet', {}, exitSheet(positionsOf(account), soldOf(account))),
        boostExitedBottomSheetObj: node('bottomSheet', {}, exitedSheet),
      };
    },
    sellBoosted: ({ params = {} }: { params?: { symbol?: string } }, caller) => {
      const account = signedIn(caller);
      const { tax, got } = sellBoosted(account, params.symbol);
      const stateUpdates = {
        [EXIT]: false,
        [EXITED]: true,
        [TAXED]: rupees(tax),
        [SOLD_FOR]: rupees(got),
        has_traded_successfully: true,
        portfolioBoostData: { portfolio_summary: {}, portfolio_balance: boostedOf(account) },
      };
      return { success: true, callback: { functionName: '', callbackParams: { stateUpdates } } };
    },
  },
};
