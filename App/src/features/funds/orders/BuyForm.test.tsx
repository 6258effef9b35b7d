import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { Connected } from '@/testing/screen';
import { BuyForm } from './BuyForm';

const fund = {
  orderDetails: { symbol: 'LIQUID', mode: 'BUY' },
  inputDetails: { inputTitle: 'How much?', multipleInputValue: 0.5 },
  orderTypesData: [{ key: 'SIP', label: 'Each month', isEnabled: true }],
  orderTypeInputRange: { SIP: { minValue: 500, maxValue: '1000' } },
  defaultOrderType: 'SIP',
};

test('each amount that cannot be ordered has its reason under the field', () => {
  render(<BuyForm {...fund} />, { wrapper: Connected });
  const field = screen.getByRole('textbox');
  for (const [typed, words] of [
    ['0', 'Min amount to proceed: ₹500'],
    ['1000.5', 'Max amount to proceed: ₹1,000'],
    ['700.3', 'Amount should be multiple of 0.5'],
  ] as const) {
    fireEvent.change(field, { target: { value: typed } });
    screen.getByText(words);
  }
  fireEvent.change(field, { target: { value: '' } });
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
