import { APP_NAME } from '@/core/config/appName';
import type { Action } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { put } from '@/data/store/put';
import type { VerticalStep } from '@/design-system/cards/VerticalSteps';
import type { TextColour } from '@/design-system/theme/vocabulary';

/** A refund as the server sends it. */
interface Refund {
  current_status?: string;
  amount?: string | number;
  bank_account_no?: string;
  raised_refund_date?: string;
  refund_successful_date?: string;
  not_initiated_message?: string;
  not_received_refund?: string;
  bank_reference_number?: string;
}

interface Stage {
  label: string;
  color: TextColour;
  /** The current step. Without it no steps are shown, because the refund has not started. */
  currentIndex?: number;
  message?: keyof Refund;
}
const stages: Readonly<Record<string, Stage>> = {
  REFUND_NOT_RAISED: { label: 'Initiated', color: 'action', message: 'not_initiated_message' },
  REFUND_RAISED: { label: 'Pending', color: 'pending', currentIndex: 0 },
  // the usual green is hard to read on white
  REFUND_SUCCESS: { label: 'Completed', color: 'green11', currentIndex: 1, message: 'not_received_refund' },
};

/** What the sheet about a refund shows. */
export interface ShownRefund {
  status?: string;
  bank_account_no?: string;
  tableData: readonly { label: string; value: string; color: TextColour }[];
  steps: readonly VerticalStep[];
  currentIndex?: number;
  refundMessage: string;
  /** The number by which the user's bank can find the payment. */
  rrn: string;
}

export function parseRefundData(refund: Refund): ShownRefund {
  const { current_status: status, amount, bank_account_no } = refund;
  const stage = own(stages, status);
  const row = (label: string, value = '', color: TextColour = 'white') => ({ label, value, color });
  const steps = [
    { title: `${APP_NAME} has initiated your refund`, subTitle: refund.raised_refund_date },
    { title: 'Refund credited to your account', subTitle: refund.refund_successful_date },
  ];
  return {
    status,
    bank_account_no,
    tableData: stage
      ? [
          row('Amount', formatCurrency(amount, { stripTrailingZeros: true })),
          row('Status', stage.label, stage.color),
          row('Bank Account', bank_account_no),
        ].filter(({ value }) => value)
      : [],
    steps: stage?.currentIndex === undefined ? [] : steps,
    currentIndex: stage?.currentIndex,
    refundMessage: String((stage?.message && refund[stage.message]) ?? ''),
    rrn: (status === 'REFUND_SUCCESS' && refund.bank_reference_number) || '',
  };
}

export const onRefundShow: Action<{ data?: Refund }> = ({ params }) => {
  put('localState', { refundBottomSheet: true, refundOrderData: { ...parseRefundData(params.data ?? {}) } });
};
