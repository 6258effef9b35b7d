/*
 * Lists sample game cards: a quiz, a pick among several assets, and the results. The quiz answers
 * and the assets are built from the same two lists of coins. The state declared with the samples
 * feeds the quiz that has an earlier attempt.
 */
import { box, node } from '@/core/nodes';
import { coinLogo, named, picture, press, type Samples, screen } from '@/design-system/frame/samples';

const coins = ['bitcoin', 'ethereum', 'dot', 'atom', 'thegraph', 'ziliqa', 'maker'];
/**
 * Matched to `coins` by position, so both lists must keep the same order.
 */
const names = ['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos', 'The Graph', 'Zilliqa', 'Maker'];
/**
 * Gives at most as many entries as there are coins, which is 7, the larger count used below.
 */
const assetData = (count: number) =>
  coins.slice(0, count).map((coin, i) => ({ name: names[i] ?? coin, logoSrc: coinLogo(coin) }));
/**
 * The ids equal the positions: 0 is Bitcoin, 1 Ethereum, 2 Polkadot.
 */
const answers = coins.slice(0, 3).map((coin, id) => ({ id, name: names[id], src: coinLogo(coin) }));
/**
 * `as const` keeps the literal types, so `gift_white` is not widened to a string.
 */
const question = {
  title: 'Which coin rose most this week?',
  subTitle: 'Guess, and win up to ₹50',
  bottomBarLogo: 'gift_white',
  bottomBarTitle: '1,240 have played today',
  ctaLabel: 'Submit',
} as const;

/**
 * `attemptedStateKey` ends in the key declared in `state`, so rename both together. The value
 * `[0]` stands for Bitcoin, while `initialIndex` 1 is Ethereum.
 */
export const samples: Samples = {
  title: 'Games',
  about: 'Questions and picks about assets, and how they ended.',
  state: { state_sample_tried: [0] },
  nodes: [
    named(
      'One of several answers',
      node('ieQuizCard', { ...question, assetData: answers, actions: { onCTAClick: press.onClick } }),
    ),
    named(
      'Chosen, and one tried before',
      node('ieQuizCard', {
        ...question,
        assetData: answers,
        initialIndex: 1,
        attemptedStateKey: 'localState.componentState.state_sample_tried',
      }),
    ),
    ...[4, 7].map((count) =>
      named(
        `${count} to choose from`,
        node('gamificationCard', {
          companyIconSrc: coinLogo('ethereum'),
          companyIconPadding: '2b',
          assetData: assetData(count),
          actions: { onAssetClick: press.onClick },
        }),
      ),
    ),
    named(
      'How it ended',
      screen(
        300,
        box(
          { flexGrow: 1, justifyContent: 'center' },
          node('gameScoreCard', { layeredIconSrc: coinLogo('bitcoin'), isSuccess: true }),
        ),
      ),
      ...[false, true].map((isFailed) =>
        node('gameScoreCard', {
          layeredIconSrc: picture('story_1'),
          layeredIconProps: { companyIconSrc: coinLogo('bitcoin'), isFailed },
        }),
      ),
    ),
  ],
};
