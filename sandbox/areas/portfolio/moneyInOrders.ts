import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { byAmount, calculated, open } from '../../parts';
import type { Account } from '../../world/accounts';
import { rupees } from '../../world/market';
import { walletOf } from '../../world/wallet';

const SUMMARY = 'portfolioData.portfolio_summary';
const ASIDE = 'inr_blocked_balance';

/**
 * The part of the wallet's balance that is reserved for orders and withdrawals, if there is any. It leads to the wallet,
 * which tells for which ones.
 */
export function moneyInOrders(account: Account, look?: AttributesOf<'cardContainer'>): TypedNode {
  const { inOrders } = walletOf(account).money.inr;
  const words = 'Locked Balance ';
  return byAmount(
    `${SUMMARY}.${ASIDE}`,
    box(
      {
        isVisible: inOrders > 0,
        flexDirection: 'row',
        alignItems: 'center',
        // no wider than its words, because its touch area is higher than they are
        alignSelf: 'flex-start',
        gap: 4,
        role: 'button',
        ...look,
        actions: { onClick: open('WALLET') },
      },
      calculated(
        text(words + rupees(inOrders), { variant: 'label2', weight: 700, color: 'grey01_black04' }),
        `${ASIDE}_exp`,
        { componentStateKey: SUMMARY, prefix: words },
      ),
      node('icon', { name: 'right_triangle_arrow_grey', size: 'xxs' }),
    ),
    '',
    // while the amount is unknown, this has no value, and what the page says stands
    { isVisible: 'parseFloat(amount) && true' },
  );
}
