type Texts =
  | 'address1'
  | 'address2'
  | 'annualIncome'
  | 'city'
  | 'country'
  | 'customerInfo'
  | 'director'
  | 'directorOf'
  | 'employmentCompany'
  | 'employmentPosition'
  | 'employmentStatus'
  | 'employmentType'
  | 'errorMessage'
  | 'firm'
  | 'gender'
  | 'investmentExperience'
  | 'investmentObjectives'
  | 'maritalStatus'
  | 'networthLiquid'
  | 'networthTotal'
  | 'politicalExposed'
  | 'politicallyExposedNames'
  | 'postalCode'
  | 'riskTolerance'
  | 'signedBy'
  | 'state'
  | 'tradingAccountNo';
type Flags =
  | 'buttonLoading'
  | 'customerAgreement'
  | 'dataSharing'
  | 'isBroker'
  | 'isFinancialDetailEdited'
  | 'isLegalDetailEdited'
  | 'isPersonalDetailEdited'
  | 'loading'
  | 'marketDataAgreement'
  | 'privacyPolicy'
  | 'rule14b'
  | 'termsOfUse'
  | 'vuvedivTermsOfUse';

/** What the user has answered, mostly as the label of the chosen option, and how far the check of it is. */
export interface UsStockKyc extends Partial<Record<Texts, string>>, Partial<Record<Flags, boolean>> {
  kycStatus: 'NOT_STARTED' | 'PROCESSING' | 'PASS' | 'FAIL';
  isUsStockKYCDone: boolean;
  isEditable: boolean;
  stateItem?: unknown;
  /** Messages by field. */
  formError?: Readonly<Record<string, string>>;
  USKycProgressStatus?: unknown;
}

export const usStockKyc = {
  kycData: {
    kycStatus: 'NOT_STARTED',
    isUsStockKYCDone: false,
    isEditable: false,
    loading: true,
    isPersonalDetailEdited: false,
    isFinancialDetailEdited: false,
    isLegalDetailEdited: false,
    country: 'India',
    customerInfo: '',
  } as UsStockKyc,
};

/** Forgets the answers. The status stays: it decides whether the user may trade. */
export const withoutAnswers = ({ kycStatus, isUsStockKYCDone, isEditable }: UsStockKyc): UsStockKyc => ({
  ...usStockKyc.kycData,
  kycStatus,
  isUsStockKYCDone,
  isEditable,
});
