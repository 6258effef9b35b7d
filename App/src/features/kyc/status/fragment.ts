import { fragment } from '@/core/layout';
import { useFundAccountCard } from './accountCard';
import { useDepositAccountSteps, useFundAccountSteps } from './accountSteps';

export const status = fragment({
  hooks: {
    fd_kyc_verification_page_main: useDepositAccountSteps,
    mf_kyc_verification_card: useFundAccountCard,
    mf_kyc_verification_page_main: useFundAccountSteps,
  },
});
