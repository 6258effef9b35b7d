/*
 * Calls the world's payment functions directly, without a server, and compares the free and
 * reserved money after each course a payment can take. Most tests work on a fresh copy of one
 * account, begin a payment or request a withdrawal, and then report its end, often twice, to show
 * that repeats change nothing. The last test only reads, and checks that the accounts' past
 * payments and trades explain their balances.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { add, subtract } from '@/core/money/decimal';
import { type Account, BEGINNER, INVESTOR, OTP, RETURNING } from './world/accounts';
import { boostedOf, paidFor } from './world/boosted';
import { beginCheck, tryCode } from './world/checks';
import { type AssetClass, ledgerOf } from './world/ledger';
import { coinOrdersOf } from './world/orders';
import { type Payment, paymentsOf, totalOf } from './world/paymentList';
import {
  announceTransfer,
  begin,
  carryOut,
  end,
  hurryBanks,
  leaveToBank,
  receiveTransfer,
  requestWithdrawal,
  settlePayments,
  wantTransfer,
  withdrawalOf,
} from './world/payments';
import { balanceOf, type Currency } from './world/wallet';

let asha: Account;
beforeEach(() => {
  // A copy has a wallet of its own, so what one test spends is not missing in the next, nor in
  // RETURNING itself, which the last test reads.
  asha = { ...RETURNING };
});

/** The user's money: free, and reserved. */
const purse = (account = asha, currency: Currency = 'inr') => [
  balanceOf(account, currency),
  balanceOf(account, currency, 'inOrders'),
];
const [FREE, ASIDE] = [100_000, 12_000];
const AMOUNT = 1234.57;

type Act = (payment: Payment) => void;
/**
 * The pairs are free and reserved money. A withdrawal sets its amount aside at once: 100,000 -
 * 1,234.57 = 98,765.43 free and 12,000 + 1,234.57 = 13,234.57 reserved. Payment clears the
 * reserve, a failure or refund gives the money back, and a deposit counts only when paid.
 */
const ENDS: [name: string, act: Act, state: Payment['state'], deposit: number[], withdrawal: number[]][] = [
  ['paid', carryOut, 'PAID', [101_234.57, ASIDE], [98_765.43, ASIDE]],
  ['declined', ({ id }) => end(id, 'FAILED'), 'FAILED', [FREE, ASIDE], [FREE, ASIDE]],
  ['refunded', ({ id }) => end(id, 'REFUNDED'), 'REFUNDED', [FREE, ASIDE], [FREE, ASIDE]],
  ['left to the bank', leaveToBank, 'PENDING', [FREE, ASIDE], [98_765.43, 13_234.57]],
  ['left', () => {}, 'INITIATED', [FREE, ASIDE], [98_765.43, 13_234.57]],
];
for (const [name, act, state, ...purses] of ENDS)
  test(`a payment that is ${name} moves its money once, even if that is reported again`, () => {
    // The index picks the expected purse, so the purposes must stand in the same order as the last
    // two columns of ENDS.
    for (const [i, purpose] of (['DEPOSIT', 'WITHDRAWAL'] as const).entries()) {
      asha = { ...RETURNING };
      const payment = begin(asha, { purpose, way: 'BANK', currency: 'inr', amount: AMOUNT });
      act(payment);
      act(payment);
      assert.deepEqual([payment.state, purse()], [state, purses[i]]);
    }
  });

test('once a payment has ended, later reports do not change it', () => {
  const booked: string[] = [];
  const wanted = { purpose: 'FUND', way: 'PAGE', currency: 'inr', amount: 5000 } as const;
  const { id } = begin(asha, wanted, (payment) => booked.push(payment.id));
  // The first PAID runs the callback; the second one, and the reports around it, must not run it
  // again.
  for (const state of ['PAID', 'FAILED', 'PAID', 'REFUNDED'] as const) end(id, state);
  assert.deepEqual(booked, [id]);
  // the bank has paid for it, not the wallet
  assert.deepEqual(purse(), [FREE, ASIDE]);
});

test('a withdrawal takes its money when it is confirmed, and never more than there is', () => {
  // Together the two requests exceed the 100,000, but both are accepted, since a request reserves
  // nothing.
  const ids = [60_000, 60_000].map((amount) => requestWithdrawal(asha, { currency: 'inr', amount }));
  const [first, second] = ids.map((id) => withdrawalOf(asha, id)!.carryOut);
  assert.deepEqual(purse(), [FREE, ASIDE]);
  first!();
  first!();
  assert.deepEqual(purse(), [40_000, 72_000]);
  // Only 40,000 is free by now, so the second 60,000 is refused.
  assert.throws(second!, /Your balance is too low/);
  hurryBanks(asha);
  assert.deepEqual(purse(), [40_000, ASIDE]);
  // The newest payment comes first in the list; the refused withdrawal has not put one ahead of
  // it.
  assert.deepEqual([paymentsOf(asha)[0]!.id, paymentsOf(asha)[0]!.state], [ids[0], 'PAID']);
});

test('a check does not count as passed while its withdrawal is refused', () => {
  const [id, spent] = [90_000, 90_000].map((amount) => requestWithdrawal(asha, { currency: 'inr', amount }));
  const check = beginCheck(asha, 'WITHDRAWAL');
  check.carryOut = withdrawalOf(asha, id)!.carryOut;
  // Spends 90,000 of the 100,000, so the withdrawal tied to the check can no longer be paid.
  withdrawalOf(asha, spent)!.carryOut();
  tryCode(asha, check, 'PIN', asha.pin);
  // The last code carries out the withdrawal, which throws. The second try must throw as well,
  // which it would not if the check already counted as passed.
  for (const _ of ['first', 'second'])
    assert.throws(() => tryCode(asha, check, 'MOBILE', OTP), /Your balance is too low/);
});

test('a transfer arrives once, by itself or at once, and only if the user has read where to send it', () => {
  const sum = { currency: 'inr', amount: 500 } as const;
  // Announced before wantTransfer, so even hurried banks bring nothing.
  announceTransfer(asha, sum);
  hurryBanks(asha);
  assert.equal(balanceOf(asha, 'inr'), FREE);
  wantTransfer(asha, 'inr');
  announceTransfer(asha, sum);
  announceTransfer(asha, sum);
  // Without a later time, settling leaves the announced transfer on its way.
  settlePayments(asha);
  assert.equal(balanceOf(asha, 'inr'), FREE);
  receiveTransfer(asha, sum);
  announceTransfer(asha, sum);
  hurryBanks(asha);
  // Three announcements and one receipt since wantTransfer still add 500 just once.
  assert.equal(balanceOf(asha, 'inr'), 100_500);
});

test('a payment that the user has given up lapses, and cannot be made any more', () => {
  const payment = begin(asha, { purpose: 'DEPOSIT', way: 'UPI', currency: 'inr', amount: 500 });
  settlePayments(asha, payment.at + 100_000);
  assert.equal(payment.state, 'INITIATED');
  // The payment is still open 100,000 after its start and has lapsed by 180,000; carrying it out
  // afterwards must not revive it.
  settlePayments(asha, payment.at + 180_000);
  carryOut(payment);
  assert.deepEqual([payment.state, balanceOf(asha, 'inr')], ['FAILED', FREE]);
});

test('the earlier payments add up to what the wallets hold', () => {
  for (const user of [RETURNING, INVESTOR, BEGINNER]) {
    // Purchases count as money spent and sales as negative spending, so one sum covers both.
    const traded = (wanted: AssetClass) =>
      ledgerOf(user)
        .filter(({ assetClass }) => assetClass === wanted)
        .map(({ isSale, amount }) => (isSale ? -amount : amount));
    const coins = coinOrdersOf(user).map(({ terms, paid, got }) => (terms.isSale ? -got : paid));
    const boosted = Object.values(boostedOf(user)).map(paidFor);
    const spent = { inr: [...coins, ...boosted, ...traded('INDIAN_STOCKS')], usd: traded('USST') };
    for (const currency of ['inr', 'usd'] as const) {
      const [paidIn, paidOut] = (['DEPOSIT', 'WITHDRAWAL'] as const).map((each) =>
        totalOf(user, each, currency),
      );
      // What was paid in, less what was paid out and spent, must equal free and reserved money
      // together. The decimal helpers keep the sums exact enough for a strict comparison.
      const left = subtract(paidIn, add(paidOut, ...spent[currency]));
      assert.equal(left, add(...purse(user, currency)), `${user.firstName}, ${currency}`);
    }
  }
  assert.equal(paymentsOf(RETURNING).length, 25);
});
