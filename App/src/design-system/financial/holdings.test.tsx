/*
 * Checks which texts the cards for holdings and balances show, and in what order, rather than how
 * they look. Cards that follow the store are drawn with `draw`, which returns a function to set
 * new state; the others are rendered with fixed props. Most checks compare a part of the list from
 * `texts`, so one text more or less in a card can shift what they see.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AssetReturnsCard } from './AssetReturnsCard';
import { CurrentBalanceCard } from './CurrentBalanceCard';
import { NetWorthV2 } from './NetWorthV2';
import { PortfolioInfoCard, type PortfolioInfoCardProps } from './PortfolioInfoCard';
import { draw } from './testing';

/**
 * Finds texts by the `dir=auto` that react-native-web puts on them. They come in the order of the
 * page, whatever their position on the screen.
 */
const texts = () => [...document.querySelectorAll('[dir=auto]')].map((text) => text.textContent);

test('hidden values are not in the page at all, and are up to date when they are shown again', () => {
  const hide = vi.fn();
  const card = (
    <NetWorthV2
      netWorthProps={{ stateKey: 'worth' }}
      change="₹120"
      percentageChange={3}
      rightLabel="Available"
      rightValue="50"
      isHiddenValuesKey="isHidden"
      setIsHiddenValues={hide}
    />
  );
  const set = draw(card, { worth: '₹1,000' });
  fireEvent.click(screen.getByLabelText('Hide values'));
  // The press reports the wish to hide; the test then sets `isHidden` in the store itself.
  expect(hide).toHaveBeenLastCalledWith(true);
  set({ worth: '₹1,000', isHidden: true });
  // The worth and its change are gone, but the value at the right stays, as it is not among those
  // that can be hidden.
  expect(texts()).toEqual(['Current value', 'Available', '₹50']);
  fireEvent.click(screen.getByLabelText('Show values'));
  expect(hide).toHaveBeenLastCalledWith(false);
  // `isHidden` is left out here, which brings the values back, and the worth is already the new
  // one.
  set({ worth: '₹2,000' });
  expect(texts()).toEqual(['Current value', '₹2,000', 'Available', '₹50', '3.00%', '₹120']);
});

// A missing list and an empty one have to behave alike.
test.each([undefined, []])(
  'without label values (%j) a press leads to the returns of one day, and back',
  (none) => {
    render(
      <AssetReturnsCard
        firstTitle="Invested"
        firstValue="₹100"
        switchButtonLabels={['Total', '1 day']}
        switchButtonLabelValues={none}
        change="₹12"
        percentage={12}
        dayChange="-₹1"
        dayPercentage={-1}
      />,
    );
    const shown = () => texts().slice(-2);
    fireEvent.click(screen.getByText('1 day'));
    // The amount keeps its minus sign, while -1 is shown as "1.00%" without one.
    expect(shown()).toEqual(['-₹1', '1.00%']);
    fireEvent.click(screen.getByText('Total'));
    expect(shown()).toEqual(['₹12', '12.00%']);
  },
);

test('returns begin with what the first label stands for', () => {
  render(
    <AssetReturnsCard
      firstTitle="Invested"
      firstValue="₹100"
      switchButtonLabels={['1D Returns', 'Total']}
      switchButtonLabelValues={['dayChange', 'change']}
      change="₹500"
      percentage={5}
      dayChange="-₹20"
      dayPercentage={-0.2}
    />,
  );
  // The first label stands for `dayChange`, so the card starts with -₹20 and not with the ₹500 of
  // `change`.
  expect(texts().slice(-2)).toEqual(['-₹20', '0.20%']);
});

test.each([
  ['primary', ['$12.5', 'Current Balance'], 0],
  ['secondary', ['Current Balance', '$12.5', 'Locked Balance', '$2'], 1],
] as const)('a %s balance shows %j', (variant, told, icons) => {
  const refresh = vi.fn();
  render(
    <CurrentBalanceCard
      variant={variant}
      balance="12.5"
      currency="$"
      lockedBalance="2"
      showRefresh
      onRefresh={refresh}
    />,
  );
  // The primary card leaves out the locked balance even though it is given one.
  expect(texts()).toEqual(told);
  // The query gives an empty list when there is no icon, where `getBy` would throw. So the primary
  // card passes with no calls, although it has `showRefresh` and a handler.
  for (const icon of screen.queryAllByLabelText('Refresh')) fireEvent.click(icon);
  expect(refresh).toHaveBeenCalledTimes(icons);
});

/**
 * The balance is so small that JavaScript would print it as 8.9e-7; the card has to write it out
 * as 0.00000089.
 */
const holding: PortfolioInfoCardProps = {
  title: 'Holding',
  symbol: 'BTC',
  assetBalance: 8.9e-7,
  assetCurrentValue: '₹5',
  averageBuyPrice: 0,
  percentChange: 0,
  ctaLabel: 'Orders',
  onCtaClick: () => {},
};
/**
 * The loss has a third decimal, to show that -100.004 becomes "-₹100.00".
 */
const position = { invested_value: 1000, current_value: 900, profitLoss: -100.004, boost_leverage: 5 };
/**
 * There is a stop loss but no `take_profit`, so one of the two limits stays unknown.
 */
const boosted = { isOn: true, limits: { stop_loss: '₹90' } };
/**
 * `path` becomes a single key; dots in it would not be split into levels.
 */
const at = (path: string, value: object) => ({ localState: { componentState: { [path]: value } } });

test.each<[string, Partial<PortfolioInfoCardProps>, string[]]>([
  ['just bought', {}, ['BTC Balance', '0.00000089', 'Current Value', '₹5', 'Orders']],
  [
    'that stands still',
    { averageBuyPrice: '₹5' },
    ['Average Buy Price', '₹5', 'Gain/Loss', '0.00%', 'Orders'],
  ],
  ['in a loss', { percentChange: -3.5 }, ['Gain/Loss', '3.50%', 'Orders']],
  ['without a button', { noCtaMode: true }, ['Current Value', '₹5']],
  ['with nothing locked', { assetLockedQuantity: '0', assetLockedAmount: '₹0' }, ['₹5', 'Orders']],
  [
    'partly locked',
    { assetLockedQuantity: 0.5, assetLockedAmount: '₹2' },
    ['BTC Locked', '0.5', 'Locked', '₹2', 'Orders'],
  ],
])('a holding %s', (_, given, told) => {
  render(<PortfolioInfoCard {...holding} {...given} />);
  // Compares the end of the list alone, so a case names just the rows it is about. Texts before
  // them are not checked.
  expect(texts().slice(-told.length)).toEqual(told);
});

test('a boosted order follows the store, shows dashes for unknown values, and opens', () => {
  const exit = vi.fn();
  const card = (
    <PortfolioInfoCard
      {...holding}
      noCtaMode
      bottomTailVisibleKey="isOn"
      boostOrderSquareOffConfigs="limits"
      bottomTailHeaderText="Boosted"
      bottomTailLeftText="Invested"
      bottomTailMiddleText="Current"
      bottomTailRightText="Gain"
      bottomTailText1="Market"
      bottomTailText2="Boost"
      bottomTailText3="Returns"
      cautionText="Ends at"
      bottomTailExitText="Exit"
      onBoostOrderExitClick={exit}
    />
  );
  const set = draw(card, boosted);
  // Skips the five texts that come before the boosted part.
  const shown = () => texts().slice(5);
  // The order is visible before its position is known: the amounts are dashes and the header has
  // no leverage yet.
  expect(shown()).toEqual(['Boosted', 'Invested', '--', 'Current', '--', 'Gain', '--', 'Exit', 'Orders']);
  // `boosted` is given again along with the position, which is filed under the symbol in small
  // letters.
  set({ ...boosted, ...at('portfolioBoostData', { portfolio_balance: { btc: position } }) });
  expect(shown().slice(0, 7)).toEqual([
    'Boosted @ 5X',
    'Invested',
    '₹1,000.00',
    'Current',
    '₹900.00',
    'Gain',
    '-₹100.00',
  ]);
  fireEvent.click(screen.getByText('Boosted @ 5X'));
  // The caution appears after the press on the header. The dashes stand for the missing
  // `take_profit`, and ₹90 is the stop loss.
  expect(texts()).toContain('Ends at -- or ₹90');
  fireEvent.click(screen.getByText('Exit'));
  expect(exit).toHaveBeenCalledOnce();
});
