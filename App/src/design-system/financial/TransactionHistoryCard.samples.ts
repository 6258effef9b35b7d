/*
 * Supplies example transactions that show the card's different looks: a plain credit, a pending
 * one with its own status text, one with a coin logo and another currency, and a failed one with a
 * heading and a pill.
 */
import { node } from '@/core/nodes';
import { coinLogo, press, type Samples } from '@/design-system/frame/samples';

/**
 * Shared by the samples, so they differ only in what each is meant to show.
 */
const dateTime = '05 Jan 24, 03:45 PM';

/**
 * The pill has its own action, so the failed sample adds onPillClick beside the general press.
 */
export const samples: Samples = {
  title: 'Transactions',
  about: 'Money and assets that came or went.',
  nodes: [
    node('transactionHistoryCard', {
      label: 'Deposit by UPI',
      icon: 'down_arrow_on_line_positive',
      variant: 'credited',
      dateTime,
      price: '25,000.00',
      actions: press,
    }),
    node('transactionHistoryCard', {
      label: 'Withdrawal to HDFC Bank, account ends in 9087',
      icon: 'up_arrow_on_line_grey',
      variant: 'pending',
      transactionStatus: 'With your bank',
      dateTime,
      price: '1,25,000.00',
      actions: press,
    }),
    node('transactionHistoryCard', {
      label: 'Ethereum received',
      icon: 'down_arrow_on_line_grey',
      assetSrc: coinLogo('ethereum'),
      variant: 'completed',
      dateTime,
      price: '0',
      currency: '$',
    }),
    node('transactionHistoryCard', {
      cardTitle: 'Refund',
      label: 'Deposit by bank transfer',
      icon: 'bank_white',
      variant: 'failed',
      dateTime,
      price: '5,000.00',
      pillLabel: 'Try again',
      actions: { ...press, onPillClick: press.onClick },
    }),
  ],
};
