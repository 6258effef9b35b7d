import type { AttributesOf } from '@/core/layout';
import { link, open, pill } from '../../parts';
import type { Coin } from '../../world/market';
import { offerFor } from '../../world/stakes';
import { toStake } from './staking';

// What a holding can do beside being sold. Its card in the portfolio and the page of its coin lead there.

export const send = ({ symbol }: Coin) =>
  pill(`Send ${symbol.toUpperCase()}`, open('SEND_CRYPTO', { currency: symbol }));

export const earn = ({ symbol }: Coin) =>
  offerFor(symbol) ? [pill(`Earn ${symbol.toUpperCase()}`, toStake(symbol))] : [];

/** The same at the foot of the card that tells what the user holds. */
export function earnStrip({ symbol }: Coin): AttributesOf<'portfolioInfoCard'> {
  const offer = offerFor(symbol);
  if (!offer) return {};
  return {
    stakedAssetDetails: { interestRateTitle: 'Lock it for ', interestRate: `${offer.rate}%` },
    actions: { onEarnStripClick: toStake(symbol) },
  };
}

/** The same for all of the user's coins. */
export const coinLinks = [
  link('earn', 'What your coins earn', open('STAKING_HOME', { createPage: true })),
  link('send', 'Send coins', open('DYNAMIC', { pageName: 'SEND_COINS' })),
];
