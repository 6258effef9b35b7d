import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { ToggleIcon } from './ToggleIcon';

test('the icon switches its entry, which counts as on until it exists, and reports what the entry held before', async () => {
  onlyEntries({});
  const onClick = vi.fn();
  render(
    <ToggleIcon stateKey="shown" changeKey="at" trueIcon="eye" falseIcon="closed_eye" onClick={onClick} />,
    { wrapper: Connected },
  );
  await press('eye');
  expect(entries()).toEqual({ shown: false, at: expect.any(Number) });
  await press('closed eye');
  expect(entries().shown).toBe(true);
  await press('eye');
  expect(onClick.mock.calls).toEqual([[{ value: {} }], [{ value: false }], [{ value: true }]]);
});
