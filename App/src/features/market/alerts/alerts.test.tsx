import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { CREATE_PRICE_ALERT } from '@/data/catalogue/home';
import { send } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { addToastHost, hideToast } from '@/design-system/sheets/toasts';
import { openItemSheet } from '@/features/shared/sheets/itemSheet';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { field, fill, press } from '@/testing/user';
import { CreatePriceAlerts } from './CreatePriceAlerts';
import { CreatePriceAlertsForm } from './CreatePriceAlertsForm';
import { PriceAlerts } from './PriceAlerts';

installRegistries();

const toasts = vi.fn();
addToastHost((toast) => toast && toasts(toast.props?.title));

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
  put('user', { userId: 'asha' });
  hideToast();
  toasts.mockClear();
});

const live = (symbol: string, buy_rate: string) =>
  act(() => setEntries({ allCoins: { [symbol]: { buy_rate } } }));

const Form = ({ symbol }: { symbol: string }) => (
  <NavigationRouteContext value={{ key: 'form', name: 'CREATE_PRICE_ALERT', params: { symbol } }}>
    <CreatePriceAlerts />
  </NavigationRouteContext>
);
const price = async () => (await field('Price')).value;

test('the price of an alert follows the market until the user types one, which only counts for that coin', async () => {
  const { rerender } = render(<Form symbol="btc" />, { wrapper: Connected });
  await screen.findByText('Bitcoin');
  live('btc', '99');
  expect(await price()).toBe('103.95');
  await press('+10%');
  live('btc', '1,00,000');
  expect(await price()).toBe('1,10,000');

  await fill('Price', '1,23,456');
  live('btc', '99');
  expect(await price()).toBe('1,23,456');

  rerender(<Form symbol="sol" />);
  expect(screen.queryByText('Bitcoin')).toBeNull();
  await screen.findByText('Solana');
  live('sol', '50');
  expect(await price()).toBe('55');
});

test('a percentage that comes as text is not taken for a price', async () => {
  const percents = ['2', '5'].map((value) => ({ label: `${value}%`, value }));
  render(<CreatePriceAlertsForm alertTypes={[]} addPriceTitle="Price" percentData={{ RISE: percents }} />, {
    wrapper: Connected,
  });
  await screen.findByText('Bitcoin');
  live('btc', '100');
  expect(await price()).toBe('105');
  await press('2%');
  expect(await price()).toBe('102');
});

test('a double press creates one alert, and the user is told when that could not be confirmed', async () => {
  await sandbox.fault({ operation: 'createPriceAlert', kind: 'drop' });
  render(<Form symbol="btc" />, { wrapper: Connected });
  await screen.findByText('Bitcoin');
  fireEvent.click(screen.getByText('Falls to'));
  await fill('Price', '10,00,000');
  const create = screen.getByRole('button', { name: 'Set price alert' });
  for (let i = 0; i < 2; i++) fireEvent.click(create);
  await waitFor(() => expect(toasts).toHaveBeenCalledWith(expect.stringContaining('could not confirm')));
  const alert = { symbol: 'btc', type: 'DROP', value: 1_000_000 };
  expect(await sandbox.arrived('createPriceAlert')).toMatchObject([{ args: alert }]);
});

test('the list asks before it deletes an alert, ignores the sheets of other pages, and reports a failure', async () => {
  await send(CREATE_PRICE_ALERT, { user_uuid: 'asha', symbol: 'doge', type: 'RISE', value: 20 });
  render(<PriceAlerts route={{}} />, { wrapper: Connected });
  const card = await screen.findByText('Dogecoin');
  act(() => openItemSheet({ name: 'BTC' }));
  expect(screen.queryByRole('dialog')).toBeNull();

  fireEvent.click(card);
  await screen.findByText(/delete your price alert for DOGE/);
  await sandbox.fault({ operation: 'deletePriceAlert', kind: 'fail', status: 400, message: '', times: 1 });
  await press('Yes');
  await screen.findByText(/could not be deleted/);
  expect(screen.getByRole('dialog')).toBeDefined();

  await press('Yes');
  await waitFor(() => expect(toasts).toHaveBeenCalledWith('Price alert successfully deleted'));
  await screen.findByText('No price alerts yet');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
