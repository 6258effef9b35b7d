/*
 * Lays out the page that stepUp.ts serves as STEP_UP: two sample orders, each with a button that
 * calls a mutation. The fund button leads to beginFundOrder there.
 */
import type { ActionRequest } from '@/core/layout';
import { box, button, text } from '@/core/nodes';
import { line, page, tile } from '../../parts';

const ask = (name: string, variables = {}): ActionRequest => ({
  name: 'callAPI',
  params: { queries: [{ name, type: 'mutation', variables }] },
});

/**
 * The lines appear in the order in which the object lists them. Amounts in the texts are separate
 * from the number sent to withdraw, so change both together.
 */
const order = (title: string, lines: Record<string, string>, label: string, onClick: ActionRequest) =>
  tile(
    text(title, { variant: 'title1', weight: 700 }),
    ...Object.entries(lines).map(([name, value]) => line(name, value)),
    button(label, onClick),
  );

/** Orders that wait for the user's PIN or an OTP. */
export const ordersToConfirm = page(
  'Confirm your orders',
  box(
    { gap: 16 },
    order(
      'Withdraw to your bank',
      { Amount: '₹25,000', To: 'HDFC Bank ··5678', Arrives: 'within 2 hours' },
      'Withdraw ₹25,000',
      ask('withdraw', { amount: 25_000 }),
    ),
    order(
      'Invest in a fund',
      { Amount: '₹5,000 a month', Fund: 'Nifty 50 Index Fund', From: '5th of next month' },
      'Invest ₹5,000',
      ask('beginFundOrder'),
    ),
  ),
);
