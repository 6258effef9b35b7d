import { useEffect } from 'react';
import { formatCurrency } from '@/core/money/format';
import { readPath } from '@/core/records';
import { GET_DEPOSIT_STATUS } from '@/data/catalogue/payments';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { followPayment, type PaymentOutside, useFollowedPayment } from './followPayment';
import { upiDeposits } from './keptPayments';

const FINAL = ['SUCCESS', 'FAILED', 'REJECTED'];

/** Describes a deposit by UPI to `followPayment`. */
function upiDeposit(depositId: string, amount: string): PaymentOutside<string> {
  const money = formatCurrency(amount, { stripTrailingZeros: true });
  return upiDeposits.untilKnown(depositId, {
    interval: 5000,
    async ask() {
      const depositStatus = String(
        readPath(await ask(GET_DEPOSIT_STATUS, { depositId }), 'data.Status') ?? '',
      );
      const { upi } = store.getState();
      // the user may have started another deposit meanwhile, and a late answer must not replace the final status
      if (upi.depositId === depositId && !FINAL.includes(upi.depositStatus)) put('upi', { depositStatus });
      if (depositStatus === 'SUCCESS') holdingsHaveChanged('CRYPTO');
      return FINAL.includes(depositStatus) ? depositStatus : undefined;
    },
    tell(status) {
      if (status === 'SUCCESS') tellEnd('positive', `${money} is in your wallet`);
      else if (status)
        tellEnd('error', `Your payment of ${money} has failed. Nothing has reached your wallet`);
      else
        tellEnd(
          'pending',
          `We cannot confirm yet whether you have paid ${money}. Please check ${placesToLook.transactions.words} before you pay again`,
        );
    },
  });
}

/** Starts to check a deposit that the user makes in a payment app. */
export function followUpiDeposit(depositId: string, amount: string) {
  upiDeposits.keep(depositId, amount);
  followPayment(depositId, upiDeposit(depositId, amount));
}

/** Goes on with these checks after a new start. */
export function useKeptDeposits() {
  useEffect(() => {
    for (const [id, amount] of Object.entries(upiDeposits.all())) followPayment(id, upiDeposit(id, amount));
  }, []);
}

/** The final status of the latest payment, for a page that shows it. */
export function useUpiEnd(isAbout = true): string | undefined {
  const { depositId, amount } = useStore(({ upi, localState }) => ({
    depositId: upi.depositId,
    amount: localState.depositInputVal,
  }));
  return useFollowedPayment(isAbout ? depositId : undefined, upiDeposit(depositId, amount));
}
