import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { fill, press } from '@/testing/user';
import { nominees } from './nominees';
import { ShareForm } from './ShareForm';

test('each nominee gets the share that the user has entered for them', async () => {
  const nomineeList = ['Lata', 'Om'].map((name, id) => ({ id: String(id), name, percentage: 50 }));
  onlyEntries({ nomineeList });
  render(<ShareForm />, { wrapper: Connected });
  for (const [title, value] of [
    ['Nominee 1', '70'],
    ['Nominee 2', '30'],
  ] as const)
    await fill(title, value);
  await press('Continue');
  expect(nominees()).toMatchObject([
    { name: 'Lata', percentage: 70 },
    { name: 'Om', percentage: 30 },
  ]);
});
