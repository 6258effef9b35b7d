import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { Toast } from '@/design-system/sheets/Toast';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { BankForm } from './BankForm';

const sheet = (title: string) => ({ title, isLottie: true, ctaLabel: '' });
const draw = (number: string) => {
  render(
    <>
      <BankForm
        bankDetails={{ bank_account_number: number, ifsc_code: 'HDFC0001234', accountType: 'CURRENT' }}
        waitMessageTime={50}
        bankVerifySheet={sheet('Asking')}
        bankWaitSheet={sheet('Still asking')}
        bankSuccessSheet={sheet('Yours')}
        bankPennyDropSheet={{ title: 'Not yours', ctaLabel: 'Edit details', action: 'edit' }}
      />
      <Toast />
    </>,
    { wrapper: Connected },
  );
  fireEvent.click(screen.getByText('Submit'));
};

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

test('the user is told that the bank is slow, and then what it has answered', async () => {
  const answer = sandbox.hold('submitMFKycData');
  draw('123456780');
  await screen.findByText('Asking');
  await screen.findByText('Still asking');
  answer();
  await screen.findByText('This account is not in your name.');
  const account = { account_number: '123456780', ifsc_code: 'HDFC0001234', account_type: 'CURRENT' };
  expect(await sandbox.arrived('submitMFKycData')).toMatchObject([{ args: { data: account } }]);
  fireEvent.click(screen.getByText('Edit details'));
  expect(screen.getByLabelText<HTMLInputElement>('Confirm Account Number').value).toBe('123456780');
});

test('a user who has tried too many accounts is led to the support', async () => {
  draw('123456700');
  await screen.findByText('Contact Support');
});

test('without an answer the account does not count as verified', async () => {
  await sandbox.fault({ operation: 'submitMFKycData', kind: 'drop' });
  draw('123456789');
  await screen.findByText('Your bank is not responding. Please try again');
  expect(screen.queryByText('Yours')).toBeNull();
});
