import { type Answer, type Area, signedIn } from '../../server/area';
import { aadhaar } from './aadhaar';
import { basicDetails } from './basicDetails';
import { check } from './check';
import { choice } from './choice';
import { declaration } from './declaration';
import { email } from './email';
import { guides } from './guides';
import { proveIdentity } from './identityFirst';
import { leadToNextStep } from './missing';
import { errorPage, termsSheet } from './pages';
import { shareAccount } from './shareAccount';
import { status } from './status';
import { steps } from './steps';

/** The user has accepted the terms. The sandbox does not keep that. */
const saveTerms: Answer = (_, caller) => {
  signedIn(caller);
  return { statusCode: 200 };
};

const common: Area = {
  operations: { handleCryptoKycNavigationV3: leadToNextStep, proveIdentity, saveTosConsent: saveTerms },
  pages: { GENERIC_ERROR_SCREEN: errorPage, getTosBottomSheetLayout: termsSheet },
};

export const kyc: readonly Area[] = [
  common,
  basicDetails,
  check,
  choice,
  declaration,
  aadhaar,
  email,
  guides,
  shareAccount,
  status,
  steps,
];
