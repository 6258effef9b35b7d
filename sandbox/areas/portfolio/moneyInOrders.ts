import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { byAmount, calculated, open } from '../../parts';

const SUMMARY = 'portfolioData.portfolio_summary';
const ASIDE = 'inr_blocked_balance';

/**
 * The part of the wallet's balance that is reserved for orders and withdrawals, if there is any. It leads to the wallet,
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
      calculated(text('', { variant: 'label2', weight: 700, color: 'grey01_black04' }), `${ASIDE}_exp`, {
        componentStateKey: SUMMARY,
        prefix: 'Locked Balance ',
      }),
      node('icon', { name: 'right_triangle_arrow_grey', size: 'xxs' }),
    ),
    '',
    { isVisible: 'parseFloat(amount) > 0' },
  );
