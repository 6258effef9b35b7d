import { type Account, perAccount } from './accounts';
import { learn } from './checkEnds';
import { identityOf, type Progress } from './identity';
import { times } from './times';

export type Fields = Readonly<Record<string, unknown>>;

/** All answers, as a user who has finished gives them. */
export const complete: Fields = {
  gender: 'Female',
  maritalStatus: 'Single',
  address1: '12, Lake View',
  address2: 'Indiranagar',
  postalCode: '560038',
  country: 'India',
  state: 'Karnataka',
  city: 'Bengaluru',
  employmentStatus: 'EMPLOYED',
  employmentStatusFrontend: 'Private Sector',
  employmentCompany: 'Nilgiri Software',
  employmentType: 'INFORMATION',
  employmentTypeFrontend: 'Information Technology',
  employmentPosition: 'ENGINEER',
  employmentPositionFrontend: 'Engineer',
  investmentObjectives: 'LONG_TERM',
  investmentObjectivesFrontend: 'Long-term buy & hold Investing',
  investmentExperience: 'YRS_1_2',
  riskTolerance: 'MODERATE',
  annualIncome: 25_000,
  networthLiquid: 7500,
  networthTotal: 50_000,
  politicallyExposedNames: '',
  directorOf: '',
  isBroker: false,
  termsOfUse: true,
};

/** What the broker knows of a user. */
export const answersOf = perAccount((account): { known: Fields } => ({
  known: identityOf(account).usStocks === 'NOT_STARTED' ? {} : { ...complete, signedBy: account.fullName },
}));

/** For tests: a signature or an address with these words is refused. */
export const REFUSED = 'Fail Me';

/** Submits the answers. The broker decides after a moment. */
export function handIn(account: Account, more: Fields) {
  const answers = answersOf(account);
  answers.known = { ...answers.known, ...more };
  learn(account, { usStocks: 'PROCESSING' });
  const decision: Progress = Object.values(more).includes(REFUSED) ? 'FAIL' : 'PASS';
  setTimeout(() => learn(account, { usStocks: decision }), times.review).unref();
}
