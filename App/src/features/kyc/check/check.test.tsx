import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { recorded } from '@/core/platform/vendors/recorded';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { isUserKnown } from '@/features/shared/user/userData';
import { runAction } from '@/sdui/kit/runAction';
import { openAppSignedIn } from '@/testing/app';
import { openNames, topParams } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { pageTells } from '@/testing/webPage';
import { fileDocument } from './fileDocument';
import { leaveCheck } from './flow';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  await vi.waitFor(() => expect(isUserKnown()).toBe(true));
});
afterEach(() => act(handleLogout));

const run = (name: string, params = {}) => act(() => runAction(name, { params }));
const flow = () => store.getState().user.userInfo.additional_data?.activeKycFlow;
const events = () =>
  recorded('analytics')
    .filter(({ call }) => call === 'event')
    .map(({ args }) => args[1]);

const express = { additional_data: { activeKycFlow: 'Express' } };
const done = {
  is_kyc_complete: true,
  is_verified_email: true,
  email: 'asha@example.com',
  deposit_exists: false,
};
test.each([
  ['handleKycNavigation', { is_kyc_complete: false }, 'DYNAMIC'],
  ['handleKycNavigation', { ...done, ...express }, 'DIGIO_KYC_STATUS'],
  ['handleKycNavigation', done, 'KYC'],
  ['handleKycRoute', { is_kyc_complete: false }, 'DYNAMIC'],
  ['handleKycRoute', { ...done, ...express }, 'DIGIO_KYC_STATUS'],
  ['handleKycRoute', { ...done, ...express, is_verified_email: false }, 'EMAIL'],
  ['handleKycRoute', { ...done, ...express, is_verified_email: false, deposit_exists: true }, 'KYC'],
  ['handleKycRoute', done, 'KYC'],
])('%s of a user with %j leads to %s', async (action, profile, page) => {
  const { id, user_uuid, phone_number } = store.getState().user.userInfo;
  act(() => put('user', { userInfo: { id, user_uuid, phone_number, ...profile } }));
  await run(action);
  expect(openNames()).toEqual(['DASHBOARD', page]);
});

const ends = { redirect_uri: 'https://app.example/', exit_url: 'https://app.example/exit' };
test.each([
  [ends.redirect_uri, 1],
  [ends.exit_url, 0],
])('a page outside that takes a picture and ends at %s has taken %d', async (url, count) => {
  await run('triggerOnfido', { checkType: 'PAN', ...ends });
  await pageTells(url);
  await vi.waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'KYC']));
  // a document is filed as soon as the page closes
  await vi.waitFor(async () =>
    expect(await sandbox.arrived('/api/v1/kyc/add_user_document')).toHaveLength(count),
  );
});

test('leaving a check that began on a page of the server also closes that page', async () => {
  act(() => navigate('WALLET'));
  act(() => put('user', { userInfo: { ...store.getState().user.userInfo, is_kyc_complete: false } }));
  await run('handleKycNavigation');
  // the address must not tell who the user is
  expect(Object.keys(topParams() ?? {})).toEqual(['page', 'stateIdentifiers']);
  await run('startManualKyc');
  expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'DYNAMIC', 'KYC']);
  await screen.findByText('Verify your identity');
  act(leaveCheck);
  expect(openNames()).toEqual(['DASHBOARD', 'WALLET']);
});

test('the choice is only for users who need a check, and offers to resume only one that is in progress', async () => {
  act(() => navigate('KCP'));
  await screen.findByText('You can trade now');
  const { userInfo } = store.getState().user;
  act(() => put('user', { userInfo: { ...userInfo, is_rekyc_enabled: true } }));
  await screen.findByText('Recommended');
  act(() => put('user', { userInfo: { ...userInfo, is_kyc_complete: false } }));
  await screen.findByText('Resume KYC');
});

test('a choice that the backend refuses changes nothing, and the user is told', async () => {
  await sandbox.fault({ operation: 'setActiveFlow', kind: 'fail', times: 1 });
  await run('startManualKyc');
  await screen.findByText('Something went wrong, please try again!');
  expect([flow(), openNames(), entries().manualKycStartCtaLoading]).toEqual([
    'Express',
    ['DASHBOARD'],
    false,
  ]);
});

test.each([
  ['is refused', { kind: 'fail', status: 400, message: 'Too dark' }, 'Too dark'],
  ['is lost', { kind: 'drop' }, 'Something went wrong. Please try again later'],
])('a picture that %s is no success, and the steps load again', async (_, fault, words) => {
  await sandbox.fault({ path: '/api/v1/kyc/initiate_kyc', ...fault });
  put('kyc', { kycStepDone: false });
  await act(() => fileDocument('PAN', 'N/A'));
  await vi.waitFor(() => expect(events().at(-1)).toBe('PAN Upload Failed'));
  await screen.findByText(words);
  expect(store.getState().kyc.kycStepDone).toBe(true);
});

test('terms that the user has ticked are saved with their time and place, or the sheet stays', async () => {
  const terms = [
    { id: 1, isChecked: true, tosData: { version: 4, device_info: { model: 'A1' } } },
    { id: 2, isChecked: true },
  ];
  setEntries({ consentData: terms, lumethTos: 'CONSENT_DOES_NOT_EXIST', showBottomSheet: true });
  await sandbox.fault({ operation: 'saveTosConsent', kind: 'fail', times: 1 });
  await run('saveTosConsent');
  await screen.findByText('This was not saved. Please try again');
  expect(entries().showBottomSheet).toBe(true);
  await run('saveTosConsent');
  expect([entries().showBottomSheet, entries().lumethTos]).toEqual([false, false]);
  const place = { ip: '127.0.0.1' };
  const additional_data = { timestamp: expect.any(Number) };
  expect((await sandbox.arrived('saveTosConsent')).at(-1)?.args.params).toEqual({
    consent: [
      { ...terms[0], tosData: { version: 4, device_info: { model: 'A1', ...place }, additional_data } },
      { ...terms[1], tosData: { device_info: place, additional_data } },
    ],
  });
});
