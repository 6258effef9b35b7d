import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { type NomineeData, submitNomineeDetails } from './submit';

vi.mock('@/features/shared/stepUp/initSecureAction', () => ({ initSecureAction: vi.fn() }));

beforeEach(async () => {
  await sandbox.reset();
  clearStore();
  await signInForTest();
  openScreens('HOME', 'PORTFOLIO');
  vi.mocked(initSecureAction).mockImplementation(async (_, __, { callbackAction }) => {
    await callbackAction?.();
  });
});

const submit = (data: NomineeData, ...shares: unknown[]) => {
  const nomineeList = shares.map((percentage, id) => ({ id: String(id), name: 'Om', percentage }));
  setEntries({ nomineeList });
  return act(async () => {
    await Promise.resolve(submitNomineeDetails({ params: { data } })).catch(() => {});
  });
};
const sent = async (name: string) => (await sandbox.arrived(name)).map(({ args }) => args);

test('the nominees of a purchase replace those on record, and the next page gets all consents', async () => {
  const consents = [{ consent_entity_id: 4, additional_data: [{}] }];
  await submit({ isUpdate: true, goToNextScreenName: 'ORDERS', amount: 500, consents }, '60', 40);
  expect(await sent('updateMFKycData')).toEqual([
    {
      data: expect.objectContaining({
        nominees: [
          { name: 'Om', percentage: 60 },
          { name: 'Om', percentage: 40 },
        ],
        consent: expect.objectContaining({ consent_provided: true }),
      }),
    },
  ]);
  expect(openNames()).toEqual(['HOME', 'ORDERS']);
  expect(topParams()).toMatchObject({ amount: 500, consent_ids: [101, 102] });
  expect(topParams()).not.toHaveProperty('consents');
});

test.each([
  ['the shares are wrong', [60, 30], undefined, 0],
  ['the nominees are refused', [100], 'submitMFKycData', 0],
  ['the consent fails', [100], 'submitMFUserConsent', 1],
])('no page opens when %s', async (_, shares, operation, consents) => {
  if (operation) await sandbox.fault({ operation, kind: 'fail' });
  await submit({ goToNextScreenName: 'ORDERS' }, ...shares);
  expect(openNames()).toEqual(['HOME', 'PORTFOLIO']);
  expect(await sent('submitMFUserConsent')).toHaveLength(consents);
});
