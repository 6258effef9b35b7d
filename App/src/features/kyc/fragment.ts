import { fragment } from '@/core/layout';
import { CompleteKyc } from './CompleteKyc';
import { pmlaPop } from './publicOffice';

export const kyc = fragment({
  actions: {
    pmlaPop: { run: pmlaPop, logs: false },
  },
  sheets: {
    completeKyc: () => CompleteKyc,
  },
  pages: {
    IDENTITY_ADDITIONAL_DETAILS: { tenant: ({ userStep }) => (userStep === 2 ? '' : 'CRYPTO') },
    PMLA_ADDITIONAL_DETAILS: { tenant: 'CRYPTO' },
  },
});
