/*
 * Leads the user through staking with answers that tell the app where to go next. The form sends
 * its amount to intendStake, whose answer leads to the preview, and the button there calls
 * lockStake, whose answer leads to the result. Between these pages just the id of the intent
 * travels, with the symbol; the preview and the result look the intent up again for the signed-in
 * account, so the amount cannot change on the way. Wording and the result come from staking.ts,
 * which both flows share.
 */
import type { ActionRequest } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { box, button, note } from '@/core/nodes';
import {
  checkedAmount,
  initialState,
  line,
  open,
  page,
  section,
  tile,
  whenAmountIsFine,
  withFooter,
} from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { never } from '../../world/fates';
import { rateAt, roughly } from '../../world/market';
import { quantity } from '../../world/orders';
import { type Intent, intend, intentOf, lock, offerFor, offers, stakesOf, stateOf } from '../../world/stakes';
import { balanceOf } from '../../world/wallet';
import { coinIcon, coinPage, headline } from './pages';
import { brings, choice, earns, isLost, result, steps } from './staking';

/**
 * All fields are optional because they come from a request, and each step reads its own: the form
 * the symbol, intendStake the symbol and amount, later steps the intent. The amount is nested
 * because the state of the field holds a value beside an error.
 */
type Step = { params?: { symbol?: string; intent?: string; amount?: { value?: string } } };

/** The parameters of a step's page: the query that brings it, and the coin. */
const step = (name: string, symbol: string, intent?: string) => ({
  symbol,
  queryDetails: { name, params: { intent } },
});
const toStake = (symbol: string): ActionRequest =>
  open('STAKING_TRADE_FORM', step('getStakeFormLayout', symbol));

/**
 * Answers a mutation with the page to go to and the query that fills it. The name has to be a key
 * of the pages below, such as getStakePreviewLayout, and the id lets that page find the intent.
 */
const leadOn = ({ offer, id }: Intent, page: string, name: string) => ({
  callback: {
    functionName: 'goToPage',
    callbackParams: {
      page,
      params: {
        ...step(name, offer.coin.symbol, id),
        stateIdentifiersToUpdate: { stakingUpdateState: true },
      },
    },
  },
});
/**
 * What is in more goes beside the queries and not into their variables; the preview passes
 * stakeSent in this way.
 */
const call = (name: string, variables: object, more = {}): ActionRequest => ({
  name: 'callAPI',
  params: { queries: [{ name, type: 'mutation', variables: { ...variables } }], ...more },
});

const stakeSent = {
  title: 'Your last stake was sent',
  words: 'Please check what you have locked before you lock more.',
  look: { title: 'See locked coins', page: 'STAKING_HOME', params: { tab: 1 } },
};

/**
 * This key ties the form together. The initial state, the checked field, the condition of the
 * button and the identifiers of the mutation have to use the same one, or the button would send
 * something other than what was typed.
 */
const AMOUNT = 'stake_amount_main';

function stakeForm({ params = {} }: Step, caller: Caller): PageAnswer {
  // Without an offer for the symbol, the form falls back to the first one, so the list of offers
  // must not be empty.
  const offer = offerFor(params.symbol ?? '') ?? offers[0]!;
  const { coin, least, most } = offer;
  const free = balanceOf(signedIn(caller), coin.symbol);
  // The upper limit is the smaller of the free balance and what the offer takes: with 3 coins free
  // and a most of 10, it is 3. If the balance is below least, no amount fits between the limits.
  const field = checkedAmount(
    AMOUNT,
    {
      min: least,
      minErrorMessage: `You can lock ${quantity(coin, least)} or more`,
      max: Math.min(free, most),
      maxErrorMessage: `You can lock ${quantity(coin, Math.min(free, most))} at most`,
    },
    { prefix: '', precision: coin.quantityDecimals },
  );
  return withFooter(
    coinPage(
      coin,
      caller.origin,
      `Earn with ${coin.name}`,
      initialState({ [AMOUNT]: { value: '', error: '' } }),
      tile(note(`How many? 1 ${coin.symbol.toUpperCase()} is about ${roughly(rateAt(coin))}`), field),
      box({ height: 12 }),
      tile(
        line('Available', quantity(coin, free)),
        line('Current value', roughly(free * rateAt(coin))),
        line('You earn', earns(offer)),
      ),
    ),
    whenAmountIsFine(
      AMOUNT,
      button('Continue', call('intendStake', { symbol: coin.symbol, identifiers: { amount: AMOUNT } })),
    ),
  );
}

function stakePreview({ params = {} }: Step, caller: Caller): PageAnswer {
  const intent = intentOf(signedIn(caller), params.intent);
  const { coin } = intent.offer;
  const amount = quantity(coin, intent.amount);
  return withFooter(
    page(
      'Check your stake',
      headline(coinIcon(coin, caller.origin, 'xxxl'), 'You lock', amount),
      tile(
        line('You earn', earns(intent.offer)),
        ...brings(intent).map(({ title, value }) => line(title, value)),
      ),
    ),
    button(`Lock ${amount}`, call('lockStake', { intent: intent.id }, { sent: stakeSent })),
  );
}

/** The page that shows what coins can earn. */
function overview(_: unknown, caller: Caller): PageAnswer {
  // Stakes that cool off, have matured or are unlocked do not count as locked. A count of 0 is
  // shown as a word.
  const locked = stakesOf(signedIn(caller)).filter((stake) => stateOf(stake) === 'locked_in').length;
  return page(
    'Earn on your coins',
    tile(line('Currently locked', locked ? `${locked}` : 'Nothing')),
    box({ height: 24 }),
    section('Choose a coin', ...offers.map((offer) => choice(offer, caller, toStake(offer.coin.symbol)))),
    steps,
  );
}

/** The newer way to stake coins, on which each answer names the next page. */
export const stakeSteps: Area = {
  operations: {
    intendStake: ({ params = {} }: Step, caller) => {
      const intent = intend(signedIn(caller), params.symbol, parseAmount(params.amount?.value));
      return leadOn(intent, 'STAKING_PREVIEW', 'getStakePreviewLayout');
    },
    lockStake: ({ params = {} }: Step, caller) => {
      // Locking comes before the question whether the answer is lost. The user who hears nothing
      // may thus have locked coins already, which is why the button carries the words of
      // stakeSent.
      const intent = lock(signedIn(caller), params.intent);
      return isLost(intent) ? never() : leadOn(intent, 'STAKING_SUCCESS', 'getStakeSuccessLayout');
    },
  },
  pages: {
    getStakeFormLayout: stakeForm,
    getStakePreviewLayout: stakePreview,
    getStakeSuccessLayout: ({ params = {} }: Step, caller) => ({
      pageAttributes: { stickyFooterIndex: 1, removePtr: true },
      components: result(intentOf(signedIn(caller), params.intent)),
    }),
    getStakingOnboardingLayoutV2: overview,
  },
};
