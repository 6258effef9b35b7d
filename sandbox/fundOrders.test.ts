/*
 * Plays withdrawals, purchases and SIPs of mutual funds through the functions behind the pages and
 * operations, without a server between. Two tables pair an amount with the outcome that it has to
 * bring, and the tests compare the answer, the order and the units held. Other tests check that
 * all pages tell the same sums, that dates agree with the form, and that a repeated request has no
 * second effect. One world serves all tests and is reset before each.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { instalmentsOn } from '@/features/funds/orders/instalments';
import { funds } from './areas/funds/answers';
import { redeemable } from './areas/funds/holding';
import { fundHistory } from './areas/payments/history';
import { result } from './areas/payments/result';
import { otherOrders } from './areas/portfolio/otherOrders';
import { endsOf } from './areas/support/ends';
import type { Args } from './server/area';
import { type Account, INVESTOR } from './world/accounts';
import { fundOrdersOf, redeemFund } from './world/fundOrders';
import { fundBySymbol } from './world/funds';
import { heldIn } from './world/ledger';
import { DAY } from './world/market';
import { carryOut } from './world/payments';
import { nextInstalment, plansOf, SOON } from './world/plans';
import { World } from './world/world';

const world = new World();
let meera: Account;
// The account is looked up after the reset, so that no test works with one from the state before
// it.
beforeEach(() => {
  world.reset();
  meera = world.accounts.ofPhone(INVESTOR.phone)!;
});

/**
 * A fund that is not held counts as 0, so a first purchase can be compared like a later one.
 */
const units = (symbol: string) => heldIn(meera, 'MUTUAL_FUNDS')[symbol]?.quantity ?? 0;
/**
 * Relies on the orders being listed with the latest first.
 */
const newest = () => fundOrdersOf(meera)[0]!;

/** The answer of a page or an operation as one text, "refused" with the reason, or "silence". */
async function told(answer: unknown, args: object): Promise<string> {
  const caller = { world, account: meera, headers: {}, origin: '' };
  try {
    const page = (answer as (args: Args, caller: object) => unknown)(args as Args, caller);
    // An operation that stays silent gives a promise that does not settle, which would hang the
    // test. Promises that are ready settle before setImmediate runs, so real answers win the race;
    // one that waited for a timer or the network would count as silence.
    return JSON.stringify(await Promise.race([page, new Promise((end) => setImmediate(end, 'silence'))]));
  } catch (error) {
    // Errors that are thrown at once and promises that are rejected both end here, because the
    // race is awaited inside the try. The tables look for the prefix at the start of the text.
    return `refused: ${error}`;
  }
}
/**
 * The funds are split into several areas, so the first one that has the name is used. Without a
 * match this is undefined.
 */
const operation = (name: string) => funds.find((area) => area.operations?.[name])?.operations?.[name];
const pageOf = (name: string) => funds.find((area) => area.pages?.[name])?.pages?.[name];

/**
 * The fund keeps 1 percent: 10,000 less 100 leaves 9,900. For 10,500 just half is sold, and 5,250
 * less 52.50 leaves 5,197.50; the pattern leaves the last digits open. For 10,400 and 10,600 the
 * units are gone although the page is silent or still speaks of processing.
 */
const withdrawals: [amount: number, words: RegExp, state: string, isSold: boolean][] = [
  [10_000, /9,900\.00 is on its way/, 'DONE', true],
  [10_100, /has failed/, 'FAILED', false],
  [10_200, /Your withdrawal is being processed/, 'PENDING', false],
  [10_300, /^refused/, 'PENDING', false],
  [10_400, /silence/, 'DONE', true],
  [10_500, /5,197\.\d\d is on its way.*Only a part/, 'DONE', true],
  [10_600, /Your withdrawal is being processed/, 'DONE', true],
];
for (const [amount, words, state, isSold] of withdrawals)
  test(`a withdrawal of ${amount} from a fund ends as promised`, async () => {
    const before = units('FLEXI');
    const params = { flowType: 'withdraw', asset: 'MUTUAL_FUNDS', scheme: 'FLEXI', amount };
    // Asking for the result page is what carries out the withdrawal, so the units have to be
    // counted before it and the newest order read after it.
    assert.match(await told(result.pages?.['getLayout success'], { params }), words);
    assert.deepEqual([newest().state, units('FLEXI') < before], [state, isSold]);
  });

test('every page tells the same of a withdrawal of which the fund keeps a part', async () => {
  const params = { flowType: 'withdraw', asset: 'MUTUAL_FUNDS', scheme: 'FLEXI', amount: 5000 };
  // 1 percent of 5,000 is 50, which leaves 4,950 for the bank. The pattern also fixes the order in
  // which the three sums appear.
  const sums = /5,000\.00.*Exit load.*50\.00.*To your bank.*4,950\.00/;
  assert.match(await told(result.pages?.['getLayout success'], { params }), sums);
  const { id: orderId } = newest();
  const { getMutualFundsHistoryOrders: orders, fetchMFOrderDetails: order } = otherOrders.operations!;
  const page = await told(order, { params: { orderId } });
  assert.match(page, sums);
  assert.match(page, /Your units are sold.*Status.*Completed/);
  // No closing brace may come before the id, so the order has to be in the first entry of the
  // list.
  assert.match(await told(orders, {}), new RegExp(`^[^}]*"orderId":"${orderId}".*?"Amount","value":"4950"`));
  assert.match(await told(fundHistory, { params: { quantity: 1 } }), /"price":4950/);
  assert.match(
    endsOf(meera).find(({ id }) => id === orderId)!.words,
    /units sold for ₹5,000.00, ₹4,950.00 after the exit load$/,
  );
});

test('units that a pending withdrawal takes cannot be sold again', () => {
  const fund = fundBySymbol.get('FLEXI')!;
  const before = Number(redeemable(meera, fund).amount);
  // This is the amount that stays pending in the table above, so the units are spoken for but not
  // yet sold.
  redeemFund(meera, 'FLEXI', 10_200);
  const left = Number(redeemable(meera, fund).amount);
  assert.equal(Math.round(before - left), 10_200);
  // Rounding up and adding 100 makes sure that the amount is above what is left, whatever its
  // fractions.
  assert.throws(() => redeemFund(meera, 'FLEXI', Math.ceil(left) + 100), /You do not have that much/);
});

/**
 * The answer belongs to the operation, and the words to the page after the payment was carried
 * out. For 10,400 the purchase succeeds though its answer is lost, and for 10,600 units arrive
 * while the page still speaks of processing.
 */
const purchases: [amount: number, answer: RegExp, words: RegExp, isBought: boolean][] = [
  [10_000, /paymentUrl/, /You have invested/, true],
  [10_100, /paymentUrl/, /declined the payment/, false],
  [10_200, /paymentUrl/, /Your payment is being processed/, false],
  [10_300, /^refused/, /Your orders/, false],
  [10_400, /silence/, /You have invested/, true],
  [10_500, /paymentUrl/, /Your money is refunded/, false],
  [10_600, /"orderStatus":"PENDING".*FAILURE/, /Your order is being processed/, true],
];
for (const [amount, answer, words, isBought] of purchases)
  test(`a purchase of ${amount} of a fund ends as promised`, async () => {
    const before = units('GOLD');
    const params = { scheme: 'GOLD', amount, trade_type: 'LUMPSUM' };
    assert.match(await told(operation('createMutualFundsTradeOrder'), { params }), answer);
    // Found by its amount, because silence or a refusal gives no id to go by. This needs amounts
    // that no other order of the investor has.
    const order = fundOrdersOf(meera).find((each) => each.amount === amount);
    const page = () =>
      told(pageOf('getTradeLayout MutualFundTradeFeedbackV2'), { apiData: { order_id: order?.id } });
    // An order with a payment first has to show that it waits. Carrying out the payment then
    // decides the words and the units, which is why the page is asked for a second time below.
    if (order?.payment) {
      assert.match(await page(), /Your payment is pending/);
      carryOut(order.payment);
    }
    assert.match(await page(), words);
    assert.equal(units('GOLD') > before, isBought);
  });

test('a receipt names the instalment that the form has promised', () => {
  // The days lie near the end of a month, in a leap year and just before a new year, so that
  // instalments fall into the next month or year.
  for (const today of ['2024-01-30', '2024-05-20', '2024-12-26'])
    for (let day = 2; day <= 28; day++) {
      const now = Date.parse(today);
      // Holds today and the SOON days after it, hence one entry more than SOON. Date.parse reads a
      // bare date as midnight in UTC, so toISOString gives the same day back.
      const range = Array.from({ length: SOON + 1 }, (_, i) =>
        new Date(now + i * DAY).toISOString().slice(0, 10),
      );
      const { isPaidNow, first, next } = instalmentsOn(day, range);
      const due = new Date(nextInstalment({ day }, now)).toISOString().slice(0, 10);
      const [year, month, date] = due.split('-').map(Number);
      // Number drops leading zeros, so 2024-02-05 becomes 5/2/2024 as in the form. If the first
      // instalment is paid now, the plan's next one has to be the form's second; otherwise it is
      // the first.
      assert.equal(`${date}/${month}/${year}`, isPaidNow ? next : first, `${day} from ${today}`);
    }
});

test('a SIP whose first instalment is still to come costs nothing today', async () => {
  const params = { scheme: 'GOLD', amount: 2000, installment_day: 20, paymentFlow: false };
  const before = fundOrdersOf(meera).length;
  assert.match(await told(operation('payByMandate'), { params }), /goToPage/);
  // The number of orders stays the same, as no purchase is made yet. Plans are read from the end
  // of their list, where the latest stands, while newest reads orders from the front.
  assert.deepEqual([fundOrdersOf(meera).length, plansOf(meera).at(-1)?.day], [before, 20]);
});

test('the button that begins a SIP begins only one, even if the first answer was lost', async () => {
  // The reference marks both requests as the same press of the button. The second one has to
  // repeat the first answer word for word and leave the number of plans as it is.
  const params = {
    scheme: 'GOLD',
    amount: 2100,
    installment_day: 20,
    paymentFlow: false,
    reference: 'page-1',
  };
  const before = plansOf(meera).length;
  const first = await told(operation('payByMandate'), { params });
  assert.equal(await told(operation('payByMandate'), { params }), first);
  assert.equal(plansOf(meera).length, before + 1);
});
