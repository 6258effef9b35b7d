import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { orderStatuses, orderTypes } from '@/design-system/theme/statuses';
import type { ShownOrder } from './shownOrder';

/** An order for a US stock or a fund, as the backend sends it. */
export interface OrderEntry {
  orderId?: string;
  logoURL?: string;
  cardTitle?: string;
  /** "05 Jan 2024, 03:45 pm" */
  timestamp?: string;
  /** First the status of the order, then its type or operation, then what else the card shows of it. */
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

/** Shortens the time, such as "05 Jan 24, 03:45 PM". A text in another format stays as it is. */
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

/** The label for a status that the backend names in capitals, such as "PARTIALLY EXECUTED". */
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
  operation: entry.chips?.[2]?.label,
  facts: linesOf(entry, '$'),
});

/** The label for the status of a fund order. Some of these have other names than for stocks. */
const fundStatus = (label = '') =>
  statusNamed(label) ?? (label === 'Successful' ? orderStatuses.SUCCESS : label);

const isAmount = ({ label = '' }: Detail) => textOf(label).toLowerCase() === 'amount';

/** Prepares an order for a fund for its card, with its amount in rupees. */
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
