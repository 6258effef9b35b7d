import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { link, open, row, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { boostedOf } from '../../world/boosted';
import { mayTrade } from '../../world/identity';
import { type Coin, coinBySymbol, coinLogo } from '../../world/market';
import { offerFor } from '../../world/stakes';
import { walletOf } from '../../world/wallet';
import { coinLinks, earn } from '../trading/ways';

const HEADER = 64;
const STATE = 'portfolioBoostData.portfolio_balance';

const header = box(
  { flexDirection: 'row', alignItems: 'center', px: 'sm', height: HEADER, color: 'black01' },
  text('Portfolio', { variant: 'title1', weight: 700, renderAs: 'h1' }),
);

const summary = box(
  { mb: 'sm', color: 'black01', radius: 'xl', hasTopRadius: false },
  box({ height: HEADER + 8 }),
  fed(
    'tabSubHeader_portfolio_main',
    node('tabSubHeader', {
      leftSubTitle1: 'Current',
      rightSubTitle1: 'Invested',
      titleVariant1: 'header3',
      titleVariant2: 'title1',
      subTitleVariant1: 'label2',
      subTitleVariant2: 'label2',
      backgroundColor: 'black01',
      isRadius: true,
      hasBackgroundGrid: false,
    }),
  ),
);

const ways = box(
  { px: 'sm', pt: 'sm' },
  tile(
    ...coinLinks,
    link('history', 'Orders', open('ORDERS')),
    link('report', 'Statements and tax', open('REPORTS')),
  ),
);

const footer = fed(
  'walletBalanceFooter_main',
  node('walletBalanceFooter', {
    titleVariant: 'title1',
    subTitleVariant: 'label2',
    subTitleColor: 'grey01_black04',
    ctaLabel: 'Add money',
    actions: { onClick: open('DEPOSIT') },
  }),
);

const invitation = (account: Account) =>
  box(
    { px: 'sm', alignItems: 'center', gap: 12 },
    text('Nothing here yet', { variant: 'header4', weight: 700 }),
    note('What you buy appears here, with what it has gained.', { textAlign: 'center' }),
    mayTrade(account) ? button('See the market', open('MARKET')) : button('Verify my identity', open('KCP')),
  );

const CLASSES = {
  CRYPTO: 'Crypto',
  MUTUAL_FUNDS: 'Mutual funds',
  FIXED_DEPOSIT: 'Fixed deposits',
  us_stock: 'US stocks',
  INDIAN_STOCKS: 'Indian shares',
};

/** What everything is worth together, and what each asset class has of it. */
export const allClasses = (actions?: { onClick: ActionRequest }): readonly TypedNode[] => [
  fed('combinedNetWorth_main', node('combinedNetWorth', { label: 'All your investments' })),
  // the cells of a grid have half a gap at its sides, too
  box(
    { style: { marginHorizontal: -4 } },
    node(
      'gridContainer',
      { isLastExpanded: true },
      ...Object.entries(CLASSES).map(([type, assetName]) =>
        fed(
          'assetAllocationCard_main',
          node('assetAllocationCard', { type, assetName, allocationLabel: 'of all', actions }),
        ),
      ),
    ),
  ),
];

/** Keeps the cards of Indian shares, and their total, at the prices of the exchange. */
export const liveShares = fed('attachDynamicSubscriptionV2_main', node('fragment'), {
  subscriptionQuery: 'fetchIEHoldings',
  subscriptionParams: {
    identifiers: { stateKey: 'state_ie_main_home_portfolio_data_main', assetSymbols: [] },
  },
});

/** The same for a user who has all classes, as a part of their common home. */
const wholePortfolio: PageAnswer = [
  box({ px: 'sm', pt: 'sm', gap: 12 }, liveShares, ...allClasses()),
  box(
    { px: 'sm', pt: 'lg' },
    fed('listContainer_portfolio_assetCard_main', node('listContainer', { space: 'xs' })),
  ),
  box(
    { px: 'sm', pt: 'lg', pb: 'xl' },
    tile(
      link('portfolio', 'How your coins have done', open('portfolio_analysis')),
      ...coinLinks,
      link('history', 'Orders & History', open('ASSET_ORDERS')),
      link('history', 'Orders for Indian shares', open('DYNAMIC', { pageName: 'IE_ORDERS' })),
      link('report', 'Statements and tax', open('REPORTS')),
    ),
  ),
];

export const portfolioPage = (_: unknown, caller: Caller): PageAnswer =>
  signedIn(caller).hasFunds ? wholePortfolio : coinPortfolio(caller);

/** The tab of a user who has coins and nothing else. His coins themselves come from another query. */
function coinPortfolio(caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const hasCoins = Object.keys(walletOf(account).coins).length > 0;
  return [
    header,
    summary,
    hasCoins
      ? box(
          { px: 'sm', pb: 'sm' },
          tile(link('portfolio', 'How your coins have done', open('portfolio_analysis'))),
        )
      : invitation(account),
    ways,
    footer,
  ];
}

const earnFooter = (coin: Coin): TypedNode | undefined => {
  const offer = offerFor(coin.symbol);
  return offer && box({ px: 'sm', py: 'xs' }, row(note(`${offer.rate}% a year`), ...earn(coin)));
};

const boosted = (symbol: string, leverage: number, origin: string) => {
  const coin = coinBySymbol.get(symbol)!;
  const amount = (field: string) => ({
    functionName: 'formatCurrency',
    params: `${STATE}.${symbol}.${field}`,
  });
  return fed(
    'updateAttributes_main',
    node('portfolioAssetCardLite', {
      coinSymbol: symbol,
      coinName: coin.name,
      coinIcon: coinLogo(coin, origin),
      amount: `${leverage}X`,
      percentChangeLabel: 'Profit/Loss',
      footerLabel1: 'Current',
      footerLabel2: 'Invested',
      footerLabel3: 'Profit/Loss',
      actions: { onClick: open('ASSET', { symbol }) },
    }),
    {
      mapper: {
        percentChange: `${STATE}.${symbol}.profitLossPercentage`,
        footerValue1: amount('current_value'),
        footerValue2: amount('invested_value'),
        footerValue3: amount('profitLoss'),
      },
    },
  );
};

/** The user's coins, and those that he holds with borrowed money. */
export function coinList(_: unknown, caller: Caller): readonly TypedNode[] {
  const account = signedIn(caller);
  const { origin } = caller;
  const spot = Object.keys(walletOf(account).coins).map((symbol) => {
    const coin = coinBySymbol.get(symbol)!;
    return node('portfolioAssetCardLiteV2', {
      coinSymbol: symbol,
      coinName: coin.name,
      coinIcon: coinLogo(coin, origin),
      footerLabel1: 'Current',
      footerLabel2: 'Invested',
      footerLabel3: 'Total Profit',
      earnFooter: earnFooter(coin),
      actions: { onClick: open('ASSET', { symbol }) },
    });
  });
  if (!spot.length) return [];
  const positions = Object.entries(boostedOf(account)).map(([symbol, { boost_leverage }]) =>
    boosted(symbol, boost_leverage, origin),
  );
  const none = tile(strong('No boosted orders'), note('Borrow for a moment, and gain or lose more.'));
  return [
    {
      type: 'tabContainer',
      attributes: {
        tabs: [
          { key: 'Spot', label: 'Spot', bodyItems: [box({}, ...spot)] },
          { key: 'Boosted', label: 'Boosted', bodyItems: positions.length ? positions : [none] },
        ],
      },
    } as unknown as TypedNode,
  ];
}
