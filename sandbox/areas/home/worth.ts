import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, fed, node } from '@/core/nodes';
import { DEPOSIT, feedInto, initialState, link, open, outline, tile } from '../../parts';
import type { Account } from '../../world/accounts';
import { boostedOf } from '../../world/boosted';
import { mayTrade } from '../../world/identity';
import { marketChange, rupees } from '../../world/market';
import { balanceOf, gainOfDay } from '../../world/wallet';
import { stepsToTrade } from '../kyc/missing';
import {
  CLASSES,
  classes,
  holdsSome,
  liveHeld,
  liveShares,
  toHome,
  total,
  whileEmpty,
  whileHolding,
  worthCard,
} from '../portfolio/classes';
import { moneyInOrders } from '../portfolio/moneyInOrders';

const STATE = 'localState.componentState';
const ONE_DAY = 'home_isOneDay';

/** Not written again on a refresh, so that the user's choice stays. */
export const chosenGain = initialState({ [ONE_DAY]: true }, { queryType: 'cache' });

const DAY_GAIN = 'home_gainOfDay';

/** The gain of the coins since yesterday, as the card shows it. */
export function dayGain(account: Account) {
  const { amount, percentage } = gainOfDay(account);
  const isUp = amount >= 0;
  return {
    amount: `${isUp ? '+' : '-'}${rupees(Math.abs(amount))}`,
    percentage: `${percentage.toFixed(2)}%`,
    isUp,
  };
}
/** The gain as it follows the prices, like the worth beside it. */
const liveDayGain = feedInto(DAY_GAIN, 'fetchGainOfDay');

function worth(account: Account): TypedNode {
  const { amount, percentage, isUp } = dayGain(account);
  const card: AttributesOf<'netWorth'> = {
    label: 'Your investments',
    isDayChangeKey: `${STATE}.${ONE_DAY}`,
    dayChangeLabels: ['All-time gain', 'Today'],
    dayChange: amount,
    changeProps: { changeOneDayStateKey: `${STATE}.${DAY_GAIN}.amount` },
    dayPercentageChange: percentage,
    percentageOneDayChangeKey: `${STATE}.${DAY_GAIN}.percentage`,
    isPercentagePositiveOneDay: isUp,
    percentageIsPositiveOneDayKey: `${STATE}.${DAY_GAIN}.isUp`,
    secondTitleIcon: 'down_triangle_arrow_white',
    bottomTailPriceKey: `${STATE}.portfolioBoostData.portfolio_summary.total_profit_loss`,
  };
  const isBottomTailVisible = Object.keys(boostedOf(account)).length > 0;
  return box(
    { mb: 'sm' },
    fed(
      'netWorth_main',
      node('netWorth', {
        ...card,
        loadingJSON: outline(node('netWorth', { ...card, netWorth: '--', isBottomTailVisible })),
        actions: {
          onCtaClick: open('PORTFOLIO'),
          onSecondTitleIconClick: { name: 'toggleBoolean', params: { stateIdentifier: ONE_DAY } },
        },
      }),
    ),
  );
}

const wallet = (account: Account) =>
  box(
    { color: 'black05', radius: 'md', mb: 'md' },
    fed(
      'walletBalanceFooter_main',
      node('walletBalanceCard', {
        title: '',
        subTitle: '',
        pillLabel: DEPOSIT,
        titleProps: { variant: 'title1', weight: 800, color: 'white' },
        subTitleProps: { variant: 'label2', weight: 700, color: 'grey07' },
        actions: { onClick: open('WALLET'), onCtaClick: open('DEPOSIT') },
      }),
    ),
    // under the balance, not under its picture
    box(
      { flexDirection: 'row', gap: 12, px: 'sm' },
      box({ width: 32 }),
      moneyInOrders(account, { flexShrink: 1, pb: 'sm', style: { marginTop: -12 } }),
    ),
  );

/** For a user who may invest, but holds nothing. */
const invitation = ({ firstName }: Account) =>
  node('userInvestmentInfo', {
    variant: 'verified',
    userMessage: `All set, ${firstName}`,
    title: 'Start small',
    marketLabel: 'Markets',
    marketStatus: marketChange() < 0 ? 'DOWN' : 'UP',
  });

/** Links to the homes of all asset classes, for a user who holds nothing. */
const ways = box(
  { mb: 'sm' },
  tile(...classes.map((each) => link(CLASSES[each].icon, CLASSES[each].title, toHome(each, false)))),
);

const allClasses = (account: Account) =>
  box(
    { gap: 12, mb: 'sm' },
    liveShares,
    total,
    // the cells of a grid have half a gap at its sides, too
    box(
      { style: { marginHorizontal: -4 } },
      node(
        'gridContainer',
        { isLastExpanded: true },
        ...classes.map((each) => worthCard(each, holdsSome(account, each))),
      ),
    ),
    tile(link('portfolio', 'All holdings', open('DYNAMIC', { pageName: 'ALL_HOLDINGS' }))),
  );

/**
 * The user's holdings and wallet, with an invitation in place of the holdings while there are none. A user who may not
 * trade yet sees the steps to that instead of the invitation and an empty wallet. Funds and deposits need fewer steps, so
 * that such a user may hold some.
 */
export const holdings = (account: Account): readonly TypedNode[] => {
  const isReady = mayTrade(account);
  const owned = account.hasFunds ? [allClasses(account)] : [liveDayGain, worth(account)];
  const all = account.hasFunds ? 'ANY' : 'CRYPTO';
  const offered = [...(isReady ? [invitation(account)] : []), ...(account.hasFunds ? [ways] : [])];
  return [
    liveHeld,
    ...(isReady ? [] : [stepsToTrade(account)]),
    whileHolding(account, all, ...owned),
    whileEmpty(account, all, ...offered),
    ...(isReady || balanceOf(account, 'inr') > 0 ? [wallet(account)] : []),
  ];
};
