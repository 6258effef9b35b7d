import type { AttributesOf } from '@/core/layout';
import { link, open, pill } from '../../parts';
import type { Caller } from '../../server/area';
import type { Coin } from '../../world/market';
import { offerFor } from '../../world/stakes';
import { toAmount } from './staking';

// Other things to do with a coin than to sell it. The card in the portfolio and the page of the coin link to them.

export const toSending = ({ symbol }: Coin) => open('SEND_CRYPTO', { currency: symbol });

export function earn({ symbol }: Coin, caller: Caller) {
  const offer = offerFor(symbol);
  return offer ? [pill(`Earn ${symbol.toUpperCase()}`, toAmount(offer, caller))] : [];
}

/** The offer to earn interest, at the foot of the card with the user's holding. */
export function earnStrip({ symbol }: Coin, caller: Caller): AttributesOf<'portfolioInfoCard'> {
  const offer = offerFor(symbol);
  if (!offer) return {};
  return {
    stakedAssetDetails: { interestRateTitle: 'Lock it for ', interestRate: `${offer.rate}%` },
    actions: { onEarnStripClick: toAmount(offer, caller) },
  };
}

/** Links to earning interest and to sending, for all of the user's coins together. */
export const coinLinks = [
  link('earn', 'Earn on your coins', open('STAKING_HOME', { createPage: true })),
  link('send', 'Send coins', open('DYNAMIC', { pageName: 'SEND_COINS' })),
];
