/*
 * Checks which steps of the identity check keep a user from trading, first on copies of sample
 * accounts without any request, then over HTTP against a running sandbox. The tables are read when
 * the module loads, and one test is registered per row. For the tests over HTTP, ravi() joins both
 * sides: requests go out as that user, and the identity held in the same process is read
 * afterwards to see what they did. The sandbox starts once and its world is reset before each
 * test, so ravi() has to be called inside a test.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { start } from './server/main';
import { type Account, BEGINNER, INVESTOR, LAPSED, NOT_READY, REFUSED, RETURNING } from './world/accounts';
import { type Identity, identityOf, missingSteps } from './world/identity';
import { coinBySymbol } from './world/market';
import { quote } from './world/orders';
import { makeToken } from './world/tokens';

/**
 * A row is the account followed by its missing steps, in the order in which missingSteps returns
 * them, because deepEqual compares by position. A row with the account alone means that nothing is
 * missing.
 */
const LACKS: [user: Account, ...ReturnType<typeof missingSteps>][] = [
  [RETURNING],
  [INVESTOR],
  [BEGINNER],
  [NOT_READY, 'identity', 'declaration', 'email', 'bank'],
  [LAPSED, 'recheck', 'email'],
  [REFUSED, 'bank'],
];
for (const [user, ...steps] of LACKS)
  test(`${user.firstName} ${steps.length ? `lacks ${steps.join(', ')}` : 'may trade'}`, () => {
    assert.deepEqual(missingSteps({ ...user }), steps);
  });

const { bank } = identityOf({ ...RETURNING });
/**
 * Each row changes one aspect of an account that may otherwise trade. Without the third element
 * the change has to block the trade.
 */
const CHANGES: [name: string, changed: Partial<Identity>, isAllowed?: true][] = [
  ['an Aadhaar that is under review', { express: 'PROCESSING' }],
  ['a document that was refused', { flow: 'Manual', pan: 'PASS', document: 'FAIL' }],
  [
    'documents in place of an Aadhaar',
    { flow: 'Manual', pan: 'PASS', document: 'PASS', express: 'FAIL' },
    true,
  ],
  ['a check that is too old', { isRecheckDue: true }],
  ['no word about public offices', { hasDeclared: false }],
  ['an email address that is not confirmed', { hasConfirmedEmail: false }],
  ['a bank account that is under review', { bank: { ...bank!, check: 'PROCESSING' } }],
  ['no account for US stocks', { usStocks: 'FAIL' }, true],
];
for (const [name, changed, isAllowed = false] of CHANGES)
  test(`with ${name}, coins ${isAllowed ? 'can' : 'cannot'} be traded`, () => {
    const account = { ...RETURNING };
    // This works only because identityOf hands out the record that quote consults later. If it
    // returned a copy, the change would be lost and the rows that expect a refusal would fail.
    Object.assign(identityOf(account), changed);
    const order = { coin: coinBySymbol.get('btc')!, isSale: false, type: 'INSTANT', amount: 500 } as const;
    if (isAllowed) quote(account, order);
    else assert.throws(() => quote(account, order), /verify your identity/);
  });

let sandbox: Awaited<ReturnType<typeof start>>;
before(async () => {
  // Port 0 lets the system pick a free one, and sandbox.port tells which it was.
  sandbox = await start(0);
});
after(() => sandbox.close());
beforeEach(() => sandbox.world.reset());

/** What the app does as Ravi, and what the sandbox knows of this user. */
function ravi() {
  // Looks up the account in the world of the server instead of copying NOT_READY, so that the
  // identity returned below shows what the requests have changed.
  const account = sandbox.world.accounts.ofPhone(NOT_READY.phone)!;
  const headers = { 'X-Auth-Key': makeToken('ACCESS', account.documentId, 60) };
  const origin = `http://127.0.0.1:${sandbox.port}`;
  const send = async (path: string, body: object) =>
    (await fetch(origin + path, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  /** Presses a button on a page outside, without a token, because such a page gets none. */
  const choose = async (address: string, choice: string) => {
    // A URLSearchParams body makes fetch send an ordinary form, as a button on a web page would.
    const answer = await fetch(address, { method: 'POST', body: new URLSearchParams({ choice }) });
    return { status: answer.status, words: await answer.text() };
  };
  return { identity: identityOf(account), origin, send, choose };
}

/**
 * What the app is told and what the sandbox keeps are separate columns because they can differ:
 * "isAnother" reports success, yet leaves express at FAIL with a PAN mismatch.
 */
const AADHAAR: [end: string, status: string, express: string, hasPanMismatch: boolean][] = [
  ['shared', 'success', 'PASS', false],
  ['isAnother', 'success', 'FAIL', true],
  ['cancelled', 'cancel', 'NOT_STARTED', false],
  ['failed', 'failure', 'FAIL', false],
];
for (const [end, status, express, hasPanMismatch] of AADHAAR)
  test(`the page for an Aadhaar ends with "${end}", once`, async () => {
    const { identity, origin, send, choose } = ravi();
    const { data } = await send('/graphql', { query: 'mutation { triggerIdas }' });
    const address = `${origin}/digio/${data.triggerIdas.data.KID}`;
    assert.match((await choose(address, end)).words, new RegExp(`'status', '${status}'`));
    // The second press asks for the best end and must have no effect. After "cancelled", for
    // example, express has to stay NOT_STARTED and not turn into PASS.
    await choose(address, 'shared');
    assert.deepEqual([identity.express, identity.hasPanMismatch], [express, hasPanMismatch]);
    assert.equal((await choose(`${origin}/digio/made-up`, end)).status, 404);
  });

const PICTURES: [end: string, document: string, isTaken: boolean][] = [
  ['taken', 'PASS', true],
  ['isBlurred', 'FAIL', false],
];
for (const [end, document, isTaken] of PICTURES)
  test(`a picture that is "${end}" ${isTaken ? 'is good' : 'has to be taken again'}`, async () => {
    const { identity, send, choose } = ravi();
    const wanted = { check_type: 'IDENTITY' };
    // The order matters: this answer brings the link to the page, the press there decides how the
    // picture turned out, and the last request reports that result as its success.
    const { data } = await send('/api/v1/kyc/generate_sdk_token', wanted);
    await choose(data.capture_link, end);
    const { success } = await send('/api/v1/kyc/initiate_identity_kyc_for_user', wanted);
    assert.deepEqual([success, identity.document], [isTaken, document]);
  });
