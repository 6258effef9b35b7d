import type { TypedNode } from '@/core/layout';
import { box, note } from '@/core/nodes';
import { line, row, section, stored, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { sharePortfolio } from '../../world/portfolios';
import { liveShares } from '../portfolio/classes';

const livePath = (stream: string) =>
  `localState.componentState.state_ie_main_home_portfolio_data_main.${stream}.current_value_formatted`;

/** The user's holding of an Indian share, as in their portfolio. Undefined without one. */
export function stockHolding(symbol: string, caller: Caller): TypedNode | undefined {
  const held = sharePortfolio(signedIn(caller)).portfolio_balance.find((each) => each.symbol === symbol);
  if (!held || !('main_balance' in held)) return undefined;
  return box(
    { pt: 'xxxl' },
    liveShares,
    section(
      `Your ${held.name}`,
      tile(
        line('Shares', String(held.main_balance)),
        row(
          note('Current value'),
          stored(livePath(held.stream_symbol), { value: held.current_value_formatted }),
        ),
        line('Invested', held.invested_value_with_fee_formatted_and_rounded),
      ),
    ),
  );
}
