import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { Connected, onScreen, screenForTest } from '@/testing/screen';
import { fill } from '@/testing/user';
import { BuyForm } from './BuyForm';
import { useRiskBox } from './riskBox';

vi.mock('@/features/shared/stepUp/initSecureAction', () => ({ initSecureAction: vi.fn() }));

const fund = {
  orderDetails: { symbol: 'LIQUID', mode: 'BUY' },
  inputDetails: { inputTitle: 'How much?', multipleInputValue: 0.5 },
  orderTypesData: [{ key: 'SIP', label: 'Each month', isEnabled: true }],
  orderTypeInputRange: { SIP: { minValue: 500, maxValue: '1000' } },
  defaultOrderType: 'SIP',
};

test('each amount that cannot be ordered has its reason under the field', async () => {
  render(<BuyForm {...fund} />, { wrapper: Connected });
  for (const [typed, words] of [
    ['0', 'Min amount to proceed: ₹500'],
    ['1000.5', 'Max amount to proceed: ₹1,000'],
    ['700.3', 'Amount should be multiple of 0.5'],
  ] as const) {
    await fill('How much?', typed);
    screen.getByText(words);
  }
  await fill('How much?', '');
  expect(screen.queryByText(/to proceed/)).toBeNull();
});

test('the first instalments are those of the backend, whatever the phone takes for today', () => {
  const dates = { firstInstallment: '1/2/2031 - Today', nextInstallment: '5/3/2031' };
  const plan = { sipDetails: { defaultSIPDate: 5 }, sipInstallmentRange: ['2024-05-20'], ...dates };
  render(<BuyForm {...fund} {...plan} mfPaymentRTARoute />, { wrapper: Connected });
  expect(entries()).toMatchObject({
    state_mf_firstInstallment_text: dates.firstInstallment,
    state_mf_nextInstallment_text: dates.nextInstallment,
  });
});

test('the registrar’s own button finds a day for a single purchase, too, but nothing about a first instalment', () => {
  const orderTypesData = [...fund.orderTypesData, { key: 'LUMPSUM', label: 'Once', isEnabled: true }];
  const form = { ...fund, orderTypesData, fromMFPortfolioDetails: true, mfPaymentRTARoute: true };
  render(<BuyForm {...form} sipDetails={{ defaultSIPDate: 5 }} />, { wrapper: Connected });
  expect(entries()).toMatchObject({ state_mf_installment_day: 5, state_mf_payment_flow: true });
  fireEvent.click(screen.getByText('Once'));
  expect(entries().state_mf_installment_day).toBe(5);
  expect(entries()).not.toHaveProperty('state_mf_payment_flow');
});

test('the registrar’s own button sends what the form in front shows, after another form has lain above it', async () => {
  const { wrapper, cover } = screenForTest();
  const { rerender } = render(<BuyForm {...fund} sipDetails={{ defaultSIPDate: 5 }} mfPaymentRTARoute />, {
    wrapper,
  });
  await fill('How much?', '700');
  const lower = entries();
  expect(lower).toMatchObject({
    defaultMFOrderType: 'SIP',
    state_mf_trade_textInput_main: 700,
    state_mf_installment_day: 5,
    state_mf_payment_flow: true,
  });

  cover(true);
  const once = {
    inputDetails: { ...fund.inputDetails, inputTitle: 'How much gold?' },
    orderTypesData: [{ key: 'LUMPSUM', label: 'Once', isEnabled: true }],
    orderTypeInputRange: { LUMPSUM: { minValue: 100 } },
    defaultOrderType: 'LUMPSUM',
    sipDetails: { defaultSIPDate: 20 },
  };
  const { unmount } = render(<BuyForm {...fund} {...once} mfPaymentRTARoute />, { wrapper: Connected });
  const upper = entries();
  expect(upper).toMatchObject({ defaultMFOrderType: 'LUMPSUM', state_mf_trade_textInput_main: 100 });
  // the page below is loaded again
  rerender(<BuyForm {...fund} sipDetails={{ defaultSIPDate: 5 }} mfPaymentRTARoute />);
  expect(entries()).toEqual(upper);
  unmount();
  cover(false);
  expect(entries()).toEqual(lower);
});

test('who has ticked the box about the risk of one fund has said nothing about another', () => {
  const node = { type: 'checkBox' };
  const lower = onScreen(useRiskBox, node);
  const isTicked = () => entries().useMFTradeRiskCheckBox;
  for (const isAware of [true, false]) {
    act(() => setEntries({ useMFTradeRiskCheckBox: isAware }));
    lower.cover(true);
    const upper = onScreen(useRiskBox, node);
    expect(isTicked()).toBe(false);
    act(() => setEntries({ useMFTradeRiskCheckBox: !isAware }));
    upper.leave();
    lower.cover(false);
    expect(isTicked()).toBe(isAware);
  }
});

test('while a purchase begins, the form stays as it was when its button was pressed', async () => {
  let allow = () => {};
  vi.mocked(initSecureAction).mockReturnValueOnce(
    new Promise((resolve) => {
      allow = () => resolve(undefined as never);
    }),
  );
  const orderTypesData = [...fund.orderTypesData, { key: 'LUMPSUM', label: 'Once', isEnabled: true }];
  render(<BuyForm {...fund} orderTypesData={orderTypesData} isfolioExists />, { wrapper: Connected });
  const plan = () => screen.queryByText('2nd of every month');
  const proceed = screen.getByRole<HTMLButtonElement>('button', { name: 'Proceed' });
  // the box about the risk is not ticked yet
  expect(proceed.disabled).toBe(true);
  act(() => setEntries({ useMFTradeRiskCheckBox: true }));
  fireEvent.click(proceed);
  await waitFor(() => expect(initSecureAction).toHaveBeenCalledOnce());
  fireEvent.click(screen.getByText('Once'));
  expect(plan()).toBeTruthy();
  await act(async () => allow());
  fireEvent.click(screen.getByText('Once'));
  expect(plan()).toBeNull();
});

test('the question about nominees can be answered although its buttons have no words of their own', async () => {
  render(<BuyForm {...fund} bottomSheetNomineeStatus={{ title: 'No nominee yet' }} />, {
    wrapper: Connected,
  });
  act(() => setEntries({ useMFTradeRiskCheckBox: true }));
  fireEvent.click(screen.getByRole('button', { name: 'Proceed' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Continue without' }));
  await waitFor(() => expect(initSecureAction).toHaveBeenCalled());
});
