/*
 * Mounts three blocks over the same entry and reads the store before and after that entry changes.
 * Between them they cover writing all results, writing a single one, and a block with a faulty
 * expression.
 */
import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { Connected } from '@/testing/screen';
import { ResolveStateExpressions } from './ResolveStateExpressions';

test('writes its results whenever an entry that it watches changes, and nothing when one fails', () => {
  // Silences the warning that the third block causes and records it for the check at the end.
  const reported = vi.spyOn(console, 'warn').mockImplementation(() => {});
  setEntries({ qty_main: 2 });
  // With `qty` 2 the fee is 20 and the total 22; with 3 they become 30 and 33.
  const block = { identifiers: { qty: 'qty_main' }, localVariables: { fee: 'qty * 10' } };
  render(
    <>
      <ResolveStateExpressions {...block} expressions={{ fee_main: 'fee', total_main: 'fee + qty' }} />
      <ResolveStateExpressions
        {...block}
        action="updateKey"
        stateKey="only"
        expressions={{ only: 'fee', not: 'fee' }}
      />
      <ResolveStateExpressions {...block} expressions={{ broken_main: 'fee', other: 'fee +' }} />
    </>,
    { wrapper: Connected },
  );
  expect(entries()).toMatchObject({ fee_main: 20, total_main: 22, only: 20 });
  // `act` lets the effects run before the next line reads what they wrote.
  act(() => setEntries({ qty_main: 3 }));
  expect(entries()).toMatchObject({ fee_main: 30, total_main: 33, only: 30 });
  expect(entries()).not.toHaveProperty('not');
  // `broken_main` has a valid expression of its own, but its neighbour "fee +" fails, so nothing
  // of that block is written.
  expect(entries()).not.toHaveProperty('broken_main');
  expect(reported).toHaveBeenCalled();
  reported.mockRestore();
});
