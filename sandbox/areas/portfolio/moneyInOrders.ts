import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, fed, text } from '@/core/nodes';
import { byAmount } from '../../parts';

const SUMMARY = 'portfolioData.portfolio_summary';
const ASIDE = 'inr_blocked_balance';

/** The rupees that are reserved for orders and withdrawals, if any. Order pads do not show them. */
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
          expression: `${ASIDE}_exp`,
          expressionKey: 'text',
          prefix: 'Held for orders and withdrawals: ',
          applyFormatting: true,
          currencyFormatter: true,
        }),
      ),
    ),
    '',
    { isVisible: 'parseFloat(amount) > 0' },
  );
