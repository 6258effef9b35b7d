import { DAY } from './market';

export interface Deposit {
  id: string;
  bank: string;
  /** In percent a year. */
  rate: number;
  days: number;
}

/** The deposits that users have booked before the sandbox started. */
export const deposits: readonly Deposit[] = [
  { id: 'FD1', bank: 'Sahyadri Small Finance Bank', rate: 8.1, days: 365 },
  { id: 'FD2', bank: 'Sahyadri Small Finance Bank', rate: 8.25, days: 730 },
  { id: 'FD3', bank: 'Godavari Finance', rate: 7.75, days: 365 },
];
export const depositById = new Map(deposits.map((each) => [each.id, each]));

const QUARTERS = 4;

/** What a deposit has grown to after so long, its interest added every quarter, to the paisa. */
export function grownTo({ rate, days }: Deposit, paidIn: number, bookedAt: number, moment = Date.now()) {
  const passed = Math.min(days, Math.max(0, Math.floor((moment - bookedAt) / DAY)));
  return Number((paidIn * (1 + rate / 100 / QUARTERS) ** ((QUARTERS * passed) / 365)).toFixed(2));
}
