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
import { TermsSheet } from './TermsSheet';
import { useTosCheckBox, useTosSubmitButton } from './termsHooks';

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
  hooks: {
    tosCheckBox: useTosCheckBox,
    tosSubmitButton: useTosSubmitButton,
  },
  sheets: {
    tosBottomSheet: () => TermsSheet,
  },
});
