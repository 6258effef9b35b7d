import type { AttributesOf, TypedNode } from '@/core/layout';
import { fed, node } from '@/core/nodes';
import { feedInto, open } from '../../parts';
import type { Caller } from '../../server/area';
import type { Account } from '../../world/accounts';
import { boostedOf } from '../../world/boosted';
import { depositsOf, stateOf } from '../../world/fixedDeposits';
import { type AssetClass, heldIn } from '../../world/ledger';
import { walletOf } from '../../world/wallet';
import { holdingOutlines } from './outlines';

export type Class = AssetClass | 'FIXED_DEPOSIT';

interface Look {
  title: string;
  icon: string;
  /** The name by which requests ask for its home. */
  asset: string;
  /** The name by which widgets know it. */
  type: string;
  /** The path in the store of what the user holds of it. */
  summary: string;
}

/** The entry with the live values of the user's Indian shares, by price stream. */
export const SHARES = 'state_ie_main_home_portfolio_data_main';

/** The asset classes, in the order of all pages. */
export const CLASSES: Readonly<Record<Class, Look>> = {
  CRYPTO: {
    title: 'Crypto',
    icon: 'cryptocurrency',
    asset: 'CRYPTO',
    type: 'CRYPTO',
    summary: 'localState.componentState.portfolioData.portfolio_summary',
  },
  MUTUAL_FUNDS: {
    title: 'Mutual funds',
    icon: 'mutual_funds',
    asset: 'MF',
    type: 'MUTUAL_FUNDS',
    summary: 'user.mutualFundPortfolioData.portfolio_summary',
  },
  FIXED_DEPOSIT: {
    title: 'Fixed deposits',
    icon: 'fd',
    asset: 'FD',
    type: 'FIXED_DEPOSIT',
    summary: 'user.fixedDepositPortfolioData.portfolio_summary',
  },
  USST: {
    title: 'US stocks',
    icon: 'us_stocks',
    asset: 'USST',
    type: 'us_stock',
    summary: 'user.usPortfolioData.portfolio_summary',
  },
  INDIAN_STOCKS: {
    title: 'Indian stocks',
    icon: 'ie_symbol',
    asset: 'IE',
    type: 'INDIAN_STOCKS',
    summary: `localState.componentState.${SHARES}.SUMMARY`,
  },
};
export const classes = Object.keys(CLASSES) as Class[];

/** The class that a request means by one of its names; coins without a name. */
export function classNamed(word = ''): Class {
  const words = (each: Class) => [each, CLASSES[each].asset, CLASSES[each].type.toUpperCase()];
  return classes.find((each) => words(each).includes(word.toUpperCase())) ?? 'CRYPTO';
}

export function holdsSome(account: Account, assetClass: Class): boolean {
  if (assetClass === 'CRYPTO')
    return Object.keys({ ...walletOf(account).coins, ...boostedOf(account) }).length > 0;
  if (assetClass === 'FIXED_DEPOSIT')
    return depositsOf(account).some((deposit) => stateOf(deposit) === 'ACTIVE');
  return Object.keys(heldIn(account, assetClass)).length > 0;
}

/** Whether the user holds something of each class, or of any. */
export function heldNow(account: Account) {
  const fact = (hasSome: boolean) => ({ hasSome, hasNone: !hasSome });
  const facts = classes.map((each) => [each, fact(holdsSome(account, each))] as const);
  const any = fact(facts.some(([, { hasSome }]) => hasSome));
  return Object.fromEntries([['ANY', any], ...facts]) as Record<Class | 'ANY', typeof any>;
}

const HELD = 'portfolio_held';

/** Keeps the parts below up to date. The app does not load every page again after a purchase or a sale. */
export const liveHeld = feedInto(HELD, 'fetchHeldClasses');

const goneWhile =
  (fact: 'hasSome' | 'hasNone') =>
  (account: Account, symbol: Class | 'ANY', ...parts: readonly TypedNode[]): TypedNode =>
    fed('updateAttributes_main', node('fragment', { isHide: heldNow(account)[symbol][fact] }, ...parts), {
      stateKey: HELD,
      symbol,
      mapper: { isHide: fact },
    });
/** Parts for a user who holds something of a class, or of any. */
export const whileHolding = goneWhile('hasNone');
/** Parts for a user who holds nothing of it. */
export const whileEmpty = goneWhile('hasSome');

/**
 * Opens the home of a class: at the user's holdings if they have some, else at the first tab. That of Indian stocks
 * shows both.
 */
export function toHome(assetClass: Class, hasSome = true) {
  if (assetClass === 'INDIAN_STOCKS') return open('IE_HOME');
  const { asset } = CLASSES[assetClass];
  if (hasSome) return open('PORTFOLIO', { asset });
  // the app returns to this screen when a deposit is booked
  return open(assetClass === 'FIXED_DEPOSIT' ? 'FD_HOME' : 'ASSETHOME', { asset });
}

/** The user's worth and gain in a class. A press opens its home. */
export const worthCard = (
  assetClass: Class,
  hasSome: boolean,
  look?: AttributesOf<'assetAllocationCard'>,
): TypedNode => {
  const { title, type } = CLASSES[assetClass];
  return fed(
    'assetAllocationCard_main',
    node('assetAllocationCard', {
      type,
      assetName: title,
      allocationLabel: 'of all',
      actions: { onClick: toHome(assetClass, hasSome) },
      ...look,
    }),
  );
};

/** The worth of all classes together. */
export const total = fed(
  'combinedNetWorth_main',
  node('combinedNetWorth', { label: 'All your investments, since you bought' }),
);

/** A card for each of the user's holdings in a class. */
export function holdingsOf(caller: Caller, assetClass: Class): TypedNode {
  const outlines = holdingOutlines(caller, assetClass);
  const { type } = CLASSES[assetClass];
  return fed(
    'listContainer_portfolio_assetCard_main',
    // all at once, or what stands below would move
    node('listContainer', { type, space: 'xs', layoutBatchSize: outlines.length || 1 }, ...outlines),
  );
}

/** Updates the cards of Indian stocks, and their total, with live prices. */
export const liveShares = feedInto(SHARES, 'fetchIEHoldings');
