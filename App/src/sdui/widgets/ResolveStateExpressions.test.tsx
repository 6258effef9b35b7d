import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { componentState, updateLocalState } from '@/sdui/kit/componentState';
import { Connected } from '@/testing/screen';
import { ResolveStateExpressions } from './ResolveStateExpressions';

test('writes its results whenever an entry that it watches changes, and nothing when one fails', () => {
  const reported = vi.spyOn(console, 'warn').mockImplementation(() => {});
  updateLocalState('qty_main', 2);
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
  expect(componentState()).toMatchObject({ fee_main: 20, total_main: 22, only: 20 });
  act(() => updateLocalState('qty_main', 3));
  expect(componentState()).toMatchObject({ fee_main: 30, total_main: 33, only: 30 });
  expect(componentState()).not.toHaveProperty('not');
  expect(componentState()).not.toHaveProperty('broken_main');
  expect(reported).toHaveBeenCalled();
  reported.mockRestore();
});
