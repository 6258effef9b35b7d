/*
 * Serves the pages and operations for locking coins, from the introduction and the choice of an
 * offer to the result and an early unlock. getStakingPreview turns a symbol and an amount into an
 * intent and answers with its id, getStakingFeedback locks that intent, and unLockStakingItem
 * releases a stake by the stake's own id. State, reward and dates are worked out anew whenever
 * stakes are listed, so this code keeps no state of its own. The exported pieces let the newer
 * flow use the same words and the same result page.
 */
import type { ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { box, button, node, note } from '@/core/nodes';
import { failed, line, open, outcome, section, strong, tile, undecided } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn, webPage } from '../../server/area';
import { dateOf } from '../../world/clock';
import { fateOf, never } from '../../world/fates';
import { coinLogo, DAY, rateAt, roughly } from '../../world/market';
import { quantity } from '../../world/orders';
import {
  backAt,
  endOf,
  type Intent,
  intend,
  lock,
  type Offer,
  offers,
  release,
  rewardOf,
  type Stake,
  stakesOf,
  stateOf,
} from '../../world/stakes';
import { orderStates } from '../../world/states';
import { balanceOf } from '../../world/wallet';
import { coinChoice } from './pages';

/**
 * With a rate of 6 and 90 days, this reads "6% p.a., for 90 days".
 */
export const earns = ({ rate, days }: Offer) => `${rate}% p.a., for ${days} days`;

/** An offer as the app hands it from page to page. */
const offered = ({ coin, rate, days, least, most }: Offer, { account, origin }: Caller) => ({
  symbol: coin.symbol,
  available_balance: account ? balanceOf(account, coin.symbol) : 0,
  precision: coin.quantityDecimals,
  min_staking_amount: least,
  max_staking_amount: most,
  duration: days,
  interest_rate: rate,
  logo: coinLogo(coin, origin),
});

/**
 * The action is left to the caller because the two flows open different forms: toAmount leads to
 * STAKING_BUY with the offer's data, the newer overview to STAKING_TRADE_FORM.
 */
export const choice = (offer: Offer, { origin }: Caller, onClick: ActionRequest) =>
  coinChoice(offer.coin, origin, onClick, earns(offer));
/** Opens the form for the amount of a stake. */
export const toAmount = (offer: Offer, caller: Caller) =>
  open('STAKING_BUY', { data: offered(offer, caller) });
const choices = (caller: Caller) => offers.map((offer) => choice(offer, caller, toAmount(offer, caller)));

/**
 * Built once when the module loads and shared by the introduction and the newer overview, so it
 * must not contain anything about a user or a coin.
 */
export const steps = section(
  'How it works',
  tile(
    strong('Lock some of your coins'),
    note('They remain yours, but you cannot sell them until the end of the term.'),
  ),
  tile(strong('The network pays you'), note('You get your reward in the same coin, at the end.')),
  tile(strong('Unlock early if you need to'), note('You get your coins back, but no reward.')),
);

/**
 * Reads just the origin of the caller, so it can be shown before signing in. The address of the
 * terms has to match the REST route at the end of the area.
 */
const introduction = (_: unknown, { origin }: Caller): PageAnswer => ({
  components: [
    node('onBoardingHeader', { title: 'Let your coins earn up to' }),
    box({ pt: 'lg' }, steps),
    button('Get started', { name: 'openStakingAgreement' }),
  ],
  bottomSheet_data: {
    tnc: {
      title: 'Before you start',
      description:
        'You cannot sell locked coins, even if their price falls. By continuing, you accept our <link>.',
      viewUrl: `${origin}/earn-terms`,
    },
    kyc: { title: 'Verify your identity', description: 'Complete KYC once to start earning.' },
  },
});

/**
 * The keys are the states that stateOf gives. A new state needs its words here, or its badge would
 * have no title.
 */
const BADGES = { locked_in: 'Locked', cool_off: 'Cooling off', matured: 'Matured', unlocked: 'Unlocked' };

function described(stake: Stake, caller: Caller) {
  const { id, offer, amount, begunAt, releasedAt, isPending } = stake;
  const { coin, rate } = offer;
  const state = stateOf(stake);
  const date = (time: number) => new Date(time).toISOString();
  // A stake that was released early earns nothing. rewardOf knows just the offer and the amount
  // and would still name a reward, so the release has to be checked here.
  const reward = releasedAt ? 'None' : quantity(coin, rewardOf(offer, amount));
  // A pending stake shows the words for progress, while badgeStatus keeps the underlying state.
  // "Until" is the moment of the release if there was one, otherwise the end of the term;
  // duration_info keeps the planned end in both cases and names the release separately.
  return {
    iconSrc: coinLogo(coin, caller.origin),
    title: coin.name,
    subTitle: quantity(coin, amount),
    badgeStatus: state,
    badgeTitle: isPending ? orderStates.PROGRESS : BADGES[state],
    children: [
      { label: 'Since', value: date(begunAt), type: 'date' },
      { label: 'Until', value: date(releasedAt ?? endOf(stake)), type: 'date' },
      { label: 'Reward', value: reward, type: 'amount' },
    ],
    description: `You get ${quantity(coin, amount)} back, without a reward.`,
    note: 'The coins return to your wallet automatically.',
    data: {
      symbol: coin.symbol,
      staking_uuid: id,
      is_stake_cancelled: releasedAt !== undefined,
      duration_info: {
        stake_duration: { start_date: date(begunAt), end_date: date(endOf(stake)) },
        stake_cancel_date: releasedAt ? date(releasedAt) : null,
        stake_withdraw_complete_date: date(backAt(stake)),
      },
      additional_info: [
        { title: 'Amount', value: quantity(coin, amount) },
        { title: 'Interest', value: `${rate}% p.a.` },
        { title: 'Reward', value: reward },
      ],
    },
    earnData: offered(offer, caller),
  };
}
/**
 * Fills the tab for managing stakes and also answers getManageList, so a list that is loaded again
 * has the same shape as the first one.
 */
const list = (caller: Caller) => stakesOf(signedIn(caller)).map((stake) => described(stake, caller));

/**
 * The second tab goes through signedIn, so the whole page needs an account, even for someone who
 * wants to explore the offers.
 */
const management = (_: unknown, caller: Caller): PageAnswer => [
  node('manageStaking', {
    tabs: [
      { title: 'Explore', data: { subComponents: choices(caller) } },
      {
        title: 'Manage',
        data: list(caller),
        bottomSheetData: {
          title: 'Unlock now?',
          description1: 'You will lose what your coins have earned so far.',
        },
      },
    ],
  } as AttributesOf<'manageStaking'>),
];

/**
 * The same for all coins and users, hence a constant. The balance, limits and term reach the form
 * through the data that toAmount hands to STAKING_BUY.
 */
const form: PageAnswer = [
  node('stakingBuyForm', {
    pills: [
      { label: '25%', value: 25 },
      { label: '50%', value: 50 },
      { label: '100%', value: 100 },
    ],
    note: 'You cannot sell them until then. You can unlock them earlier, but without the reward.',
  }),
];

/** What a stake will bring, which the user sees before they confirm it. */
export const brings = ({ offer, amount }: Intent) => [
  { title: 'Current value', value: roughly(amount * rateAt(offer.coin)) },
  { title: 'You earn about', value: quantity(offer.coin, rewardOf(offer, amount)) },
  {
    title: 'Locked until',
    value: dateOf(Date.now() + offer.days * DAY),
  },
];

/** goes back over the three pages between the offer and the result */
const toStakes = button('See locked coins', {
  name: 'popStackAndNavigation',
  page: 'STAKING_HOME',
  params: { count: 3, createPage: true, tab: 1 },
});

/** The page with the result of a stake. */
export function result({ offer, amount, stake }: Intent): readonly TypedNode[] {
  const { coin } = offer;
  const words = (text: string) => note(text, { textAlign: 'center' });
  // An intent without a stake was not carried out. This case has to come first, because everything
  // below reads the stake.
  if (!stake)
    return [
      failed(
        'Your coins were not locked',
        words(`Your ${quantity(coin, amount)} is still available to sell.`),
      ),
      toStakes,
    ];
  // Counts with what was really locked and not with what was asked for: if 4 of 10 coins were
  // locked, the reward shown is the one for 4.
  const term = tile(
    line('Locked', quantity(coin, stake.amount)),
    line('You earn', earns(offer)),
    line('You get about', quantity(coin, rewardOf(offer, stake.amount))),
  );
  // Pending is decided before the amounts are compared, so a stake in progress is called neither
  // partial nor complete. After that, a stake of 4 for an intent of 10 counts as partial, and an
  // equal amount as a full success.
  if (stake.isPending) return [undecided('Your coins are being locked'), term, toStakes];
  if (stake.amount < amount) return [outcome('Only a part was locked'), term, toStakes];
  return [outcome(`Your ${coin.name} is earning`), term, toStakes];
}

/**
 * Goes by the amount that was asked for and not by the stake, so it also works for an intent that
 * has none. Both flows ask it after lock.
 */
export const isLost = ({ amount }: Intent) => fateOf(amount) === 'isNeverAnswered';

const terms = `<h1>Terms for earning on coins</h1><p>In the sandbox, no coins are at risk.</p>`;

/** Coins that are locked, and earn meanwhile. */
export const staking: Area = {
  operations: {
    // Released stakes count as well, since the list is not filtered. Math.max of nothing is
    // -Infinity, so there has to be at least one offer.
    getStakingData: (_, caller) => ({
      has_user_staked_coins: stakesOf(signedIn(caller)).length > 0,
      interest_up_to: Math.max(...offers.map(({ rate }) => rate)),
    }),
    getManageList: (_, caller) => list(caller),
    // The id in this answer is all that getStakingFeedback needs; the amount is not sent a second
    // time.
    getStakingPreview: ({ data = {} }: { data?: { symbol?: string; staked_amount?: number } }, caller) => {
      const intent = intend(signedIn(caller), data.symbol, data.staked_amount);
      return { intent: intent.id, interest_rate: intent.offer.rate, additional_info: brings(intent) };
    },
    getStakingFeedback: ({ data = {} }: { data?: { intent?: string } }, caller) => {
      // The lock is attempted even if no answer follows, and its outcome can then be found in the
      // list of stakes.
      const intent = lock(signedIn(caller), data.intent);
      return isLost(intent) ? never() : { components: result(intent) };
    },
    unLockStakingItem: ({ data = {} }: { data?: { staking_uuid?: string } }, caller) => {
      release(signedIn(caller), data.staking_uuid);
      return { status: 'success' };
    },
  },
  rest: { 'GET /earn-terms': () => webPage('Terms', terms) },
  pages: {
    getManageStakingLayout: management,
    getStakingBuyLayout: form,
    getStakingOnBoardLayout: introduction,
    getStakingSelectLayout: (_, caller) => [box({ gap: 8, pt: 'sm' }, ...choices(caller))],
  },
};
