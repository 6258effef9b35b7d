import { dashboardConfig } from '@/content/layouts/bottomTabs';
import { keypadScreen } from '@/content/layouts/keypadScreen';
import { pinLayout } from '@/content/layouts/pinLayout';
import { addressesAt } from '@/core/config/build';
import type { TypedNode } from '@/core/layout';
import { backArrow, box, button, fed, node, note, text } from '@/core/nodes';
import { own } from '@/core/records';
import { page } from '../../parts';
import type { Account } from '../../world/accounts';

/** The nodes of a page that scrolls. The last one, a keypad or buttons, stays at the lower edge. */
const screen = (...nodes: TypedNode[]) => node('viewHOC', keypadScreen, ...nodes);

export const otpPage = (origin: string): readonly TypedNode[] => {
  const api = (path: string, data = {}) => ({ url: `${origin}/auth/api/v1/${path}`, method: 'POST', data });
  const label = { variant: 'label2', weight: 700 } as const;
  const line = (...nodes: TypedNode[]) => node('view', { style: { flexDirection: 'row', gap: 4 } }, ...nodes);
  return [
    screen(
      node(
        'backgroundGrid',
        {},
        box(
          { px: 'sm', pt: 'sm', pb: 'lg', gap: 8 },
          box({ flexDirection: 'row', height: 40 }, backArrow),
          text('Enter OTP', { variant: 'header3', weight: 800 }),
          box(
            { flexDirection: 'row', gap: 4 },
            note('We have sent an OTP to'),
            fed('auth_otpNumber_main', note('', { weight: 700, color: 'white' })),
          ),
        ),
      ),
      box(
        { px: 'sm', pt: 'sm', gap: 16 },
        fed('auth_otpInput_main', node('inputText', { value: '', maxLength: 6, placeholder: '000000' })),
        fed(
          'auth_otpResendTimer_main',
          line(
            note('Resend OTP in', label),
            node('countdownTimerText', {
              ...label,
              startVal: 60,
              actions: { onCompletion: { name: 'timerCompletion', params: { isResendBtn: true } } },
            }),
            note('seconds', label),
          ),
        ),
        fed(
          'auth_otpResendBtn_main',
          line(
            note('Didn’t receive the OTP?', label),
            text('Resend OTP', {
              ...label,
              color: 'blue01',
              addHitSlop: true,
              actions: {
                onClick: {
                  name: 'resendOTP',
                  params: {
                    api: api('resend/auth', { entity_type: 'SMS' }),
                    isCall: false,
                    isResendBtn: false,
                  },
                },
              },
            }),
          ),
        ),
      ),
      node(
        'numKeypad',
        {
          actions: {
            onChange: {
              name: 'updateInput',
              params: { length: 6, reduxAction: 'authOTP', reduxState: 'authReducer.otp' },
            },
          },
        },
        box(
          { px: 'sm', pb: 'sm' },
          fed(
            'auth_otpVerify_main',
            button(
              'Verify OTP',
              { name: 'verifyOTP', params: { api: api('verify/auth') } },
              { iconPosition: 'forward_leading', iconSize: 'xs' },
            ),
          ),
        ),
      ),
    ),
  ];
};

const pinPages: Readonly<Record<string, readonly [heading: string, words: string]>> = {
  REGISTER_ACTIVITY_PIN: ['Choose a 4 digit PIN', 'You need it to unlock the app and to confirm payments.'],
  REGISTER_ACTIVITY_VERIFY_PIN: ['Confirm your PIN', 'Please enter the same 4 digits again.'],
};

/** A page that asks for a PIN, with the requests that it sends and the tabs that follow it. */
export function serverPinPage(type: string | undefined, origin: string) {
  const call = (path: string) => ({ url: `${origin}/auth/api/v1/${path}`, method: 'POST' });
  const [heading, text] = own(pinPages, type) ?? ['Enter Your PIN', 'Please confirm it is you.'];
  return {
    pageLayout: {
      // a new user cannot go back to the pages before this one
      components: pinLayout({ heading, text, hasBack: type !== 'REGISTER_ACTIVITY_PIN' }),
      dashboardConfig: dashboardConfig(addressesAt(origin)),
    },
    apiCallData: {
      verifyPin: call(own(pinPages, type) ? 'register/pin' : 'verify/pin'),
      generateBiometric: call('generate/biometric'),
      logout: call('logout'),
    },
  };
}

export const biometricPage: readonly TypedNode[] = [
  screen(
    box(
      { flex: 1, alignItems: 'center', justifyContent: 'center', px: 'xl', gap: 16 },
      node('icon', { name: 'fingerprint_white', size: 'xxxxl' }),
      text('Unlock faster', { variant: 'header3', weight: 800, textAlign: 'center' }),
      note('Use your fingerprint or face instead of the PIN. You can change this later in the settings.', {
        textAlign: 'center',
      }),
    ),
    box(
      { p: 'sm', gap: 12 },
      button('Turn on', { name: 'allowBiometric' }),
      button('Not now', { name: 'skipBiometric' }, { variant: 'ghost' }),
    ),
  ),
];

/** Shows who is signed in, to try how a session lasts and ends. */
export const sessionPage = ({ firstName, phone }: Account) =>
  page(
    `Signed in as ${firstName || 'a new user'}`,
    box(
      { gap: 16 },
      note(`+91${phone}`),
      button('Ask again', { name: 'push', page: 'DYNAMIC', params: { page: 'SESSION' } }),
      button('Sign out', { name: 'logout' }, { variant: 'secondary' }),
    ),
  );
