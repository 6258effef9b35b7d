import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { checkWithdrawal } from '@/features/shared/stepUp/checkWithdrawal';
import { newForm } from './withdrawal';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** Rupees that are on their way to the user's bank. */
    withdrawn: { amount: number };
  }
}

const final = {
  title: 'Successful',
  showSuccessBottomSheet: true,
  message: 'We will credit the withdrawn amount to your registered bank account in some time',
  intentIsPositive: true,
  actionText: 'Check Status',
  redirectRoute: 'WALLET',
  currency: 'inr',
} as const;

/** Lets the user confirm the withdrawal that the server has accepted last. */
export async function onConfirmWithdraw() {
  const { withdraw_uuid: withdrawal_uuid, amount } = store.getState().withdraw;
  await checkWithdrawal(
    'WITHDRAWAL',
    { withdrawal_uuid },
    {
      params: final,
      place: placesToLook.transactions,
      onEnd: () => {
        put('withdraw', { withdraw_uuid: '', amount: 0 });
        setEntries(newForm);
      },
      // the ticket proves the success: a link could carry the same parameters, but no ticket
      callbackAction: () => navigate('WITHDRAW', { ...final, ...ticket('withdrawn', { amount }) }),
    },
  );
}
