/*
 * Walks through the whole filter as a user would: open the sheet, tick options in several groups,
 * apply, then read the stored result. The registries must be installed first, since the page comes
 * from the backend and relies on registered hooks.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { FilterDynamic } from './FilterDynamic';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
});

test('an option does not change other groups, and a group without ticked options is left out', async () => {
  render(<FilterDynamic title="Filters" />, screenForTest());
  fireEvent.click(screen.getByText('Filters'));
  // Risk and Low come twice: the second press on Low unticks it after another group was visited,
  // leaving only High.
  for (const word of ['Risk', 'Low', 'High', 'Rating', '5 stars', 'Risk', 'Low', 'Fund house', 'Lotus Funds'])
    fireEvent.click(await screen.findByText(word));
  // Unticks the only fund house, so `amc` must be missing from the result.
  fireEvent.click(screen.getByText('Lotus Funds'));
  fireEvent.click(screen.getByText('Apply'));
  expect(entries().mfSaveFilter).toEqual({ risk: ['High'], rating: ['5 stars'] });
});
