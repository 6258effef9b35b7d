import { useEffect } from 'react';
import { LateFile } from '@/core/lateFile';
import { insist } from '@/core/react/poll';
import { followPayment } from './followPayment';
import { shareDeposits } from './keptPayments';

const file = new LateFile(() => import('./shareDepositEnd'));

/** Goes on to check payments for Indian shares after a new start. Only then is the code for it needed so early. */
export function useKeptShareDeposits() {
  useEffect(() => {
    const kept = Object.entries(shareDeposits.all());
    if (!kept.length) return undefined;
    return insist(async (signal) => {
      const { shareDeposit } = await file.fetch();
      if (signal.aborted) return;
      for (const [deposit_id, upi_app] of kept)
        followPayment(deposit_id, shareDeposit({ deposit_id, upi_app }));
    });
  }, []);
}
