/*
 * Checks that checkForUpdate starts a found update only while the screen it was called from is
 * still in front.
 */
import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import * as appUpdate from '@/core/platform/appUpdate';
import { openScreens } from '@/testing/navigation';
import { checkForUpdate } from './device';

test.each([
  ['starts while the user waits for it', () => {}, 1],
  ['does not cover the page to which the user has gone on', () => act(() => navigate('ORDERS')), 0],
])('an update %s', async (_, meanwhile, times) => {
  openScreens('HOME');
  const start = vi.fn();
  // The user moves on while the search is under way, after checkForUpdate has noted its screen.
  vi.spyOn(appUpdate, 'findUpdate').mockImplementation(async () => {
    meanwhile();
    return start;
  });
  await checkForUpdate();
  expect(start).toHaveBeenCalledTimes(times);
});
