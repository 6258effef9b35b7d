import type { Action } from '@/core/layout';
import { isUnderWay } from '@/core/navigation/flow';
import { goBack, navigate } from '@/core/navigation/navigation';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { leaveDeposit } from '@/features/payments/deposit/flow';

/** Leaves the page with the status of a deposit: back to the order that needed the money, or else to the wallet. */
export function leavePayment() {
  const isForOrder = isUnderWay('trade');
  leaveDeposit();
  if (!isForOrder) navigate('WALLET', { isUpi: true });
}

/**
 * Leaves the wallet: one step back, or home when a deposit has led here, because the user did not
 * come from the screen below.
 */
export const handleWalletBackAction: Action = () => {
  if (!store.getState().upi.isUpi) return goBack();
  put('upi', { isUpi: false });
  return navigate('HOME');
};
