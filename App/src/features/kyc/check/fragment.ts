import { fragment } from '@/core/layout';
import { CompleteKyc } from './CompleteKyc';
import { triggerOnfido } from './captureDocument';
import { pmlaPop } from './publicOffice';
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
    pmlaPop: { run: pmlaPop, logs: false },
    saveTosConsent,
    startManualKyc,
    triggerOnfido,
  },
  hooks: {
    tosCheckBox: useTosCheckBox,
    tosSubmitButton: useTosSubmitButton,
  },
  sheets: {
    completeKyc: () => CompleteKyc,
    tosBottomSheet: () => TermsSheet,
  },
});
