import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { SignInState } from '@/data/session/signInState';
import { OTP } from '@/features/auth/signIn/OTP';
import { Phone } from '@/features/auth/signIn/Phone';
import { LoginPin } from '@/features/auth/unlock/LoginPin';
import { Dynamic } from '@/sdui/page/Dynamic';
import { Dashboard } from './Dashboard';
import { auth, gallery, market, portfolio, shared, trading, webpage } from './files';
import { Soon } from './Soon';

export interface AppRoute {
  name: string;
  /** For a browser's tab, and for the page that stands in for a screen that is yet to come. */
  title: string;
  /** `() => Home` for what the app begins with; for all others `area('Screen')`, which comes when it is first shown. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
  getComponent: () => ComponentType<any>;
  options?: NativeStackNavigationOptions;
  /** The caller's parameters win. */
  initialParams?: object;
  /** "signedIn" when absent; the last two are parts of it, and tell whether the home shows all asset classes. */
  when?: SignInState | 'always' | 'superApp' | 'notSuperApp';
  /** It pays, orders or is a step of a check as soon as it opens: no link may lead here, only the app itself. */
  isClosedToLinks?: true;
  /** What it showed is gone when a browser loads it again: here the user finds out how it ended. */
  reopensAs?: string;
}

/** Every screen of the root stack. The first one that the sign-in state allows is where that state begins. */
// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'PHONE', title: 'Sign in', getComponent: () => Phone, when: 'signedOut' },
  { name: 'OTP', title: 'Enter OTP', getComponent: () => OTP, when: 'signedOut' },
  { name: 'LoginPin', title: 'Enter your PIN', getComponent: () => LoginPin, when: 'locked' },

  { name: 'DASHBOARD', title: 'Orvanta', getComponent: () => Dashboard },
  { name: 'ASSET', title: 'Asset', getComponent: market('Asset') },
  { name: 'ASSETSEARCH', title: 'Search', getComponent: market('Search') },
  { name: 'ASSETHOME', title: 'Asset classes', getComponent: market('AssetHome'), when: 'superApp' },
  { name: 'MARKET', title: 'Market', getComponent: market('AssetHome'), when: 'superApp' },
  { name: 'PORTFOLIO', title: 'Portfolio', getComponent: market('AssetHome'), when: 'superApp' },
  { name: 'ORDERS', title: 'Orders', getComponent: market('AssetHome'), when: 'superApp' },
  { name: 'ORDERS', title: 'Orders', getComponent: portfolio('Order'), when: 'notSuperApp' },
  { name: 'ASSET_ORDERS', title: 'Orders', getComponent: portfolio('Order') },
  { name: 'FD_HOME', title: 'Fixed deposits', getComponent: market('AssetHome'), initialParams: { asset: 'FD' } },
  { name: 'PRICE_ALERT_LISTING', title: 'Price alerts', getComponent: market('PriceAlerts') },
  { name: 'CREATE_PRICE_ALERT', title: 'New price alert', getComponent: market('CreatePriceAlerts') },

  // trading and staking
  { name: 'TRADE', title: 'Trade', getComponent: trading('Trade') },
  { name: 'TRADELIMIT', title: 'Limit order', getComponent: trading('TradeLimit') },
  { name: 'TRADEPREVIEW', title: 'Check your order', getComponent: trading('TradePreview') },
  { name: 'LOADINGSCREEN', title: 'Placing your order', getComponent: trading('LoadingScreen'), isClosedToLinks: true, reopensAs: 'ORDERS' },
  { name: 'TRADEFEEDBACK', title: 'Your order', getComponent: trading('TradeFeedback'), options: { gestureEnabled: true }, isClosedToLinks: true, reopensAs: 'ORDERS' },
  { name: 'STAKING_HOME', title: 'Earn', getComponent: trading('StakingHome') },
  { name: 'STAKING_ONBOARDING', title: 'Earn', getComponent: trading('StakingOnboarding') },
  { name: 'STAKING_TRADE_FORM', title: 'Start earning', getComponent: trading('StakingTradeForm'), isClosedToLinks: true },
  { name: 'STAKING_PREVIEW', title: 'Check your stake', getComponent: trading('StakingPreview'), isClosedToLinks: true },
  { name: 'STAKING_SUCCESS', title: 'You are earning', getComponent: trading('StakingSuccess'), isClosedToLinks: true, reopensAs: 'STAKING_HOME' },
  { name: 'STAKING_BUY', title: 'Start earning', getComponent: trading('StakingBuy') },
  { name: 'STAKING_PREVIEW_OLD', title: 'Check your stake', getComponent: trading('StakingBuy'), isClosedToLinks: true },
  { name: 'STAKING_FEEDBACK', title: 'Your stake', getComponent: trading('StakingFeedback'), options: { gestureEnabled: true }, isClosedToLinks: true, reopensAs: 'STAKING_HOME' },

  // sending crypto
  { name: 'SEND_CRYPTO', title: 'Send crypto', getComponent: trading('SendCrypto') },
  { name: 'ADD_NOTIFICATION', title: 'Send crypto', getComponent: trading('AddNotification') },
  { name: 'ADD_WALLET_ADDRESS', title: 'New wallet address', getComponent: trading('AddWalletAddress') },
  { name: 'MANAGE_ADDRESS', title: 'Wallet addresses', getComponent: trading('ManageAddress') },
  { name: 'SEND_CRYPTO_PREVIEW', title: 'Check your transfer', getComponent: trading('SendPreview'), isClosedToLinks: true },
  { name: 'CRYPTO_WITHDRAW_PREVIEW', title: 'On its way', getComponent: trading('SendSuccess'), isClosedToLinks: true },

  // rupees and bank accounts
  { name: 'WALLET', title: 'INR wallet', getComponent: () => Soon },
  { name: 'DEPOSIT', title: 'Add money', getComponent: () => Soon },
  { name: 'GATEWAY', title: 'How to pay', getComponent: () => Soon },
  { name: 'WITHDRAW', title: 'Withdraw money', getComponent: () => Soon },
  { name: 'TRANSACTION_HISTORY', title: 'Transactions', getComponent: () => Soon },
  { name: 'BANK_DETAILS', title: 'Bank accounts', getComponent: () => Soon },
  { name: 'BANK_VA', title: 'Bank transfer', getComponent: () => Soon },
  { name: 'UPI', title: 'Pay by UPI', getComponent: () => Soon },
  { name: 'UPIDEPOSITLOADER', title: 'Waiting for your payment', getComponent: () => Soon },
  { name: 'UPIDEPOSITSTATUS', title: 'Your payment', getComponent: () => Soon },
  { name: 'SUCCESS', title: 'Done', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'GENERIC_PAYMENT_GATEWAY', title: 'Payment', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'generic_payment_gateway', title: 'Payment', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'IE_DEPOSIT_WEBVIEW', title: 'Payment', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'IE_PAYMENT_LOADING_SCREEN', title: 'Waiting for your payment', getComponent: () => Soon },

  // identity checks
  { name: 'KYC', title: 'Verify your identity', getComponent: () => Soon },
  { name: 'KYC_MAIN', title: 'Verify your identity', getComponent: () => Soon, initialParams: { isMainPage: true } },
  { name: 'KYC_INTRO', title: 'Documents', getComponent: () => Soon },
  { name: 'KYC_ID_VERIFICATION', title: 'Documents', getComponent: () => Soon },
  { name: 'KYC_ID_CARDS_INTRO', title: 'Identity cards', getComponent: () => Soon },
  { name: 'KYC_ADDITONAL_DETAILS', title: 'More about you', getComponent: () => Soon },
  { name: 'KCP', title: 'Verify your identity', getComponent: () => Soon },
  { name: 'DIGIO', title: 'Verify your identity', getComponent: () => Soon },
  { name: 'DIGIO_WV', title: 'Verify Aadhaar', getComponent: () => Soon },
  { name: 'DIGIO_KYC_STATUS', title: 'Verification status', getComponent: () => Soon },
  { name: 'EMAIL', title: 'Your e-mail address', getComponent: () => Soon },
  { name: 'KYC_OTP', title: 'Verify your e-mail address', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'KYC_FEEDBACK', title: 'E-mail address verified', getComponent: () => Soon },
  { name: 'BANK_FEEDBACK', title: 'Bank account', getComponent: () => Soon, isClosedToLinks: true },

  // mutual funds
  { name: 'ASSET_MUTUAL_FUND', title: 'Mutual fund', getComponent: () => Soon },
  { name: 'ASSET_HOLDINGS', title: 'Holdings', getComponent: () => Soon },
  { name: 'MF_PORTFOLIO_ORDER_DETAILS', title: 'Order details', getComponent: () => Soon },
  { name: 'MF_MANAGE_SIP', title: 'Your SIPs', getComponent: () => Soon },
  { name: 'MF_PROCEED', title: 'Open your account', getComponent: () => Soon },
  { name: 'MF_ADDITIONAL_DETAILS', title: 'More about you', getComponent: () => Soon },
  { name: 'MF_NOMINEE_ADD', title: 'Add a nominee', getComponent: () => Soon },
  { name: 'MF_NOMINEE_SCREEN', title: 'Nominees', getComponent: () => Soon },
  { name: 'MF_BANK_DETAIL', title: 'Bank account', getComponent: () => Soon },
  { name: 'MF_DIGIO', title: 'Verify Aadhaar', getComponent: () => Soon },
  { name: 'MF_SIGNATURE', title: 'Sign', getComponent: () => Soon },
  { name: 'MF_SUCCESS_KYC', title: 'Account opened', getComponent: () => Soon },
  { name: 'MF_ERROR', title: 'Account not opened', getComponent: () => Soon },
  { name: 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN', title: 'How to pay', getComponent: () => Soon },
  { name: 'GENERIC_LOADING_SCREEN', title: 'One moment', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', title: 'Auto-pay', getComponent: () => Soon },
  { name: 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', title: 'Confirm auto-pay', getComponent: () => Soon },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', title: 'Set up auto-pay', getComponent: () => Soon },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', title: 'Set up auto-pay', getComponent: () => Soon },
  { name: 'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN', title: 'Auto-pay', getComponent: () => Soon, isClosedToLinks: true },

  // fixed deposits
  { name: 'BUY_FD', title: 'Open a deposit', getComponent: () => Soon },
  { name: 'FD_ADD_DETAILS', title: 'More about you', getComponent: () => Soon },
  { name: 'FD_NOMINEE_SCREEN', title: 'Nominee', getComponent: () => Soon },
  { name: 'FD_BANK_VERIFICATION', title: 'Bank account', getComponent: () => Soon },
  { name: 'FD_TNC', title: 'Terms and conditions', getComponent: () => Soon },
  { name: 'BUY_FD_PREVIEW', title: 'Check your deposit', getComponent: () => Soon },
  { name: 'FD_PAYMENT', title: 'Pay for your deposit', getComponent: () => Soon },
  { name: 'PG', title: 'Payment', getComponent: () => Soon, isClosedToLinks: true },
  { name: 'FD_FEEDBACK', title: 'Your deposit', getComponent: () => Soon },

  // US stocks
  { name: 'US_STOCK_KYC_TNC', title: 'Terms and policies', getComponent: () => Soon },
  { name: 'PERSONALDETAILS', title: 'Personal details', getComponent: () => Soon },
  { name: 'FINANCIALDETAILS', title: 'Financial details', getComponent: () => Soon },
  { name: 'LEGALDETAILS', title: 'Legal details', getComponent: () => Soon },

  // portfolio and reports
  { name: 'portfolio_analysis', title: 'Portfolio analysis', getComponent: portfolio('PortfolioAnalysis') },
  { name: 'PORTFOLIO_ANALYSIS', title: 'Portfolio analysis', getComponent: portfolio('PortfolioAnalysis') },
  { name: 'REPORTS', title: 'Reports', getComponent: portfolio('Reports') },
  { name: 'CRYPTO_REPORTS', title: 'Crypto statements', getComponent: portfolio('CryptoReports') },
  { name: 'PL_REPORTS', title: 'Profit and loss', getComponent: portfolio('ProfitStatement') },
  { name: 'TDS_CERTIFICATE', title: 'TDS certificate', getComponent: portfolio('TaxCertificate') },
  { name: 'US_STOCK_REPORTS', title: 'US stock reports', getComponent: portfolio('UsStockReport') },

  // profile, news and help
  { name: 'PROFILE', title: 'Profile', getComponent: () => Soon },
  { name: 'SETTINGS', title: 'Settings', getComponent: () => Soon },
  { name: 'NOTIFICATION', title: 'Notification settings', getComponent: () => Soon },
  { name: 'NOTIFICATION_CENTER', title: 'Notifications', getComponent: () => Soon },
  { name: 'ABOUT', title: 'About', getComponent: () => Soon },
  { name: 'INVITECONTACT', title: 'Invite friends', getComponent: () => Soon },
  { name: 'LEARN', title: 'Learn', getComponent: () => Soon },
  { name: 'STORY', title: 'Story', getComponent: () => Soon },
  { name: 'YOUTUBE_PLAYER', title: 'Video', getComponent: () => Soon },
  { name: 'ARTICLE_WEBVIEW', title: 'Article', getComponent: webpage('GenericWebView') },
  { name: 'SUPPORT_SEARCH', title: 'Search help', getComponent: () => Soon },

  // any page that the server describes
  { name: 'DYNAMIC', title: 'Orvanta', getComponent: () => Dynamic },
  { name: 'DYNAMIC_SLIDE_FROM_RIGHT', title: 'Orvanta', getComponent: () => Dynamic, options: { animation: 'slide_from_right' } },
  { name: 'DYNAMIC_SLIDE_FROM_LEFT', title: 'Orvanta', getComponent: () => Dynamic, options: { animation: 'slide_from_left' } },

  // a new user begins with the first of these
  { name: 'REGISTER_ACTIVITY_PIN', title: 'Choose a PIN', getComponent: auth('RegisterActivityPin'), when: 'always', isClosedToLinks: true },
  { name: 'REGISTER_ACTIVITY_VERIFY_PIN', title: 'Confirm your PIN', getComponent: auth('RegisterActivityVerifyPin'), when: 'always', isClosedToLinks: true },
  { name: 'SECURE_ACTION_VERIFY_EMAIL', title: 'Check your e-mails', getComponent: shared('SecureActionEmail'), when: 'always', isClosedToLinks: true },
  { name: 'SECURE_ACTION_VERIFY_MOBILE', title: 'Enter OTP', getComponent: shared('SecureActionMobile'), when: 'always', isClosedToLinks: true },
  { name: 'SECURE_ACTION_VERIFY_PIN', title: 'Enter your PIN', getComponent: shared('SecureActionPin'), when: 'always', isClosedToLinks: true },
  { name: 'RESET_ACTIVITY_PIN', title: 'Choose a new PIN', getComponent: auth('ResetActivityPin'), when: 'always', isClosedToLinks: true },
  { name: 'RESET_ACTIVITY_VERIFY_PIN', title: 'Confirm your new PIN', getComponent: auth('ResetActivityVerifyPin'), when: 'always', isClosedToLinks: true },
  { name: 'BIO_PERM', title: 'Biometric unlock', getComponent: auth('BioPinComponent'), when: 'always', isClosedToLinks: true },
  { name: 'SUPPORT', title: 'Help', getComponent: () => Soon, when: 'always' },
  { name: 'SUPPORTTOPICS', title: 'Help topics', getComponent: () => Soon, when: 'always' },
  { name: 'SUPPORTSUBTOPICS', title: 'Help topics', getComponent: () => Soon, when: 'always' },
  { name: 'SUPPORTARTICLES', title: 'Help articles', getComponent: () => Soon, when: 'always' },
  { name: 'SUPPORTARTICLEWEBVIEW', title: 'Help', getComponent: () => Soon, when: 'always' },
  { name: 'CRYPTOCURRENCY', title: 'About crypto', getComponent: () => Soon, when: 'always' },
  { name: 'GENERIC_WEBVIEW', title: 'Orvanta', getComponent: webpage('GenericWebView'), when: 'always' },
  { name: 'REWARDTERMS', title: 'Reward terms', getComponent: () => Soon, when: 'always' },
  { name: 'NONAUTH_DYNAMIC', title: 'Orvanta', getComponent: () => Dynamic, when: 'always' },
  ...(gallery ? [{ name: 'GALLERY', title: 'Gallery', getComponent: gallery('Gallery'), when: 'always' } as const] : []),
];

export function routesFor(state: SignInState, isSuperAppHome: boolean): readonly AppRoute[] {
  const open = ['always', state];
  if (state === 'signedIn') open.push(isSuperAppHome ? 'superApp' : 'notSuperApp');
  return routes.filter(({ when = 'signedIn' }) => open.includes(when));
}

/** A few names are written in small letters; servers and links write all others in either way. */
export const findRoute = (name: string): AppRoute | undefined =>
  routes.find((route) => route.name === name) ?? routes.find((route) => route.name === name.toUpperCase());
