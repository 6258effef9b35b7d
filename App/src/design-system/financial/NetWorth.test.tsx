/*
 * Checks the net worth card by what it puts on the page: which period's percentage is shown, which
 * direction its accessible name tells, and when a value in the store beats a property. The helper
 * `draw` gives back a function that sets the store, so one mounted card can be switched from all
 * time to one day.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { NetWorth, type NetWorthProps } from './NetWorth';
import { draw } from './testing';

/**
 * These paths belong to the gain of all time only, so the rows that use them still expect "Up
 * 2.00%" for the day.
 */
const live = { percentageIsPositiveKey: 'isUp', percentageChangeKey: 'percent' };
/**
 * Both figures are positive, so a "Down" in a row with them must come from a flag or from the
 * store.
 */
const both = { percentageChange: 3, dayPercentageChange: 2 };

// Each row has the properties, the store, and the names expected for all time and for one day. In
// the third row `percentSign` 5 beats `isPercentagePositive: false`, hence "Up 3.00%".
test.each<[Partial<NetWorthProps>, object, string, string]>([
  [{ percentageChange: '-1.25%', dayPercentageChange: '' }, {}, 'Down 1.25%', '--%'],
  [{ percentageChange: '0.00', dayPercentageChange: -1 }, {}, '0.00%', 'Down 1.00%'],
  [{ ...both, percentSign: 5, isPercentagePositive: false }, {}, 'Up 3.00%', 'Up 2.00%'],
  [{ ...both, percentSign: 5, isPercentagePositiveOneDay: false }, {}, 'Up 3.00%', 'Down 2.00%'],
  [{ ...both, ...live, percentSign: 5 }, { isUp: false }, 'Down 3.00%', 'Up 2.00%'],
  [{ ...both, ...live }, { percent: -3 }, 'Down 3.00%', 'Up 2.00%'],
  [{ ...both, ...live, percentSign: 5 }, { percent: '--' }, '--%', 'Up 2.00%'],
])('%j with %j in the store: %s in total, %s today', (gains, state, ever, today) => {
  const set = draw(<NetWorth {...gains} isDayChangeKey="isDay" />, state);
  const told = () => {
    // Finds exactly one text that ends in a percent sign; with none or several, getByText throws.
    const figure = screen.getByText(/%$/);
    // a browser passes over the name of a mere text
    return figure.closest('[role=img]')?.getAttribute('aria-label') ?? figure.textContent;
  };
  expect(told()).toBe(ever);
  // Spreading `state` again keeps the row's live values while the period changes.
  set({ ...state, isDay: true });
  expect(told()).toBe(today);
});

test('the period of the gain follows the store, and a press asks for the other period', () => {
  const choose = vi.fn();
  const open = vi.fn();
  const set = draw(
    <NetWorth
      netWorth="4,500.20"
      change="₹120"
      percentageChange="--"
      dayChange="-₹8"
      dayPercentageChange="-1.25%"
      dayChangeLabels={['All time', 'Today']}
      isDayChangeKey="isDay"
      onSecondTitleIconClick={choose}
      onClick={open}
    />,
  );
  for (const text of ['₹4,500.20', '₹120', '--%']) expect(screen.getByText(text)).toBeTruthy();
  fireEvent.click(screen.getByText('All time'));
  // The card starts with all time, so the press passes the opposite, true for one day.
  expect(choose).toHaveBeenCalledWith(true);
  // The title lies inside the card, which can be pressed itself, so the press must not reach the
  // card's handler.
  expect(open).not.toHaveBeenCalled();
  // The press only asks. The shown period changes when the store does.
  set({ isDay: true });
  for (const text of ['Today', '-₹8', '1.25%']) expect(screen.getByText(text)).toBeTruthy();
});
