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

/** The same at the foot of the card that tells what the user holds. */
export function earnStrip({ symbol }: Coin, caller: Caller): AttributesOf<'portfolioInfoCard'> {
  const offer = offerFor(symbol);
  if (!offer) return {};
  return {
    stakedAssetDetails: { interestRateTitle: 'Lock it for ', interestRate: `${offer.rate}%` },
    actions: { onEarnStripClick: toAmount(offer, caller) },
  };
}

/** The same for all of the user's coins. */
export const coinLinks = [
  link('earn', 'Earn on your coins', open('STAKING_HOME', { createPage: true })),
  link('send', 'Send coins', open('DYNAMIC', { pageName: 'SEND_COINS' })),
];
