import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CREATE_USSTOCK_TRADE } from '@/data/catalogue/stocks';
import { send } from '@/data/graphql/send';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInAs } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { field, fill, press } from '@/testing/user';
import { LimitForm } from './LimitForm';
import { TradeForm } from './TradeForm';

test('an order for a US stock does not go on with an amount that the user has changed', async () => {
  await sandbox.reset();
  await signInAs('9876543212');
  await sandbox.deposit(2000, 'usd', '9876543212');
  await sandbox.fault({ path: '/us-stocks/api/v1/get_user_details', kind: 'delay', ms: 500 });
  openScreens('ASSET');
  const next = { page: 'TRADEPREVIEW' };
  render(
    <TradeForm
      orderDetails={{ symbol: 'AAPL', mode: 'BUY' }}
      inputDetails={{ inputTitle: 'For how much?', inputRangeMin: '1', inputRangeMax: '10000' }}
      orderTypesData={[{ label: 'Market' }]}
      defaultOrderType="Market"
      buttonCTA={{ Market: 'Check your order' }}
      onClickParams={{ Market: next }}
    />,
    { wrapper: Connected },
  );
  await fill('For how much?', '50');
  const button = await screen.findByRole('button', { name: 'Check your order' });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
  await press('Check your order');
  await fill('For how much?', '2000');
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBe('true'));
  await waitFor(() => expect(button.getAttribute('aria-busy')).not.toBe('true'));
  expect(openNames()).toEqual(['ASSET']);
  await press('Check your order');
  await waitFor(() => expect(openNames()).toEqual(['ASSET', 'TRADEPREVIEW']));
  expect(topParams()).toMatchObject({ depositCoinAmount: 2000 });
});

test('a user who sells everything reads one number of shares, also when that is not a whole one', async () => {
  await sandbox.reset();
  await signInAs('9876543212');
  await sandbox.deposit(50, 'usd', '9876543212');
  const purchase = { stockTicker: 'AAPL', operation: 'BUY', orderType: 'MARKET', amount: 50 };
  await send(CREATE_USSTOCK_TRADE, { ...purchase, depositCoinAmount: 0 });
  render(
    <TradeForm
      orderDetails={{ symbol: 'AAPL', mode: 'SELL' }}
      inputDetails={{ inputTitle: 'How many?', inputRangeMin: '0.01', inputRangeMax: '1000' }}
      percentData={{ Market: [{ label: 'MAX', value: 1 }] }}
      orderTypesData={[{ label: 'Market' }]}
      defaultOrderType="Market"
      onClickParams={{ Market: { page: 'TRADEPREVIEW' } }}
    />,
    { wrapper: Connected },
  );
  const available = await screen.findByText(/^3\.\d+$/);
  await press('MAX');
  expect(await field('How many?')).toHaveProperty('value', available.textContent);
});

test('the button waits until the user has chosen an order type, if the layout names none', async () => {
  await signInAs('9876543212');
  render(
    <TradeForm
      orderDetails={{ symbol: 'AAPL', mode: 'SELL' }}
      inputDetails={{ inputTitle: 'How much?', inputRangeMin: '1', inputRangeMax: '9' }}
      orderTypesData={[{ label: 'Limit' }]}
      onClickParams={{ Limit: { page: 'TRADELIMIT' } }}
    />,
    { wrapper: Connected },
  );
  const enter = () => fireEvent.change(screen.getByRole('textbox'), { target: { value: '1' } });
  const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Continue' });
  enter();
  expect(button().disabled).toBe(true);
  fireEvent.click(screen.getByText('Limit'));
  enter();
  await waitFor(() => expect(button().disabled).toBe(false));
});

test('a limit order for a US stock goes on with the whole price', async () => {
  openScreens('ASSET');
  render(
    <LimitForm
      orderDetails={{ mode: 'SELL' }}
      amountDetails={{}}
      inputDetails={{ inputTitle: 'At what price?', inputRangeMin: '500', inputRangeMax: '2000' }}
      onClickInfo={{ page: 'TRADEPREVIEW', params: { depositCoinAmount: 3 } }}
    />,
    { wrapper: Connected },
  );
  await fill('At what price?', '1,234.5');
  await press('Continue');
  expect(topParams()).toEqual({ depositCoinAmount: 3, limitPrice: 1234.5 });
});
