/*
 * Checks against the store that these widgets write and remove entries at the right moments of
 * their life.
 */
import { render, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { AppendStateToRedux, SetReduxComponentState } from './StateWidgets';

// `held` exists before any widget appears, which the first test relies on.
beforeEach(() => onlyEntries({ held: 'before', list: [1], other: 1 }));

test('a part of a page seeds its state, and takes it along when it goes', async () => {
  const { unmount } = render(
    <SetReduxComponentState
      allStates={['own', 'held']}
      initialState={{ own_main: 1, 'own_main-2': 2, held: 'new' }}
      queryType="cache"
    />,
  );
  // The seed "new" does not replace the `held` that is already there.
  expect(entries()).toMatchObject({ own_main: 1, held: 'before' });
  unmount();
  // Removal covers `held` too, as it is listed in `allStates`, and `own_main-2` under the name
  // `own`.
  await waitFor(() => expect(entries()).toEqual({ list: [1], other: 1 }));
});

test('an entry is written once the page has settled, and never by a widget that has gone', async () => {
  const { unmount } = render(<AppendStateToRedux stateKey="other" stateValue={2} operation="set" />);
  // Gone before its timer of 100 ms fires, so `other` must still be 1 when the second widget has
  // appended to `list`.
  unmount();
  render(<AppendStateToRedux stateKey="list" stateValue={[2]} operation="append" />);
  await waitFor(() => expect(entries()).toEqual({ held: 'before', list: [1, 2], other: 1 }));
});
