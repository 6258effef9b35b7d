import type { Action } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { put } from '@/data/store/put';

export const showTransactionBottomSheet: Action<AnyRecord> = ({ params }) => {
  put('localState', { transactionData: params as never, transactionBottomSheet: true });
};
