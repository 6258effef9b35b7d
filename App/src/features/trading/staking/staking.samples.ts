import { node } from '@/core/nodes';
import { coinLogo, named, type Samples, screen } from '@/design-system/frame/samples';
import type { Stake } from './stakeSteps';

const ethereum = {
  symbol: 'eth',
  available_balance: 0.25,
  precision: 8,
  min_staking_amount: 0.01,
  max_staking_amount: 10,
  duration: 30,
  interest_rate: 4,
};
const pills = [25, 50, 100].map((value) => ({ label: `${value}%`, value }));

const stake = (badgeStatus: Stake['badgeStatus'], badgeTitle: string): Stake => ({
  iconSrc: coinLogo('ethereum'),
  title: 'Ethereum',
  subTitle: '0.1 ETH',
  badgeStatus,
  badgeTitle,
  children: [
    { label: 'Since', value: '2025-07-01', type: 'date' },
    { label: 'Until', value: '2025-07-31', type: 'date' },
    { label: 'Reward', value: '0.00032 ETH', type: 'amount' },
  ],
  data: { symbol: 'eth', staking_uuid: badgeStatus },
});

export const samples: Samples = {
  title: 'Earn on your coins',
  about: 'A part of a coin is locked for a while, and brings more of it.',
  nodes: [
    node('onBoardingHeader', { title: 'Let your coins earn up to' }),
    named('How much?', screen(640, node('stakingBuyForm', { data: ethereum, pills }))),
    named(
      'What the user has entered',
      screen(560, node('stakingBuyForm', { data: { ...ethereum, staked_amount: 0.1 } })),
    ),
    node('manageStaking', {
      tabs: [
        {
          title: 'Manage',
          data: [
            stake('locked_in', 'Locked'),
            stake('cool_off', 'Cooling off'),
            stake('matured', 'Matured'),
            stake('unlocked', 'Unlocked'),
          ],
        },
      ],
    }),
  ],
};
