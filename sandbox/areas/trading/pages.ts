import type { Page } from '@/core/layout';
import { button, fed, note } from '@/core/nodes';
import {
  amountField,
  chosenBy,
  header,
  initialState,
  line,
  live,
  outcome,
  pill,
  pills,
  row,
  section,
  set,
  strong,
  tile,
} from '../../parts';
import type { PageAnswer } from '../../server/area';
import { coinBySymbol, rateAt, rupees } from '../../world/market';

export const bitcoin = coinBySymbol.get('btc')!;

export const top = (title: string) =>
  header(title, { type: 'coinIcon', attributes: { name: 'btc', alt: 'Bitcoin', size: 'md' } });

/** The amount is an entry of the component state, which the pills, the field and the sum share. */
export function calculator(amount: string): Page {
  const choice = (value: string) =>
    chosenBy(amount, value, pill(`₹${value}`, set({ [amount]: { value, error: '' } })));
  return tile(
    fed(
      'math_expression_main',
      amountField({
        updateProps: { value: `${amount}.value` },
        actions: {
          onChange: {
            name: 'onInputChangeV2',
            params: {
              inputType: 'number',
              stateIdentifier: amount,
              currencyFormatting: { currency: 'INR', precision: 2 },
              validations: { max: 100000, maxErrorMessage: 'You can buy for ₹1,00,000 at most' },
              shouldNotUseAvoidKeyboardInput: true,
            },
          },
        },
      }),
    ),
    live(`${amount}.error`, { variant: 'label2', color: 'error' }),
    pills(...['500', '1,000', '5,000'].map(choice)),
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
}

export const orderButton = (amount: string) =>
  button(`Buy for ₹${amount}`, {
    name: 'push',
    page: 'DYNAMIC',
    queryMutationParams: {
      queryMutationName: 'createOrderV2',
      queryMutationVariables: {
        depositCoin: 'inr',
        destinationCoin: 'btc',
        depositCoinAmount: amount,
        offerReferenceId: 'inr_btc',
        pageName: 'ENGINE_ORDERED',
      },
    },
  });

/** The order pad. Its last node stays at the lower edge. */
export const orderPad: PageAnswer = {
  pageAttributes: { stickyHeaderIndex: 1 },
  components: [
    top('Buy Bitcoin'),
    initialState({ pad_amount_textInput_main: { value: '', error: '' } }),
    section('How much?', calculator('pad_amount_textInput_main')),
    section(
      'Good to know',
      ...[
        'You can sell your coins at any time.',
        'They are kept in your name.',
        'The fee of 0.2 % is part of the price.',
      ].map((words) => tile(note(words))),
    ),
    button('Check your order', {
      name: 'pushPostConsolidatingStateIdentifiers',
      page: 'DYNAMIC',
      params: { page: 'ENGINE_PREVIEW', stateIdentifiers: { amount: 'pad_amount_textInput_main' } },
    }),
  ],
};

interface PageArgs {
  params?: { amount?: string; apiData?: { quantity?: number; rupees?: number } };
}

export const orderPreview = ({ params: { amount } = {} }: PageArgs): PageAnswer => ({
  pageAttributes: { stickyHeaderIndex: 1, stickyFooterIndex: 1 },
  components: [
    top('Check your order'),
    tile(
      line('You pay', `₹${amount || 0}`),
      line('Price today', rupees(rateAt(bitcoin))),
      line('From', 'INR wallet'),
    ),
    orderButton(amount || '0'),
  ],
});

export const ordered = ({ params: { apiData = {} } = {} }: PageArgs): PageAnswer => ({
  pageAttributes: { stickyFooterIndex: 1 },
  onInit: { actions: [{ name: 'refetchPage', params: { pageName: 'ENGINE' } }] },
  components: [
    outcome(
      'Bitcoin bought',
      note(`${apiData.quantity} BTC for ${rupees(Number(apiData.rupees))} are in your portfolio now.`, {
        textAlign: 'center',
      }),
    ),
    button('Done', { name: 'goToPage', page: 'DASHBOARD' }),
  ],
});
