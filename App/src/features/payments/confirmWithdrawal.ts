import type { ActionDescriptor } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { updateLocalState } from '@/sdui/kit/componentState';

/** Lets the user confirm the withdrawal that the server has accepted last. */
export function onConfirmWithdraw({ params }: ActionDescriptor = {}) {
  const { withdraw_uuid: withdrawal_uuid } = store.getState().withdraw;
  logEvent(params?.eventDetails);
  updateLocalState('isVisible', false);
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
