import { fragment } from '@/core/layout';
import { triggerOnfido } from './captureDocument';
import { routes } from './routes';
import {
  digioStatusScreenBackAction,
  handleAfterDigioBack,
  handleKycNavigation,
  handleKycRoute,
} from './routing';
import { saveTosConsent } from './saveTerms';
import { startManualKyc } from './start';

export const check = fragment({
  routes,
  actions: {
    digioStatusScreenBackAction,
    handleAfterDigioBack,
    handleKycNavigation: { run: handleKycNavigation, logs: false },
    handleKycRoute,
    saveTosConsent,
    startManualKyc,
    triggerOnfido,
  },
});
