import type { Page } from '@/core/layout';
import { own } from '@/core/records';
import type { Account } from '../world/accounts';
import { box, button, fed, note, text } from './nodes';

/** What scrolls, and below it the keypad or the buttons. */
const screen = (...subComponents: readonly Page[]): Page => ({
  type: 'viewHOC',
  attributes: {
    stickyFooterIndex: 1,
    stickyFooterBackground: 'black1',
    horizontalFooterPadding: 'zero',
    footerChildrenPaddingTop: '0b',
    footerChildrenPaddingBottom: '0b',
  },
  subComponents,
});

const keypad = (
  reduxAction: string,
  reduxState: string,
  length: number,
  ...content: readonly Page[]
): Page => ({
  type: 'numKeypad',
  attributes: { actions: { onChange: { name: 'updateInput', params: { length, reduxAction, reduxState } } } },
  subComponents: content,
});

/** The way to the page before, above everything else. */
const top = (hasBack = true) =>
  box(
    { flexDirection: 'row', height: 40, style: { marginLeft: -4 } },
    {
      type: 'icon',
      attributes: {
        isHide: !hasBack,
        name: 'left_arrow_white',
        accessibilityLabel: 'Back',
        isPadding: true,
        actions: { onClick: { name: 'goBack' } },
      },
    },
  );

export const otpPage = (origin: string): readonly Page[] => {
  const api = (path: string, data = {}) => ({ url: `${origin}/auth/api/v1/${path}`, method: 'POST', data });
  const label = { variant: 'label2', weight: 700 };
  return [
    screen(
      {
        type: 'backgroundGrid',
        subComponents: [
          box(
            { px: 'sm', pt: 'sm', pb: 'lg', gap: 8 },
            top(),
            text('Enter OTP', { variant: 'header3', weight: 800 }),
            box(
              { flexDirection: 'row', gap: 4 },
              note('We have sent a code to'),
              fed('auth_otpNumber_main', note('', { weight: 700, color: 'white' })),
            ),
          ),
        ],
      },
      box(
        { px: 'sm', pt: 'sm', gap: 16 },
        fed('auth_otpInput_main', {
          type: 'inputText',
          attributes: { value: '', maxLength: 6, placeholder: '000000' },
        }),
        fed('auth_otpResendTimer_main', {
          type: 'view',
          attributes: { style: { flexDirection: 'row', gap: 4 } },
          subComponents: [
            text('Resend OTP in', { ...label, color: 'grey01_black04' }),
            {
              type: 'countdownTimerText',
              componentIdentifier: 'countdownTimerText_main',
              attributes: {
                ...label,
                startVal: 60,
                actions: { onCompletion: { name: 'timerCompletion', params: { isResendBtn: true } } },
              },
            },
            text('seconds', { ...label, color: 'grey01_black04' }),
          ],
        }),
        fed('auth_otpResendBtn_main', {
          type: 'view',
          attributes: { style: { flexDirection: 'row', gap: 4 } },
          subComponents: [
            text('Didn’t receive the code?', { ...label, color: 'grey01_black04' }),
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
          ],
        }),
      ),
      keypad(
        'authOTP',
        'authReducer.otp',
        6,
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

const pinPage = (heading: string, words: string, hasBack: boolean): readonly Page[] => [
  screen(
    {
      type: 'backgroundGrid',
      subComponents: [
        box({ px: 'sm', pt: 'sm' }, top(hasBack)),
        box(
          { alignItems: 'center', pt: 'xs', pb: 'xs', gap: 20 },
          fed('auth_pinLogo_main', {
            type: 'image',
            attributes: { width: 75, height: 75, resizeMode: 'contain' },
          }),
          text(heading, { variant: 'header3', weight: 800 }),
        ),
      ],
    },
    box({ alignItems: 'center', px: 'xl' }, note(words, { textAlign: 'center' })),
    box(
      { alignItems: 'center', justifyContent: 'center', flexGrow: 1, minHeight: 90 },
      fed('auth_pinLottie_main', {
        type: 'view',
        subComponents: [{ type: 'lottie', attributes: { loop: true } }],
      }),
      fed('auth_pinInput_main', {
        type: 'view',
        subComponents: [{ type: 'pinInput', attributes: { numberOfPins: 4, numberOfActivePins: 0 } }],
      }),
      fed('auth_pinAttempts_main', {
        type: 'view',
        subComponents: [note('Attempts Remaining', { variant: 'label2', weight: 800 })],
      }),
    ),
    keypad('authPin', 'authReducer.authPin', 4),
  ),
];

const pinPages: Readonly<Record<string, readonly [heading: string, words: string]>> = {
  REGISTER_ACTIVITY_PIN: ['Choose a 4 digit PIN', 'It opens the app and confirms your payments.'],
  REGISTER_ACTIVITY_VERIFY_PIN: ['Confirm your PIN', 'Please enter the same 4 digits again.'],
};

const tab = (id: string, displayName: string, more = {}) => ({
  id,
  name: id.toUpperCase(),
  displayName,
  lottie: id,
  headerShown: false,
  headerTransparent: id !== 'market',
  ...more,
});

/** A page that asks for a PIN, with the requests that it sends and the tabs that follow it. */
export function pinLayout(type: string | undefined, origin: string) {
  const call = (path: string) => ({ url: `${origin}/auth/api/v1/${path}`, method: 'POST' });
  const [heading, words] = own(pinPages, type) ?? ['Enter Your PIN', 'Please confirm that it is you.'];
  return {
    pageLayout: {
      // a new user has left the pages before this one for good
      components: pinPage(heading, words, type !== 'REGISTER_ACTIVITY_PIN'),
      dashboardConfig: [
        tab('home', 'Home'),
        tab('market', 'Market'),
        tab('portfolio', 'Portfolio', {
          props: { isFocused: true, pageName: 'PORTFOLIO_SCREEN', assetClass: 'CRYPTO' },
        }),
        tab('genericWebView', 'Vantor', {
          name: 'VANTOR_WEBVIEW',
          isIcon: true,
          iconSrc: `${origin}/halcyra-static-assets/assets/vantor_tab_icon.png`,
          props: { noHeader: true, webURL: `${origin}/vantor`, disablePointerEvents: false },
        }),
        tab('rewards', 'Rewards'),
      ],
    },
    apiCallData: {
      verifyPin: call(own(pinPages, type) ? 'register/pin' : 'verify/pin'),
      generateBiometric: call('generate/biometric'),
      logout: call('logout'),
    },
  };
}

export const biometricPage: readonly Page[] = [
  screen(
    box(
      { flex: 1, alignItems: 'center', justifyContent: 'center', px: 'xl', gap: 16 },
      { type: 'icon', attributes: { name: 'fingerprint_white', size: 'xxxxl' } },
      text('Unlock in a moment', { variant: 'header3', weight: 800, textAlign: 'center' }),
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

/** Who the backend takes the user for, to try how a session lasts and ends. */
export const sessionPage = ({ firstName, phone }: Account): readonly Page[] => [
  box(
    { py: 'xl', gap: 16 },
    text(`Signed in as ${firstName || 'a new user'}`, { variant: 'header3', weight: 800 }),
    note(`+91${phone}`),
    button('Ask again', { name: 'push', page: 'DYNAMIC', params: { page: 'SESSION' } }),
    button('Sign out', { name: 'logout' }, { variant: 'secondary' }),
  ),
];
