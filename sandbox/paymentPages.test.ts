/*
 * Runs the server inside the test process and drives it over HTTP, while the balances are read
 * straight from the world behind it. The world is reset before each test, so each one starts from
 * 100,000 free and 12,000 reserved rupees. GraphQL calls go through ask, which builds on post, and
 * both act for the account in asha.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { start } from './server/main';
import { type Account, OTP, RETURNING } from './world/accounts';
import { receiveTransfer } from './world/payments';
import { makeToken } from './world/tokens';
import { balanceOf } from './world/wallet';

let sandbox: Awaited<ReturnType<typeof start>>;
let asha: Account;
before(async () => {
  // Port 0 lets the system choose a free port, which the requests then read from sandbox.port.
  sandbox = await start(0);
});
after(() => sandbox.close());
beforeEach(() => {
  sandbox.world.reset();
  // Looked up after the reset, because post makes its token for this account and the balances are
  // read from it.
  asha = sandbox.world.accounts.ofPhone(RETURNING.phone)!;
});

async function post(path: string, body: object) {
  const answer = await fetch(`http://127.0.0.1:${sandbox.port}${path}`, {
    method: 'POST',
    headers: { 'x-auth-key': makeToken('ACCESS', asha.documentId, 60) },
    body: JSON.stringify(body),
  });
  // biome-ignore lint/suspicious/noExplicitAny: answers are read as they come
  return (await answer.json()) as any;
}
const ask = async (field: string, call: string, kind = 'query') =>
  (await post('/graphql', { query: `${kind} { ${field}${call} }` })).data[field];

const payByUpi = (amount: number) =>
  ask('getRedirectionLink', `(Amount: "${amount}", UpiId: "asha@demo", DeviceOs: "web")`, 'mutation');

/**
 * Only "Pay" adds the 500.5 to the 100,000; the last row expects a way back without any status.
 */
const CHOICES: [button: string, address: string, status: string, balance: number][] = [
  ['Pay', '?status=SUCCESS', 'SUCCESS', 100_500.5],
  ['Decline', '?status=FAILURE', 'FAILED', 100_000],
  ['The bank is slow', '?status=PENDING', 'PENDING', 100_000],
  ['Leave without an answer', '', 'INITIATED', 100_000],
];
for (const [button, address, status, balance] of CHOICES)
  test(`"${button}" at a bank leads back and moves the money once, however often it is pressed`, async () => {
    const { data } = await payByUpi(500.5);
    for (const _ of ['first', 'second']) {
      const body = new URLSearchParams({ choice: button });
      const page = await (await fetch(data.TransactionLink, { method: 'POST', body })).text();
      // The closing quote matters: without it, the empty address of the last row would match any
      // status.
      assert.ok(page.includes(`'/paid/${data.DepositId}${address}'`));
    }
    const told = await ask('getUpiDepositStatus', `(DepositId: "${data.DepositId}")`, 'mutation');
    assert.deepEqual([told.data.Status, balanceOf(asha, 'inr')], [status, balance]);
  });

test('an address cannot withdraw money by naming the page that does', async () => {
  receiveTransfer(asha, { currency: 'usd', amount: 250 });
  const params = '{ flowType: "withdraw", asset: "USST", withdrawAmount: "100" }';
  // The page name holds the words of the real call, yet the 250 must stay whole; only getLayout
  // itself takes the 100.
  await ask('fetchDynamicLayout', `(page: "getLayout success", params: ${params})`);
  assert.equal(balanceOf(asha, 'usd'), 250);
  await ask('getLayout', `(pageName: "success", params: ${params})`);
  assert.equal(balanceOf(asha, 'usd'), 150);
});

test('the list of payments comes page by page, with each payment once', async () => {
  const dates: string[] = [];
  for (const length of [20, 5]) {
    // The date of the last card so far tells the server where the next page begins.
    const after = dates.length ? `fetchAfter: ${Date.parse(dates.at(-1)!)}, isFetchMore: true` : '';
    const cards = await ask('getWalletHistory', `(params: { quantity: 20 ${after} })`);
    assert.equal(cards.length, length);
    dates.push(
      ...cards.map(({ attributes }: { attributes: { created_at: string } }) => attributes.created_at),
    );
  }
  assert.equal(new Set(dates).size, 25);
  assert.deepEqual(dates, [...dates].sort().reverse());
});

test('a withdrawal is sent after its check, and only to the account of the user', async () => {
  const withdraw = (bank: string) =>
    ask('amountWithdrawPost', `(currency: "inr", bank_account_uuid: "${bank}", amount: 2500.25)`, 'mutation');
  assert.equal((await withdraw('another')).success, false);
  const { data } = await withdraw(`${asha.uuid}-bank`);
  // Asking alone moves nothing; the money waits for both codes.
  assert.equal(balanceOf(asha, 'inr'), 100_000);

  const use_case_data = { withdrawal_uuid: data.withdrawal_id };
  const check = await post('/api/v2/secure-action/init', { use_case: 'WITHDRAWAL', use_case_data });
  const { secure_action_id } = check.data;
  for (const [verification_entity, verification_code] of Object.entries({
    PIN: RETURNING.pin,
    MOBILE: OTP,
  })) {
    const proof = { secure_action_id, verification_entity, verification_code };
    // Each code is sent twice, but 2,500.25 may leave once: 100,000 becomes 97,499.75, and the
    // reserve grows from 12,000 to 14,500.25.
    for (const _ of ['first', 'second']) await post('/api/v1/secure-action/verify', proof);
  }
  assert.deepEqual([balanceOf(asha, 'inr'), balanceOf(asha, 'inr', 'inOrders')], [97_499.75, 14_500.25]);
});
