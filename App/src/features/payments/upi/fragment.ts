import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { useFollowedPayments } from './followPayment';
import { useKeptShareDeposits } from './keptShareDeposits';
import { navigateAndOpenUpiApp } from './layoutPayment';
import { routes } from './routes';
import { handleIEUPIPaymentIntent, initRazorPayment } from './shareDepositStart';
import { useKeptDeposits } from './upiDepositEnd';
import { handleUpiPayment, openPaymentApp } from './upiDepositStart';
import { handleAddUpiId, handleConsent } from './upiIds';
import { handleWalletBackAction } from './wayBack';

export const upi = fragment({
  routes,
  components: {
    ...later(
      () => import('./widgets'),
      ['upiBottomSheet', 'upiDepositLoader', 'upiIdVerificationForm', 'upiSelectionCard'],
    ),
  },
  actions: {
    handleAddUpiId,
    handleConsent,
    handleIEUPIPaymentIntent: { run: handleIEUPIPaymentIntent, logs: false },
    handleUpiPayment,
    handleWalletBackAction,
    initRazorPayment: { run: initRazorPayment, logs: false },
    navigateAndOpenUpiApp,
    openPaymentApp,
  },
  hooks: {
    // nothing to do here: which payment apps the phone has only matters when one is opened
    get_upi_supported_apps: () => undefined,
  },
  live: { useFollowedPayments, useKeptDeposits, useKeptShareDeposits },
});
