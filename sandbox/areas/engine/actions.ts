import { box, button, note, text } from '@/core/nodes';
import { all, initialState, link, live, page, row, section, tile, toast } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { goodToKnow } from './articles';
import { aboutYou, plan, planState } from './plan';
import { settings, settingsState } from './settings';

const invest = section(
  'Invest',
  tile(
    link('bitcoin', 'Buy Bitcoin', {
      name: 'handleBuySellOrderPadNavigation',
      page: 'DYNAMIC',
      params: { pageName: 'TRADE_FORM_V2', mode: 'BUY', variables: { page: 'TRADE_FORM_V2' } },
    }),
    link('notification', 'Set a price alert', {
      name: 'goToPagePostValidation',
      page: 'CREATE_PRICE_ALERT',
      params: { validateKyc: true, validateBankDetails: true },
    }),
    link('mutual_funds', 'Find a fund', {
      name: 'handleNavigationPostValidationMutualFund',
      page: 'ASSET_MUTUAL_FUND',
      params: { symbol: 'NIFTY50', validateMutualFundsKyc: true },
    }),
    link('us_stocks', 'Buy US stocks', { name: 'goToPagePostUSKycValidation', page: 'MARKET' }),
    link('portfolio', 'My orders', { name: 'push', page: 'DYNAMIC', params: { page: 'ACTIONS_ORDERS' } }),
    link('wallet_card', 'My wallet', { name: 'goToPage', page: 'wallet' }),
  ),
);

const PAYMENT = 'actions_payment';
const pay = (origin: string) =>
  section(
    'Pay in',
    tile(
      row(note('₹500 by an app of your phone'), live(PAYMENT, { color: 'error', variant: 'label2' })),
      button(
        'Pay by UPI',
        {
          name: 'navigateAndOpenUpiApp',
          url: 'upi://pay?pa=orvanta@bank&am=500',
          errorFunction: 'updateComponentStateKeyValue',
          errorParamValue: { key: `localState.componentState.${PAYMENT}`, value: 'No such app here' },
        },
        { size: 'medium' },
      ),
      button(
        'Pay on a web page',
        {
          name: 'initRazorPayment',
          params: {
            nextPage: 'GENERIC_WEBVIEW',
            nextPageParams: { webURL: `${origin}/pay`, articleTitle: 'Payment' },
          },
        },
        { variant: 'secondary', size: 'medium' },
      ),
    ),
  );

const documents = (origin: string) => {
  const file = (fileName: string) => ({ fileUrl: `${origin}/health`, fileName, extension: 'json' });
  return section(
    'Documents',
    tile(
      link('report', 'Tax report', { name: 'downloadLink', ...file('../tax_') }),
      link('file', 'All statements', {
        name: 'writePermissionAction',
        params: {
          callback: {
            name: 'handleMultipleDownloads',
            params: { downloadObj: [file('april_'), file('may_')] },
          },
        },
      }),
    ),
  );
};

const contact = (origin: string) =>
  section(
    'Keep in touch',
    tile(
      link('share', 'Invite a friend', {
        name: 'invite',
        message: `Join me & save: ${origin}/in?a=1&b=2 #now`,
      }),
      link('general', 'Our website', { name: 'externalLink', url: `${origin}/articles/blockchain` }),
      link(
        'app_download',
        'Call us',
        all(
          { name: 'handleCallOption', params: { phoneNumber: 'tel:+911234567890' } },
          toast('+91 12345 67890', 'action'),
        ),
      ),
      link('support', 'Ask for help', {
        name: 'supportNavigation',
        page: 'SUPPORT',
        params: { asset: 'us-stocks' },
      }),
      link('bank', 'Copy my account number', {
        name: 'copyTextToClipboard',
        params: { value: '50100012345678' },
      }),
      link('id', 'Copy my customer number', { name: 'copyToClipboard', text: 'ORV-4712' }),
      link(
        'phone',
        'Read codes by itself',
        all({ name: 'handleAndroidBasedNavigation', page: 'SETTINGS' }, toast('Android does that', 'action')),
      ),
    ),
  );

/** The user's own page, on which every action is at work that any layout may name. */
export const actionsPage = (_: unknown, caller: Caller) =>
  page(
    'Profile',
    initialState({ ...planState, ...settingsState, [PAYMENT]: '' }),
    box(
      { gap: 4, mb: 'lg' },
      text(signedIn(caller).fullName, { variant: 'header3', weight: 700 }),
      note(`As of ${new Date().toLocaleTimeString('en-IN')}`),
    ),
    plan,
    ...aboutYou,
    invest,
    pay(caller.origin),
    goodToKnow,
    documents(caller.origin),
    contact(caller.origin),
    ...settings,
    button('Load this page again', { name: 'refetchPage', pageName: 'ACTIONS' }, { variant: 'ghost' }),
  );
