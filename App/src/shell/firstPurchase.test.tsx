/*
 * Places first orders as a user without holdings and follows each into the portfolio, the home
 * page and the list of orders. The helpers build on each other: `seen` finds visible text, `sees`
 * waits for it, `press` taps it, and the order functions chain these into a whole purchase. Each
 * test starts from a reset sandbox with a new sign-in and ends signed out, because the store is
 * shared between tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { goBack, navigate } from '@/core/navigation/navigation';
import { greetUser } from '@/data/rest/userProfile';
import { handleLogout } from '@/data/session/session';
import { store } from '@/data/store/store';
import { addToOrder } from '@/features/fixedDeposits/booking/order';
import { runAction } from '@/sdui/kit/runAction';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';
import { fill, pressOn } from '@/testing/user';
import { pageTells } from '@/testing/webPage';

/** May invest in everything, and has nothing yet. */
const KABIR = '9876543213';

beforeEach(async () => {
  await sandbox.reset();
  // The checks and the balance are prepared before the sign-in, so the app opens for a user who
  // can already order.
  const funds = { details: 'PASS', nominee: 'PASS', bank: 'PASS', signature: 'PASS' };
  await sandbox.identify(KABIR, { usStocks: 'PASS', shares: 'PASS', funds });
  await sandbox.deposit(250, 'usd', KABIR);
  await openAppSignedIn(() => signInAs(KABIR));
  // feeds name the user by the id that this loads
  act(greetUser);
  // Waits for the home page of an empty account, so no test begins while the app is still loading.
  await sees('Start small');
});
afterEach(() => act(handleLogout));

/** What the user can see: other screens lie below. */
const seen = (words: RegExp | string) =>
  screen.queryAllByText(words).find((element) => !element.closest('[inert], [aria-hidden=true]'));
const sees = (words: RegExp | string) =>
  waitFor(() => {
    const element = seen(words);
    // waitFor calls again for as long as this throws. The second argument puts the missing words
    // into the failure.
    expect(element, `sees ${words}`).toBeDefined();
    return element!;
  });
const press = async (words: RegExp | string) => pressOn(await sees(words));
/**
 * `void` drops what runAction returns, so act stays synchronous even if that is a promise.
 */
const go = (page: string, params = {}) => act(() => void runAction('goToPage', { page, params }));

/** Places an order on the page that shows it once more. */
async function place(page: string, params: object) {
  go(page, params);
  await press(/^(Buy|Sell) for/);
}
/**
 * `order` is spread last and can replace the defaults: `apple` brings its own pageName, while
 * `bitcoin` keeps TradePreview.
 */
const buy = (order: object) => place('TRADEPREVIEW', { pageName: 'TradePreview', mode: 'BUY', ...order });
const share = (symbol: string, tradeType: string, size: number) =>
  place('DYNAMIC', { pageName: 'IE_ORDER', symbol, tradeType, orderType: 'Market', size });

/** Pays on the page of the bank. */
async function payAtBank() {
  const frame = await screen.findByTitle<HTMLIFrameElement>('page');
  // Takes the address from the frame's markup, or else from its source, and stops before a quote
  // or a question mark.
  const [address = ''] = /http[^"?]+\/pay\/[^"?]+/.exec(frame.srcdoc || frame.src) ?? [];
  await fetch(address, { method: 'POST', body: JSON.stringify({ choice: 'Pay' }) });
  // The payment has to be posted first. Then the page tells the app the result: an address ending
  // in /pay/7 becomes /paid/7?status=SUCCESS.
  await pageTells(`${address.replace('/pay/', '/paid/')}?status=SUCCESS`);
}

async function buyFund() {
  go('TRADE', { pageQuery: 'MutualFundTradeInputV2', assetCoinSymbol: 'GOLD', mode: 'buy' });
  await fill('How much?', '500');
  fireEvent.click(screen.getByRole('checkbox'));
  await press('Proceed');
  await press('Continue without');
  fireEvent.change(await screen.findByPlaceholderText('000000'), { target: { value: '123456' } });
  await press('Verify OTP');
  await press(/^UPI/);
  await payAtBank();
}

async function openDeposit() {
  go('BUY_FD', { clientId: 1 });
  fireEvent.click(await screen.findByRole('checkbox'));
  await press('Continue');
  // the details of the applicant are known
  addToOrder({ applicant_uuid: store.getState().user.userId ?? '' });
  go('FD_PAYMENT');
  await press(/^Pay ₹/);
  await payAtBank();
}

/** The last day of the contracts that end next, such as "20270105". */
function nextExpiry() {
  // Starts with tomorrow and stops at the first Tuesday in UTC, so on a Tuesday it gives the one a
  // week later. The end of a month needs no care: on the 31st, setUTCDate(32) rolls over to the
  // 1st.
  const day = new Date();
  do day.setUTCDate(day.getUTCDate() + 1);
  while (day.getUTCDay() !== 2);
  return day.toISOString().slice(0, 10).replaceAll('-', '');
}

const bitcoin = { orderType: 'INSTANT', symbol: 'btc', destinationCoin: 'btc', depositCoinAmount: 500 };
const apple = { pageName: 'USStockPreview', orderType: 'MARKET', symbol: 'AAPL', depositCoinAmount: 50 };
// Each row holds a label, the asset code for the portfolio page, the name to look for and the
// function that places the order.
test.each([
  ['coin', 'CRYPTO', /^Bitcoin$/, () => buy(bitcoin)],
  ['US stock', 'USST', /^Apple$/, () => buy(apple)],
  ['Indian share', 'IE', /^Reliance$/, () => share('RELIANCE', 'Buy', 2)],
  ['option', 'IE', /^Reliance .*2,?750/i, () => share(`RELIANCE${nextExpiry()} 2750CE`, 'Buy', 1)],
  ['fund', 'MF', /^Sunbird Gold Fund$/, buyFund],
  ['deposit', 'FD', /^Sahyadri/, openDeposit],
])(
  'the first %s is in the portfolio, on the home and among the orders at once',
  async (_, asset, name, order) => {
    await order();
    await press(asset === 'FD' ? 'My deposits' : 'My orders');
    // The page with the pressed button must be gone first, or the name could still be found there
    // instead of in the portfolio.
    await waitFor(() => expect(seen(/^My /)).toBeUndefined());
    await sees(name);
    go('PORTFOLIO', { asset });
    await sees(/^(Invested|Invested Amount|LTP)$/);
    await sees(name);
    act(() => navigate('HOME'));
    await sees('All your investments, since you bought');
    // The empty home page must have given way without a new sign-in.
    expect(seen('Start small')).toBeUndefined();
    await press('All holdings');
    await press('Orders');
    // this page begins with the open ones
    if (asset === 'IE') await press('History');
    await sees(name);
  },
);

test('who has sold everything begins anew, and still finds their orders', async () => {
  await share('RELIANCE', 'Buy', 2);
  await sees('You bought Reliance');
  // Sells exactly the two shares bought above, which leaves nothing in the portfolio.
  await share('RELIANCE', 'Sell', 2);
  await press('My stocks');
  await sees('No Indian stocks yet');
  await press('Orders');
  await press('History');
  // The orders outlast the holding: the sale is found under History although the portfolio is
  // empty.
  await sees('Market Sell');
  // the next time, the page begins with the open orders again
  act(goBack);
  await sees('No Indian stocks yet');
  await press('Orders');
  await sees('No orders found');
  act(() => navigate('HOME'));
  await sees('Start small');
  expect(seen('All your investments, since you bought')).toBeUndefined();
});
