/*
 * Supplies sample layouts for two forms: the order pad with a purchase of Ethereum, and the price
 * form of a limit order for Bitcoin. Both are plain data, so their parts must agree by spelling: a
 * label in `orderTypesData` is also the key in `buttonCTA` and `onClickInfo`. The shares differ in
 * meaning between the forms: 0.25 is a quarter of the balance on the pad, while 0.98 is a price 2%
 * lower.
 */
import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

/**
 * One target serves both enabled kinds of order on the pad, and the limit form as well.
 */
const next = { page: 'HOME' };

/**
 * On the pad, "Limit" is disabled and answers a press with "Not today", so it needs no title or
 * target. The fee settings make the footer show its total row, and by `withFees` an order of 1000
 * comes to 1002.
 */
export const samples: Samples = {
  title: 'Forms for an order',
  about: 'The order pad, and the form for the price of a limit order.',
  nodes: [
    screen(
      640,
      node('tradeForm', {
        headerTitle: 'Buy Ethereum',
        orderDetails: { symbol: 'eth', mode: 'BUY' },
        inputDetails: {
          inputTitle: 'For how much?',
          defaultInputPlaceholder: '0',
          currency: '₹',
          instantOrderMinTradeLimit: '100',
          instantOrderMaxTradeLimit: '1,00,000',
          limitOrderMinTradeLimit: '100',
          limitOrderMaxTradeLimit: '5,00,000',
        },
        percentData: [
          { label: '25%', value: 0.25 },
          { label: '50%', value: 0.5 },
          { label: 'MAX', value: 1 },
        ],
        orderTypeTitle: 'Order type',
        defaultOrderType: 'Instant',
        orderTypesData: [
          { label: 'Instant', descriptionTitle: 'Instant order', descriptionInfo: 'At the price of now.' },
          { label: 'Limit', isEnabled: false, isEnabledErrMsg: 'Not today' },
          { label: 'SIP', descriptionTitle: 'Monthly SIP', tag: ['New'] },
        ],
        precision: { inr_decimal_precision: 2, coin_qty_decimal_precision: 8 },
        sipDetails: { defaultSIPDate: 5, label: 'When?' },
        buttonCTA: { Instant: 'Check your order', SIP: 'Check your SIP' },
        onClickInfo: { Instant: next, SIP: next },
        getMaxTradeAmount: { isFeeOutEnabledCoin: true, net_fee_factor: 0.002 },
      }),
    ),
    screen(
      640,
      node('tradeFormLimit', {
        headerTitle: 'Buy Bitcoin',
        orderDetails: { symbol: 'btc', mode: 'BUY' },
        amountDetails: { title: 'You pay', depositCoinAmount: 12500.5, currentPriceText: '₹56,12,345.10' },
        currentPrice: 5612345.1,
        inputDetails: {
          inputTitle: 'Buy when the price falls to',
          currency: '₹',
          inputRangeMin: '28,06,172.55',
          inputRangeMax: '84,18,517.65',
        },
        percentData: [
          { label: '-2%', value: 0.98 },
          { label: '-5%', value: 0.95 },
          { label: '-10%', value: 0.9 },
        ],
        expiryPeriodTitle: 'Order valid for',
        expiryData: [
          { label: '1D', value: 1 },
          { label: '7D', value: 7 },
          { label: '30D', value: 30 },
        ],
        precision: { coin_rate_decimal_display_precision: 2 },
        buttonCTA: 'Check your order',
        onClickInfo: next,
      }),
    ),
  ],
};
