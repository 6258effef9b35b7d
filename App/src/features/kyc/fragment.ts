import { fragment } from '@/core/layout';
import { CompleteKyc } from './check/CompleteKyc';
import { check } from './check/fragment';
import { pmlaPop } from './check/publicOffice';
import { digio } from './digio/fragment';
import { email } from './email/fragment';
import { status } from './status/fragment';

const common = fragment({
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

export const kyc = [common, check, digio, email, status] as const;
