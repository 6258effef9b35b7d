/*
 * Lays out the wallets in tabs, one wallet with its balance, buttons and transactions, and a page
 * of transactions per asset class. The asset code in a route is what links the tabs to the page of
 * one wallet, where it settles the currency, the texts and what the buttons open. Lists describe
 * the query that fetches their entries, and the area at the end maps each of these query names to
 * the function that answers it.
 */
import type { TypedNode } from '@/core/layout';
import { box, button, node, text } from '@/core/nodes';
import { event, open, page } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { balanceOf } from '../../world/wallet';
import { fundHistory, walletHistory } from './history';
import { coming } from './parts';

/** A list that asks for its entries itself, page by page. */
const history = (query: string, asset: string): TypedNode => ({
  ...coming('transactionHistory', { asset }),
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: {
    query,
    params: { transactionType: ['deposits', 'withdrawals'], quantity: 20, asset },
  },
});

const RUPEES = { key: 'crypto', title: 'Rupees', asset: 'CRYPTO' };
/**
 * This code is the one value that walletOfAsset treats as dollars. If it changed only in the
 * literals of transactions, the two pages would ask for different assets.
 */
const DOLLARS = { key: 'usstock', title: 'Dollars', asset: 'USST' };

/** The wallets, under a tab each. */
const wallets = ({ isUSStockEnabled }: { isUSStockEnabled?: boolean }): PageAnswer => ({
  ...page('Wallet', coming('walletPage', { routes: isUSStockEnabled ? [RUPEES, DOLLARS] : [RUPEES] })),
  logServiceEvent: event('Wallet Tab Clicked'),
});

/** What is in one of them, and what has come and gone. */
function walletOfAsset({ params = {} }: { params?: { asset?: string } }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // The default applies when no asset is given and leads to the rupee wallet.
  const { asset = RUPEES.asset } = params;
  // Any code other than the dollar one ends up as rupees, yet it is still passed on unchanged to
  // the history query.
  const isDollars = asset === DOLLARS.asset;
  const currency = isDollars ? 'usd' : 'inr';
  const withdraw = isDollars ? open('DYNAMIC', { pageName: 'US_WITHDRAWAL' }) : open('WITHDRAW');
  // Both figures on the card come from balanceOf with the same currency, the second one for the
  // part tied up in orders. The deposit button passes the asset on for dollars only; for rupees it
  // sends empty parameters.
  return {
    components: [
      node('currentBalanceCard', {
        variant: 'secondary',
        label: isDollars ? 'For US stocks' : 'To spend',
        balance: balanceOf(account, currency),
        lockedBalance: balanceOf(account, currency, 'inOrders'),
        currency: isDollars ? '$' : '₹',
        backgroundColor: isDollars ? 'purple08' : 'green08',
        showRefresh: true,
        showInfo: !isDollars,
        icon2AccessLabel: 'All that came and went',
      }),
      box({ height: 12 }),
      node(
        'gridContainer',
        { numColumns: 2, horizontalGap: 12 },
        button('Withdraw', withdraw, { variant: 'secondary', size: 'medium' }),
        button('Add money', open('DEPOSIT', isDollars ? { asset } : {}), { size: 'medium' }),
      ),
      text('Transactions', { variant: 'header4', weight: 700, mt: 'lg', mb: 'sm' }),
      history('getWalletHistory', asset),
    ],
    logServiceEvent: event('Wallet Opened'),
  };
}

/**
 * Sent by the app with the request. Leaving a switch out has the same effect as false.
 */
interface Switches {
  isUSStockEnabled?: boolean;
  isMutualFundsEnabled?: boolean;
}
/** All that came and went, under a tab for each class that the user has. */
function transactions({ params = {} }: { params?: Switches }): PageAnswer {
  // Collects any number of components after the title, so that a tab could hold more than its
  // list.
  const tab = (key: string, title: string, ...subComponents: TypedNode[]) => ({ key, title, subComponents });
  // The wallet tab does not depend on a switch, so the page has at least one tab. With only funds
  // switched on, the tabs are Wallet and Funds.
  const routes = [
    tab('crypto', 'Wallet', history('getTransactionHistory', 'CRYPTO')),
    ...(params.isUSStockEnabled
      ? [tab('usStocks', 'US Stocks', history('getUSStockTransactionHistory', 'USST'))]
      : []),
    ...(params.isMutualFundsEnabled
      ? [tab('mutualFunds', 'Funds', history('getMututalFundTransactionProfileHistory', 'MUTUAL_FUNDS'))]
      : []),
  ];
  return page('Transactions', coming('tabContainer', { routes }));
}

/** The wallets for rupees and dollars. */
export const wallet: Area = {
  operations: {
    getWalletHistory: walletHistory,
    getTransactionHistory: walletHistory,
    getUSStockTransactionHistory: walletHistory,
    getUSWalletTransactionHistory: walletHistory,
    getMututalFundTransactionProfileHistory: fundHistory,
  },
  pages: {
    getWalletLayout: wallets,
    getWalletPageLayoutV4: walletOfAsset,
    'getLayout TransactionHistory': transactions,
  },
};
