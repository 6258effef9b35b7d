import { box, button } from '@/core/nodes';
import { own } from '@/core/records';
import { link, open, page, tile, writeToUs } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { fundAccountCard, hasFundAccount } from '../kyc/status';
import { usAccountLinks } from '../stocks/account';
import { toPage } from '../stocks/share';
import { classes, holdingsOf, holdsSome, liveShares, toHome, total, worthCard } from './classes';
import { empty } from './empty';

/** Leads to the reports. There are none for fixed deposits and Indian stocks. */
export const statements = link('report', 'Statements and tax', open('REPORTS'));

const EMPTY = {
  MUTUAL_FUNDS: ['No funds yet', 'Your units appear here once they are allotted.'],
  FIXED_DEPOSIT: ['No deposits yet', 'Your deposit appears here once it is booked.'],
  USST: ['No US stocks yet', 'Your US stocks appear here, in dollars.'],
  INDIAN_STOCKS: ['No Indian stocks yet', 'Your stocks appear here, at live prices.'],
} as const;

/** The pages with the orders of classes whose home has no tab for them. */
const ORDERS = {
  USST: open('ASSET_ORDERS', { assetType: 'us_stock' }),
  INDIAN_STOCKS: toPage('IE_ORDERS'),
};

/** How to begin with a class: the way to buy something, or to the account that is needed first. */
const beginnings = (account: Account) => ({
  INDIAN_STOCKS: button('See the stocks', open('IE_HOME')),
  MUTUAL_FUNDS: hasFundAccount(account)
    ? button('Find a fund', open('ASSETHOME', { asset: 'MF' }))
    : fundAccountCard,
  FIXED_DEPOSIT: button('Open a fixed deposit', toHome('FIXED_DEPOSIT', false)),
  USST: usAccountLinks,
});

/** The user's holdings in a class other than coins, as a part of its home. */
export function classPart(caller: Caller, assetClass: keyof typeof EMPTY): PageAnswer {
  const account = signedIn(caller);
  const orders = own(ORDERS, assetClass);
  const links = [
    ...(orders ? [link('history', 'Orders', orders)] : []),
    ...(assetClass === 'USST' || assetClass === 'MUTUAL_FUNDS' ? [statements] : []),
    // users withdraw a deposit early by writing to us
    ...(assetClass === 'FIXED_DEPOSIT' && holdsSome(account, assetClass) ? [writeToUs] : []),
  ];
  const [title, words] = EMPTY[assetClass];
  return [
    holdsSome(account, assetClass)
      ? box({ px: 'sm', pt: 'sm', pb: 'sm' }, liveShares, holdingsOf(caller, assetClass))
      : box({ px: 'sm' }, empty(title, words, beginnings(account)[assetClass])),
    ...(links.length ? [box({ px: 'sm', pb: 'xl' }, tile(...links))] : []),
  ];
}

/** The holdings of all classes on one page, each below its worth. */
export function allHoldings(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const held = classes.filter((each) => holdsSome(account, each));
  // a class of which the user has nothing would say that there are no orders
  const [assetType] = held;
  const orders = own(ORDERS, assetType) ?? open('ASSET_ORDERS', { assetType });
  const hasShares = assetType !== 'INDIAN_STOCKS' && held.includes('INDIAN_STOCKS');
  return page(
    'All holdings',
    liveShares,
    total,
    ...held.map((each) =>
      box(
        { gap: 8, pt: 'lg' },
        worthCard(each, true, { showAllocation: false, showAllocationBar: false }),
        holdingsOf(caller, each),
      ),
    ),
    box(
      { py: 'lg' },
      tile(
        link('history', 'Orders', orders),
        ...(hasShares ? [link('history', 'Indian stock orders', ORDERS.INDIAN_STOCKS)] : []),
        statements,
        ...(held.includes('FIXED_DEPOSIT') ? [writeToUs] : []),
      ),
    ),
  );
}
