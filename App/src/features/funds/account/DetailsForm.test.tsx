import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Toast } from '@/design-system/sheets/Toast';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { fill, press } from '@/testing/user';
import { DetailsForm } from './DetailsForm';

const question = (label: string) => ({ label, options: [{ label: `${label} A`, value: 'A' }] });
const known = ['gender', 'maritalStatus', 'fathersName', 'mothersName', 'locationTextInput', 'income'];
const state = Object.fromEntries(
  [...known, 'OccupationInput', 'sourceWealth', 'pinCode'].map((field) => [field, { value: 'A' }]),
);

test('the form does not continue until wrong or refused details are corrected', async () => {
  await sandbox.reset();
  await signInForTest();
  render(
    <>
      <DetailsForm
        isNewUserForm
        formDefaultState={{ ...state, pinCode: { value: '012345' } }}
        gender={question('Gender')}
        maritalStatus={question('Status')}
        fathersName={{ label: 'Father' }}
        mothersName={{ label: 'Mother' }}
        pinCode={{ label: 'PIN code' }}
        locationTextInput={{ label: 'City' }}
        OccupationInput={question('Occupation')}
        sourceWealth={question('Source')}
        income={question('Income')}
      />
      <Toast />
    </>,
    { wrapper: Connected },
  );
  await press('Confirm');
  await screen.findByText('Please enter valid Pincode');
  expect(await sandbox.arrived('submitMFKycData')).toEqual([]);

  await fill('PIN code', '560 001');
  expect(screen.queryByText('Please enter valid Pincode')).toBeNull();
  spoil('submitMFKycData', () => ({ errorMessage: 'Nobody lives there' }));
  await press('Confirm');
  await screen.findByText('Nobody lives there');
  expect(screen.queryByText('Add a Nominee')).toBeNull();
});

test('an answer whose value is a number can be chosen, and is still there after a step back', () => {
  const numbered = { label: 'Status', options: [{ label: 'Single', value: 1 as unknown as string }] };
  const { maritalStatus, ...others } = state;
  const form = (
    <DetailsForm
      formDefaultState={others}
      maritalStatus={numbered}
      mothersName={{ label: 'Mother' }}
      OccupationInput={question('Occupation')}
      sourceWealth={question('Source')}
      income={question('Income')}
    />
  );
  const { unmount } = render(form, { wrapper: Connected });
  expect(screen.getByRole('button', { name: 'Confirm' })).toHaveProperty('ariaDisabled', 'true');
  fireEvent.click(screen.getByRole('button', { name: 'Single' }));
  expect(screen.getByRole('button', { name: 'Single', pressed: true })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Confirm' })).toHaveProperty('ariaDisabled', null);
  unmount();
  render(form, { wrapper: Connected });
  expect(screen.getByRole('button', { name: 'Single', pressed: true })).toBeTruthy();
});
