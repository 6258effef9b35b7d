import { fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { CustomDateTimePicker } from './CustomDateTimePicker';

const adult = dayjs().subtract(18, 'year');

test.each([
  ['nothing stored', undefined, 'DD-MM-YYYY', adult.format('DD-MM-YYYY')],
  ['somebody too young', '01-01-2020', 'DD-MM-YYYY', adult.format('DD-MM-YYYY')],
  ['a date in another form', 'Mar 5, 1990', 'MMM D, YYYY', 'Mar 5, 1990'],
])('with %s, what is confirmed without a turn is what the wheels show', (_, birth, dateFormat, confirmed) => {
  onlyEntries({ birth, isSheetOpen: true });
  render(
    <CustomDateTimePicker
      dateFormat={dateFormat}
      dobState="birth"
      bottomSheetState="isSheetOpen"
      maxDate={18}
    />,
    { wrapper: Connected },
  );
  const wheel = (name: string) => screen.getByRole('slider', { name }).getAttribute('aria-valuetext');
  const shown = ['Day', 'Month', 'Year'].map(wheel).join(' ');
  expect(dayjs(confirmed, dateFormat).format('D MMMM YYYY')).toBe(shown);
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  expect(entries()).toEqual({ birth: confirmed, isSheetOpen: false });
});

test('an entry can follow every turn of the wheels, but the date itself changes only with the button', () => {
  onlyEntries({ birth: '31-01-1990' });
  render(<CustomDateTimePicker dobState="birth" dataFetchDetails={{ stateIdentifier: 'preview' }} />, {
    wrapper: Connected,
  });
  fireEvent.keyDown(screen.getByRole('slider', { name: 'Month' }), { key: 'ArrowDown' });
  expect(entries()).toEqual({ birth: '31-01-1990', preview: '28-02-1990' });
});
