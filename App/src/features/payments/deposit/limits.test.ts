import { expect, test } from 'vitest';
import { checkAmount } from '@/features/shared/orders/checkAmount';
import { depositRules } from './limits';

test.each([
  ['10,000', { min: '₹100', max: '₹10,000' }, ''],
  ['10,000.01', { min: '₹100', max: '₹10,000 a day' }, 'You cannot deposit more than ₹10,000 a day'],
  ['99.99', { min: 100, max: 10_000 }, 'You cannot deposit less than 100'],
  ['1', { max: 'nothing today' }, 'You cannot deposit more than nothing today'],
  ['1', {}, ''],
])('a deposit of %s with the limits %j', (amount, limits, error) => {
  expect(checkAmount(amount, depositRules(limits)).error).toBe(error);
});
