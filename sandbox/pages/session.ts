import type { Page } from '@/core/layout';
import { own } from '@/core/records';
import type { Account } from '../world/accounts';

const box = (attributes: Page['attributes'], ...subComponents: readonly Page[]): Page => ({
  type: 'cardContainer',
  attributes: { radius: 'zero', ...attributes },
  subComponents,
});
const text = (words: string, look: Page['attributes'] = {}): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
const pale = { variant: 'body', color: 'grey01_black04' };

/** The node is fed by a data hook of the app. */
const fed = (node: Page, hookIdentifier: Page['hookIdentifier']): Page => ({
  ...node,
  hookType: 'DYNAMIC',
  hookIdentifier,
});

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

export const otpPage = (origin: string): readonly Page[] => {
  const api = (path: string, data = {}) => ({ url: `${origin}/auth/api/v1/${path}`, method: 'POST', data });
  const label = { variant: 'label2', weight: 700 };
  return [
    screen(
      {
        type: 'backgroundGrid',
        subComponents: [
          box(
            { px: 'sm', pt: '12b', pb: 'lg', gap: 8 },
            text('Enter OTP', { variant: 'header3', weight: 800 }),
            box(
              { flexDirection: 'row', gap: 4 },
              text('We have sent a code to', pale),
              fed(text('', { ...pale, weight: 700, color: 'white' }), 'auth_otpNumber_main'),
            ),
          ),
        ],
      },
      box(
        { px: 'sm', pt: 'sm', gap: 16 },
        fed(
          { type: 'inputText', attributes: { value: '', maxLength: 6, placeholder: '000000' } },
          'auth_otpInput_main',
        ),
        fed(
          {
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
          },
          'auth_otpResendTimer_main',
        ),
        fed(
          {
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
          },
          'auth_otpResendBtn_main',
        ),
      ),
      keypad(
        'authOTP',
        'authReducer.otp',
        6,
        box(
          { px: 'sm', pb: 'sm' },
          fed(
            {
              type: 'button',
              attributes: {
                title: 'Verify OTP',
                iconPosition: 'forward_leading',
                iconSize: 'xs',
                isButtonFluid: true,
                actions: { onClick: { name: 'verifyOTP', params: { api: api('verify/auth') } } },
              },
            },
            'auth_otpVerify_main',
          ),
        ),
      ),
    ),
  ];
};

const pinPage = (heading: string, words: string): readonly Page[] => [
  screen(
    {
      type: 'backgroundGrid',
      subComponents: [
        box(
          { alignItems: 'center', pt: '17B', pb: 'xs', gap: 20 },
          fed(
            { type: 'image', attributes: { width: 75, height: 75, resizeMode: 'contain' } },
            'auth_pinLogo_main',
          ),
          text(heading, { variant: 'header3', weight: 800 }),
        ),
      ],
    },
    box({ alignItems: 'center', px: 'xl' }, text(words, { ...pale, textAlign: 'center' })),
    box(
      { alignItems: 'center', justifyContent: 'center', flexGrow: 1, minHeight: 90 },
      fed(
        { type: 'view', subComponents: [{ type: 'lottie', attributes: { loop: true } }] },
        'auth_pinLottie_main',
      ),
      fed(
        {
          type: 'view',
          subComponents: [{ type: 'pinInput', attributes: { numberOfPins: 4, numberOfActivePins: 0 } }],
        },
        'auth_pinInput_main',
      ),
      fed(
        {
          type: 'view',
          subComponents: [text('Attempts Remaining', { ...pale, variant: 'label2', weight: 800 })],
        },
        'auth_pinAttempts_main',
      ),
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
      components: pinPage(heading, words),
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

const choice = (title: string, name: 'allowBiometric' | 'skipBiometric', variant: string): Page => ({
  type: 'button',
  attributes: { title, variant, isButtonFluid: true, actions: { onClick: { name } } },
});

export const biometricPage: readonly Page[] = [
  screen(
    box(
      { flex: 1, alignItems: 'center', justifyContent: 'center', px: 'xl', gap: 16 },
      { type: 'icon', attributes: { name: 'fingerprint_white', size: 'xxxxl' } },
      text('Unlock in a moment', { variant: 'header3', weight: 800, textAlign: 'center' }),
      text(
        'Use your fingerprint or face instead of the PIN. You can change this in the settings at any time.',
        {
          ...pale,
          textAlign: 'center',
        },
      ),
    ),
    box(
      { p: 'sm', gap: 12 },
      choice('Turn on', 'allowBiometric', 'primary'),
      choice('Not now', 'skipBiometric', 'ghost'),
    ),
  ),
];

/** Who the backend takes the user for, to try how a session lasts and ends. */
export const sessionPage = ({ firstName, phone }: Account): readonly Page[] => [
  box(
    { py: 'xl', gap: 16 },
    text(`Signed in as ${firstName || 'a new user'}`, { variant: 'header3', weight: 800 }),
    text(`+91${phone}`, pale),
    {
      type: 'button',
      attributes: {
        title: 'Ask again',
        isButtonFluid: true,
        actions: { onClick: { name: 'push', page: 'DYNAMIC', params: { page: 'SESSION' } } },
      },
    },
    {
      type: 'button',
      attributes: {
        title: 'Sign out',
        variant: 'secondary',
        isButtonFluid: true,
        actions: { onClick: { name: 'logout' } },
      },
    },
  ),
];
