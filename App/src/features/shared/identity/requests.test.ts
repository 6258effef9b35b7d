import { beforeEach, expect, test } from 'vitest';
import { handleLogout } from '@/data/session/session';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { digioProgressCheck } from './requests';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

const express = () => store.getState().kyc.kycProgressStatus.express_kyc_status;

test('the progress of one user is never shown to the next', async () => {
  const release = sandbox.hold('kyc_progress_status');
  const check = digioProgressCheck();
  await handleLogout();
  release();
  await check;
  expect(express()).toBe('NOT_STARTED');

  await signInForTest();
  await digioProgressCheck();
  expect(express()).toBe('PASS');
});
