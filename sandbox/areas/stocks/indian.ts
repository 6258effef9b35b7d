import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import {
  CURRENT_BALANCE,
  calculated,
  DEPOSIT,
  feedInto,
  initialState,
  keyed,
  link,
  live,
  open,
  page,
  row,
  section,
  strong,
  tile,
} from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { changes } from '../../world/feed';
import { rupees } from '../../world/market';
import { paperOf } from '../../world/papers';
import { sharePortfolio } from '../../world/sharePortfolio';
import { type Share, shares, streamOf } from '../../world/shares';
import { balanceOf } from '../../world/wallet';
import { holdingsOf, liveHeld, liveShares, SHARES, whileHolding } from '../portfolio/classes';
import { companyLogo } from './logo';
import { statsNow } from './options';
import { SHARE_PAGE, sharePage, toPage } from './share';
import { priceEntry, sharePad } from './sharePads';
import { orderPage, orderResult, placeOrder } from './shareTrades';

const STATS = 'ie_home_stats';
const streams = shares.map(streamOf);

const shareRow = (share: Share, origin: string): TypedNode => {
  const path = `localState.componentState.${STATS}.${streamOf(share)}`;
  const { ltp, chngPer } = statsNow([streamOf(share)])[streamOf(share)]!;
  return keyed(
    share.symbol,
    node('assetCardLite', {
      coinSymbol: share.symbol,
      coinName: share.name,
      coinIcon: companyLogo(share.symbol, origin),
      price: ltp,
      percentChange: chngPer,
      priceStateKey: `${path}.ltp`,
      percentageStateKey: `${path}.chngPer`,
      actions: { onClick: open('DYNAMIC', { pageName: SHARE_PAGE, symbol: share.symbol }) },
    }),
  );
};

/** The entry with the worth of all the user's shares. */
const WORTH = `${SHARES}.SUMMARY.current_value_formatted`;

/**
 * The worth of the user's shares, and the money for more. Both follow the store, because the page may be out of date.
 */
function means(caller: Caller): TypedNode {
  const account = signedIn(caller);
  const worth = sharePortfolio(account).portfolio_summary;
  const money = calculated(strong(rupees(balanceOf(account, 'inr'))), 'inr_free_balance_exp', {
    componentStateKey: 'portfolioData.portfolio_summary',
  });
  return tile(
    row(note('Your stocks'), live(WORTH, { value: worth.current_value_formatted })),
    row(note(CURRENT_BALANCE), money),
    button(DEPOSIT, open('DYNAMIC', { pageName: 'IE_ADD_MONEY' }), { variant: 'secondary' }),
  );
}

/** The user's shares. The title appears with the first of them. */
const holdings = (caller: Caller) =>
  box(
    { gap: 12, mb: 'lg' },
    whileHolding(
      signedIn(caller),
      'INDIAN_STOCKS',
      text('Your holdings', { variant: 'header4', weight: 700 }),
    ),
    holdingsOf(caller, 'INDIAN_STOCKS'),
  );

/** The home of Indian stocks. */
const home = (_: unknown, caller: Caller): PageAnswer => [
  node('header', { px: 'zero', pt: 'zero', pb: 'zero' }, ...page('Indian stocks').components),
  initialState({ [STATS]: statsNow(streams) }),
  feedInto(STATS, 'fetchIEAssetStats', streams),
  liveHeld,
  liveShares,
  means(caller),
  box({ height: 24 }),
  section('Market', box({ gap: 8 }, ...shares.map((share) => shareRow(share, caller.origin)))),
  holdings(caller),
  tile(link('history', 'Orders', toPage('IE_ORDERS'))),
  box({ height: 32 }),
];

/** Indian stocks and contracts on them: their home, their pages and their orders. */
export const indian: Area = {
  operations: { placeShareOrder: placeOrder },
  feeds: {
    fetchIEPrice: (
      { params: { assetSymbols = [] } = {} }: { params?: { assetSymbols?: readonly string[] } },
      _,
      ended,
    ) => {
      const paper = paperOf(assetSymbols[0]);
      return changes(() => (paper ? priceEntry(paper) : {}), ended);
    },
  },
  pages: {
    getIESTWTCombinedHome: home,
    [SHARE_PAGE]: sharePage,
    IE_FNO_TRADE: sharePad,
    IE_ORDER: orderPage,
    IE_ORDER_RESULT: orderResult,
    IE_TRADE: sharePad,
  },
  endings: {
    Infosys: 'Among the Indian stocks: its exchange is closed, and orders wait.',
    TCS: 'Among the Indian stocks: its exchange warns of it.',
  },
};
