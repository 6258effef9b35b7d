import type { AttributesOf } from '@/core/layout';
import { link, open } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { mayTrade } from '../../world/identity';
import type { Coin } from '../../world/market';
import { offerFor } from '../../world/stakes';
import { balanceOf } from '../../world/wallet';
import { toAmount } from './staking';

// Other things to do with a coin than to sell it. The card in the portfolio and the page of the coin link to them.

export const toSending = ({ symbol }: Coin) => open('SEND_CRYPTO', { currency: symbol });

/** What the user can earn with those of their coins that are not locked yet. */
export function offerTo(caller: Caller, { symbol }: Coin) {
  const account = signedIn(caller);
  return mayTrade(account) && balanceOf(account, symbol) > 0 ? offerFor(symbol) : undefined;
}

/** The offer to earn interest, at the foot of the card with the user's holding. */
export function earnStrip(coin: Coin, caller: Caller): AttributesOf<'portfolioInfoCard'> {
  const offer = offerTo(caller, coin);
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
