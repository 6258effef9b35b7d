import type { Area } from '../../server/area';
import { check } from './check';
import { digio } from './digio';
import { email } from './email';
import { leadToNextStep } from './missing';
import { termsSheet } from './pages';
import { status } from './status';

const common: Area = {
  operations: { handleCryptoKycNavigationV3: leadToNextStep },
  pages: { getTosBottomSheetLayout: termsSheet },
};

export const kyc: readonly Area[] = [common, check, digio, email, status];
