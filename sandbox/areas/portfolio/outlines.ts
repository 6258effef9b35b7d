/*
 * Makes as many blank cards as the signed-in user has holdings in an asset class, and passes each
 * one through outline. The classes keep their holdings in different places, so cardsOf branches by
 * class to find what to count and which shape of card to use.
 */
import type { TypedNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { outline } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { heldIn } from '../../world/ledger';
import { depositPortfolio } from '../../world/portfolios';
import { sharePortfolio } from '../../world/sharePortfolio';
import { walletOf } from '../../world/wallet';
import type { Class } from './classes';

const card = node('portfolioAssetCardLite', {
  amount: '--',
  coinName: '--',
  percentChange: '--',
  percentChangeLabel: '--',
  footerLabel1: '--',
  footerValue1: '--',
});
const position = node('portfolioAssetCardPositions', { assetName: '--', assetQuantity: '--' });

function cardsOf(caller: Caller, assetClass: Class): readonly TypedNode[] {
  const account = signedIn(caller);
  if (assetClass === 'FIXED_DEPOSIT')
    return depositPortfolio(account, caller.origin).portfolio_balance.map(
      ({ expandedCardData: _, ...orderData }) => node('fdInvestmentCard', { orderData, forPortfolio: true }),
    );
  // The balance mixes two kinds of entry, told apart by the portfolio_type key, and each kind gets
  // its own card.
  if (assetClass === 'INDIAN_STOCKS')
    return sharePortfolio(account).portfolio_balance.map((held) =>
      'portfolio_type' in held ? position : card,
    );
  // Both sources are objects with a key for each holding: three keys give three cards, and an
  // empty object gives none.
  const held = assetClass === 'CRYPTO' ? walletOf(account).coins : heldIn(account, assetClass);
  return Object.keys(held).map(() => card);
}

/** Stand in the places of the user's holdings in a class until these arrive: the backend knows how many there are. */
export const holdingOutlines = (caller: Caller, assetClass: Class): readonly TypedNode[] =>
  cardsOf(caller, assetClass).map((card) => outline(card));
