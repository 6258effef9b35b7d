import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { store } from '@/data/store/store';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { AccountOpened } from './results';

installRegistries();

test('a user who has opened an account may invest at once', async () => {
  await sandbox.reset();
  await signInForTest();
  const kycDetails = { mf_workflow_status: 'COMPLETED' };
  spoil('getMFInvestorAndKYCData', () => ({ investorDetails: { is_ready_for_trade: true }, kycDetails }));
  render(<AccountOpened />, { wrapper: Connected });
  await screen.findByText('Done');
  vi.restoreAllMocks();
  expect(store.getState().user.mfHome?.is_ready_for_trade).toBe(true);
  // the page is loaded only once, with the newest state
  const asked = await sandbox.arrived('getMFSuccessLayout');
  expect(asked.map(({ args }) => args.params)).toEqual([expect.objectContaining(kycDetails)]);
});
