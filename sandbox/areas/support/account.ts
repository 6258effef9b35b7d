/*
 * Builds the profile and the settings, and registers the pages of the about section beside them.
 * The profile is a list of cards made by row and way, whose words and targets depend on how far
 * the user's identity and bank account are. Signing out goes through a sheet that one key in the
 * state of the page opens and closes. The switch for watchlist alerts is kept per account: the
 * settings page reads it, and the POST handler at the end changes it.
 */
import type { ActionParams, ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { event, initialState, open, page, section, set, sheet } from '../../parts';
import { type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { identityOf, missingSteps } from '../../world/identity';
import { fundCards } from '../funds/mandates';
import { aboutMain, aboutOne, aboutTitle } from './about';

type Look = AttributesOf<'verificationCard'>;

/**
 * The look comes after the defaults and can override them, even the title. The actions come last,
 * so a look cannot replace what a click does.
 */
const row = (title: string, icon: Look['icon'], onClick: ActionRequest, look?: Look): TypedNode =>
  node('verificationCard', {
    title,
    icon,
    iconRight: 'right_triangle_arrow_white',
    subTitleColor: 'grey01_black04',
    ...look,
    actions: { onClick },
  });

/** Opens a page, and tells it that the user comes from the profile. */
const to = (title: string, target: string, params?: ActionParams) =>
  open(target, {
    ...params,
    eventDetails: {
      component_name: 'Profile Card',
      event_name: 'Clicked',
      event_properties: { title: { value: title } },
    },
  });
/**
 * The title is also sent with the click event, so new words on a card change what is reported.
 */
const way = (title: string, icon: Look['icon'], target: string, look?: Look) =>
  row(title, icon, to(title, target), look);

/** What the badge beside the title does not tell. */
function identityWords(account: Account): string {
  // An overdue recheck wins over the result of the last check. toIdentity tests in the same order,
  // and the two must stay in step, or the words would not fit the page that opens. An empty string
  // means that there is nothing to add.
  const { check, isRecheckDue } = identityOf(account);
  if (isRecheckDue) return 'Your KYC is out of date. Please verify again';
  if (check === 'PROCESSING') return 'Under review';
  if (check === 'FAIL') return 'A document was rejected';
  return missingSteps(account).includes('identity') ? 'Verify it to start trading' : '';
}

/**
 * Opens the next step of the identity check. The app only finds it by itself while no check is out of date, under
 * review or refused.
 */
function toIdentity(account: Account): ActionRequest {
  const { check, isRecheckDue } = identityOf(account);
  if (isRecheckDue) return open('KCP');
  // Both a running and a failed check open KYC_MAIN; in any other case the app finds the step.
  return check === 'PROCESSING' || check === 'FAIL' ? open('KYC_MAIN') : { name: 'handleKycRoute' };
}

function bankWords(account: Account): string {
  const { bank } = identityOf(account);
  if (!bank) return 'To add and withdraw money';
  // A flaw takes the place of the bank's name, so the user sees the problem first. Otherwise the
  // name is followed by the last four digits, as in “··6789”.
  return bank.flaw ?? `${bank.bankName} ··${bank.accountNumber.slice(-4)}`;
}

/**
 * Without a first name there is nothing to make a portrait from, so a smiley stands in. The phone
 * number is split after five digits: 0123456789 reads “01234 56789”.
 */
const portrait = ({ firstName, fullName, phone, email }: Account) =>
  box(
    { alignItems: 'center', gap: 4, pt: 'sm', mb: 'lg' },
    firstName
      ? node('coinIcon', { alt: firstName, size: 'xxxxl', placeHolderTextVariant: 'header1' })
      : node('icon', { name: 'smiley_blue', size: 'xxxxl', sameForLight: true }),
    text(fullName || 'Hello', { variant: 'header3', weight: 800, mt: 'xs', textAlign: 'center' }),
    note(`+91 ${phone.slice(0, 5)} ${phone.slice(5)}`),
    ...(email ? [note(email)] : []),
  );

/**
 * The first state, the card that opens the sheet and the button that closes it all use this key,
 * so it is written once.
 */
const LEAVING = 'profile_isLeaving';
/**
 * Depends on no account, so a single sheet serves every user.
 */
const leave = sheet(
  LEAVING,
  'Sign out?',
  note('To sign in again, you need your mobile number, an OTP and your PIN.', { mb: 'lg' }),
  box(
    { gap: 8 },
    button('Yes, sign out', { name: 'logout' }, { variant: 'secondary' }),
    button('Stay signed in', set({ [LEAVING]: false })),
  ),
);

function profile(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // The address starts with the caller's origin, so it leads back to the server that sent the
  // page.
  const ticket = {
    webURL: `${caller.origin}/s/mobile-support?topic=closing`,
    articleTitle: 'Close your account',
    isSupportTicket: true,
    disablePointerEvents: false,
  };
  // Cards whose action is not a plain page, such as Identity or Sign out, use row directly and
  // send no click event through to. Close account calls to itself, because way cannot pass on
  // parameters such as the ticket. The sheet must be part of the page, or setting its key would
  // open nothing.
  return page(
    'Profile',
    initialState({ [LEAVING]: false }),
    portrait(account),
    section(
      'About you',
      row('Identity', 'id_white', toIdentity(account), {
        testId: 'userKyc',
        subTitle: identityWords(account),
      }),
      way('Bank account', 'bank_white', 'BANK_DETAILS', {
        testId: 'bankVerification',
        subTitle: bankWords(account),
      }),
    ),
    section(
      'Your money',
      way('Wallet', 'wallet_white', 'WALLET'),
      way('Statements and tax', 'report_white', 'REPORTS', {
        subTitle: 'Account statements, profit and loss, TDS',
      }),
      ...fundCards(account),
    ),
    section(
      'The app',
      way('Settings', 'settings_white', 'SETTINGS'),
      way('Help', 'support_white', 'SUPPORT'),
      row('Rate us', 'rate_us_white', { name: 'handelRateUs' }, { testId: 'profileRateUs' }),
      way(aboutTitle(account), 'info_white', 'ABOUT'),
      node('verificationCard', { title: 'Version', icon: 'general_white', testId: 'appVersion' }),
    ),
    section(
      'Your account',
      row('Sign out', 'right_arrow_white', set({ [LEAVING]: true })),
      row('Close account', 'account_close', to('Close account', 'GENERIC_WEBVIEW', ticket), {
        testId: 'closeAccount',
        isVisibleInAndroid: true,
        isVisibleInIOS: true,
      }),
    ),
    leave,
  );
}

/** Whether messages tell the user of the coins in the watchlist. */
const alertsOf = perAccount(() => ({ isOn: false }));

/**
 * Only the card for alerts gets its state from here, through is_enabled. The cards for the theme
 * and for biometrics are sent without one.
 */
const settings = (_: unknown, caller: Caller): PageAnswer =>
  page(
    'Settings',
    box(
      { gap: 12, pt: 'xs' },
      node('darkModeCard', {
        title: 'Dark theme',
        icon: 'moon_white',
        isHaveSwitch: true,
        logServiceEvent: event('Dark Mode Toggled'),
      }),
      node('bioMetricCard', {
        title: 'Biometric unlock',
        subTitleColor: 'grey01_black04',
        icon: 'fingerprint_white',
        switchAccessLabel: 'Use fingerprint or face',
        isHaveSwitch: true,
        rightIconAlign: 'center',
        logServiceEvent: { toggleClick: event('Biometric Toggled') },
      }),
      node('enableAlertsCard', {
        title: 'Watchlist alerts',
        subTitle: 'Get notified of big price moves',
        subTitleColor: 'grey01_black04',
        icon: 'notification_white',
        isHaveSwitch: true,
        rightIconAlign: 'center',
        is_enabled: alertsOf(signedIn(caller)).isOn,
      }),
    ),
  );

/** The pages about the user's account, and their switches. */
export const account: Area = {
  pages: {
    getProfileLayoutV6: profile,
    'getLayout settings': settings,
    'getLayout AboutMain': aboutMain,
    'getLayout AboutAsset': aboutOne,
  },
  rest: {
    'POST /api/v1/enable-disable-watchlist': ({ action }: { action?: string }, caller) => {
      // Both words are tested, so a misspelt action is refused and does not switch the alerts off.
      if (action !== 'enable' && action !== 'disable') throw new Refusal(400, 'No such action');
      // Changes the same record that the settings page reads, so the switch is right the next time
      // the page loads.
      alertsOf(signedIn(caller)).isOn = action === 'enable';
      return { success: true };
    },
  },
};
