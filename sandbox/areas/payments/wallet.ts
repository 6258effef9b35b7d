/*
 * Builds the wallet tabs, the page of a single wallet and the page of all transactions. The tabs
 * carry only routes; a wallet's own page is a separate one that receives an asset code and derives
 * the currency, the colours and the targets of its buttons from it. The history lists hold no
 * entries but name a query with its parameters. The operations of the exported area answer these
 * queries, so a query name used in a list has to be a key there as well.
 */
import type { ActionParams, ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node } from '@/core/nodes';
import { DEPOSIT, event, finished, link, open, page, tile } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { balanceOf } from '../../world/wallet';
import { fundHistory, walletHistory } from './history';
import { lockedFor } from './locked';

/** A list of payments that loads its entries itself, page by page. */
const history = (query: string, asset: string, title?: string): TypedNode => ({
  ...node('transactionHistory', { asset, title }),
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: {
    query,
    params: { transactionType: ['deposits', 'withdrawals'], quantity: 20, asset },
  },
});

/**
 * The asset code does double duty: walletOfAsset chooses the currency by it, and history sends it
 * along with the query.
 */
const RUPEES = { key: 'crypto', title: 'Rupees', asset: 'CRYPTO' } as const;
const DOLLARS = { key: 'usstock', title: 'Dollars', asset: 'USST' } as const;

const toAll = node('icon', {
  name: 'history_white',
  isPadding: true,
  accessibilityLabel: 'All transactions',
  actions: { onClick: open('TRANSACTION_HISTORY') },
});

/** The wallets, under a tab each. */
function wallets({ isUSStockEnabled }: { isUSStockEnabled?: boolean }): PageAnswer {
  // The rupee wallet is there for everyone. A missing switch counts as off, so dollars appear only
  // when the app asks for them.
  const routes = isUSStockEnabled ? [RUPEES, DOLLARS] : [RUPEES];
  // Only the components of the page are used. They go into a box that takes the free width, which
  // pushes the history icon to the end of the row.
  const { components: header } = page('Wallet');
  return {
    components: [
      box({ flexDirection: 'row', alignItems: 'center', pr: 'sm' }, box({ flex: 1 }, ...header), toAll),
      node('walletPage', { routes }),
    ],
    logServiceEvent: event('Wallet Tab Clicked'),
  };
}

/** Opens a page about dollars for users with an account for US stocks. All others are led to open one. */
const withAccount = (page: string, params: ActionParams): ActionRequest => ({
  name: 'goToPagePostUSKycValidation',
  page,
  params,
});

/** One wallet: its balance and its transactions. */
function walletOfAsset({ params = {} }: { params?: { asset?: string } }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // Without an asset the page is about rupees. The same holds for an unknown code, because only
  // the dollar code is tested for below.
  const { asset = RUPEES.asset } = params;
  const isDollars = asset === DOLLARS.asset;
  const currency = isDollars ? 'usd' : 'inr';
  // Dollar actions go through withAccount, so that users without an account for US stocks are led
  // to open one first. Rupee actions open their page directly.
  const withdraw = isDollars ? withAccount('DYNAMIC', { pageName: 'US_WITHDRAWAL' }) : open('WITHDRAW');
  // The dollar wallet gets one more link, on how to send dollars. For rupees an empty array is
  // spread there and leaves no gap in the tile.
  return {
    components: [
      node('currentBalanceCard', {
        variant: 'secondary',
        balance: balanceOf(account, currency),
        lockedBalance: balanceOf(account, currency, 'inOrders'),
        currency: isDollars ? '$' : '₹',
        backgroundColor: isDollars ? 'purple08' : 'green08',
        showRefresh: true,
        showInfo: true,
        icon2AccessLabel: 'Total deposits and withdrawals',
      }),
      ...lockedFor(account, currency),
      box({ height: 20 }),
      tile(
        link(
          'portfolio',
          'What you bought and sold',
          isDollars ? open('ASSET_ORDERS', { assetType: 'us_stock', ...finished }) : open('ORDERS', finished),
        ),
        ...(isDollars
          ? [link('bank', 'How to send dollars', withAccount('DYNAMIC', { pageName: 'US_TRANSFER' }))]
          : []),
      ),
      box({ height: 20 }),
      // only what came from the bank or went there
      history('getWalletHistory', asset, 'Deposits and withdrawals'),
      node(
        'gridContainer',
        { numColumns: 2 },
        button('Withdraw', withdraw, { variant: 'secondary' }),
        button(DEPOSIT, isDollars ? withAccount('DEPOSIT', { asset }) : open('DEPOSIT')),
      ),
    ],
    logServiceEvent: event('Wallet Opened'),
  };
}

/**
 * Both switches are optional, and a missing one hides its tab.
 */
interface Switches {
  isUSStockEnabled?: boolean;
  isMutualFundsEnabled?: boolean;
}
/** All transactions, under a tab for each asset class that the user has. */
function transactions({ params = {} }: { params?: Switches }): PageAnswer {
  // The rest parameter makes subComponents an array even when a tab holds a single list.
  const tab = (key: string, title: string, ...subComponents: TypedNode[]) => ({ key, title, subComponents });
  // The order here is the order of the tabs: with both switches on, Wallet, US stocks and Funds.
  // The query names must match the keys of the operations below letter by letter, or a list would
  // find no answer.
  const routes = [
    tab('crypto', 'Wallet', history('getTransactionHistory', 'CRYPTO')),
    ...(params.isUSStockEnabled
      ? [tab('usStocks', 'US stocks', history('getUSStockTransactionHistory', 'USST'))]
      : []),
    ...(params.isMutualFundsEnabled
      ? [tab('mutualFunds', 'Funds', history('getMututalFundTransactionProfileHistory', 'MUTUAL_FUNDS'))]
      : []),
  ];
  return page('Transactions', { type: 'tabContainer', attributes: { routes } });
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
