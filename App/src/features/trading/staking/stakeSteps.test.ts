import { expect, test } from 'vitest';
import { type Stake, stepsOf } from './stakeSteps';

const dates = {
  stake_duration: { start_date: '2025-07-01', end_date: '2025-07-31' },
  stake_cancel_date: '2025-07-10',
};
const stake = (badgeStatus: Stake['badgeStatus'], is_stake_cancelled = false) =>
  ({ badgeStatus, data: { is_stake_cancelled, duration_info: dates } }) as Stake;

test.each<[string, Stake, current: string, times: string[]]>([
  ['locked', stake('locked_in'), 'Start Date', ['01 Jul 25', '31 Jul 25', '31 Jul 25', '--']],
  [
    'cooling off after its term',
    stake('cool_off'),
    'Cool off start date',
    ['01 Jul 25', '31 Jul 25', '31 Jul 25', '--'],
  ],
  [
    'cooling off because the user wants it back',
    stake('cool_off', true),
    'Cool off start date',
    ['01 Jul 25', '31 Jul 25', '10 Jul 25', '--'],
  ],
  ['matured', stake('matured'), 'Credit to your wallet', ['01 Jul 25', '31 Jul 25', '31 Jul 25', '--']],
  ['unlocked', stake('unlocked', true), 'Unlocked Date', ['01 Jul 25', '10 Jul 25', '--']],
  ['unknown', { badgeStatus: 'popular' } as Stake, 'Start Date', ['--', '--', '--', '--']],
])('the steps of a stake that is %s', (_, of, current, times) => {
  const { steps, currentStep } = stepsOf(of);
  expect(steps[currentStep]?.title).toBe(current);
  expect(steps.map(({ time }) => time)).toEqual(times);
});
