/*
 * Shows one refund with a fixed amount and bank, its state read from stored data, and a button
 * that opens details from values written out here.
 */
import { button, note } from '@/core/nodes';
import { row, section, stored, tile } from '../../parts';

export const refund = section(
  'Refund',
  tile(
    row(
      note('₹1,250 to HDFC Bank'),
      stored('localState.refundOrderData.tableData.1.value', { color: 'pending' }),
    ),
    button(
      'Where is it?',
      {
        name: 'onRefundShow',
        params: { data: { current_status: 'REFUND_RAISED', amount: '1,250', bank_account_no: '··4821' } },
      },
      { variant: 'secondary', size: 'medium' },
    ),
  ),
);
