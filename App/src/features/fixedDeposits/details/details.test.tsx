import { render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyDepositOrder } from '@/data/store/depositOrder';
import { entries, removeEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { Toast } from '@/design-system/sheets/Toast';
import { BuyPage } from '@/features/fixedDeposits/booking/BuyPage';
import { addToOrder, currentOrder } from '@/features/fixedDeposits/booking/order';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { fill, press } from '@/testing/user';
import { ApplicantForm } from './ApplicantForm';
import { BankPage } from './BankPage';
import { loadKnownDetails } from './knownDetails';
import { NomineeForm } from './NomineeForm';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  put('localState', { buyFDForm: emptyDepositOrder });
});

afterEach(() => vi.restoreAllMocks());

const lata = {
  first_name: 'Lata',
  last_name: 'Rao',
  dob: '08/03/1961',
  nominee_relationship: 'MOTHER',
  address: { address_details: '4 Hill Road', pin_code: '411001' },
};

test('a new order starts with the details of the last one, but keeps what the user has entered meanwhile', async () => {
  let known: object = { nomineeData: lata, bankDetails: { account_no: '1' } };
  spoil('getFDNomineeAndBankData', () => known);
  await loadKnownDetails();
  expect(currentOrder()).toMatchObject({
    skipped_nominee: false,
    nominee_details: { first_name: 'Lata', dob: '1961-03-08', address: { pin_code: 411_001 } },
    account_details: { account_no: '1' },
  });

  known = { bankDetails: { account_no: '2' } };
  const late = loadKnownDetails();
  addToOrder({ account_details: { account_no: '3' } });
  await late;
  expect(currentOrder()).toMatchObject({ skipped_nominee: true, account_details: { account_no: '3' } });
  expect(currentOrder().nominee_details).toEqual({});
});

test('a booking that begins with a link knows the nominee, and how far the identity check is', async () => {
  removeEntries(['fixedDepositKycStatus']);
  await sandbox.fault({ operation: 'getFDNomineeAndBankData', kind: 'fail', status: 400, times: 1 });
  const first = render(<BuyPage route={{ params: { clientId: 1 } }} />, { wrapper: Connected });
  await waitFor(() => expect(entries().fixedDepositKycStatus).toBeDefined());
  first.unmount();
  // the answer about the nominee got lost, which must not be the end of it
  spoil('getFDNomineeAndBankData', () => ({ nomineeData: lata }));
  render(<BuyPage route={{ params: { clientId: 1 } }} />, { wrapper: Connected });
  await waitFor(() => expect(currentOrder().nominee_details.first_name).toBe('Lata'));
  await waitFor(async () =>
    expect((await sandbox.arrived('getBuyFDLayout')).at(-1)?.args.params).toHaveProperty(
      'express_kyc_status',
    ),
  );
});

test.each([
  ['123456700', 'You have tried too many accounts today. Please try again tomorrow.', 'Contact Support'],
  ['123456777', 'Please try again tomorrow, or use another account.', 'Close'],
])('account %s is refused: %s', async (account_no, message, button) => {
  const account_details = { account_no, ifsc_code: 'HDFC0001234', bank_name: 'Of another account' };
  addToOrder({ account_details });
  render(<BankPage route={{}} />, { wrapper: Connected });
  await screen.findByText('We will send ₹1 to this account');
  await press('Submit');
  await screen.findByText(message);
  expect(screen.getByText(button)).toBeTruthy();
  const [sent] = await sandbox.arrived('fdPennyDrop');
  expect(sent?.args).toMatchObject({ account_number: account_no, bank_name: 'HDFC Bank' });
  expect(currentOrder().account_details).toEqual(account_details);
});

function showNominee(dob: string) {
  const address = { address_details: '4 Hill Road', pin_code: 411_001 };
  addToOrder({ nominee_details: { ...lata, dob, address } });
  render(
    <>
      <NomineeForm
        relationshipWithNomineeList={['Mother', 'Father']}
        nameTitle="Name"
        relationTitle="Relation"
        dobTitle="Date of birth"
        addressTitle="Address"
        pinCodeTitle="PIN code"
        buttonCTATitle="Save"
      />
      <Toast />
    </>,
    { wrapper: Connected },
  );
}

test('a nominee whom the user corrects while they are saved is saved again before the next page', async () => {
  openScreens('HOME');
  showNominee('1961-03-08');
  const release = sandbox.hold('saveFDNomineeDetails');
  await press('Save');
  await fill('Name', 'Lata Roy');
  release();
  // the button takes no press before the first one is answered
  await waitFor(async () => {
    await press('Save');
    expect(openNames()).toEqual(['HOME', 'BUY_FD_PREVIEW']);
  });
  expect(currentOrder().nominee_details.last_name).toBe('Roy');
});

test('a nominee is saved although the service confirms nothing', async () => {
  openScreens('HOME');
  showNominee('1961-03-08');
  spoil('saveFDNomineeDetails', () => null);
  await press('Save');
  await waitFor(() => expect(openNames()).toEqual(['HOME', 'BUY_FD_PREVIEW']));
});

test('a nominee who is still a child is not sent', async () => {
  showNominee(`${new Date().getFullYear() - 10}-01-01`);
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('Mother');
  await press('Save');
  await screen.findByText('Nominee cannot be below 18 years');
  expect(await sandbox.arrived('saveFDNomineeDetails')).toEqual([]);
});

const showApplicant = (isKycFlow?: boolean) => {
  const options = [{ label: 'One', value: 1 as unknown as string }];
  return render(
    <ApplicantForm
      isKycFlow={isKycFlow}
      occupationTitle="Occupation"
      occupationOptions={options}
      genderTitle="Gender"
      genderOptions={options}
      maritalStatusTitle="Marital status"
      maritalStatusOptions={options}
      incomeTitle="Income"
      incomeOptions={[]}
      selectRelationTitle="Family"
      relationOptions={options}
      buttonCTATitle="Continue"
      data={{ applicant_relationship: '1', applicant_relationship_f_name: 'Lata' }}
    />,
    { wrapper: Connected },
  );
};

test('the page about the depositor stands when its choices have numbers as values, and it does not ask for the income', async () => {
  const { container } = showApplicant();
  expect(container.textContent).toContain("One's Name");
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' }).disabled).toBe(false);
});

test('the service for deposits is asked for the next step of the identity check', async () => {
  installRegistries();
  openScreens('HOME');
  spoil('getFDAggregatedKYCStatus', () => ({ express_kyc_status: 'NOT_STARTED' }));
  showApplicant(true);
  await press('Continue');
  const asked = () => sandbox.arrived('handleFixedDepositKYCNavigation');
  await waitFor(async () =>
    expect(await asked()).toMatchObject([{ headers: { 'x-tenant': 'FIXED_DEPOSIT' } }]),
  );
});
