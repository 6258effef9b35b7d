import type { ActionDescriptor } from '@/core/layout';
import { setTransactionBottom, setTransactionData } from '@/data/store/localState';
import { store } from '@/data/store/store';

export function showTransactionBottomSheet({ params }: ActionDescriptor) {
  store.dispatch(setTransactionData(params as never));
  store.dispatch(setTransactionBottom(true));
}
