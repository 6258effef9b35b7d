import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { emptyDepositOrder } from '@/data/store/depositOrder';
import { put } from '@/data/store/put';
import { Connected } from '@/testing/screen';
import { BuyForm } from './BuyForm';

test('a deposit shows the interest of one payout, also where the issuer has its own word for the frequency, and needs consent', () => {
  const { order_details } = emptyDepositOrder;
  const chosen = { ...order_details, interest_payout_freq: 'Yearly', tenor_month: 24 };
  put('localState', { buyFDForm: { ...emptyDepositOrder, order_details: chosen } });
  const plan = {
    id: 1,
    tenure_months: 24,
    interest_rate: 8,
    minimum_amount: 10_000,
    maximum_amount: 50_000,
    interest_payout_frequency: 'Yearly',
  };
  render(
    <BuyForm
      amountTitle="How much?"
      interestRateTitle="For how long?"
      customDateTitle="Another length"
      payoutFrequencyTitle="When?"
      payoutOptions={[{ label: 'Each year', value: 'Annually' }]}
      payoutModeMap={{ Annually: 'Yearly' }}
      plans={[plan]}
      tncTitle="Terms"
      tncText=""
      tncURL=""
      buttonCTATitle="Continue"
      buttonCTAAction={{}}
    />,
    { wrapper: Connected },
  );
  screen.getByText('Yearly Interest Payment');
  screen.getByText('₹800');

  const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' });
  expect(button.disabled).toBe(true);
  fireEvent.click(screen.getByRole('checkbox', { name: 'I agree' }));
  expect(button.disabled).toBe(false);
});
