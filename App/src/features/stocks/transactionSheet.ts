import type { ActionDescriptor } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { setUSTransactionStatusData, setUSWalletStatusBottom } from '@/data/store/localState';
import { store } from '@/data/store/store';

export function onUSTransactionItemClick({ params }: ActionDescriptor) {
  if (!params?.data) return;
  store.dispatch(setUSTransactionStatusData(params.data as AnyRecord));
  store.dispatch(setUSWalletStatusBottom(true));
}
