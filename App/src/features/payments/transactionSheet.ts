import type { Action } from '@/core/layout';
import { put } from '@/data/store/put';

export const showTransactionBottomSheet: Action = ({ params }) => {
  put('localState', { transactionData: params as never, transactionBottomSheet: true });
};
