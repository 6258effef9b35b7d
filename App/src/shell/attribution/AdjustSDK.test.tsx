import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { type Attribution, attribution } from '@/core/platform/vendors/attribution';
import { put } from '@/data/store/put';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { AdjustSDK } from './AdjustSDK';

test('the install is reported to the backend once the user is known', async () => {
  await sandbox.reset();
  const start = vi.spyOn(attribution, 'start');
  render(<AdjustSDK />, { wrapper: Connected });
  await vi.waitFor(() => expect(start).toHaveBeenCalledWith('sandbox', 'sandbox', expect.any(Function)));
  const found: Attribution = { adid: 'a1', network: 'Search' };
  act(() => start.mock.calls[0]?.[2](found));
  await signInForTest();
  expect(await sandbox.arrived('updateAdjustAttributionData')).toEqual([]);

  act(() => put('user', { userId: 'user-1' }));
  await vi.waitFor(async () => expect(await sandbox.arrived('updateAdjustAttributionData')).toHaveLength(1));
  const [upload] = await sandbox.arrived('updateAdjustAttributionData');
  expect(upload?.args.params).toMatchObject({ adjust_id: 'a1', attribution_data: found, userUUID: 'user-1' });
});
