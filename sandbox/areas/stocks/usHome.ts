import type { TypedNode } from '@/core/layout';
import { box, fed, node, note } from '@/core/nodes';
import { invitationCard, open, section, strong, tile, tileList } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { identityOf, type Progress } from '../../world/identity';
import { usStocks } from '../../world/usStocks';
import { usStockRow, usStockTile, withAccount } from './usStock';

const invitations: Record<Progress, [title: string, description: string, label: string]> = {
  NOT_STARTED: ['Own a piece of Apple', 'Invest in US stocks from $1', 'Get started'],
  PROCESSING: ['We are checking your account', 'You can buy as soon as it is open', 'See status'],
  FAIL: ['Your account could not be opened', 'We can tell you why', 'Contact support'],
  PASS: ['Invest in dollars', 'Your bank converts your rupees', 'Deposit USD'],
};

/** Invites to the next step: an account, then dollars. */
function invitation(caller: Caller): TypedNode {
  const progress = identityOf(signedIn(caller)).usStocks;
  const [title, description, CTALabel] = invitations[progress];
  const asset = { asset: 'USST' };
  const onClick = progress === 'PASS' ? open('DEPOSIT', asset) : withAccount('ASSETHOME', asset);
  return invitationCard(caller.origin, { title, description, CTALabel, picture: 'chart', onClick });
}

const symbols = usStocks.map(({ symbol }) => symbol);

const gainers = (origin: string) =>
  fed(
    'listContainer_us_stock_top_gainers',
    node(
      'listContainer',
      { title: 'Up today', ...tileList },
      ...usStocks.map((stock) => usStockTile(stock, origin)),
    ),
    { params: { usStockSymbols: symbols, listType: 'top_gainers' } },
  );

const all = (origin: string) =>
  fed(
    'listContainer_us_stock_popular',
    node(
      'listContainer',
      { title: 'Companies', space: 'xs', mb: 'lg' },
      ...usStocks.map((stock) => usStockRow(stock, origin)),
    ),
    { params: { usStockSymbols: symbols } },
  );

const goodToKnow = section(
  'Good to know',
  tile(strong('You can buy a part of a share'), note('With $10, you can own a small part of a $400 share.')),
  tile(
    strong('Two things affect your returns'),
    note('Your investment moves with the price of the share, and with the dollar.'),
  ),
);

/** The first tab in the home of the US stocks. */
export const usStocksToDiscover = (caller: Caller): PageAnswer => [
  box(
    { px: 'sm' },
    invitation(caller),
    box({ height: 24 }),
    gainers(caller.origin),
    all(caller.origin),
    goodToKnow,
  ),
];
