import { fragment } from '@/core/layout';
import { isSame } from '@/core/records';
import { aadhaar } from './aadhaar/fragment';
import { check } from './check/fragment';
import { email } from './email/fragment';
import { status } from './status/fragment';

const common = fragment({
  pages: {
    IDENTITY_ADDITIONAL_DETAILS: { tenant: ({ userStep }) => (isSame(userStep, 2) ? '' : 'CRYPTO') },
    PMLA_ADDITIONAL_DETAILS: { tenant: 'CRYPTO' },
  },
});

export const kyc = [common, aadhaar, check, email, status] as const;
