import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

const fund = { schemeName: 'Orchid Nifty 50 Index Fund', category: 'Equity', subCategory: 'Index' };

export const samples: Samples = {
  title: 'Forms for an order of a fund',
  about: 'To buy once or each month, and to withdraw.',
  nodes: [
    screen(
      640,
      node('mutualFundTradeForm', {
        ...fund,
        headerTitle: 'Invest',
        orderDetails: { symbol: 'NIFTY50', mode: 'BUY' },
        inputDetails: { inputTitle: 'How much?', multipleInputValue: 100 },
        orderTypeTitle: 'How often?',
        orderTypesData: [
          { key: 'LUMPSUM', label: 'Once', isEnabled: false },
          { key: 'SIP', label: 'Every month', isEnabled: true },
        ],
        defaultOrderType: 'LUMPSUM',
        orderTypeInputRange: {
          SIP: {
            minValue: 500,
            maxValue: 100_000,
            minValueFormatted: '₹500',
            maxValueFormatted: '₹1,00,000',
          },
        },
        sipDetails: { label: 'SIP date', defaultSIPDate: 5 },
        riskCheckBox: node('checkBox', { label: 'I know that I can lose money.', labelVariant: 'label1' }),
      }),
    ),
    screen(
      640,
      node('mutualFundTradeForm', {
        ...fund,
        headerTitle: 'Withdraw',
        orderDetails: { symbol: 'NIFTY50', mode: 'SELL' },
        inputDetails: {
          inputTitle: 'How much?',
          inputRangeMin: 100,
          inputRangeMax: 143_250.75,
          multipleInputValue: 1,
        },
      }),
    ),
  ],
};
