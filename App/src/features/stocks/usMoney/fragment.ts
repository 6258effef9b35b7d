import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';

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
});
