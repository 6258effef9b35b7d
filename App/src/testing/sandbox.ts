import { calculatedENV } from '@/core/config/settings';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { authState, signIn, unlock } from '@/data/session/session';

interface Arrival {
  args: Record<string, unknown>;
  headers: Record<string, string>;
}

async function call<T>(method: string, path: string, body?: object): Promise<T> {
  const address = `${calculatedENV('SUPERAPP_BASE_URL')}/${path}`;
  return (await fetch(address, { method, body: body && JSON.stringify(body) })).json();
}

export type Turn = number | 'noData' | 'nothing';

/** The test's own sandbox. */
export const sandbox = {
  reset: (accessSeconds = 900) => call('POST', 'sandbox/reset', { accessSeconds }),
  fault: (fault: { operation?: string; path?: string; kind: string; [more: string]: unknown }) =>
    call('POST', 'sandbox/faults', fault),
  /** Sets for how many seconds the price of an order holds. */
  quotes: (seconds: number) => call('POST', 'sandbox/quotes', { seconds }),
  /** Lets the backend answer in other ways than usual: `docs/add-a-test.md` tells what each of them does. */
  turn: (way: Turn) => call('POST', 'sandbox/turn', { way }),
  /** Adds money to a user's wallet, that of `signInForTest` unless told. */
  deposit: (amount: number, currency: 'inr' | 'usd' = 'inr', phone?: string) =>
    call('POST', 'sandbox/deposits', { amount, currency, phone }),
  /** Sets how far a user has come with the checks that their accounts need. */
  identify: (phone: string, known: object) => call('PUT', 'sandbox/identity', { phone, ...known }),
  arrived: (name: string) => call<Arrival[]>('GET', `sandbox/requests?name=${encodeURIComponent(name)}`),
  /** The requests so far that the sandbox does not take. A test fails with those that it has not taken out. */
  takeMisfits: () => call<string[]>('DELETE', 'sandbox/misfits'),
  document: (path: string, document: object) => call('PUT', `documents/${path}`, document),
  /** Sets remote parameters. The app asks for them once a session. */
  parameters: (values: Record<string, string>) => call('PUT', 'sandbox/parameters', values),
  /** Holds back the answer to the next request of a path or operation, until the returned function is called. */
  hold(path: string): () => void {
    const { fetch } = globalThis;
    let isDue = true;
    let release = () => {};
    const released = new Promise<void>((done) => {
      release = done;
    });
    const holding: typeof fetch = async (address, options) => {
      const isHeld = isDue && `${String(address).split('?')[0]} ${options?.body}`.includes(path);
      if (isHeld) isDue = false;
      if (isHeld && globalThis.fetch === holding) globalThis.fetch = fetch;
      const answer = await fetch(address, options);
      if (isHeld) await released;
      return answer;
    };
    globalThis.fetch = holding;
    return release;
  },
};

const auth = (path: string, data: object, headers = {}) =>
  fetchResponse({ url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/${path}`, method: 'POST', data, headers });

/** Unlocks with the PIN that the sandbox's users have. */
export async function unlockForTest(): Promise<boolean> {
  const { refresh_token } = authState();
  const { data } = await auth('verify/pin', { pin: '1234' }, { 'X-Refresh-Token': refresh_token });
  return unlock({ ...data, refresh_token, userId: data.firestore_identifier });
}

/** Signs one of the sandbox's users in, and unlocks. */
export async function signInAs(phone: string): Promise<void> {
  const { data } = await auth('verify/auth', { phone_number: `+91${phone}`, proof: '123456' });
  await signIn(data.refresh_token, false);
  await unlockForTest();
}

export const signInForTest = () => signInAs('9876543210');
