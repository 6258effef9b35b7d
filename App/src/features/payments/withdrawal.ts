import type { ActionDescriptor } from '@/core/layout';
import { cutAmount, divide, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import { applyFormatting } from '@/sdui/fields/formatting';
import { componentState, modifyMultipleLocalState, updateLocalState } from '@/sdui/kit/componentState';

// The sheet for a withdrawal of rupees: its amount is the entry "inputValue", and "isVisible" opens its confirmation.

export const onWithdrawalInputChange = (_: ActionDescriptor, typed?: unknown) =>
  updateLocalState('inputValue', applyFormatting(typed, ['FLOAT']) ?? '');

/** Takes a share such as "25%" of what the user can withdraw, in whole rupees. */
export function onPillClickWithdrawal({ params = {} }: ActionDescriptor, label?: unknown) {
  logEvent(params.eventDetails);
  if (parseAmount(label) === undefined) return;
  const portfolio =
    params.asset === 'USST' ? store.getState().user.usPortfolioData : componentState().portfolioData;
  const balance = readPath(portfolio, 'portfolio_summary.inr_free_balance');
  modifyMultipleLocalState({
    inputValue: cutAmount(divide(multiply(balance, label), 100), 0),
    activePill: label,
  });
}

export const onWithdrawClick = () => updateLocalState('isVisible', true);

export function onBottomSheetClose({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  updateLocalState('isVisible', false);
}
