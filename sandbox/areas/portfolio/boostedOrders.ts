import type { TypedNode } from '@/core/layout';
import { multiply, roundAmount } from '@/core/money/decimal';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { line, row, set, stored, strong, tile } from '../../parts';
import { type Area, Refusal, signedIn } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { boostedOf } from '../../world/boosted';
import { coinBySymbol, rupees } from '../../world/market';
import { rateFor } from '../../world/orders';
import { receive } from '../../world/wallet';

const EXIT = 'boostOrderSellBottomSheet_main';
const EXITED = 'boostOrderSoldBottomSheet';
const CHOSEN = 'boostOrder';
const SOLD_FOR = 'boostOrderSoldFor';

interface Sold {
  name: string;
  paid: number;
  got: number;
}
const soldOf = perAccount<Sold[]>(() => []);

const positionsOf = (account: Account) =>
  Object.entries(boostedOf(account)).map(([symbol, position]) => ({
    coin: coinBySymbol.get(symbol)!,
    paid: Number(roundAmount(multiply(position.quantity_bought, position.bought_at_ltp), 2)),
    ...position,
  }));
type Position = ReturnType<typeof positionsOf>[number];

const positionCard = ({ coin, paid, boost_leverage }: Position): TypedNode =>
  tile(
    row(strong(coin.name), strong(`${boost_leverage}X`)),
    line('Your money in it', rupees(paid)),
    row(
      note('Worth now'),
      fed('updateAttributes_main', strong('--'), {
        mapper: {
          text: {
            functionName: 'formatCurrency',
            params: `portfolioBoostData.portfolio_balance.${coin.symbol}.current_value`,
          },
        },
      }),
    ),
    button('Sell', set({ [CHOSEN]: coin.symbol, [EXIT]: true }), { variant: 'secondary', size: 'medium' }),
  );

const soldCard = ({ name, paid, got }: Sold): TypedNode =>
  tile(strong(name), line('Your money in it', rupees(paid)), line('Sold for', rupees(got)));

/** Nobody loses more than he has put in. */
function sell(account: Account, symbol?: string): number {
  const position = positionsOf(account).find(({ coin }) => coin.symbol === symbol);
  if (!position) throw new Refusal(400, 'There is nothing to sell any more');
  const { coin, paid, quantity_bought, bought_at_ltp, boost_leverage } = position;
  const gain = (rateFor(coin, true) - bought_at_ltp) * quantity_bought * boost_leverage;
  const got = Number(roundAmount(Math.max(0, paid + gain), 2));
  delete boostedOf(account)[coin.symbol];
  soldOf(account).unshift({ name: coin.name, paid, got });
  receive(account, 'inr', got);
  return got;
}

const exitSheet = box(
  { gap: 12 },
  text('Sell now?', { variant: 'header3', weight: 800 }),
  note('You get what is left of your money, at the price of this moment.', { mb: 'sm' }),
  button('Yes, sell', {
    name: 'callAPI',
    params: {
      queries: [{ name: 'sellBoosted', type: 'mutation', variables: { identifiers: { symbol: CHOSEN } } }],
    },
  }),
  button('No', set({ [EXIT]: false }), { variant: 'secondary' }),
);
const exitedSheet = box(
  { gap: 12 },
  text('Sold', { variant: 'header3', weight: 800 }),
  row(note('In your wallet'), stored(`localState.componentState.${SOLD_FOR}`)),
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
        boostExitBottomSheetObj: node('bottomSheet', {}, exitSheet),
        boostExitedBottomSheetObj: node('bottomSheet', {}, exitedSheet),
      };
    },
    sellBoosted: ({ params = {} }: { params?: { symbol?: string } }, caller) => {
      const account = signedIn(caller);
      const got = sell(account, params.symbol);
      const stateUpdates = {
        [EXIT]: false,
        [EXITED]: true,
        [SOLD_FOR]: rupees(got),
        portfolioBoostData: { portfolio_summary: {}, portfolio_balance: boostedOf(account) },
      };
      return { success: true, callback: { functionName: '', callbackParams: { stateUpdates } } };
    },
  },
};
