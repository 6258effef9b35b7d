/*
 * Holds the texts and button actions of the simple sheets, keyed by the name under which a sheet
 * is opened. `Prompt` draws an entry and logs its events. The actions written here close the sheet
 * first and then navigate or ask the server.
 */
import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import type { ButtonVariant } from '@/design-system/theme/vocabulary';
import { runAction } from '@/sdui/kit/runAction';
import {
  handleBankBottomsheetNavigation,
  handleCloseBottomSheet,
  handleGetStartedFunction,
} from './handlers';

interface PromptButton {
  /**
   * `Prompt` uses the title as the key of the button too, so the titles within one prompt must
   * differ.
   */
  title: string;
  variant?: ButtonVariant;
  press: () => unknown;
  /** The event that a press logs. */
  event?: string;
}
export interface PromptData {
  /**
   * With `isLogged` the title and the content go into the log as well, so a new wording also
   * changes what is logged.
   */
  title: string;
  content: string;
  /**
   * Each of these names needs an entry in `pictures` of `Prompt`.
   */
  picture?: 'identity' | 'bank';
  buttons: readonly PromptButton[];
  /** Logs an event of its own when it appears. */
  isLogged?: true;
}

/**
 * The prompts that use this spread it and add an `event` of their own, so each logs its closing
 * under a different name.
 */
const close = { title: 'Close', variant: 'secondary', press: handleCloseBottomSheet } as const;

/** The answer names the page where the user goes on with the identity check. */
function continueKyc() {
  // Closing comes before the request, so the sheet does not stay open while the answer is on its
  // way.
  handleCloseBottomSheet();
  const entries = ['lmUserInfo', 'isBankAccountVerified', 'kycProgressStatus', 'userInfo', 'xpData'];
  // Maps each name to itself, as in `{ userInfo: 'userInfo', xpData: 'xpData' }`, because the
  // query takes an object and not a list.
  const identifiers = Object.fromEntries(entries.map((name) => [name, name]));
  return runAction('callAPI', {
    params: { queries: [{ name: 'handleCryptoKycNavigationV3', type: 'query', variables: { identifiers } }] },
  });
}

function exploreUsStocks() {
  handleCloseBottomSheet();
  navigate('MARKET', { assetType: 'USST' });
}

/**
 * This is the path alone. `contactSupport` puts the configured origin in front of it when the
 * button is pressed.
 */
const WHY_REFUSED =
  '/hc/en-us/articles/1000000000020-I-am-a-Politically-Exposed-Person-Director-Official-of-a-US-listed-public-company-or-I-am-employed-by-a-US-brokerage-firm-How-do-I-continue-to-create-my-US-trading-account-';

function contactSupport() {
  handleCloseBottomSheet();
  navigate('GENERIC_WEBVIEW', {
    webURL: calculatedENV('US_STOCKS_HELP_CENTRE_ORIGIN') + WHY_REFUSED,
    articleTitle: 'Contact Support',
  });
}

/** The sheets that say one thing and lead on. */
export const prompts: Readonly<Record<string, PromptData>> = {
  completeKyc: {
    title: 'Forgetting Something?',
    content: 'You need to complete your KYC to proceed',
    picture: 'identity',
    buttons: [
      { ...close, event: 'KYC Modal Close Clicked' },
      { title: 'Ok', press: continueKyc },
    ],
  },
  completeBankDetails: {
    title: 'Account Details Needed',
    content: 'Please add your bank account to proceed',
    picture: 'bank',
    buttons: [
      { ...close, event: 'Add Bank Modal Close Clicked' },
      { title: 'Ok', press: handleBankBottomsheetNavigation, event: 'Add Bank Details Clicked' },
    ],
  },
  startTradingUsStock: {
    title: 'Start Trading US Stocks!',
    content: 'Create a US stocks account to start trading on Orvanta.',
    buttons: [
      { title: 'Get Started', press: handleGetStartedFunction, event: 'Us Stock Get Started clicked' },
    ],
    isLogged: true,
  },
  accountUnderReviewUsStock: {
    title: 'Account Under review',
    content: "We're verifying your US stocks application.\nThis won't take long!",
    picture: 'identity',
    buttons: [{ title: 'Explore US Stocks', press: exploreUsStocks, event: 'Explore us stock clicked' }],
    isLogged: true,
  },
  accountCreationFailedUsStock: {
    title: 'Account Creation Failed',
    content: 'Oops! We could not verify your application',
    buttons: [{ title: 'Contact Support', press: contactSupport, event: 'Contact Support clicked' }],
    isLogged: true,
  },
};
