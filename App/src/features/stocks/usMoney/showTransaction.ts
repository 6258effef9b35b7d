import type { Action } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { put } from '@/data/store/put';

export const onUSTransactionItemClick: Action<{ data?: AnyRecord }> = ({ params }) => {
  if (!params.data) return;
  put('localState', { usTransactionData: params.data, usTransactionStatusBottomSheet: true });
};
