/*
 * Walks a new user through the whole sign-in and then searches the places where a secret could
 * leak: addresses, console, telemetry events, routes and browser storage. It signs out at the end
 * and searches the storage once more.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { rootState } from '@/core/navigation/navigation';
import { recorded } from '@/core/platform/vendors/recorded';
import { authState, handleLogout } from '@/data/session/session';
import { openApp } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';
import { press } from '@/testing/user';

const OTP = '123456';
const PIN = '2468';

/** Everything that a call was given, as text. */
const given = (spy: { mock: { calls: unknown[][] } }) =>
  JSON.stringify(spy.mock.calls.map((args) => args.map(String)));
/**
 * Matches the secret only as a whole word: '2468' is found in "pin:2468" but not in '12468' or
 * '0.2468', so longer numbers raise no false alarm. Other characters than letters, digits and
 * underscores are escaped, or a dot in a token would match anything.
 */
const holds = (text: string, secret: string) =>
  new RegExp(`(?<![\\w.-])${secret.replace(/[^\w]/g, '\\$&')}(?![\\w.-])`).test(text);

beforeEach(() => sandbox.reset());

test('no PIN, OTP or token is left anywhere but in the credential store, and nothing after signing out', async () => {
  // The spies have to be in place before `openApp`, so that calls made during the start are
  // recorded too.
  const consoles = (['log', 'info', 'warn', 'error'] as const).map((level) =>
    vi.spyOn(console, level).mockImplementation(() => {}),
  );
  const addresses = [vi.spyOn(history, 'pushState'), vi.spyOn(history, 'replaceState')];
  const routes: string[] = [];

  await openApp();
  await typeKeys('8123456789');
  await press('Verify Number');
  await press('I Agree and Generate OTP');
  await screen.findByText('Enter OTP');
  await typeKeys(OTP);
  await press('Verify OTP');
  await screen.findByText('Choose a 4 digit PIN');
  await typeKeys(PIN);
  await screen.findByText('Confirm your PIN');
  // Taken between the two entries of the PIN, when the confirming page has to know the first one.
  routes.push(JSON.stringify(rootState()));
  await typeKeys(PIN);
  await screen.findByRole('tab', { name: 'Home' });
  routes.push(JSON.stringify(rootState()));

  const { access_token, refresh_token } = authState();
  // Takes the two entries that may hold tokens out of the session storage. Whatever remains is
  // searched below.
  const { Refresh, prevAt, ...others }: Record<string, string> = { ...sessionStorage };
  expect([Refresh, prevAt]).toEqual([refresh_token, access_token]);
  const places = {
    addresses: addresses.map(given).join(),
    console: consoles.map(given).join(),
    events: JSON.stringify(recorded()),
    routes: routes.join(),
    storage: JSON.stringify({ ...localStorage, ...others }),
  };
  // These three checks show that the recordings do contain something. Empty texts would pass the
  // search without proving anything.
  expect(places.events).toContain('Login PIN entered successfully');
  expect(places.addresses).toContain('REGISTER_ACTIVITY_VERIFY_PIN');
  expect(places.storage).toContain('8123456789');
  for (const [place, text] of Object.entries(places))
    for (const secret of [OTP, PIN, access_token, refresh_token])
      expect({ place, secret, found: holds(text, secret) }).toEqual({ place, secret, found: false });

  await act(handleLogout);
  await screen.findByText('Enter your Mobile Number');
  const surveys = recorded('surveys').map(({ call }) => call);
  // Also fails if 'forget' was never called, since `lastIndexOf` then gives -1.
  expect(surveys.lastIndexOf('forget')).toBeGreaterThan(surveys.lastIndexOf('identify'));
  const left = JSON.stringify({ ...localStorage, ...sessionStorage });
  for (const secret of ['8123456789', access_token, refresh_token]) expect(left).not.toContain(secret);
});
