import { add } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { type Account, BEGINNER, INVESTOR, perAccount, RETURNING } from './accounts';
import { CONTRACT_COST } from './ledger';
import { DAY, opened } from './market';
import { chance } from './random';
import type { Currency } from './wallet';

/** A payment from the user's bank, or to it. */
export interface Payment {
  readonly id: string;
  /** Deposits go into the wallet, and withdrawals come from it. For everything else the bank pays directly. */
  readonly purpose: 'DEPOSIT' | 'WITHDRAWAL' | 'FUND' | 'FIXED_DEPOSIT' | 'MANDATE';
  readonly way: 'UPI' | 'BANK' | 'PAGE';
  readonly currency: Currency;
  readonly amount: number;
  /** Who gets the money, such as a fund, if it does not go to the wallet. */
  readonly receiver?: string;
  readonly at: number;
  state: 'INITIATED' | 'PENDING' | 'PAID' | 'FAILED' | 'REFUNDED';
  /** When the bank will be done; nothing while it waits for the user, or for ever. */
  dueAt?: number | undefined;
  endedAt?: number;
}
type Row = readonly [days: number, purpose: 'DEPOSIT' | 'WITHDRAWAL', way: Payment['way'], amount: number];
type Rows = Partial<Record<Payment['state'], readonly Row[]>>;

// Payments from before the sandbox started. What came in, less what went out and what coins, stocks and shares have
// cost, is what the wallets hold.

// biome-ignore format: a table reads best in rows
const ASHA: Rows = {
  PAID: [
    [740, 'DEPOSIT', 'UPI', 100],
    [738, 'DEPOSIT', 'UPI', 5000],
    [732, 'DEPOSIT', 'BANK', 25_000],
    [701, 'WITHDRAWAL', 'BANK', 2500],
    [198, 'DEPOSIT', 'UPI', 40_000],
    [194, 'DEPOSIT', 'UPI', 7500],
    [190, 'DEPOSIT', 'UPI', 20_000],
    [90, 'WITHDRAWAL', 'BANK', 10_000],
    [63, 'DEPOSIT', 'UPI', 1500],
    [54, 'WITHDRAWAL', 'BANK', 5000],
    [43, 'DEPOSIT', 'BANK', 75_000],
    [36, 'DEPOSIT', 'UPI', 3000],
    [31, 'WITHDRAWAL', 'BANK', 12_500.5],
    [24, 'DEPOSIT', 'UPI', 9999],
    [17, 'DEPOSIT', 'UPI', 25_000],
    [12, 'DEPOSIT', 'BANK', 120_000],
    [4, 'WITHDRAWAL', 'BANK', 5798.27],
    [2, 'DEPOSIT', 'UPI', 5000],
  ],
  FAILED: [
    [733, 'DEPOSIT', 'UPI', 25_000],
    [63.01, 'DEPOSIT', 'UPI', 1500],
    [55, 'WITHDRAWAL', 'BANK', 5000],
    [6, 'DEPOSIT', 'UPI', 500],
    [2.01, 'DEPOSIT', 'UPI', 5000],
  ],
  REFUNDED: [
    [77, 'DEPOSIT', 'BANK', 50_000],
    [1, 'DEPOSIT', 'UPI', 2000],
  ],
};

// biome-ignore format: a table reads best in rows
const MEERA: Rows = {
  PAID: [
    [660, 'DEPOSIT', 'BANK', 60_000],
    [545, 'DEPOSIT', 'BANK', 90_000],
    [425, 'DEPOSIT', 'UPI', 70_000],
    [305, 'DEPOSIT', 'BANK', 70_000],
    [125, 'DEPOSIT', 'UPI', 20_000],
    [62, 'DEPOSIT', 'BANK', 55_000],
    [25, 'DEPOSIT', 'BANK', 100_000],
    [10, 'WITHDRAWAL', 'BANK', 16_060.6],
    [3, 'DEPOSIT', 'UPI', CONTRACT_COST],
  ],
};
// biome-ignore format: a table reads best in rows
const MEERAS_DOLLARS: Rows = {
  PAID: [
    [610, 'DEPOSIT', 'BANK', 600],
    [485, 'DEPOSIT', 'BANK', 2500],
    [355, 'DEPOSIT', 'BANK', 900],
    [50, 'DEPOSIT', 'BANK', 500],
    [20, 'WITHDRAWAL', 'BANK', 100.87],
  ],
};

const KABIR: Rows = { PAID: [[3, 'DEPOSIT', 'BANK', 100_000]] };

const read = (rows: Rows, currency: Currency): Payment[] =>
  (Object.entries(rows) as [Payment['state'], readonly Row[]][]).flatMap(([state, list]) =>
    list.map(([days, purpose, way, amount]) => {
      // spreads the payments over the day
      const at = opened - (days + 0.4 * chance(`payment ${Math.floor(days)}`)) * DAY;
      const id = `${currency}-${days}`;
      return { id, purpose, way, currency, amount, at, state, endedAt: at + 60_000 };
    }),
  );

const known: Readonly<Record<string, readonly Payment[]>> = {
  [RETURNING.phone]: read(ASHA, 'inr'),
  [BEGINNER.phone]: read(KABIR, 'inr'),
  [INVESTOR.phone]: [...read(MEERA, 'inr'), ...read(MEERAS_DOLLARS, 'usd')],
};

/** What each user has paid in, paid out and paid for, the newest first. */
export const paymentsOf = perAccount<Payment[]>(({ phone }) =>
  [...(own(known, phone) ?? [])].sort((a, b) => b.at - a.at),
);

export const paymentOf = (account: Account, id: unknown): Payment | undefined =>
  paymentsOf(account).find((each) => each.id === id);

/** As users read it: "₹1,234.50". */
export const money = ({ amount, currency }: Pick<Payment, 'amount' | 'currency'>): string =>
  formatCurrency(amount, { currency: currency.toUpperCase() });

/** All that a user has ever paid in, or out. */
export const totalOf = (account: Account, purpose: Payment['purpose'], currency: Currency): number =>
  Number(
    add(
      ...paymentsOf(account)
        .filter((each) => each.state === 'PAID' && each.purpose === purpose && each.currency === currency)
        .map(({ amount }) => amount),
    ),
  );
