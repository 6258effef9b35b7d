import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { orderStatuses, orderTypes } from '@/design-system/theme/statuses';
import type { ShownOrder } from './shownOrder';

/** An order of a stock or fund, as the backend tells it. */
export interface OrderEntry {
  orderId?: string;
  logoURL?: string;
  cardTitle?: string;
  /** "05 Jan 2024, 03:45 pm" */
  timestamp?: string;
  /** Its state, then its type or what is done. */
  chips?: readonly { label?: string }[];
  orderDetails?: readonly Detail[];
}
interface Detail {
  label?: string;
  value?: unknown;
  isCurrencyText?: boolean;
}

export const idOfEntry = (entry: OrderEntry) => entry.orderId ?? JSON.stringify(entry);

const TIME = /^(\d\d \w{3} )\d\d(\d\d)(, \d\d:\d\d [ap]m)$/i;

/** The time in fewer letters; what does not read as one stays as it is. */
function shortTime(timestamp = '', hasClock = true): string {
  const [, day = '', year = '', clock = ''] = TIME.exec(timestamp) ?? [];
  return day ? day + year + (hasClock ? clock.toUpperCase() : '') : timestamp;
}

const detailsOf = ({ orderDetails }: OrderEntry): readonly Detail[] =>
  Array.isArray(orderDetails) ? orderDetails : [];

const linesOf = (entry: OrderEntry, currency: string) =>
  detailsOf(entry).map(({ label = '', value, isCurrencyText }) => ({
    label,
    value: value === undefined ? '--' : (isCurrencyText ? currency : '') + textOf(value),
  }));

/** The label of a state by its name, as "PARTIALLY EXECUTED". */
const statusNamed = (name = '') => own(orderStatuses, textOf(name).toUpperCase().replaceAll(' ', '_'));

const stockTypes = {
  'MARKET BUY': orderTypes.MARKET_BUY,
  'MARKET SELL': orderTypes.MARKET_SELL,
  'LIMIT BUY': orderTypes.LIMIT_BUY,
  'LIMIT SELL': orderTypes.LIMIT_SELL,
};

export const showStockOrder = (entry: OrderEntry): ShownOrder => ({
  name: entry.cardTitle,
  icon: entry.logoURL,
  time: shortTime(entry.timestamp),
  status: statusNamed(entry.chips?.[0]?.label),
  type: own(stockTypes, entry.chips?.[1]?.label),
  facts: linesOf(entry, '$'),
});

/** Funds say some states in words of their own. */
const fundStatus = (label = '') =>
  statusNamed(label) ?? (label === 'Successful' ? orderStatuses.SUCCESS : label);

const isAmount = ({ label = '' }: Detail) => textOf(label).toLowerCase() === 'amount';

/** What a card shows of an order for a fund, and its amount in rupees. */
export function showFundOrder(entry: OrderEntry): ShownOrder & { amount: string } {
  const amount = detailsOf(entry).find(isAmount)?.value;
  return {
    name: entry.cardTitle,
    icon: entry.logoURL,
    time: shortTime(entry.timestamp, false),
    status: fundStatus(entry.chips?.[0]?.label),
    operation: entry.chips?.[1]?.label,
    facts: linesOf(entry, '₹'),
    amount: formatCurrency(roundAmount(amount, 2)) || '--',
  };
}
