import type { Page } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import { header, line, outcome, tile } from '../../parts';

export interface Order {
  title: string;
  lines: Readonly<Record<string, string>>;
  button: string;
  useCase: string;
  done: string;
  /** Leaves the wallet as soon as the check ends. What has no such amount is carried out when the app asks for it. */
  rupees?: number;
}

/** What the user has prepared, and what the app may do only after a check. */
export const orders = {
  withdrawal: {
    title: 'Withdraw to your bank',
    lines: { Amount: '₹25,000', To: 'HDFC Bank ••5678', Arrives: 'within 2 hours' },
    button: 'Withdraw ₹25,000',
    useCase: 'WITHDRAWAL',
    done: '₹25,000 is on its way to your bank account.',
    rupees: 25_000,
  },
  fund: {
    title: 'Invest in a fund',
    lines: { Amount: '₹5,000 a month', Fund: 'Nifty 50 Index Fund', From: '5th of next month' },
    button: 'Invest ₹5,000',
    useCase: 'MUTUAL_FUND_TRADE',
    done: 'Your monthly investment of ₹5,000 is set up.',
  },
} as const satisfies Record<string, Order>;
export type OrderName = keyof typeof orders;

const card = (order: OrderName): Page => {
  const { title, lines, button: label } = orders[order];
  return tile(
    text(title, { variant: 'title1', weight: 700 }),
    ...Object.entries(lines).map(([name, value]) => line(name, value)),
    button(label, {
      name: 'callAPI',
      params: { queries: [{ name: 'beginOrderCheck', type: 'mutation', variables: { order } }] },
    }),
  );
};

/** Orders that wait for the user's PIN or an OTP. */
export const ordersToConfirm = {
  components: [header('Confirm your orders'), box({ gap: 16 }, card('withdrawal'), card('fund'))],
  pageAttributes: { stickyHeaderIndex: 1 },
};

/** Where the user lands after the check. */
export const orderDone = ({ params = {} }: { params?: { order?: OrderName } }) => ({
  pageAttributes: { isCenter: true, removePtr: true },
  components: [
    outcome(
      'Done',
      note(orders[params.order ?? 'withdrawal'].done, { textAlign: 'center' }),
      button('Back to home', { name: 'goToPage', page: 'HOME' }, { variant: 'secondary' }),
    ),
  ],
});
