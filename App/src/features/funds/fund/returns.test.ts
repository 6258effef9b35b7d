/*
 * Checks `pastResult` with figures small enough to work out by hand, including periods that the
 * fund has no data for.
 */
import { expect, test } from 'vitest';
import { pastResult } from './returns';

const past = {
  returns: { '3Y': 12, '2Y': 15, '1Y': -4 },
  duration_set: { '3Y': { LUMPSUM: 3 }, '2Y': { LUMPSUM: 2 }, '1Y': { LUMPSUM: 1 } },
  sipReturnsData: { '3Y': 43.5 },
};
const period = (value: number) => ({ key: `${value}Y`, label: '', value });

// 12 % over 3 years gives 1.404928, so 10,000 becomes 14,049 after the cut to whole rupees. The
// plan pays in 36,000 and is worth 1000 × 43.5, a gain of 20.83 %.
test.each([
  ['once', 10_000, 'LUMPSUM', 3, { invested: 10_000, worth: '14049', gain: '40.49' }],
  ['at 15 %', 10_000, 'LUMPSUM', 2, { invested: 10_000, worth: '13225', gain: '32.25' }],
  ['at a loss', 500, 'LUMPSUM', 1, { invested: 500, worth: '480', gain: '-4' }],
  ['every month', 1000, 'SIP', 3, { invested: 36_000, worth: '43500', gain: '20.83' }],
  ['nothing', 0, 'SIP', 3, { invested: 0, worth: '0', gain: undefined }],
  ['every month before the fund began', 1000, 'SIP', 1, { invested: 12_000 }],
  ['once before the fund began', 1000, 'LUMPSUM', 5, { invested: 1000 }],
])('what comes of money invested %s', (_, amount, type, years, outcome) => {
  expect(pastResult(amount, type, period(years), past)).toEqual(outcome);
});
