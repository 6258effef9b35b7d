import { node } from '@/core/nodes';
import { named, press, type Samples, screen } from '@/design-system/frame/samples';

const card = { dateTime: '05 Jan 24, 03:45 PM', actions: press } as const;

export const samples: Samples = {
  title: 'Wallet',
  about: 'The user’s money, and what has come and gone.',
  nodes: [
    named(
      'What has come and gone',
      node(
        'transactionHistory',
        { title: 'Transactions' },
        node('transactionHistoryCard', {
          ...card,
          label: 'Deposit by UPI',
          icon: 'down_arrow_on_line_positive',
          variant: 'credited',
          price: '25,000.00',
        }),
        node('transactionHistoryCard', {
          ...card,
          label: 'Withdrawal to HDFC Bank ··9087',
          icon: 'up_arrow_on_line_grey',
          variant: 'pending',
          price: '1,200.50',
        }),
      ),
    ),
    named('Nothing yet', node('transactionHistory', { loading: false })),
    named(
      'The user’s own wallet',
      screen(600, node('walletPage', { routes: [{ key: 'crypto', title: 'Rupees', asset: 'CRYPTO' }] })),
    ),
  ],
};
