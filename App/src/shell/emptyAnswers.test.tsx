import { act, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { push } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';

afterEach(() => act(handleLogout));

const bank = { account_number: '123456789', ifsc_code: 'HDFC0000123' };

test.each<[operation: string, page: string, params: object, shown: RegExp, untrue: RegExp]>([
  ['getMFInvestorAndKYCData', 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', {}, /Try again/, /not added/],
  ['getMutualFundsBankDetailsData', 'BANK_DETAILS', {}, /Try again/, /No mutual fund account/],
  ['getStakingData', 'STAKING_HOME', {}, /Try again/, /Get started/],
  // a list or a search that has found nothing
  ['listMandates', 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', {}, /not added/, /Try again/],
  ['getBankDataFromIFSC', 'FD_BANK_VERIFICATION', bank, /not supported/, /could not look up/],
])('after null for %s, %s tells only what is known', async (operation, page, params, shown, untrue) => {
  await sandbox.reset();
  await sandbox.fault({ operation, kind: 'empty' });
  // has an account for everything
  await openAppSignedIn(() => signInAs('9876543212'));
  act(() => push(page, params));
  await screen.findByText(shown);
  expect(screen.queryByText(untrue)).toBeNull();
});
