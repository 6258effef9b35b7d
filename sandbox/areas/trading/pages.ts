import type { ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import {
  checkedAmount,
  choice,
  pictured,
  pills,
  row,
  set,
  strong,
  tile,
  whenAmountIsFine,
} from '../../parts';
import { type Coin, coinBySymbol, coinLogo, rupees } from '../../world/market';

export const bitcoin = coinBySymbol.get('btc')!;
const LEAST = 100;
const MOST = 100_000;

/** The app itself has logos for some coins only, so pages send the address. */
export const coinIcon = (coin: Coin, origin: string, size: AttributesOf<'coinIcon'>['size']) =>
  node('coinIcon', { src: coinLogo(coin, origin), alt: coin.name, size });

export const coinPage = (coin: Coin, origin: string, title: string, ...nodes: readonly TypedNode[]) =>
  pictured(title, [coinIcon(coin, origin, 'md')], ...nodes);

/** One of several coins to choose from, with a reason to choose it. */
export const coinChoice = (coin: Coin, origin: string, onClick: ActionRequest, about: string) =>
  box(
    {
      color: 'black01',
      radius: 'lg',
      p: 'sm',
      gap: 12,
      flexDirection: 'row',
      alignItems: 'center',
      accessibilityLabel: `${coin.name}, ${about}`,
      actions: { onClick },
    },
    coinIcon(coin, origin, 'lg'),
    box({ flex: 1, gap: 4 }, strong(coin.name), note(about, { variant: 'label2' })),
    node('icon', { name: 'right_triangle_arrow_grey', size: 'xs' }),
  );

/** The coin and an amount, in the middle of a page. */
export const headline = (picture: TypedNode, label: string, figure: string) =>
  box(
    { alignItems: 'center', gap: 4, pt: 'xl', pb: 'xl' },
    picture,
    note(label, { mt: 'sm' }),
    text(figure, { variant: figure.length > 16 ? 'header3' : 'header2', weight: 800, textAlign: 'center' }),
  );

/** The amount is an entry of the component state, which the pills, the field, the sum and the button share. */
export function calculator(amount: string) {
  const unit = `1e${bitcoin.quantityDecimals}`;
  return tile(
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
          text: `amount && price ? floor(parseFloat(amount) / parseFloat(price) * ${unit}) / ${unit} + " BTC" : ""`,
        },
      }),
    ),
  );
}

/** The button that goes on with the amount in the entry. */
export const checkOrder = (amount: string) =>
  whenAmountIsFine(
    amount,
    button('Check your order', {
      name: 'pushPostConsolidatingStateIdentifiers',
      page: 'TRADEPREVIEW',
      params: {
        pageName: 'TradePreview',
        symbol: 'btc',
        mode: 'BUY',
        orderType: 'INSTANT',
        stateIdentifiers: { depositCoinAmount: amount },
      },
    }),
  );
