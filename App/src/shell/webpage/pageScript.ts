import { Platform } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { isHelpCentre, isOn, originOf } from '@/core/config/sites';
import { literal } from '@/core/platform/pageText';
import { authState } from '@/data/session/session';
import { helpUser } from '@/features/support/help/helpUser';

/** Parts of a page that the app has itself, or that make no sense inside it. */
const SUPERFLUOUS = [
  '.article-vote',
  'c-guest-article-vote',
  '.mob-footer',
  '.navbar',
  '.breadcrumb',
  '.addtoany_content_top',
  '.post-btn',
  '.zoom-social-icons-widget',
  '.comment-box',
  '.blog-newsletter',
  '.footer-classic-dark',
  '.sidebar-right',
  '.sticky-appbar',
];

function restyle(takesTouches: boolean): string {
  const rules = [
    `${SUPERFLUOUS} { display: none !important }`,
    '.page-heading-bar { margin-top: 0 !important }',
    `body { pointer-events: ${takesTouches ? 'auto' : 'none'} }`,
  ];
  return `document.head.appendChild(document.createElement('style')).textContent = ${literal(rules.join('\n'))}`;
}

/** What the app fills into the forms of the help centre, by the ids of their fields. */
function contactData(): Record<string, unknown> {
  const { email, full_name, phoneNumber } = helpUser();
  const phone = phoneNumber?.slice(-10);
  return {
    request_custom_fields_1000000000010: phone,
    request_anonymous_requester_email: email,
    'input-56': full_name,
    'input-58': email,
    'input-60': phone,
  };
}
const fill = () =>
  Object.entries(contactData())
    .filter(([, value]) => value)
    .map(([id, value]) => `document.getElementById(${literal(id)}).value = ${literal(value)}`);

const cookie = (name: string, value: string) => {
  const { hostname } = new URL(calculatedENV('VANTOR_WEB_ORIGIN'));
  return `document.cookie = ${literal(`${name}=${value}; domain=${hostname}; path=/; secure`)}`;
};
const signIn = () => {
  const { refresh_token, access_token } = authState();
  // checks the access token, because the refresh token is there on a locked app, too
  if (!access_token) return [];
  return [
    cookie('rft', refresh_token),
    cookie('st', access_token),
    // hides the site's own back button, which appears late
    `setTimeout(() => document.querySelector('.tw-cursor-pointer')?.style.setProperty('display', 'none'), 1000)`,
  ];
};

/**
 * Takes back what `signIn` has given. The cookies stay, but empty: an iPhone copies each change of a cookie for the app's
 * own requests, but no removal, and would give the old tokens to the next page.
 */
export const signOutScript = () => ['rft', 'st'].map((name) => cookie(name, '')).join(';');

/** If the user has gone on to another site meanwhile, nothing runs. */
export const onPage = (address: string, script: string) =>
  `if (location.origin === ${literal(originOf(address))}) {\n${script}\n}`;

interface PageOptions {
  takesTouches: boolean;
  isSignedIn: boolean;
}

/**
 * Fits a page into the app, after each time that one has loaded. Personal data goes only to the company's own pages.
 */
export function pageScript(address: string, { takesTouches, isSignedIn }: PageOptions): string {
  // browsers block cookies of a page that is embedded in another one
  const isMember = isSignedIn && Platform.OS !== 'web' && isOn(address, 'VANTOR_WEB_ORIGIN');
  const steps = [
    restyle(takesTouches),
    ...(isHelpCentre(address) ? fill() : []),
    ...(isMember ? signIn() : []),
  ];
  const safe = steps.map((step) => `try { ${step} } catch (e) {}`);
  return onPage(address, safe.join('\n'));
}
