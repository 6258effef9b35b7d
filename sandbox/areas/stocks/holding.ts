import type { TypedNode } from '@/core/layout';
import { box, note } from '@/core/nodes';
import { line, row, section, stored, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { sharePortfolio, usPortfolio } from '../../world/portfolios';
import { liveShares } from '../portfolio/classes';

const path = (portfolio: string, symbol: string) =>
  `user.${portfolio}.portfolio_balance.${symbol}.current_value_formatted`;
const livePath = (stream: string) =>
  `localState.componentState.state_ie_main_home_portfolio_data_main.${stream}.current_value_formatted`;

/** What the user has of a stock, American or Indian, as his portfolio tells it; nothing where he has none. */
export function stockHolding(symbol: string, caller: Caller): TypedNode | undefined {
  const account = signedIn(caller);
  const american = usPortfolio(account).portfolio_balance.find((each) => each.symbol === symbol);
  const indian = sharePortfolio(account).portfolio_balance.find((each) => each.symbol === symbol);
  const held = american ?? indian;
  if (!held || !('current_value' in held)) return undefined;
  const worth = american ? path('usPortfolioData', symbol) : livePath(String(indian?.stream_symbol));
  return box(
    { pt: 'xxxl' },
    liveShares,
    section(
      `Your ${held.name}`,
      tile(
        line('Shares', held.total_balance_formatted),
        row(note('Worth today'), stored(worth, { value: held.current_value_formatted })),
        line('Invested', held.invested_value_with_fee_formatted_and_rounded),
      ),
    ),
  );
}
