import type { TypedNode } from '@/core/layout';
import { box, note } from '@/core/nodes';
import { line, live, row, section, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { sharePortfolio } from '../../world/sharePortfolio';
import { liveShares, SHARES } from '../portfolio/classes';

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
          live(`${SHARES}.${held.stream_symbol}.current_value_formatted`, {
            value: held.current_value_formatted,
          }),
        ),
        line('Invested', held.invested_value_with_fee_formatted_and_rounded),
      ),
    ),
  );
}
