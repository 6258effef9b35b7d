import type { Page } from '@/core/layout';
import { cutAmount } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { button, fed, node, note } from '@/core/nodes';
import {
  checkedAmount,
  choice,
  initialState,
  line,
  pictured,
  pills,
  row,
  section,
  set,
  strong,
  tile,
  whenAmountIsFine,
  withFooter,
} from '../../parts';
import type { PageAnswer } from '../../server/area';
import { type Coin, coinBySymbol, rateAt, rupees } from '../../world/market';

export const bitcoin = coinBySymbol.get('btc')!;
const LEAST = 100;
const MOST = 100_000;

/** So much of a coin, with its own decimals and never as "8.9e-7". */
export const quantity = ({ symbol, quantityDecimals }: Coin, amount: number) =>
  `${cutAmount(amount, quantityDecimals)} ${symbol.toUpperCase()}`;

export const coinPage = ({ symbol, name }: Coin, title: string, ...nodes: readonly Page[]) =>
  pictured(title, [node('coinIcon', { name: symbol, alt: name, size: 'md' })], ...nodes);
export const bitcoinPage = (title: string, ...nodes: readonly Page[]) => coinPage(bitcoin, title, ...nodes);

/** What is to be traded, and in which direction. */
interface Trade {
  coin: Coin;
  isSale: boolean;
}
const purchase: Trade = { coin: bitcoin, isSale: false };

/** The amount is an entry of the component state, which the pills, the field, the sum and the button share. */
export function calculator(amount: string, { coin, isSale } = purchase) {
  const [verb, rate] = isSale ? ['sell', 'sell_rate'] : ['buy', 'buy_rate'];
  const unit = `1e${coin.quantityDecimals}`;
  return tile(
    checkedAmount(amount, {
      min: LEAST,
      minErrorMessage: `You can ${verb} for ${rupees(LEAST, 0)} or more`,
      max: MOST,
      maxErrorMessage: `You can ${verb} for ${rupees(MOST, 0)} at most`,
    }),
    pills(
      ...['500', '1,000', '5,000'].map((value) =>
        choice(amount, value, `₹${value}`, set({ [amount]: { value, error: '' } })),
      ),
    ),
    row(
      note(isSale ? 'You give about' : 'You get about'),
      fed('customExpression_main', strong('–'), {
        isExpression: true,
        isDeepStateCalc: true,
        expressionParams: ['amount', 'price'],
        expressionCalcParams: [`${amount}.value`, `allCoins.${coin.symbol}.${rate}`],
        expressions: {
          text: `amount && price ? floor(parseFloat(amount) / parseFloat(price) * ${unit}) / ${unit} + " ${coin.symbol.toUpperCase()}" : ""`,
        },
      }),
    ),
  );
}

/** Leads on to the order with the amount in the entry. */
export const checkOrder = (amount: string, { coin, isSale } = purchase) =>
  whenAmountIsFine(
    amount,
    button('Check your order', {
      name: 'pushPostConsolidatingStateIdentifiers',
      page: 'TRADEPREVIEW',
      params: {
        pageName: 'TradePreview',
        symbol: coin.symbol,
        mode: isSale ? 'SELL' : 'BUY',
        orderType: 'INSTANT',
        stateIdentifiers: { depositCoinAmount: amount },
      },
    }),
  );

interface OrderArgs {
  params?: { symbol?: string; mode?: string; amount?: string };
}
const tradeOf = ({ params: { symbol = 'btc', mode } = {} }: OrderArgs): Trade => ({
  coin: coinBySymbol.get(symbol) ?? bitcoin,
  isSale: mode === 'SELL',
});

const AMOUNT = 'pad_amount_textInput_main';

/** Where an order for a coin begins. */
export function orderPad(args: OrderArgs): PageAnswer {
  const trade = tradeOf(args);
  const { coin, isSale } = trade;
  const words = isSale
    ? ['The rupees go to your wallet at once.', 'The fee of 0.2 % is part of the price.']
    : [
        'You can sell your coins at any time.',
        'They are kept in your name.',
        'The fee of 0.2 % is part of the price.',
      ];
  const pad = withFooter(
    coinPage(
      coin,
      `${isSale ? 'Sell' : 'Buy'} ${coin.name}`,
      initialState({ [AMOUNT]: { value: '', error: '' } }),
      section('How much?', calculator(AMOUNT, trade)),
      section('Good to know', ...words.map((each) => tile(note(each)))),
    ),
    checkOrder(AMOUNT, trade),
  );
  return { ...pad, pagename: 'trade' };
}
