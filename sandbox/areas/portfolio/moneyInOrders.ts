import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { byAmount, calculated, open } from '../../parts';

const SUMMARY = 'portfolioData.portfolio_summary';
const ASIDE = 'inr_blocked_balance';

/**
 * What the user can spend, where a part of the balance is reserved for orders and withdrawals. It leads to the wallet,
 * which tells for which ones.
 */
export const moneyInOrders = (look: AttributesOf<'cardContainer'>): TypedNode =>
  byAmount(
    `${SUMMARY}.${ASIDE}`,
    box(
      {
        isVisible: false,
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
        text('', { variant: 'label2', weight: 700, color: 'grey01_black04' }),
        'inr_free_balance_exp',
        { componentStateKey: SUMMARY, prefix: 'You can spend ' },
      ),
      node('icon', { name: 'right_triangle_arrow_grey', size: 'xxs' }),
    ),
    '',
    { isVisible: 'parseFloat(amount) > 0' },
  );
