import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, fed, text } from '@/core/nodes';
import { byAmount } from '../../parts';

const SUMMARY = 'portfolioData.portfolio_summary';
const ASIDE = 'inr_blocked_balance';

/** What the user can spend, where a part of the balance is reserved for orders and withdrawals. */
export const moneyInOrders = (look: AttributesOf<'cardContainer'>): TypedNode =>
  byAmount(
    `${SUMMARY}.${ASIDE}`,
    box(
      { isVisible: false, ...look },
      fed(
        'expression_main',
        text('', {
          variant: 'label2',
          weight: 700,
          color: 'grey01_black04',
          componentStateKey: SUMMARY,
          expression: 'inr_free_balance_exp',
          expressionKey: 'text',
          prefix: 'You can spend ',
          applyFormatting: true,
          currencyFormatter: true,
        }),
      ),
    ),
    '',
    { isVisible: 'parseFloat(amount) > 0' },
  );
