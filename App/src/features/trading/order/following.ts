import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, isRecord } from '@/core/records';

/** What the backend says about an order: first when it is placed, then each time the app asks for its result. */
export interface OrderRecord extends AnyRecord {
  order_id?: string;
  position_id?: string;
  /** In milliseconds. They only move the progress bar: the app asks in its own rhythm. */
  polling_frequency?: number | string;
  polling_timeout?: number | string;
  status?: string;
  order_status?: string;
  tradeType?: string;
}

/** The backend's answer when the order was placed. It may be empty. */
export const orderIn = (params: AnyRecord): OrderRecord => (isRecord(params.apiData) ? params.apiData : {});

/** An order that is being followed. */
export interface Followed {
  /** In percent, for the bar; it may pass 100. */
  progress: number;
  checks: number;
  isOver: boolean;
}
export const begun: Followed = { progress: 20, checks: 0, isOver: false };

/** How long the user waits for the end of an order, in milliseconds, from the start of the clock's second. */
const LONGEST = 3000;
export const deadlineFrom = (now: number) => now - (now % 1000) + LONGEST;

/** The state after one more request for the result. */
export function afterCheck(
  { progress, checks }: Followed,
  { polling_frequency, polling_timeout }: OrderRecord,
  status: unknown,
  isLate: boolean,
): Followed {
  const timeout = parseAmount(polling_timeout) || LONGEST;
  const frequency = parseAmount(polling_frequency) || 400;
  const whole = timeout > 1000 ? timeout : LONGEST;
  const part = frequency < timeout ? frequency : 400;
  const step = 100 * (part / whole);
  const isFinal = status === 'SUCCESS' || status === 'FAILED';
  return {
    progress: isFinal ? 100 : progress < 100 ? progress + step : progress,
    checks: checks + 1,
    isOver: isFinal || isLate || checks >= Math.floor(part / step),
  };
}
