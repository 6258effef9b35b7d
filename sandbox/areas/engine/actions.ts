/*
 * Assembles the profile page for the signed-in caller, from sections defined here and sections
 * brought in from neighbouring modules. Sections that need no address are constants, while
 * `documents` and `contact` are functions, because their links contain the origin of the request.
 * The starting values of the imported parts are merged into a single state, so their keys share
 * one namespace and a later duplicate would win.
 */
import { button, note, text } from '@/core/nodes';
import { all, initialState, link, live, page, row, section, tile, toast } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { aboutYou, aboutYouState } from './aboutYou';
import { goodToKnow } from './articles';
import { settings, settingsState } from './settings';

/**
 * The failure text is written by the full path `localState.componentState.actions_payment`, but
 * read by the short name, so both are built from this constant.
 */
const PAYMENT = 'actions_payment';
/**
 * When the UPI app can't be opened, the error function gets `errorParamValue`, which puts "No such
 * app here" beside the amount. The entry starts empty, so nothing is shown there before.
 */
const invest = section(
  'Invest',
  tile(
    link('bitcoin', 'Buy Bitcoin', {
      name: 'handleBuySellOrderPadNavigation',
      page: 'DYNAMIC',
      params: { pageName: 'TRADE_FORM_V2', mode: 'BUY', variables: { page: 'TRADE_FORM_V2' } },
    }),
    link('portfolio', 'My orders', { name: 'push', page: 'DYNAMIC', params: { page: 'ACTIONS_ORDERS' } }),
    row(note('₹500 with a UPI app'), live(PAYMENT, { color: 'error', variant: 'label2' })),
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
  ),
);

const documents = (origin: string) => {
  // One shape serves both kinds of download: it is spread into the action for a single file and
  // listed in `downloadObj` for several. The two statements differ in name only, as they share one
  // address.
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

/**
 * The invitation contains `&`, `?` and `#`, which have a meaning in addresses. Put into one
 * without encoding, the text would be cut short, at the first `&` for example. Where `all` is
 * used, a toast accompanies an action that may show nothing on the device at hand.
 */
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
      link('bank', 'Copy my account number', {
        name: 'copyTextToClipboard',
        params: { value: '50100012345678' },
      }),
      link('id', 'Copy my customer number', { name: 'copyToClipboard', text: 'ORV-4712' }),
      link(
        'phone',
        'Read OTPs automatically',
        all(
          { name: 'handleAndroidBasedNavigation', page: 'SETTINGS' },
          toast('Android does this for you', 'action'),
        ),
      ),
    ),
  );

/** The actions that no other page of the sandbox uses. */
export const actionsPage = (_: unknown, caller: Caller) =>
  page(
    'Profile',
    initialState({ ...aboutYouState, ...settingsState, [PAYMENT]: '' }),
    text(signedIn(caller).fullName, { variant: 'header3', weight: 700, mb: 'lg' }),
    ...aboutYou,
    invest,
    goodToKnow,
    documents(caller.origin),
    contact(caller.origin),
    ...settings,
  );
