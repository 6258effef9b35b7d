import { expect, test } from 'vitest';
import { amountsFrom, inShort, paidBack, type Rate, rateFor } from './growth';

test.each([
  [99_999, '₹99999'],
  [125_000, '₹1.25 Lac'],
  [10_000_000, '₹1.00 Cr'],
  [12_345_000, '₹1.23 Cr'],
])('%i rupees in short are %s', (rupees, text) => expect(inShort(rupees)).toBe(text));

test('a rate is found by its length, also where both are texts', () => {
  const rates = [{ tenure_months: '24', interest_rate: '7.5' }];
  expect(rateFor(24, rates as object[] as Rate[])).toBe(7.5);
});

test('a slider rests on whole steps, and on both of its ends', () => {
  const { last, at } = amountsFrom(12_000, 31_000);
  expect(Array.from({ length: last + 1 }, (_, place) => at(place))).toEqual([
    12_000, 15_000, 20_000, 25_000, 30_000, 31_000,
  ]);
});

test.each([
  ['nothing but the deposit', { interest_rate: 'No interest', tenure_minutes: 262_800 }, 100_000],
  ['less for half a year', { interest_rate: '-1', tenure_minutes: 262_800 }, 103_441],
  ['all at the end', {}, 116_640],
])('ending a deposit of 1 lakh early pays %s', (_, withdrawal, amount) =>
  expect(paidBack(withdrawal, 100_000, 8, 24)).toBe(amount),
);
