/*
 * Checks the largest order that a balance covers, and that its cost with fees stays within that
 * balance.
 */
import { expect, test } from 'vitest';
import { type Fees, largestOrder, withFees } from './fees';

/**
 * The fee factor takes precedence over the 500: for 1,00,000 the answer is 100000 / 1.002, or
 * 99800.4.
 */
const onTop = { isFeeOutEnabledCoin: true, net_fee_factor: 0.002, max_trade_amount: 500 };

test.each<[balance: unknown, fees: Fees, decimals: number, largest: string | undefined]>([
  // the page is out of date: the wallet had less when it was made
  ['1,00,000', onTop, 2, '99800.4'],
  [0.25, onTop, 8, '0.249501'],
  [12.52, onTop, 2, '12.49'],
  [0, onTop, 2, '0'],
  [1000, { isFadeEnabled: true, max_trade_amount: 990.5 }, 2, '990.5'],
  [900, { isFadeEnabled: true, max_trade_amount: 990.5 }, 2, '900'],
  [1000, { net_fee_factor: 0.002 }, 2, undefined],
  [undefined, onTop, 2, undefined],
])('a balance of %s covers, with fees of %j and %i decimals, %s', (balance, fees, decimals, largest) => {
  expect(largestOrder(balance, fees, decimals)).toBe(largest);
  // The text "0" is truthy, so the empty wallet is checked here too.
  if (largest && fees.net_fee_factor)
    expect(Number(withFees(largest, fees, decimals))).toBeLessThanOrEqual(
      Number(String(balance).replaceAll(',', '')),
    );
});
