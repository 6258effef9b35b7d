import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { onUSTransactionItemClick } from './showTransaction';

export const usMoney = fragment({
  components: {
    ...later(
      () => import('./widgets'),
      [
        'usBeneficiaryCopyHeader',
        'usConfirmBankDetails',
        'usStockBeneficiaryRow',
        'usStockFeedbackLoop',
        'usStockTransferDetailRow',
        'viewInstructionButton',
      ],
    ),
  },
  actions: {
    onUSTransactionItemClick: { run: onUSTransactionItemClick, logs: false },
  },
});
