import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { signedRupees } from './BoostedOrders';
import { NetWorth } from './NetWorth';
import { type Gains, gainOf, isGain } from './NetWorthGain';
import { draw } from './testing';

const keys = { percentageIsPositiveKey: 'isUp', percentageChangeKey: 'percent' };

test.each<[Gains, Record<string, unknown>, boolean, boolean]>([
  [{ percentageChange: '-1.25%' }, {}, false, true],
  [{ percentageChange: '0.00', dayPercentageChange: -1 }, {}, true, false],
  [{ percentSign: 5, isPercentagePositive: false }, {}, true, true],
  [{ percentSign: 5, isPercentagePositiveOneDay: false }, {}, true, false],
  [{ percentSign: -5, isPercentagePositiveOneDay: true }, {}, false, true],
  [{ ...keys, percentSign: 5 }, { isUp: false }, false, true],
  [{ ...keys, percentageChange: 3 }, { percent: -3 }, false, true],
])('%j over a store with %j gains: ever %s, today %s', (gains, state, ever, today) => {
  const get = (path: string) => state[path];
  expect([false, true].map((isOneDay) => isGain(gainOf(gains, isOneDay), get))).toEqual([ever, today]);
});

test('the view follows the store, and a press asks for the other one', () => {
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
  expect(choose).toHaveBeenCalledWith(true);
  expect(open).not.toHaveBeenCalled();
  set({ isDay: true });
  for (const text of ['Today', '-₹8', '1.25%']) expect(screen.getByText(text)).toBeTruthy();
});

test('gains in rupees are rounded and grouped, and none is "-0"', () => {
  expect([125.4, 125000, -3.456, -0.004, undefined].map(signedRupees)).toEqual([
    '+₹125.40',
    '+₹1,25,000.00',
    '-₹3.46',
    '₹0',
    '--',
  ]);
});
