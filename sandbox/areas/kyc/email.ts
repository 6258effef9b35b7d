import type { ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { box, button, fed, node } from '@/core/nodes';
import { initialState, pill, set, strong, tile, when } from '../../parts';
import { type Answer, type Area, type Caller, done, Refusal, signedIn } from '../../server/area';
import { OTP, perAccount, TRIES } from '../../world/accounts';
import { wrongCode } from '../../world/checks';
import { identityOf } from '../../world/identity';

/** The new address, until its code confirms it. Until then the old one stays valid. */
const waiting = perAccount(({ email }) => ({ email, tries: 0 }));

function take(email: string, caller: Caller): undefined {
  const account = signedIn(caller);
  const address = email.trim().toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(address))
    throw new Refusal(400, 'Please enter a valid email address');
  const owner = caller.world.accounts.find((other) => other.email === address);
  if (owner && owner !== account) throw new Refusal(400, 'This email address belongs to another account');
  Object.assign(waiting(account), { email: address, tries: 0 });
}

function sendCode(caller: Caller): undefined {
  const entry = waiting(signedIn(caller));
  if (!entry.email) throw new Refusal(400, 'Please enter your email address first');
  entry.tries = TRIES;
}

function confirm(code: string, caller: Caller): undefined {
  const account = signedIn(caller);
  const entry = waiting(account);
  if (code !== OTP || !entry.tries) {
    entry.tries = Math.max(0, entry.tries - 1);
    throw new Refusal(400, wrongCode('OTP', entry.tries));
  }
  entry.tries = 0;
  account.email = entry.email;
  identityOf(account).hasConfirmedEmail = true;
}

const send: Answer = (_, caller) => done(() => sendCode(caller));

// Fields to confirm the email address within a page that also asks for something else.

const ADDRESS = 'basic_email';
export const CODE = 'basic_email_code';
/** Set once a code was sent. The app knows the entry by this name. */
const IS_SENT = 'state_kyc_basic_details_otp_input';
const IS_DONE = 'basic_email_done';
const IS_GOOGLE = 'basic_email_google';

/** Handles the text of a field. An error is shown below the field. */
const withField =
  (name: string, work: (value: string, caller: Caller) => undefined, next: object): Answer =>
  ({ params = {} }: { params?: Record<string, { value?: string }> }, caller) => {
    const { value = '' } = params[name] ?? {};
    const answer = done(() => work(value, caller));
    const identifiers = 'msg' in answer ? { [name]: { value, error: answer.msg } } : next;
    return { ...answer, callback: { functionName: 'updateComponentState', callbackParams: { identifiers } } };
  };

const field = (entry: string, look: AttributesOf<'textInput'>, validations = {}) =>
  node('textInput', {
    stateKey: `localState.componentState.${entry}.value`,
    errorMessageStateKey: `localState.componentState.${entry}.error`,
    ...look,
    actions: { onChange: { name: 'onInputChange', params: { stateIdentifier: entry, validations } } },
  });

/** A button that sends the text of a field, and is off while the field is empty. */
function sending(entry: string, label: string, name: string): TypedNode {
  const queries = [{ name, type: 'mutation', variables: { identifiers: { [entry]: entry } } }];
  const look = { variant: 'secondary', disabled: true } as const;
  return fed('updateAttributes_main', button(label, { name: 'callAPI', params: { queries } }, look), {
    condition: { identifiers: [entry], success: { disabled: false }, failure: { disabled: true } },
  });
}

const google = (isChosen: boolean): ActionRequest => ({
  name: isChosen ? 'handleGoogleEmailVerification' : 'handleGoogleSignOut',
  params: { stateKeyToUpdate: { [IS_GOOGLE]: isChosen }, emailIdUpdateKey: ADDRESS },
});

/**
 * Confirms a code that the user has typed without pressing its own button. If it is wrong, this answers with what its
 * field then shows.
 */
export function confirmTyped(params: Record<string, { value?: string } | undefined>, caller: Caller) {
  const { value } = params[CODE] ?? {};
  if (!value || identityOf(signedIn(caller)).hasConfirmedEmail) return undefined;
  const answer = done(() => confirm(value, caller));
  return 'msg' in answer ? { [CODE]: { value, error: answer.msg } } : undefined;
}

/** Lets the user confirm the email address at once. A user who skips it does so later. */
export function emailPart(caller: Caller): readonly TypedNode[] {
  const account = signedIn(caller);
  if (identityOf(account).hasConfirmedEmail) return [];
  const address = box(
    { gap: 12 },
    field(
      ADDRESS,
      { title: 'Email address', placeholder: 'You can also do this later', inputType: 'email' },
      { email: true, validationMessage: { email: 'e.g. asha@example.com' } },
    ),
    sending(ADDRESS, 'Send OTP', 'sendBasicEmailCode'),
    // browsers have no such sign-in
    ...(caller.headers['x-user-platform'] === 'web'
      ? []
      : [when(IS_GOOGLE, false, pill('Use my Google account', google(true)))]),
    when(IS_GOOGLE, true, pill('Use another address', google(false))),
  );
  const noCode = { value: '', error: '' };
  const code = box(
    { gap: 12 },
    field(CODE, { title: 'OTP from our email', placeholder: '000000', inputType: 'digits', maxLength: 6 }),
    node('emailOtpVerification'),
    sending(CODE, 'Verify email', 'confirmBasicEmail'),
    pill('Use another address', set({ [IS_SENT]: false, [CODE]: noCode })),
  );
  return [
    {
      ...initialState({
        [ADDRESS]: { value: account.email, error: '' },
        [CODE]: noCode,
        [IS_SENT]: false,
        [IS_DONE]: false,
        [IS_GOOGLE]: false,
      }),
      type: 'setReduxComponentState',
    },
    when(IS_DONE, true, tile(strong('Your email address is verified'))),
    when(IS_DONE, false, when(IS_SENT, false, address), when(IS_SENT, true, code)),
  ];
}

export const email: Area = {
  operations: {
    collectEmail: ({ email = '' }: { email?: string }, caller) => done(() => take(email, caller)),
    confirmBasicEmail: withField(CODE, confirm, { [IS_SENT]: false, [IS_DONE]: true }),
    resendEmailOtp: send,
    resendOtpToEmail: send,
    sendBasicEmailCode: withField(
      ADDRESS,
      (address, caller) => {
        take(address, caller);
        return sendCode(caller);
      },
      { [IS_SENT]: true },
    ),
    sendOtpToEmail: send,
    verifyOtpFromEmail: ({ OTP: code = '' }: { OTP?: string }, caller) => done(() => confirm(code, caller)),
  },
  endings: { 'The email address of another user': 'It is refused.' },
};
