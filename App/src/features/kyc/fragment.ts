import { fragment } from '@/core/layout';
import { check } from './check/fragment';
import { digio } from './digio/fragment';
import { email } from './email/fragment';
import { status } from './status/fragment';

const common = fragment({
  pages: {
    IDENTITY_ADDITIONAL_DETAILS: { tenant: ({ userStep }) => (userStep === 2 ? '' : 'CRYPTO') },
    PMLA_ADDITIONAL_DETAILS: { tenant: 'CRYPTO' },
  },
});

export const kyc = [common, check, digio, email, status] as const;
