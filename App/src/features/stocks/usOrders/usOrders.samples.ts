import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

const next = { page: 'HOME', params: { depositCoinAmount: 2 } };

export const samples: Samples = {
  title: 'Forms for an order of a US stock',
  about: 'How much of it, and the price of a limit order.',
  nodes: [
    screen(
      700,
      node('usStockTradeForm', {
        headerTitle: 'Buy Apple',
        orderDetails: { symbol: 'AAPL', mode: 'BUY' },
        inputDetails: {
          inputTitle: 'For how much?',
          defaultInputPlaceholder: '0',
          inputRangeMin: '1',
          inputRangeMax: '1000',
        },
        percentData: {
          Market: [
            { label: '25%', value: 0.25 },
            { label: '50%', value: 0.5 },
            { label: 'MAX', value: 1 },
          ],
        },
        orderTypeTitle: 'Order type',
        orderTypesData: [{ label: 'Market' }, { label: 'Limit' }],
        defaultOrderType: 'Market',
        buttonCTA: { Market: 'Check your order', Limit: 'Set your price' },
        onClickParams: { Market: next, Limit: next },
        marketStatus: {
          isOpen: false,
          title: 'The US market is closed',
          subTitle: 'It opens in',
          time: '04h 12m',
          description: 'You can order now. We place it when the market opens.',
        },
      }),
    ),
    screen(
      520,
      node('usStockTradeFormLimit', {
        headerTitle: 'Sell NVIDIA',
        orderDetails: { mode: 'SELL' },
        amountDetails: {
          title: 'You sell',
          depositCoinAmount: '2 shares',
          currentPriceText: 'Current price: $134.80',
        },
        currentPrice: 134.8,
        inputDetails: {
          inputTitle: 'Sell when the price rises to',
          currency: '$',
          inputRangeMin: '67.40',
          inputRangeMax: '202.20',
        },
        percentData: [
          { label: '+2%', value: 1.02 },
          { label: '+5%', value: 1.05 },
          { label: '+10%', value: 1.1 },
        ],
        buttonCTA: 'Check your order',
        onClickInfo: next,
      }),
    ),
  ],
};
