/*
 * Shows balances that can be spent next to cards for money that is put away to earn. The balances
 * are nodes made by name, while `EarnedCard` is handed over as a component with its props. The
 * file has no JSX, so the child of that card is built with `createElement`.
 */
import { createElement } from 'react';
import { node } from '@/core/nodes';
import { Text } from '@/design-system/basics/Text';
import { coinLogo, fromCode, named, type Samples } from '@/design-system/frame/samples';
import { EarnedCard } from './EarnedCard';

/**
 * Serves both the refresh and the info press, so either one answers with the same toast.
 */
const reload = { name: 'handleShowToast', params: { toastType: 'positive', message: 'Up to date' } } as const;

/**
 * The first card uses this as it is. The second spreads it and replaces title and badge, but keeps
 * the logo, the subtitle and the child.
 */
const staked = {
  iconSrc: coinLogo('ethereum'),
  title: 'Ethereum',
  subTitle: '7.5% a year',
  badgeStatus: 'locked_in',
  badgeTitle: 'Locked in',
  children: createElement(Text, { variant: 'label1', m: '4b' }, 'Matures on 14 Mar 2025'),
} as const;

/**
 * The last balance is the number 0 with a dollar sign, where the others are formatted strings.
 */
export const samples: Samples = {
  title: 'Balances',
  about: 'What lies in a wallet, and what is put away to earn.',
  group: 'holdings',
  nodes: [
    node('currentBalanceCard', { balance: '45,210.5' }),
    node('currentBalanceCard', {
      variant: 'secondary',
      balance: '1,12,45,210.50',
      lockedBalance: '2,000',
      showRefresh: true,
      showInfo: true,
      actions: { onRefresh: reload, onInfoClick: reload },
    }),
    node('currentBalanceCard', {
      variant: 'secondary',
      label: 'US Stocks Wallet Balance',
      balance: 0,
      currency: '$',
      backgroundColor: 'purple08',
    }),
    named(
      'Earning',
      fromCode(EarnedCard, staked),
      fromCode(EarnedCard, {
        ...staked,
        title: 'Shriram Unnati Fixed Deposit of the Northern Region',
        titleVariant: 'title2',
        badgeStatus: 'matured',
        badgeTitle: 'Matured',
        badgeBackgroundColor: 'blue09',
        badgeTextColor: 'black01',
      }),
    ),
  ],
};
