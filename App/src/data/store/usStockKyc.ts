/** What the broker of US stocks asks. The user has answered most of it by the label of an option. */
type Answer =
  | 'address1'
  | 'address2'
  | 'annualIncome'
  | 'city'
  | 'director'
  | 'directorOf'
  | 'employmentCompany'
  | 'employmentPosition'
  | 'employmentStatus'
  | 'employmentType'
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
  | 'state';

/** An answer that was not given is missing or empty. */
export interface UsStockAnswers extends Partial<Record<Answer, string>> {
  /** The user agrees to all terms together. */
  termsOfUse?: boolean;
}

export interface UsStockKyc extends UsStockAnswers {
  kycStatus: 'NOT_STARTED' | 'PROCESSING' | 'PASS' | 'FAIL';
  isUsStockKYCDone: boolean;
  /** The user may change the answers. */
  isEditable: boolean;
  country: string;
  /** The full name with which the user has signed. */
  signedBy?: string;
  tradingAccountNo?: string;
  customerInfo?: string;
  /** Why the broker has refused. */
  errorMessage?: string;
}

export const usStockKyc = {
  kycData: {
    kycStatus: 'NOT_STARTED',
    isUsStockKYCDone: false,
    isEditable: false,
    country: 'India',
  } as UsStockKyc,
};
