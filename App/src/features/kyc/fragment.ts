import { fragment } from '@/core/layout';
import { CompleteKyc } from './CompleteKyc';
import { pmlaPop } from './publicOffice';

export const kyc = fragment({
  actions: {
    pmlaPop,
  },
  sheets: {
    completeKyc: () => CompleteKyc,
  },
  pages: {
    IDENTITY_ADDITIONAL_DETAILS: { tenant: ({ userStep }) => (userStep === 2 ? '' : 'CRYPTO') },
    PMLA_ADDITIONAL_DETAILS: { tenant: 'CRYPTO' },
  },
});
