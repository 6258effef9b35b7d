/*
 * Builds a page for trying out the actions that a layout can name, and the page on which its
 * navigation ends. A button gets its title and its action from one name, and next to many of them
 * a text follows the store to show what the press has changed. The buttons are not independent:
 * several write entries of the component state that others read, so the word set under "State" is
 * also what goes into the list and travels to the target page. The target then prints what it
 * received.
 */
import type { Page } from '@/core/layout';
import type { Caller } from '../area';

/**
 * Both types are derived from Page, so a change of the layout types reaches the helpers below
 * without an edit here.
 */
type Attributes = NonNullable<Page['attributes']>;
/**
 * One entry of the actions map, whose keys are events such as onClick. Its name field limits act()
 * to the names that the layout types allow.
 */
type Action = NonNullable<Attributes['actions']>[string];

/** A button that carries the name of its action. */
const act = (name: Action['name'], descriptor: Omit<Action, 'name'> = {}): Page => ({
  type: 'button',
  attributes: {
    title: name,
    variant: 'secondary',
    size: 'small',
    isButtonFluid: true,
    actions: { onClick: { ...descriptor, name } },
  },
});
/** Follows the store, so that each action shows what it has done. */
const result = (label: string, path: string): Page => ({
  type: 'realtimeText',
  attributes: { prefix: `${label}: `, stateKey: path, variant: 'body', color: 'grey01' },
});
/**
 * The key is appended to the path as it stands, so it can also reach into an entry:
 * "actions_list.length" follows the length of the list, and "actions_reasons.fees" a single
 * reason.
 */
const entry = (label: string, key: string) => result(label, `localState.componentState.${key}`);
/**
 * The title also becomes the uid of the container, so two sections of a page should not share one.
 */
const section = (title: string, ...parts: Page[]): Page => ({
  type: 'stackContainer',
  uid: title,
  attributes: { title, space: '2b', mt: 'lg' },
  subComponents: parts,
});

/**
 * DYNAMIC is the page of the app, and the inner page names the layout that it shows. Actions that
 * need more params have to spread target.params as well, because a new params object replaces the
 * whole old one and the name of the layout would be lost.
 */
const target = { page: 'DYNAMIC', params: { page: 'ACTIONS_TARGET' } };
/**
 * The outer params belong to the result because callers use it in two ways: as the descriptor of a
 * toast button, and as callbackParams or part of a callback that runs after another action.
 */
const toast = (toastType: string, message: string) => ({ params: { toastType, message } });
/**
 * Shared by the buttons that add and remove, so that both work on the same entry. The remover
 * takes index 0, the first element.
 */
const list = { stateIdentifier: 'actions_list' };

/**
 * Typing runs two steps in a fixed order: onInputChange stores the amount, and its callback then
 * asks for the fee. The query gets the name of the entry under identifiers and not the amount
 * itself, so the entry has to be written first. The debounce spares a request for each key
 * pressed. The same entry is handed to the target page by pushPostConsolidatingStateIdentifiers.
 */
const amountField: Page = {
  type: 'input',
  attributes: {
    placeholder: 'Amount',
    type: 'number',
    actions: {
      onChange: {
        name: 'onInputChange',
        params: {
          stateIdentifier: 'actions_amount_textInput_main',
          postInputChangeCallback: {
            name: 'callAPI',
            params: {
              params: {
                debounceDuration: 400,
                queries: [
                  {
                    name: 'getActionFee',
                    variables: { identifiers: { amount: 'actions_amount_textInput_main' } },
                  },
                ],
              },
            },
          },
        },
      },
    },
  },
};

/** The actions that any layout may name, each with its result. Some need what a certain widget reports: not these. */
export const actionsPage = (_: unknown, { origin }: Caller): readonly Page[] => [
  section(
    'State',
    act('onComponentClick', { params: { value: 'apples', stateIdentifier: 'actions_word_main' } }),
    act('updateComponentState', { identifiers: { actions_word_main: 'pears' } }),
    entry('Word', 'actions_word_main'),
    act('toggleBoolean', { params: { stateIdentifier: 'actions_switch_main' } }),
    entry('Switch', 'actions_switch_main'),
    act('postFormControlChange', {
      action: 'GROUP_CHECK',
      groupParentIds: ['actions_group'],
      groupChildrenIds: ['actions_switch_main'],
    }),
    entry('Its group', 'actions_group'),
    act('performArrayCRUD', {
      params: { ...list, action: 'CREATE', objectIdentifiers: { word: 'actions_word_main' } },
    }),
    act('performArrayCRUD', { params: { ...list, action: 'DELETE', idx: 0 } }),
    entry('In the list', 'actions_list.length'),
    act('handleRatingPillClick', { params: { id: 'fees', key: 'actions_reasons' } }),
    entry('Ticked reason', 'actions_reasons.fees'),
    act('dispatch', { reducerName: 'setIePasswordStatus', value: { status: 'expired' } }),
    result('Broker password', 'user.iePasswordStatus.status'),
    act('refetchPage', { pageName: 'ACTIONS' }),
    act('executeMultiOperations', {
      params: [
        { name: 'toggleBoolean', params: { params: { stateIdentifier: 'actions_switch_main' } } },
        { name: 'handleShowToast', params: toast('action', 'Two at once') },
      ] as never,
    }),
    act('writePermissionAction', {
      params: { callback: { name: 'handleShowToast', ...toast('action', 'Run by another') } },
    }),
  ),
  section(
    'Server',
    amountField,
    entry('Fee', 'actions_fee'),
    act('callAPI', {
      params: {
        queries: [{ name: 'placeActionOrder', type: 'mutation' }],
        callBack: { success: 'handleShowToast', callbackParams: toast('positive', 'Order placed') },
      },
    }),
    entry('Orders that arrived', 'actions_orders'),
    act('callAPI', {
      params: {
        queries: [{ name: 'getActionFailure' }],
        callBack: { failure: 'handleShowToast', callbackParams: toast('error', 'It failed, as it should') },
      },
    }),
    act('onComponentClick', {
      params: {
        dataFetchDetails: {
          query: 'getActionDetails',
          params: { stateIdentifier: 'actions_details', shimmerJSON: { title: 'loading …' } },
        },
      },
    }),
    entry('First of the list', 'actions_details.0.title'),
  ),
  section(
    'Other pages',
    act('pushPostConsolidatingStateIdentifiers', {
      page: 'DYNAMIC',
      params: {
        page: 'ACTIONS_TARGET',
        stateIdentifiers: { word: 'actions_word_main', amount: 'actions_amount_textInput_main' },
        queryParams: {
          queryType: 'query',
          queryName: 'checkAction',
          queryVariables: { word: 'actions_word_main' },
        },
      },
    }),
    act('goToPage', target),
    act('push', target),
    act('replacePage', target),
    act('popAndGoToPage', target),
    act('popAndPush', target),
    act('popStackAndNavigation', { ...target, params: { ...target.params, count: 1 } }),
    act('handleGoBackAndResetNavigation', target),
    act('handleSocialNudgeClick', target),
    act('supportNavigation', { page: 'SUPPORT', params: { asset: 'us-stocks' } }),
    act('goBack'),
    act('goToBack'),
    act('navigationPop', { count: 1 }),
    act('handlePopAndGoBack'),
    act('pmlaPop'),
  ),
  section(
    'Pages behind a check',
    act('goToPagePostValidation', {
      ...target,
      params: { ...target.params, validateKyc: true, validateBankDetails: true },
    }),
    act('handleNavigationPostValidationMutualFund', {
      ...target,
      params: { ...target.params, validateMutualFundsKyc: true, checkRiskProfile: true },
    }),
    act('goToPagePostUSKycValidation', target),
    act('validateAndPush', {
      ...target,
      conditionParams: { reducerPath: 'settings', stateCheckKey: 'theme', compareValue: 'dark' },
    }),
    act('handleBuySellOrderPadNavigation', {
      ...target,
      params: { ...target.params, mode: 'BUY', variables: { page: 'ACTIONS_TARGET' } },
    }),
    act('handleOneClickKyc'),
    result('Sheet', 'bottomSheet.currentBottomSheet'),
    act('closeBottomSheet'),
    act('handleBottomSheet', { stateIdentifier: 'actions_sheet', value: true }),
    act('closeKeyboardAndOpenBottomSheet', {
      params: { stateIdentifiersToUpdate: { actions_sheet: false } },
    }),
    entry('Sheet of the page', 'actions_sheet'),
  ),
  section(
    'Messages and what leaves the app',
    act('handleShowToast', toast('positive', 'Here it is')),
    act('copyTextToClipboard', { params: { value: 'UTR 4711' } }),
    act('copyToClipboard', { text: 'UTR 4712' }),
    act('invite', { message: 'Join me on Orvanta' }),
    act('externalLink', { url: 'https://example.org' }),
    act('handleCallOption', { params: { phoneNumber: 'tel:+911234567890' } }),
    act('downloadLink', { fileUrl: `${origin}/health`, fileName: 'health_', extension: 'json' }),
    act('openInAppReview'),
    entry('Sheet for the store', 'show_visit_playstore_bottomsheet'),
    act('enableNotification'),
    entry('Notifications', 'isNotificationEnabled'),
    act('logout'),
  ),
];

/** Tells what the page was opened with. */
export const actionsTarget = ({
  params = {},
}: {
  /**
   * Both are optional because most buttons open this page with target alone, which prints "no
   * word, no amount". An empty string is not replaced, since ?? reacts to null and undefined only.
   */
  params?: { word?: string; amount?: string };
}): readonly Page[] => [
  {
    type: 'text',
    attributes: {
      text: `Brought along: ${params.word ?? 'no word'}, ${params.amount ?? 'no amount'}`,
      mb: 'lg',
    },
  },
  act('goBack'),
];
