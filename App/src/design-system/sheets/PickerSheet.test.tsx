import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { press } from '@/testing/user';
import { PickerSheet } from './PickerSheet';

const turn = (name: string, key: string) => fireEvent.keyDown(screen.getByRole('slider', { name }), { key });

function Owner({
  take,
  ...wheels
}: { take: (value: string) => void } & Partial<Parameters<typeof PickerSheet>[0]>) {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Open
      </button>
      <PickerSheet
        value={undefined}
        {...wheels}
        isOpen={isOpen}
        label="Plan"
        onConfirm={take}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

test('a turned wheel only counts after a press on the button', async () => {
  const take = vi.fn();
  render(<Owner customList={['12 Months', '24 Months', '36 Months']} value="24 Months" take={take} />);
  turn('Plan', 'End');
  await press('Close');
  await press('Open');
  await press('Confirm');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('Open');
  turn('Plan', 'End');
  await press('Confirm');
  expect(take.mock.calls.flat()).toEqual(['24 Months', '36 Months']);
});

test.each([
  ['a value beyond the limits', { value: '2031-05-05', maxDate: '2026-03-31' }, '2026-03-31'],
  ['a value that is no date', { value: 'soon', maxDate: '2020-03-31' }, '2020-03-31'],
  ['a text that the list lacks', { value: '6 Months', customList: ['12 Months', '24 Months'] }, '12 Months'],
])('%s: the user confirms what the wheels show', async (_, wheels, shown) => {
  const take = vi.fn();
  render(<Owner {...wheels} take={take} />);
  await press('Confirm');
  expect(take.mock.calls).toEqual([[shown]]);
});
