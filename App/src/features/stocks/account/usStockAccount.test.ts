import { beforeEach, expect, test } from 'vitest';
import { mergeField } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import type { UsStockKyc } from '@/data/store/usStockKyc';
import { openedBy } from '@/testing/openedBy';
import { handleNavigationPostUSKycValidation } from './usStockAccount';

beforeEach(clearStore);

const kyc = () => mergeField('user', 'userInfo', { is_kyc_complete: true });
const account = (fields: Partial<UsStockKyc>) => () => mergeField('usStockKyc', 'kycData', fields);

test.each<[string, (() => void)[]]>([
  ['completeKyc', []],
  ['accountCreationFailedUsStock', [kyc, account({ kycStatus: 'FAIL' })]],
  ['', [kyc, account({ kycStatus: 'PASS' })]],
  ['WALLET', [account({ isUsStockKYCDone: true })]],
])('shows "%s" after %o', (shown, changes) => {
  for (const change of changes) change();
  expect(openedBy(() => handleNavigationPostUSKycValidation({ page: 'WALLET', params: {} }))).toBe(shown);
});
