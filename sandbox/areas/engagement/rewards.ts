/*
 * Serves the rewards screen: the page around the cards, the cards themselves in portions, and the
 * acts of scratching, redeeming and reminding. rewardsPage gives only the frame, and getRewardList
 * fills it with cards made by cardOf, which draws a face for the state of the reward and packs the
 * record that opens on a press. The rewards belong to the account and are changed through
 * world/rewards, so a card shows its new state only when the list is asked for again.
 */
import type { TypedNode } from '@/core/layout';
import { backArrow, box, button, node, note, text } from '@/core/nodes';
import { event, headerRow, open, pictureAt, section, strong } from '../../parts';
import { type Area, type Caller, done, type PageAnswer, signedIn, webPage } from '../../server/area';
import { coinBySymbol } from '../../world/market';
import { REWARD } from '../../world/referrals';
import { redeem, remind, rewardsOf, scratch } from '../../world/rewards';

/**
 * Taken from what scratch returns, so the type follows world/rewards without a second definition.
 */
type Reward = ReturnType<typeof scratch>;

/** The offer for friends. The app writes the texts of the day into it. */
const referCard = box(
  { color: 'black01', radius: 'xl', p: 'sm', gap: 12, testId: 'refer_card' },
  box(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    text('Invite your friends', { variant: 'header3', weight: 800, flexShrink: 1 }),
    node('icon', { name: 'gift_blue', size: 'xl' }),
  ),
  note('Both of you get Bitcoin'),
  button('Invite friends', open('INVITECONTACT')),
);

function rewardsPage(_: unknown, caller: Caller) {
  // Needed only to decide on the note for an empty list. The cards are not part of this answer.
  const hasCards = rewardsOf(signedIn(caller)).length > 0;
  return {
    pageLayout: {
      pageAttributes: { topPadding: 'xs' },
      components: [
        box(
          { gap: 24 },
          box(
            { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56 },
            text('Rewards', { variant: 'title1', weight: 700, renderAs: 'h1' }),
            node('icon', {
              name: 'info_white',
              isPadding: true,
              accessibilityLabel: 'Reward terms',
              actions: { onClick: open('REWARDTERMS') },
            }),
          ),
          referCard,
          section('Have a voucher?', node('redeemVoucher')),
        ),
        text('Your scratch cards', { variant: 'header4', weight: 700, mb: 'sm' }),
        ...(hasCards ? [] : [note('You get your first one when a friend joins, or when you trade.')]),
      ],
    },
    logServiceEvent: {
      nudgeClicked: event('Reward Nudge Clicked'),
      rewardsCardScreenLoaded: event('Reward Card Loaded Successfully'),
      rewardCardScratched: event('Reward Card Scratched'),
    },
  };
}

/** The address of a card's picture; each has its own. */
const coverOf = ({ id }: Reward, origin: string) => pictureAt(origin, `scratch_card_${id.split('-')[1]}`);

/** The link of a reward. Pages of partners open outside of the app. */
const linkOf = ({ link }: Reward, origin: string) =>
  link?.startsWith('/')
    ? { deeplink: origin + link, deeplinkType: 'EXTERNAL' }
    : { deeplink: link && `ovd://${link}` };

/**
 * Picks the face by state. A card that is ready does not tell its worth, and a locked one gives
 * the reason in place of it.
 */
const faceOf = (reward: Reward): readonly TypedNode[] => {
  const { state, worth, coin, reason } = reward;
  if (state === 'READY')
    return [text('Scratch me', { variant: 'title1', weight: 800, color: 'white_white' })];
  if (state === 'LOCKED')
    return [
      node('icon', { name: 'lock_white', size: 'md' }),
      note(reason, { variant: 'label2', numberOfLines: 3 }),
    ];
  // Reached by rewards that are neither ready nor locked. One without a worth, or with a worth of
  // 0, shows as a gift, and its coin is not looked up.
  return [
    worth ? node('coinIcon', { name: coin, size: 'lg' }) : node('icon', { name: 'gift_blue', size: 'lg' }),
    strong(worth ? `₹${worth} in ${coinBySymbol.get(coin)?.name}` : 'A gift'),
    note(reason, { variant: 'label2', numberOfLines: 2 }),
  ];
};

/** What opens when the user presses a card. */
const recordOf = (reward: Reward, origin: string) => ({
  uuid: reward.id,
  status: reward.state,
  reward_type: reward.worth ? 'REFERRAL' : 'PARTNER_EXP',
  currency: reward.coin,
  baseAmount: reward.worth ?? '',
  currencyBaseAmount: reward.quantity,
  cardImageUrl: coverOf(reward, origin),
  thirdPartyIcon: reward.worth ? undefined : pictureAt(origin, 'story_film_voucher'),
  actionScreenMsg: reward.reason,
  ctaMsg: reward.button,
  ...linkOf(reward, origin),
});

/**
 * Takes the origin first and gives back a function of the reward, so that it can be passed
 * straight to map. The uid is the id of the reward, which sets each card apart in the list. The
 * cover is drawn only while the card waits to be scratched, but the record behind the press has it
 * in every state.
 */
const cardOf =
  (origin: string) =>
  (reward: Reward): TypedNode => ({
    ...box(
      {
        color: 'black01',
        radius: 'lg',
        height: 160,
        p: 'sm',
        gap: 8,
        alignItems: 'flex-start',
        justifyContent: 'flex-end',
        backgroundImage: reward.state === 'READY' ? coverOf(reward, origin) : undefined,
        role: 'button',
        actions: {
          onClick: {
            name: 'handleToggle',
            params: { referance: 'scratchCard', additionalData: recordOf(reward, origin) },
          },
        },
      },
      ...faceOf(reward),
    ),
    uid: reward.id,
  });

/**
 * Holds the header alone. The wording of the terms is in the web page served further down.
 */
const terms: PageAnswer = [
  headerRow(backArrow, text('Reward terms', { variant: 'title1', weight: 700, renderAs: 'h1' })),
];

export const rewards: Area = {
  operations: {
    getAllRewards: rewardsPage,
    // The answer's start is where the next portion begins, so the app can send it back as it is.
    getRewardList: ({ params = {} }: { params?: { start?: number; count?: number } }, caller) => {
      const all = rewardsOf(signedIn(caller));
      const { start = 0, count = 6 } = params;
      // Capped at the length of the list. With 8 rewards, a start of 0 gives 6 cards and isNext
      // true; a start of 6 gives the last 2, a next start of 8 and isNext false. A start beyond
      // the end gives an empty list.
      const next = Math.min(start + count, all.length);
      return {
        items: all.slice(start, next).map(cardOf(caller.origin)),
        start: next,
        isNext: next < all.length,
      };
    },
    getScratchCardReward: ({ reward_uuid = '' }: { reward_uuid?: string }, caller) =>
      done(() => {
        // scratch runs inside the callback, so done sees a refusal and decides on the answer. A
        // reward without a worth is reported with an amount of 0, where the record of the card has
        // an empty text.
        const { id, worth, coin } = scratch(signedIn(caller), reward_uuid);
        return { data: { reward_uuid: id, base_amount: worth ?? 0, reward_currency: coin } };
      }),
    // The amount in the message is what redeem returns, so the code is redeemed while the text is
    // being built. The log event is added beside the result of done and not inside its data.
    redeemVoucher: ({ code = '' }: { code?: string }, caller) => ({
      ...done(() => ({
        data: { display_text: `₹${redeem(signedIn(caller), code)} in Bitcoin is in your portfolio.` },
      })),
      logServiceEvent: event('Voucher Redeemed'),
    }),
  },
  rest: {
    'POST /api/v1/nudge-user': ({ reward_uuid = '' }: { reward_uuid?: string }, caller) => {
      // Called without done, so an error from remind leaves this handler as it is and success is
      // not reported.
      remind(signedIn(caller), reward_uuid);
      return { success: true };
    },
    'GET /hc/en-us/articles/1000000000030-TERMS-OF-USE': () =>
      webPage(
        'Terms of use',
        `<h1>Terms of use</h1><p>A reward is yours once you scratch its card. You can sell it like any other coin.</p>
<p>We reward you once for each friend, and only for friends who are new to Orvanta.</p>`,
      ),
  },
  pages: { 'getLayout rewardTerms': terms },
  parameters: {
    referral_screen_text: JSON.stringify({
      rewardsTitle: `Refer & earn ₹${REWARD} in Bitcoin`,
      rewardsSubtitle: `You and your friend both get ₹${REWARD} in Bitcoin when your friend makes their first trade.`,
    }),
  },
  endings: {
    'The voucher WELCOME50': 'It is worth ₹50, once.',
    'The voucher OLD50': 'It has expired.',
  },
};
