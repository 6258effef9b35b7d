import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { INVESTOR, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

interface Event {
  event_type: string;
  user_id?: string;
  device_id: string;
  time: number;
}

/** Lets the app send what it has collected, as it does when the user looks at something else. */
const lookAway = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('analytics know which user has ordered what, and take the next user for somebody else', async () => {
  const { page, server, arrived, until, sees, dismiss, press, signIn, isQuiet } = await setOut();
  const events = (key: string) =>
    arrived('/told/events').flatMap(({ args }) => (args.api_key === key ? (args.events as Event[]) : []));
  await signIn();
  await press(/^BTC/);
  await press('Buy');
  await sees('₹1,00,000');
  await page.keyboard.type('500');
  await press('Check your order');
  await press('Buy for ₹500.00');
  await sees('You bought Bitcoin');
  await dismiss(/^How likely are you/);
  await press('Close');
  await press('Back');
  await press('Your profile');
  await press(/^Sign out/);
  await press('Yes, sign out');
  await sees('Enter your Mobile Number');
  const order = () =>
    events('local-coins').find(({ event_type }) => event_type === 'Trade Placed Successfully');
  await until(() => order() !== undefined);
  await signIn('/', INVESTOR);
  await sees('Home');
  await until(async () => {
    await lookAway(page);
    return events('local-coins').some(({ user_id }) => user_id === INVESTOR.uuid);
  });

  const coins = events('local-coins');
  assert.equal(order()?.user_id, RETURNING.uuid);
  const devices = coins.flatMap(({ user_id, device_id }) => (user_id === RETURNING.uuid ? device_id : []));
  const isSignedOut = ({ event_type, time }: Event) =>
    event_type.startsWith('Login Mobile Number Screen') && time > order()!.time;
  const signedOut = coins.find(isSignedOut)!.time;
  const later = [...coins, ...events('local-funds')].filter(({ time }) => time >= signedOut);
  assert.ok(later.some(({ event_type }) => event_type === 'Login PIN entered successfully'));
  assert.deepEqual(
    later.filter(({ user_id, device_id }) => user_id === RETURNING.uuid || devices.includes(device_id)),
    [],
  );

  const told = JSON.stringify(server.requests.filter(({ name }) => name.startsWith('/told/')));
  assert.doesNotMatch(told, /98765432\d\d|eyJ\w{20}|["=](1234|123456)["&]/);
  await page.goto(new URL('/told', page.url()).href);
  await sees(/^Trade Placed Successfully/);
  await keep(page, 'told');
  isQuiet();
});

test('an error that nobody catches is reported with its place, and requests with their time', async () => {
  const { page, arrived, until, sees } = await setOut();
  await page.route('**/broken.js', (route) =>
    route.fulfill({ body: 'function fall() {\n  throw new Error("it fell for 98765 43210");\n}\nfall();' }),
  );
  await page.goto(new URL('/?link=secret', page.url()).href);
  await sees('Enter your Mobile Number');
  await until(() => arrived('/told/sessions').length > 0);
  await page.addScriptTag({ url: '/broken.js' });
  await until(() => arrived('/told/crashes').length > 0);
  const report = JSON.stringify(arrived('/told/crashes')[0]?.args);
  assert.match(report, /"errorMessage":"it fell for …"/);
  assert.match(report, /"file":"[^"]*\/broken.js","method":"fall","lineNumber":2/);
  assert.doesNotMatch(report, /link=secret/);
  await lookAway(page);
  await until(() => JSON.stringify(arrived('/told/spans')).includes('.graphql'));
});
