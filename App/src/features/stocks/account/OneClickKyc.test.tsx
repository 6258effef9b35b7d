import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { put } from '@/data/store/put';
import { openBottomSheet } from '@/data/store/sheets';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { drawGlobalSheet } from '@/testing/sheet';

const LIVES = { District: 'Chennai', State: 'Tamil Nadu', Country: 'India', Pincode: '600004' };

beforeEach(async () => {
  await drawGlobalSheet();
  await act(signInForTest);
});

test('a sheet that failed to load offers another try', async () => {
  await sandbox.fault({ path: '/us-stocks/api/v1/get_user_details', kind: 'fail', times: 1 });
  act(() => openBottomSheet('oneClickKyc'));
  fireEvent.click(await screen.findByText('Try Again'));
  // the address is known already
  await screen.findByText('Pin Code Required');
  expect(screen.queryByLabelText('Address')).toBeNull();
});

test('after a lost answer the account is looked up, and the declaration is not sent twice', async () => {
  put('kyc', { oneClickKycDetails: { Address: '7, Marina Road', payload: LIVES } });
  await sandbox.fault({ operation: 'submitUSSKyc', kind: 'drop' });
  act(() => openBottomSheet('oneClickKyc'));
  fireEvent.click(await screen.findByText('Submit'));
  await screen.findByText(/We cannot confirm yet/);
  expect(screen.queryByText('Failed')).toBeNull();
  fireEvent.click(screen.getByText('Check again'));
  await screen.findByText('Account Under review');
  expect(await sandbox.arrived('submitUSSKyc')).toHaveLength(1);
});
