import { randomUUID } from 'node:crypto';
import { picture } from '../../pictures/picture';
import { type Answer, type Area, type Caller, Refusal, signedIn } from '../../server/area';
import { type Account, OTP, TRIES } from '../../world/accounts';
import { wrongCode } from '../../world/checks';
import { makeToken, readToken } from '../../world/tokens';
import { biometricPage, otpPage, serverPinPage, sessionPage } from './pages';

const REFRESH_DAYS = 30;

function accountOf(phone: string | undefined, { world }: Caller): Account {
  const account = world.accounts.ofPhone(phone ?? '');
  if (!account) throw new Refusal(400, 'Please enter a valid mobile number', { err: 'CODE_INVALID_PHONE' });
  return account;
}

/**
 * The user of a refresh token. A bad token is refused with a code, because after status 401 the app signs out at once.
 */
function holder({ world, headers }: Caller): Account {
  const id = readToken('REFRESH', String(headers['x-refresh-token'] ?? ''));
  const account = world.accounts.find((each) => each.documentId === id);
  if (!account) throw new Refusal(400, 'Please sign in again', { err: 'CODE_INVALID_REFRESH_TOKEN' });
  return account;
}

/** Counts a wrong code. The last one locks: from then on a right code is refused too. */
function check(right: boolean, account: Account, what: 'otp' | 'pin'): void {
  const tries = what === 'otp' ? 'otpTries' : 'pinTries';
  if (right && account[tries] > 0) {
    account[tries] = TRIES;
    return;
  }
  account[tries] = Math.max(0, account[tries] - 1);
  const errors = { data: { errors: [{ [`${what}_retries_remaining`]: account[tries] }] } };
  const name = what === 'otp' ? 'OTP' : 'PIN';
  const err = account[tries] ? `CODE_INCORRECT_${name}` : 'CODE_MAX_RETRY_EXCEEDED';
  throw new Refusal(400, wrongCode(name, account[tries]), { err, ...errors });
}

const success = (data = {}) => ({ status: 'success', success: true, data });

const accessToken = (account: Account, { world }: Caller) =>
  makeToken('ACCESS', account.documentId, world.accessSeconds);

const unlocked = (account: Account, caller: Caller) =>
  success({
    access_token: accessToken(account, caller),
    pin_retries_remaining: account.pinTries,
    firestore_identifier: account.documentId,
    firestore_token: makeToken('TICKET', account.documentId, 3600),
  });

const sendOtp: Answer = ({ phone_number }: { phone_number?: string }, caller) => {
  accountOf(phone_number, caller).otpTries = TRIES;
  return success();
};

/** Sign-in by mobile number and OTP, unlocking by PIN or biometrics, and the tokens that come of it. */
export const session: Area = {
  operations: {
    getLoginPinLayout: ({ params }: { params?: { type?: string } | null }, { origin }) =>
      serverPinPage(params?.type, origin),
  },
  pages: {
    SESSION: (_, caller) => sessionPage(signedIn(caller)),
    getBiometricPermissionLayout: biometricPage,
    getOTPLayout: (_, { origin }) => otpPage(origin),
  },
  rest: {
    // for light grounds the logo has a name of its own
    'GET /halcyra-static-assets/assets/ovd_new_logo_black.png': () =>
      picture('/halcyra-static-assets/assets/ovd_new_logo_light.png'),

    'GET /auth/api/v1/pre-init/get-consent': ({ id }: { id?: string }, caller) =>
      success(accountOf(id, caller).hasAcceptedTerms ? {} : { authTos: true }),

    'POST /auth/api/v1/pre-init/set-consent': ({ phone_number }: { phone_number?: string }, caller) => {
      accountOf(phone_number, caller).hasAcceptedTerms = true;
      return success({ tos_token: randomUUID() });
    },

    'POST /auth/api/v1/init/auth': sendOtp,
    'POST /auth/api/v1/resend/auth': sendOtp,

    'POST /auth/api/v1/verify/auth': (
      { phone_number, proof }: { phone_number?: string; proof?: string },
      caller,
    ) => {
      const account = accountOf(phone_number, caller);
      check(proof === OTP, account, 'otp');
      account.pinTries = TRIES;
      return success({
        refresh_token: makeToken('REFRESH', account.documentId, REFRESH_DAYS * 86_400),
        phone_number: account.phone,
        user_uuid: account.uuid,
        otp_retries_remaining: account.otpTries,
        pin_exists: account.pin !== undefined,
      });
    },

    'POST /auth/api/v1/register/pin': ({ pin = '' }: { pin?: string }, caller) => {
      const account = holder(caller);
      if (!/^\d{4}$/.test(pin)) throw new Refusal(400, 'A PIN has four digits', { err: 'CODE_INVALID_PIN' });
      account.pin = pin;
      return unlocked(account, caller);
    },

    'POST /auth/api/v1/verify/pin': ({ pin }: { pin?: string }, caller) => {
      const account = holder(caller);
      check(pin !== undefined && pin === account.pin, account, 'pin');
      return unlocked(account, caller);
    },

    'POST /auth/api/v1/generate/biometric': (
      { pin, disable }: { pin?: string; disable?: boolean },
      caller,
    ) => {
      const account = holder(caller);
      check(pin !== undefined && pin === account.pin, account, 'pin');
      account.biometric = disable ? undefined : randomUUID();
      return success({ biometric_string: account.biometric, pin_retries_remaining: account.pinTries });
    },

    'POST /auth/api/v1/verify/biometric': ({ biometric_string }: { biometric_string?: string }, caller) => {
      const account = holder(caller);
      if (!biometric_string || biometric_string !== account.biometric)
        throw new Refusal(400, 'Please use your PIN', { err: 'CODE_INCORRECT_BIOMETRIC' });
      return unlocked(account, caller);
    },

    'GET /auth/api/v1/new_access_token': (_, caller) =>
      success({ new_access_token: accessToken(holder(caller), caller) }),

    'POST /auth/api/v1/logout': () => success(),
  },
};
