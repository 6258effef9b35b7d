import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { openScreens } from '@/testing/navigation';
import { Connected } from '@/testing/screen';
import { TradeStart } from './flow';

test.each([
  // back from the orders leads to the trade, whose declaration must still close with it
  ['ORDERS', true],
  ['HOME', false],
])(
  'from the result on to %s, the declaration beneath the order pad is remembered: %s',
  (page, isRemembered) => {
    openScreens('HOME', 'ASSET', 'DYNAMIC', 'TRADEPREVIEW');
    setEntries({ is_pmla_form_open: true });
    const { unmount } = render(<TradeStart />, { wrapper: Connected });
    act(() => navigate(page));
    // a pad that is replaced by a new one unmounts for a moment, too
    unmount();
    expect(entries().is_pmla_form_open).toBe(isRemembered);
  },
);
