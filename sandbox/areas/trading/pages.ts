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

export const bitcoinPage = (title: string, ...nodes: readonly Page[]) =>
  pictured(title, [node('coinIcon', { name: 'btc', alt: 'Bitcoin', size: 'md' })], ...nodes);

/** The amount is an entry of the component state, which the pills, the field, the sum and the button share. */
export const calculator = (amount: string) =>
  tile(
    checkedAmount(amount, {
      min: LEAST,
      minErrorMessage: `You can buy for ${rupees(LEAST, 0)} or more`,
      max: MOST,
      maxErrorMessage: `You can buy for ${rupees(MOST, 0)} at most`,
    }),
    pills(
      ...['500', '1,000', '5,000'].map((value) =>
        choice(amount, value, `₹${value}`, set({ [amount]: { value, error: '' } })),
      ),
    ),
    row(
      note('You get about'),
      fed('customExpression_main', strong('–'), {
        isExpression: true,
        isDeepStateCalc: true,
        expressionParams: ['amount', 'price'],
        expressionCalcParams: [`${amount}.value`, 'allCoins.btc.buy_rate'],
        expressions: {
          text: 'amount && price ? floor(parseFloat(amount) / parseFloat(price) * 1e8) / 1e8 + " BTC" : ""',
        },
      }),
    ),
  );

/** Leads on to the order with the amount in the entry. */
export const checkOrder = (amount: string) =>
  whenAmountIsFine(
    amount,
    button('Check your order', {
      name: 'pushPostConsolidatingStateIdentifiers',
      page: 'DYNAMIC',
      params: { page: 'ORDER_PREVIEW', stateIdentifiers: { amount } },
    }),
  );

const AMOUNT = 'pad_amount_textInput_main';
export const orderPad = withFooter(
  bitcoinPage(
    'Buy Bitcoin',
    initialState({ [AMOUNT]: { value: '', error: '' } }),
    section('How much?', calculator(AMOUNT)),
    section(
      'Good to know',
      ...[
        'You can sell your coins at any time.',
        'They are kept in your name.',
        'The fee of 0.2 % is part of the price.',
      ].map((words) => tile(note(words))),
    ),
  ),
  checkOrder(AMOUNT),
);

/** The order as it will be placed. Whoever comes without an amount that can be bought for is asked for one. */
export function orderPreview({ params = {} }: { params?: { amount?: string } }): PageAnswer {
  const amount = parseAmount(params.amount) ?? 0;
  if (amount < LEAST || amount > MOST) return orderPad;
  const sum = rupees(amount, amount % 1 ? 2 : 0);
  return withFooter(
    bitcoinPage(
      'Check your order',
      tile(
        line('You pay', sum),
        line('Price today', rupees(rateAt(bitcoin))),
        line('You get about', quantity(bitcoin, amount / rateAt(bitcoin))),
        line('From', 'INR wallet'),
      ),
    ),
    button(`Buy for ${sum}`, {
      name: 'push',
      page: 'DYNAMIC',
      queryMutationParams: {
        queryMutationName: 'createOrderV2',
        queryMutationVariables: {
          depositCoin: 'inr',
          destinationCoin: 'btc',
          depositCoinAmount: String(amount),
          offerReferenceId: 'inr_btc',
          pageName: 'RECEIPT',
        },
      },
    }),
  );
}
