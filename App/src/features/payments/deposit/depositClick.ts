import type { Action, EventDetails } from '@/core/layout';
import { compare, cutAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { navigate } from '@/core/navigation/navigation';
import { logEvent } from '@/core/telemetry/log';

interface Money {
  amount?: number;
  /** The balance of the wallet, if it is known. */
  balance?: number;
  isUSStock?: boolean;
}

/** Logs an event of a layout, with the amount, the balance and the currency added. */
export function logMoney(event: EventDetails | undefined, { amount, balance, isUSStock }: Money) {
  if (!event) return;
  const { event_properties: given = {} } = event;
  logEvent({
    ...event,
    event_properties: {
      ...given,
      ...(amount !== undefined && { amount: { type: given.amount?.type, value: amount } }),
      ...(balance !== undefined && {
        balance: { type: given.inrBalance?.type, value: Number(cutAmount(balance, 2)) },
      }),
      currency: { type: 'all', value: isUSStock ? '$' : '₹' },
    },
  });
}

/** The title of the button for a deposit, with the amount once there is one. */
export const depositTitle = (amount: unknown, currency: 'INR' | 'USD') =>
  compare(amount, 0) > 0
    ? `Deposit ${formatCurrency(amount, { stripTrailingZeros: true, currency })}`
    : 'Deposit';

interface Deposit {
  depositAmount?: number;
  isUSStock?: boolean;
  us_stock_balance?: number;
  inr_free_balance?: number;
  asset?: string;
}

/** Opens the next page with the amount of a deposit. */
export const handleOnDepositClick: Action<Deposit> = ({ page, params }) => {
  const { depositAmount: amount, isUSStock, us_stock_balance, inr_free_balance, asset } = params;
  if (!page || !amount) return;
  const balance = isUSStock ? us_stock_balance : inr_free_balance;
  logMoney(params.eventDetails, { amount, balance, isUSStock });
  navigate(page, { depositAmount: String(amount), asset });
};
