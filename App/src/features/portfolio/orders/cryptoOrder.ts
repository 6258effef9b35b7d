import { ordinal } from '@/core/dates';
import { textOf } from '@/core/expressions/values';
import { indianTime } from '@/core/indianTime';
import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, own, readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { DELETE_OPEN_ORDER, DOWNLOAD_INVOICE, MODIFY_SIP_ORDER } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import type { Fact } from '@/design-system/basics/Facts';
import { openFile } from '@/sdui/actions/downloads';
import type { OrderAction } from './OrderActionSheet';
import type { ShownOrder } from './shownOrder';

/** An order for coins, as the backend sends it. */
export interface CryptoOrder {
  /** For a monthly purchase, the id of the plan. */
  id?: string;
  assetSymbol?: string;
  assetName?: string;
  assetIcon?: string;
  created_at?: unknown;
  timeStamp?: unknown;
  orderStatus?: string;
  /** "Limit", "Sip" for a monthly purchase, or another type. */
  orderType?: string;
  /** What is bought or sold: "Buy for ₹500". */
  orderOperation?: string;
  children?: readonly Detail[];
  disclaimer?: string;
  invoice_id?: number;
  isRealtimeTransaction?: boolean;
}
export interface Detail {
  label?: string;
  value?: { type?: string; amount?: unknown; currency?: string; data?: unknown };
}

function detailText({ label, value = {} }: Detail): string {
  const { amount, currency, data } = value;
  if (label === 'Frequency') {
    const day = parseAmount(readPath(data, 'interval_unit'));
    return day ? `${ordinal(day)} of every month` : '--';
  }
  if (label === 'Next Instalment') return indianTime(data, 'DD MMM YY') || '--';
  if (amount === undefined) return '--';
  // the amount as a text, because the backend has already rounded and grouped it
  const text = textOf(amount);
  if (value.type === 'value' || !currency) return text;
  return currency === 'inr' ? `₹${text}` : `${text} ${currency}`;
}
export const orderFacts = (details: readonly Detail[] | undefined): readonly Fact[] =>
  Array.isArray(details)
    ? details.map((detail: Detail) => ({ label: detail.label ?? '', value: detailText(detail) }))
    : [];

export const showCryptoOrder = (order: CryptoOrder): ShownOrder => ({
  name: order.assetName,
  icon: order.assetIcon,
  time: indianTime(order.created_at),
  status: order.orderStatus,
  type: order.orderType === 'Sip' ? 'SIP' : order.orderType,
  operation: order.orderOperation,
  facts: orderFacts(order.children),
  disclaimer: order.disclaimer,
});

/** The properties of an order in analytics events. */
export const propertiesOf = ({ orderStatus, orderType, assetSymbol }: CryptoOrder): AnyRecord => ({
  assetClass: 'Crypto',
  status: orderStatus,
  type: orderType,
  assetSymbol,
  currency: '₹',
});

const SIP_DONE = {
  ACTIVE: 'SIP has been resumed successfully',
  PAUSED: 'SIP has been paused successfully',
  CANCELLED: 'SIP has been cancelled successfully',
};
const changeSip = (id: string, status: keyof typeof SIP_DONE) => async () => {
  const answer = await send(MODIFY_SIP_ORDER, { user_sip_uuid: id, status }, { tellsSuccess: true });
  return own(SIP_DONE, readPath(answer, 'data.status')) ?? 'Your SIP has been changed';
};

const question = (what: string) => `Are you sure you want to ${what}?`;

function sipActions(id: string, isPaused: boolean): readonly OrderAction[] {
  const declined = isPaused ? 'Resume Confirmation No Clicked' : 'Pause Confirmation No Clicked';
  return [
    {
      label: 'Cancel',
      icon: 'circled_close_green',
      question: question('Cancel'),
      confirm: 'Yes, Cancel',
      events: {
        picked: 'Cancel SIP Clicked',
        declined,
        confirmed: isPaused ? 'Confirm Cancel SIP Clicked' : 'Cancel Confirmation Yes Clicked',
      },
      run: changeSip(id, 'CANCELLED'),
    },
    isPaused
      ? {
          label: 'Activate SIP',
          icon: 'neon_green_triangle',
          question: question('Activate SIP'),
          confirm: 'Yes, Activate',
          events: {
            picked: 'Activate SIP Clicked',
            declined,
            confirmed: 'Resume Confirmation Yes Clicked',
          },
          run: changeSip(id, 'ACTIVE'),
        }
      : {
          label: 'Pause SIP',
          icon: 'pause_green',
          question: question('Pause SIP'),
          confirm: 'Yes, Pause',
          events: { picked: 'Pause SIP Clicked', declined, confirmed: 'Pause Confirmation Yes Clicked' },
          run: changeSip(id, 'PAUSED'),
        },
  ];
}

const deletion = (id: string): OrderAction => ({
  label: 'Delete Order',
  icon: 'circled_close_green',
  question: question('Delete'),
  confirm: 'Yes, Delete',
  events: {
    picked: 'Order Card BottomSheet Delete Clicked',
    declined: 'Delete Confirmation No Clicked',
    confirmed: 'Confirm Delete Order Clicked',
  },
  run: async () => {
    await send(DELETE_OPEN_ORDER, { order_id: id, action: 'DELETE' }, { tellsSuccess: true });
    return 'Order Deleted Successfully';
  },
});

/** The actions for an open order: it can be deleted, or if it is a monthly purchase, paused, resumed or cancelled. */
export function openOrderActions({ id = '', orderType, orderStatus }: CryptoOrder): readonly OrderAction[] {
  if (orderType === 'Limit') return [deletion(id)];
  const canChange = orderType === 'Sip' && (orderStatus === 'Active' || orderStatus === 'Paused');
  return canChange ? sipActions(id, orderStatus === 'Paused') : [];
}

const NO_INVOICE = 'The invoice could not be loaded. Please try again';
async function openInvoice(downloadInvoiceId: number) {
  const answer = await ask(DOWNLOAD_INVOICE, { downloadInvoiceId }).catch((error: unknown) => {
    throw isOver(error) ? error : new Refused(NO_INVOICE, {}, error);
  });
  const link = readPath(answer, 'link');
  if (typeof link !== 'string') throw new Refused(NO_INVOICE);
  await openFile(link, 'invoice_', 'pdf');
  return undefined;
}

/** The actions for a finished order: its invoice can be downloaded, if there is one. */
export const closedOrderActions = ({ invoice_id }: CryptoOrder): readonly OrderAction[] =>
  invoice_id
    ? [
        {
          label: 'Download Invoice',
          icon: 'download_green',
          question: question('Download'),
          confirm: 'Yes, Download',
          events: { picked: 'Download Invoice Clicked', confirmed: 'Confirm Download Invoice Clicked' },
          run: () => openInvoice(invoice_id),
        },
      ]
    : [];
