import type { Action } from '@/core/layout';
import { isUnderWay } from '@/core/navigation/flow';
import { goBack, navigate } from '@/core/navigation/navigation';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { leaveDeposit } from '@/features/payments/deposit/flow';

/** From the end of a deposit: back to the order that has needed the money, else to the wallet that has it now. */
export function leavePayment() {
  const isForOrder = isUnderWay('trade');
  leaveDeposit();
  if (!isForOrder) navigate('WALLET', { isUpi: true });
}

/** Leaves the wallet. Whoever was led there after a deposit did not come from the screen below. */
export const handleWalletBackAction: Action = () => {
  if (!store.getState().upi.isUpi) return goBack();
  put('upi', { isUpi: false });
  return navigate('HOME');
};
