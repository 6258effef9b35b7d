import { expect, test } from 'vitest';
import type { UsStockAnswers } from '@/data/store/usStockKyc';
import { askBroker, loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { financial } from './financial';
import { legal } from './legal';
import { citiesOf, personal, stateNames } from './personal';
import type { Step } from './step';

const answers: UsStockAnswers = {
  gender: 'Male',
  maritalStatus: 'Other',
  address1: '7, Marina Road',
  address2: 'Mylapore',
  postalCode: '600004',
  state: 'Tamil Nadu',
  city: 'Chennai',
  employmentStatus: 'Self Employed',
  employmentCompany: 'Rao & Sons',
  employmentType: 'Retail Trade',
  employmentPosition: 'Business Owner',
  investmentObjectives: 'New to investing',
  investmentExperience: '1-5 years',
  riskTolerance: 'Medium',
  annualIncome: '1-10 Lakhs',
  networthLiquid: '< 1 Lakh',
  networthTotal: '> 1 Crore',
  politicalExposed: 'Yes',
  politicallyExposedNames: 'My aunt',
  director: 'No',
  directorOf: '',
  firm: 'No',
  termsOfUse: true,
};
const steps = [personal, financial, legal];

const flawsOf = ({ rules }: Step, given: UsStockAnswers) =>
  rules.filter(({ isFine }) => !isFine(given)).map(({ field }) => field);

test.each<[UsStockAnswers, string[]]>([
  [{}, []],
  [{ address2: ' ', postalCode: '0600004' }, ['address2', 'postalCode']],
  [{ state: 'Madras', city: 'Atlantis' }, ['state', 'city']],
  [
    { employmentCompany: '', employmentType: '', employmentPosition: 'King' },
    ['employmentCompany', 'employmentType', 'employmentPosition'],
  ],
  [{ employmentStatus: 'Student', employmentCompany: '', employmentType: '', employmentPosition: '' }, []],
  [{ politicallyExposedNames: '', director: 'Yes' }, ['politicallyExposedNames', 'directorOf']],
  [{ termsOfUse: false }, ['termsOfUse']],
])('with %o, these answers are wrong: %o', (changed, flaws) => {
  expect(steps.flatMap((step) => flawsOf(step, { ...answers, ...changed }))).toEqual(flaws);
});

test('a user who no longer works sends no employer', () => {
  expect(financial.write({ ...answers, employmentStatus: 'Retired' })).toMatchObject({
    employmentStatus: 'RETIRED',
    employmentCompany: '',
    employmentType: '',
    employmentPositionFrontend: '',
  });
});

test('each state has its own cities, even where two states have merged since', () => {
  expect(stateNames.filter((state) => citiesOf(state).length < 5)).toEqual([]);
  expect(citiesOf('Dadra and Nagar Haveli')).toContain('Amli');
  expect(citiesOf('Daman and Diu')).not.toContain('Amli');
  // under the name of today, and the older one
  expect(citiesOf('Maharashtra')).toEqual(expect.arrayContaining(['Solapur', 'Sholapur']));
});

test('the answers come back as they were given', async () => {
  await sandbox.reset();
  await signInForTest();
  for (const { id, write } of steps)
    await askBroker('POST', 'save_user_identity_data', { detailIdentifier: id, ...write(answers) });
  expect(await loadUsStockAccount()).toMatchObject({ ...answers, isEditable: true, isUsStockKYCDone: false });
  await askBroker('POST', 'submit_for_kyc_processing', { signedBy: 'Asha Verma' });
  expect(await loadUsStockAccount()).toMatchObject({ kycStatus: 'PROCESSING', isEditable: false });
});
