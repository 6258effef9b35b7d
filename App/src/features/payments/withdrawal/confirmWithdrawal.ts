import { setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';

/** Lets the user confirm the withdrawal that the server has accepted last. */
export function onConfirmWithdraw() {
  const { withdraw_uuid: withdrawal_uuid } = store.getState().withdraw;
  setEntries({ isVisible: false });
  return initSecureAction(
    'WITHDRAWAL',
    { withdrawal_uuid },
    {
      route: 'WITHDRAW',
      params: {
        title: 'Successful',
        showSuccessBottomSheet: true,
        message: 'We will credit the withdrawn amount to your registered bank account in some time',
        intentIsPositive: true,
        actionText: 'Check Status',
        redirectRoute: 'WALLET',
        currency: 'inr',
      },
    },
  );
}
