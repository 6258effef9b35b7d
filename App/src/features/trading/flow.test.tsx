import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { openScreens } from '@/testing/navigation';
import { Connected } from '@/testing/screen';
import { TradeStart } from './flow';

test.each([
  // back from there leads to the trade, which the user can still leave as a whole
  ['ORDERS', true],
  ['HOME', false],
])(
  'from the result on to %s, the declaration beneath the order pad is remembered: %s',
  (page, isRemembered) => {
    openScreens('HOME', 'ASSET', 'DYNAMIC', 'TRADEPREVIEW');
    setEntries({ is_pmla_form_open: true });
    const { unmount } = render(<TradeStart />, { wrapper: Connected });
    act(() => navigate(page));
    // also a pad that is drawn anew goes for a moment
    unmount();
    expect(entries().is_pmla_form_open).toBe(isRemembered);
  },
);
