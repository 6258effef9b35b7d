/*
 * Builds the portfolio tab and, for a separate query, the list of coins that the app places in it.
 * portfolioPage chooses the layout: classPart for other asset classes, coinPart for the coins of a
 * user with funds, and coinTab for a user without. The order of nodes in those layouts matters,
 * because the app inserts the coins by position. coinList sends names, labels and links, while the
 * sums on boosted cards are paths into the app's state.
 */
import type { TypedNode } from '@/core/layout';
import { box, fed, node, note, text } from '@/core/nodes';
import { DEPOSIT, link, open, pill, row, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { boostedOf } from '../../world/boosted';
import { type Coin, coinBySymbol, coinLogo } from '../../world/market';
import { walletOf } from '../../world/wallet';
import { toAmount } from '../trading/staking';
import { coinLinks, offerTo } from '../trading/ways';
import { classNamed, holdsSome } from './classes';
import { noCoins } from './empty';
import { classPart, statements } from './holdings';
import { moneyInOrders } from './moneyInOrders';

/**
 * Used for the header and for the empty box on top of the summary, which is 8 higher: 64 and 72. A
 * change here moves both.
 */
const HEADER = 64;
/**
 * Where the app's state keeps the boosted figures, by symbol and then by field. For the symbol
 * btc, the profit is at 'portfolioBoostData.portfolio_balance.btc.profitLoss'.
 */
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

const footer = (account: Account) =>
  box(
    {},
    fed(
      'walletBalanceFooter_main',
      node('walletBalanceFooter', {
        titleVariant: 'title1',
        subTitleVariant: 'label2',
        subTitleColor: 'grey01_black04',
        ctaLabel: DEPOSIT,
        actions: { onClick: open('DEPOSIT') },
      }),
    ),
    moneyInOrders(account),
  );

const nothing = (account: Account) =>
  box({ px: 'sm' }, noCoins(account, 'What you buy appears here, with its profit or loss.'));

const gains = link('portfolio', 'Performance', open('portfolio_analysis'));

/** The app puts the coins, which come from another query, in the fourth place of the page. This fills one before it. */
const none = node('fragment');

/** The tab of a user who has coins and nothing else. */
function coinTab(account: Account): PageAnswer {
  // With coins, the header, the summary and the empty fragment fill three places, so the coins
  // land above the tile of links. Leaving the fragment out would put them below it. coinPart
  // reaches the same count with a margin and two fragments. Without coins, the third place holds
  // the invitation from nothing, and the links that concern coins are left out.
  const hasCoins = holdsSome(account, 'CRYPTO');
  return [
    header,
    summary,
    hasCoins ? none : nothing(account),
    box(
      { px: 'sm', pt: 'sm' },
      tile(...(hasCoins ? [gains, ...coinLinks] : []), link('history', 'Orders', open('ORDERS')), statements),
    ),
    footer(account),
  ];
}

/** The coins as a part of the portfolio of a user who has other asset classes, too. */
const coinPart = (account: Account): PageAnswer =>
  holdsSome(account, 'CRYPTO')
    ? [
        node('marginView', { margin: 'xs' }),
        none,
        none,
        box({ px: 'sm', pb: 'xl' }, tile(gains, ...coinLinks, statements)),
      ]
    : [nothing(account)];

interface Asked {
  params?: { assetClass?: string };
}
/** What the user owns: a tab of the app, or a part of the home of an asset class. */
export function portfolioPage({ params = {} }: Asked, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const assetClass = classNamed(params.assetClass);
  // Past this line the class is CRYPTO, so the choice between the two coin layouts rests on
  // hasFunds alone.
  if (assetClass !== 'CRYPTO') return classPart(caller, assetClass);
  return account.hasFunds ? coinPart(account) : coinTab(account);
}

const earnFooter = (coin: Coin, caller: Caller): TypedNode | undefined => {
  // A coin without an offer gives undefined, and its card then has no earn footer.
  const offer = offerTo(caller, coin);
  if (!offer) return undefined;
  const toEarn = pill(`Earn ${coin.symbol.toUpperCase()}`, toAmount(offer, caller));
  return box({ px: 'sm', py: 'xs' }, row(note(`${offer.rate}% p.a.`), toEarn));
};

const boosted = (symbol: string, leverage: number, origin: string) => {
  // The symbol comes from the user's own positions and must be a known coin; otherwise reading its
  // name below would throw.
  const coin = coinBySymbol.get(symbol)!;
  // Gives the app a formatter and the path of its input in place of a finished text, so the sum
  // shown comes from the app's state.
  const amount = (field: string) => ({
    functionName: 'formatCurrency',
    params: `${STATE}.${symbol}.${field}`,
  });
  // The mapper fills the fields that are not set on the card. The percentage is taken from its
  // path as it is, while the three sums pass through amount to be formatted as money.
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
      // the page of the coin would sell the user's other coins
      actions: { onClick: open('ASSET_ORDERS', { assetType: 'crypto', isBoostedSelected: 'Boosted' }) },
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

/** The user's coins, and those that are held with borrowed money. */
export function coinList(_: unknown, caller: Caller): readonly TypedNode[] {
  const account = signedIn(caller);
  const { origin } = caller;
  // Makes one card for each coin in the wallet. No sums are set here, just the labels for them.
  const spot = Object.keys(walletOf(account).coins).map((symbol) => {
    const coin = coinBySymbol.get(symbol)!;
    return node('portfolioAssetCardLiteV2', {
      coinSymbol: symbol,
      coinName: coin.name,
      coinIcon: coinLogo(coin, origin),
      footerLabel1: 'Current',
      footerLabel2: 'Invested',
      footerLabel3: 'Total Profit',
      earnFooter: earnFooter(coin, caller),
      actions: { onClick: open('ASSET', { symbol }) },
    });
  });
  // Boosted positions are kept apart from the wallet, so a coin held in both ways gets a card
  // under each tab.
  const positions = Object.entries(boostedOf(account)).map(([symbol, { boost_leverage }]) =>
    boosted(symbol, boost_leverage, origin),
  );
  // With neither kind the list is empty and no tabs are sent. With just one kind both tabs appear,
  // and the other shows its tile of explanation.
  if (!spot.length && !positions.length) return [];
  const noSpot = tile(strong('No coins'), note('What you buy without borrowed money appears here.'));
  const noBoosted = tile(
    strong('No boosted orders'),
    note('Trade with borrowed money, and gain or lose more.'),
  );
  return [
    {
      type: 'tabContainer',
      attributes: {
        tabs: [
          // of an only node the app shows what is in it
          {
            key: 'Spot',
            label: 'Spot',
            bodyItems: [node('fragment', {}, ...(spot.length ? spot : [noSpot]))],
          },
          { key: 'Boosted', label: 'Boosted', bodyItems: positions.length ? positions : [noBoosted] },
        ],
      },
    } as unknown as TypedNode,
  ];
}
