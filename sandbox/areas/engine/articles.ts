import type { ActionRequest } from '@/core/layout';
import { box, button, note } from '@/core/nodes';
import { all, link, page, section, stored, tile } from '../../parts';

interface Article {
  title: string;
  words: string;
  /** The path in the store of a value that the article shows. */
  fact?: string;
  /** The title of the button below the text, and its action. */
  next?: readonly [label: string, action: ActionRequest];
  /** What the close button does. Without it, one step back. */
  close?: ActionRequest;
}

const to = (article: string) => ({ page: 'DYNAMIC', params: { page: 'ACTIONS_ARTICLE', article } });

/** Help articles. Each leads on and back in another way, so that all these actions are used. */
const articles = {
  fees: {
    title: 'What does it cost?',
    words: 'Buying and selling cost 0.2%. Holding your coins is free.',
    next: ['Next: is it safe?', { name: 'push', ...to('safety') }],
    close: { name: 'goToBack' },
  },
  safety: {
    title: 'Is it safe?',
    words: 'Your coins are held in your name, most of them offline.',
    next: ['Next: taxes', { name: 'popAndPush', ...to('tax') }],
  },
  tax: {
    title: 'Taxes',
    words: '1% TDS is deducted from every sale. We pass it on to the tax office.',
    next: ['Open my wallet', { name: 'handleGoBackAndResetNavigation', page: 'WALLET' }],
    close: { name: 'handlePopAndGoBack', popCount: 2 },
  },
  locked: {
    title: 'Locked coins',
    words: 'They are in an open order or staked. You get them back when that ends.',
  },
  check: {
    title: 'One check for everything',
    words: 'Once your PAN and address are verified, you can open all other accounts right away.',
  },
  transfer: {
    title: 'Your transfer to the US',
    words: 'Dollars take up to two working days.',
    fact: 'usTransactionData.amount',
  },
} as const satisfies Record<string, Article>;
type ArticleName = keyof typeof articles;

/** Opens an article if `act` has changed the store as expected, and closes what `act` has opened. */
const explained = (
  name: ArticleName,
  act: ActionRequest,
  [reducerPath, stateCheckKey, compareValue = true]: readonly [string, string, unknown?],
) =>
  all(
    act,
    {
      name: 'validateAndPush',
      ...to(name),
      conditionParams: { reducerPath, stateCheckKey, compareValue },
    },
    { name: 'closeBottomSheet' },
  );

export const goodToKnow = section(
  'Good to know',
  tile(
    link('percentage', 'What does it cost?', { name: 'push', ...to('fees') }),
    link(
      'safe_shield',
      'Locked coins',
      explained('locked', { name: 'openLockedDataInfo' }, ['localState', 'portfolioStakBottomSheet']),
    ),
    link(
      'kyc',
      'One check for everything',
      explained('check', { name: 'handleOneClickKyc' }, ['bottomSheet', 'currentBottomSheet', 'oneClickKyc']),
    ),
    link(
      'us_stock',
      'My last transfer to the US',
      explained(
        'transfer',
        { name: 'onUSTransactionItemClick', params: { data: { amount: '$120 is on its way' } } },
        ['localState', 'usTransactionStatusBottomSheet'],
      ),
    ),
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
