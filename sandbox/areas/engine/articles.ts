import type { ActionRequest, JsonRecord } from '@/core/layout';
import { box, button, note } from '@/core/nodes';
import { all, link, outcome, page, section, stored, tile } from '../../parts';

interface Article {
  title: string;
  words: string;
  /** What the store holds of the matter, by its path there. */
  fact?: string;
  /** What the button under it says and does. */
  next?: readonly [label: string, action: ActionRequest];
  /** How the user leaves it; one step back when absent. */
  close?: ActionRequest;
}

const to = (article: string) => ({ page: 'DYNAMIC', params: { page: 'ACTIONS_ARTICLE', article } });

/** Help, in which each article leads on and back in its own way. */
const articles = {
  fees: {
    title: 'What does it cost?',
    words: 'Buying and selling cost 0.2 %. Keeping your coins is free.',
    next: ['Next: is it safe?', { name: 'push', ...to('safety') }],
  },
  safety: {
    title: 'Is it safe?',
    words: 'Your coins are kept in your name, and most of them without a connection to the internet.',
    next: ['Next: taxes', { name: 'replacePage', ...to('tax') }],
    close: { name: 'goToBack' },
  },
  tax: {
    title: 'Taxes',
    words: 'One percent of what you sell goes to the tax office at once. We send it for you.',
    next: ['Next: staking', { name: 'popAndPush', ...to('staking') }],
    close: { name: 'navigationPop', count: 2 },
  },
  staking: {
    title: 'Staking',
    words: 'You earn rewards for as long as your coins are locked in. You cannot sell them in that time.',
    next: ['Open my wallet', { name: 'popAndGoToPage', page: 'wallet' }],
    close: { name: 'handlePopAndGoBack' },
  },
  locked: {
    title: 'Locked coins',
    words: 'They are in an open order or staked. You get them back when that ends.',
    next: ['My bank accounts', { name: 'popStackAndNavigation', page: 'BANK_DETAILS', params: { count: 1 } }],
    close: { name: 'pmlaPop' },
  },
  exitLoad: {
    title: 'Exit load',
    words: 'Some funds keep 1 % of what you take out within a year.',
    next: ['Open my wallet', { name: 'handleGoBackAndResetNavigation', page: 'WALLET' }],
  },
  preview: { title: 'Before you trade', words: 'The price holds for the moment in which you press.' },
  check: {
    title: 'One check for everything',
    words: 'Who has shown us a PAN and an address once may open all other accounts at once.',
  },
  deposit: {
    title: 'Your last deposit',
    words: 'Money arrives within minutes.',
    fact: 'transactionData.price',
  },
  transfer: {
    title: 'Your transfer to the US',
    words: 'Dollars take up to two working days.',
    fact: 'usTransactionData.amount',
  },
  card: { title: 'A scratch card', words: 'You get one for every friend who starts to invest.' },
} as const satisfies Record<string, Article>;
type ArticleName = keyof typeof articles;

/** Opens an article if the action before has done its part in the store. What it has opened there is closed again. */
const explained = (
  name: ArticleName,
  act: ActionRequest,
  [reducerPath, stateCheckKey, compareValue = true]: readonly [string, string, unknown?],
  undo: ActionRequest = { name: 'closeBottomSheet' },
) =>
  all(
    act,
    {
      name: 'validateAndPush',
      ...to(name),
      conditionParams: { reducerPath, stateCheckKey, compareValue },
    },
    undo,
  );
const card = { name: 'handleToggle', params: { referance: 'scratchCard', additionalData: {} } } as const;
const exitLoad = { name: 'updateExitLoadBottomSheet' } as const;
const deposit = { label: 'Deposit', status: 'Done', price: '₹5,000 have arrived' };

export const goodToKnow = section(
  'Good to know',
  tile(
    link('percentage', 'What does it cost?', { name: 'push', ...to('fees') }),
    link(
      'earn',
      'Staking',
      explained('staking', { name: 'openStakingAgreement' }, ['localState', 'stakingAgreement']),
    ),
    link(
      'safe_shield',
      'Locked coins',
      explained('locked', { name: 'openLockedDataInfo' }, ['localState', 'portfolioStakBottomSheet']),
    ),
    link('fd', 'Exit load', explained('exitLoad', exitLoad, ['assets', 'exitLoadBottomSheet'], exitLoad)),
    link(
      'trade',
      'Before you trade',
      explained('preview', { name: 'toggleBottomSheet', params: { name: 'tradePreviewHelp' } }, [
        'bottomSheet',
        'showBottomSheet',
      ]),
    ),
    link(
      'kyc',
      'One check for everything',
      explained('check', { name: 'handleOneClickKyc' }, ['bottomSheet', 'currentBottomSheet', 'oneClickKyc']),
    ),
    link(
      'rupee',
      'My last deposit',
      explained('deposit', { name: 'showTransactionBottomSheet', params: deposit }, [
        'localState',
        'transactionBottomSheet',
      ]),
    ),
    link(
      'us_stock',
      'My last transfer to the US',
      explained(
        'transfer',
        { name: 'onUSTransactionItemClick', params: { data: { amount: '$120 are on their way' } } },
        ['localState', 'usTransactionStatusBottomSheet'],
      ),
    ),
    link('rewards', 'Scratch cards', explained('card', card, ['rewards', 'isModalVisible'], card)),
    link('people', 'What others ask', { name: 'handleSocialNudgeClick', page: 'support' }),
  ),
);

export const articlePage = ({ params = {} }: { params?: { article?: ArticleName } }) => {
  const {
    title,
    words,
    fact,
    next,
    close = { name: 'goBack' },
  }: Article = articles[params.article ?? 'fees'];
  return page(
    title,
    box(
      { gap: 16 },
      tile(note(words), ...(fact ? [stored(`localState.${fact}`)] : [])),
      ...(next ? [button(...next)] : []),
      button('Close', close, { variant: 'secondary' }),
    ),
  );
};

/** What the user has entered, as it came along. */
export const answersPage = ({ params = {} }: { params?: JsonRecord }) =>
  page(
    'Your plan',
    outcome(
      `₹${params.amount || 0} a month`,
      note(`You save for: ${params.word || 'nothing yet'}`),
      button('Change it', { name: 'goBack' }, { variant: 'secondary' }),
    ),
  );
