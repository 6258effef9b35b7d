/*
 * Explains the asset classes, one tab for each, and holds the page on complaints. aboutMain lists
 * the tabs that the account may see, and aboutOne gives the text for one class, chosen by its key.
 * The class MF also links back to aboutMain with a subPageName, which then returns the complaints
 * instead of the tabs.
 */
import { box, button, node, note, text } from '@/core/nodes';
import { line, link, page, strong, tile, toWriting, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';

/**
 * The link in aboutOne and the test in aboutMain must use the same value, or the link would open
 * the tabs again.
 */
const COMPLAINTS = 'MF_ABOUT_COMPLAINTS';

interface Facts {
  label: string;
  tenant: string;
  what: string;
  keeper: string;
  risk: string;
}

/**
 * The keys are what aboutOne looks up, while tenant is a separate name for the tab. Their order is
 * the order of the tabs. CRYPTO has to stay, since aboutOne falls back on it without a check.
 */
const classes: Readonly<Record<string, Facts>> = {
  CRYPTO: {
    label: 'Crypto',
    tenant: 'CRYPTO',
    what: 'Digital coins that no bank issues. You can buy and sell them in rupees, 24x7.',
    keeper: 'Most coins are kept in cold storage, offline. They always belong to you.',
    risk: 'Prices can halve in a week. Your losses are not covered.',
  },
  MF: {
    label: 'Funds',
    tenant: 'MUTUAL_FUNDS',
    what: 'Your money is pooled with that of other investors, and a fund house invests it.',
    keeper: 'A registrar (RTA) holds your units. We only pass on your orders.',
    risk: 'Mutual funds are subject to market risks. Read all scheme-related documents carefully.',
  },
  US: {
    label: 'US stocks',
    tenant: 'USST',
    what: 'Shares of American companies. You can buy a part of a share, too.',
    keeper: 'A broker in the United States holds them in your name.',
    risk: 'Their price moves, and so does the dollar.',
  },
  FD: {
    label: 'Deposits',
    tenant: 'FIXED_DEPOSIT',
    what: 'You lend a bank money for a fixed time, at a fixed rate.',
    keeper: 'The bank holds your deposit and pays you back.',
    risk: 'You earn less interest if you withdraw early.',
  },
};

/** What the page is about, as the profile says, too. */
export const aboutTitle = ({ hasFunds }: Account) => (hasFunds ? 'About' : 'About crypto');

/** The tabs for the asset classes, or the page on complaints. */
export function aboutMain(
  { params = {} }: { params?: { subPageName?: string } },
  caller: Caller,
): PageAnswer {
  // Comes before signedIn, so this page needs no account. The constant is defined further down,
  // which works because the function runs only after the module has loaded.
  if (params.subPageName === COMPLAINTS) return complaints;
  const account = signedIn(caller);
  // An account without funds sees crypto alone, which also fits the title from aboutTitle.
  const tabs = Object.entries(classes)
    .filter(([asset]) => account.hasFunds || asset === 'CRYPTO')
    .map(([asset, { label, tenant }]) => ({ asset, label, tenant }));
  // a single tab has no label
  return page(aboutTitle(account), node('tab', { tabs }));
}

const paragraph = (title: string, words: string) => tile(strong(title), note(words));

export function aboutOne({ params = {} }: { params?: { assetType?: string } }): PageAnswer {
  const { assetType = 'CRYPTO' } = params;
  // A key that is not in the table gets the text on crypto, but not the link to complaints, as
  // that depends on assetType itself.
  const { what, keeper, risk } = classes[assetType] ?? classes.CRYPTO!;
  return [
    box(
      { gap: 12, pt: 'sm', pb: 'lg' },
      paragraph('What it is', what),
      paragraph('Who holds it', keeper),
      paragraph('The risk', risk),
      ...(assetType === 'MF'
        ? [
            tile(
              link('review', 'Complaints', {
                name: 'push',
                page: 'ABOUT',
                params: { subPageName: COMPLAINTS },
              }),
            ),
          ]
        : []),
    ),
  ];
}

/**
 * Built once when the module loads and shared by all users, so nothing about an account can go in
 * here. Its one tab brings its content along in subComponents.
 */
const complaints = withFooter(
  page(
    'Complaints',
    node('tab', {
      tabs: [
        {
          asset: 'MF',
          subComponents: [
            text('Last month', { variant: 'header4', weight: 700, mb: 'sm' }),
            tile(line('Received', '3'), line('Settled', '3'), line('Open', '0')),
          ],
        },
      ],
    }),
  ),
  button('Write to us', toWriting),
);
