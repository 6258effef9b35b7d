import type { Action } from '@/core/layout';
import { cutAmount, divide, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { applyFormatting } from '@/sdui/fields/formatting';

// The form for a withdrawal lives in store entries: "inputValue" is the amount, and "isVisible" opens the confirmation.

export const newForm = { inputValue: '', errorMessage: '', isVisible: false, activePill: '' } as const;

export const onWithdrawalInputChange: Action = (_, typed) =>
  setEntries({ inputValue: applyFormatting(typed, ['FLOAT']) ?? '' });

/** Enters a share of the balance, such as "25%", cut to a whole number. */
export const onPillClickWithdrawal: Action<{ asset?: string }> = ({ params }, label) => {
  const portfolio = params.asset === 'USST' ? store.getState().user.usPortfolioData : entries().portfolioData;
  const balance = readPath(portfolio, 'portfolio_summary.inr_free_balance');
  // without a known balance there is no share to enter
  if (parseAmount(label) === undefined || parseAmount(balance) === undefined) return;
  setEntries({
    inputValue: cutAmount(divide(multiply(balance, label), 100), 0),
    activePill: label,
  });
};

export const onWithdrawClick = () => setEntries({ isVisible: true });

export const onBottomSheetClose = () => setEntries({ isVisible: false });
