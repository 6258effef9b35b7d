/*
 * Draws the holding cards and checks what a user can read or press on them. Figures come from two
 * sources, the props of the layout and the entries of the store, and many cases settle which of
 * them wins and how zero, missing and unsigned values look. Entries are set before a card is
 * drawn, or inside act when a card already on screen has to follow them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { setEntries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { FDInvestmentCard } from './FDInvestmentCard';
import { PortfolioAssetCardLite, type PortfolioAssetCardLiteProps } from './PortfolioAssetCardLite';
import { PortfolioAssetCardLiteV2, type PortfolioAssetCardLiteV2Props } from './PortfolioAssetCardLiteV2';
import { PortfolioSummaryCard } from './PortfolioSummaryCard';
import { PositionCard } from './PositionCard';

beforeEach(() => onlyEntries({}));
/**
 * Returns the container because some checks read the markup itself, such as the opacity.
 */
const draw = (card: React.ReactElement) => render(card, { wrapper: Connected }).container;

const holding = { coinName: 'Bitcoin', coinSymbol: 'btc', amount: '0.01', percentChangeLabel: 'Gain' };
// Each row holds a name, the props laid over `holding`, the texts that must be found and the texts
// that must not. A loss is drawn without a minus, so -2.5 is looked up as '2.50%', while the label
// 'Down 2.50%' tells its direction.
test.each<[string, PortfolioAssetCardLiteProps, readonly string[], readonly string[]]>([
  ['a loss', { percentChange: -2.5 }, ['0.01', 'Bitcoin', '2.50%', 'Gain'], []],
  ['neither', { percentChange: 0 }, ['0.00%'], []],
  ['not known', {}, ['0.01'], ['Gain', '0.00%']],
  ['words in place of a number', { percentChange: 'After settlement' }, ['After settlement'], []],
  ['a fund', { assetType: 'MUTUAL_FUNDS', coinName: 'Orchid' }, ['0.01', 'Orchid', 'O'], []],
  ['a loss that rounds to 0%', { percentChange: '0.00', percentChangeWithSign: '-₹0.02' }, ['0.00%'], []],
  ['a loss without its sign', { percentChange: '2.50', percentChangeWithSign: -100 }, ['Down 2.50%'], []],
  [
    'a lost amount without its sign',
    { percentChange: -2.5, percentChangeWithSign: '₹100' },
    ['Down 2.50%'],
    [],
  ],
  [
    'a loss whose amount has no sign',
    { percentChange: '-2.50', percentChangeWithSign: '₹100.00' },
    ['Down 2.50%'],
    [],
  ],
  ['a plan without figures', { autopay: { components: [{ type: 'text' }] } }, [], ['Current']],
  [
    'figures, one of them unknown',
    { footerLabel1: 'Current', footerValue1: '₹5', footerLabel2: 'Invested' },
    ['Current', '₹5'],
    ['Invested'],
  ],
])('a holding: %s', (_, props, shown, hidden) => {
  draw(<PortfolioAssetCardLite {...holding} {...props} />);
  // The direction is only in the accessible label, so a text that isn't found on screen is looked
  // up there.
  for (const text of shown) expect(screen.queryByText(text) ?? screen.queryByLabelText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

const live = { ...holding, footerLabel1: 'Current', footerValue1: '₹1', percentChange: 3 };
/**
 * Zeros on purpose: a profit of 0 is a known value and must replace the 3 percent of `live`, which
 * a plain truthiness check would keep.
 */
const held = {
  total_balance_formatted: '1500',
  profit_loss: 0,
  profit_loss_percentage_formatted: '0.00',
  current_value_formatted_and_shortened: '₹0',
};
// The third column is the coin's record in the store; undefined stands for a store that doesn't
// have the coin yet, so the figures of the props remain.
test.each<[string, Partial<PortfolioAssetCardLiteV2Props>, object | undefined, readonly string[]]>([
  ['until the store has it', { percentChangeWithSign: -1 }, undefined, ['0.01', 'Down 3.00%', '₹1']],
  ['0 is a value', {}, held, ['1,500', '0.00%', '₹0']],
  [
    'what cannot be told yet',
    {},
    { ...held, profit_loss: -120, stringForNotAvailableData: 'Soon' },
    ['Soon', 'Profit%', '₹0'],
  ],
])('a coin at live prices: %s', (_, props, btc, shown) => {
  // The key btc has to equal the coinSymbol of `holding`, by which the card finds its record.
  setEntries({ portfolioData: { portfolio_balance: { btc } } });
  draw(<PortfolioAssetCardLiteV2 {...live} {...props} />);
  // Counts all matches, because the single queries throw when a text is on the card twice.
  for (const text of shown)
    expect(screen.queryAllByText(text).length + screen.queryAllByLabelText(text).length).toBeGreaterThan(0);
});

test('a holding with something below it can be reached by keyboard, and a press opens it once', () => {
  const open = vi.fn();
  const earn = { type: 'text', attributes: { text: '4% a year' } };
  draw(<PortfolioAssetCardLiteV2 {...live} onClick={open} earnFooter={earn} />);
  fireEvent.click(screen.getByRole('button', { name: /Bitcoin/ }));
  // Exactly one call: a press that also reached a second handler further up would open the holding
  // twice.
  expect(open).toHaveBeenCalledTimes(1);
});

// A loss of 0.004 rounds to nothing and must lose its minus as well, so it reads '₹0', just like
// an unknown profit.
test.each([
  [12.5, '+ ₹12.50'],
  [-0.004, '₹0'],
  [-7.5, '- ₹7.50'],
  [undefined, '₹0'],
])('a leveraged position with a profit of %s shows %s if the layout wants it', (profitLoss, text) => {
  setEntries({ portfolioBoostData: { portfolio_balance: { btc: { profitLoss } } } });
  draw(<PortfolioAssetCardLiteV2 {...live} />);
  expect(screen.queryByText(text)).toBeNull();
  // The first card stays in the document, so finding exactly one match below shows that only the
  // card with boostOrderVersion draws the profit.
  draw(<PortfolioAssetCardLiteV2 {...live} boostOrderVersion="v1" />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a position shows live figures, and is faint once it is closed', () => {
  const paths = {
    priceStateKey: 'localState.componentState.a',
    profitStateKey: 'localState.componentState.b',
  };
  const position = { assetName: 'Call', assetProfit: 5, assetPrice: '118.65', customRealtimeProps: paths };
  const card = draw(<PositionCard {...position} netQty="0" />);
  expect(card.innerHTML).toContain('opacity: 0.2');
  // setEntries writes a and b under localState.componentState, where the two paths point.
  act(() => setEntries({ a: '120.10', b: -1250 }));
  expect(screen.getByLabelText('Down ₹1,250.00')).toBeTruthy();
  expect(screen.getByText('120.10')).toBeTruthy();
  // Each draw has a container of its own, so the faint card from before doesn't disturb this
  // check.
  expect(draw(<PositionCard {...position} netQty={5} />).innerHTML).not.toContain('opacity: 0.2');
});

test('the summary shows the values of the layout until the user has invested something', () => {
  // The store already has a current value here, but with 0 invested it must not replace the '₹1'
  // of the layout.
  const summary = { invested_value: 0, current_value_formatted: '₹9' };
  setEntries({ portfolioData: { portfolio_summary: summary } });
  draw(<PortfolioSummaryCard currentValue="₹1" profitLossLabel="So far" />);
  expect(screen.getByText('₹1')).toBeTruthy();
  act(() => setEntries({ portfolioData: { portfolio_summary: { ...summary, invested_value: 5 } } }));
  expect(screen.getByText('₹9')).toBeTruthy();
  expect(screen.getByText('So far')).toBeTruthy();
});

test('a press on a deposit opens its details', async () => {
  // The spy records the calls and still lets the real method run.
  const event = vi.spyOn(productAnalytics, 'event');
  const orderData = {
    fundName: 'Godavari Finance',
    fundLogo: 'https://pictures/bank.png',
    currentStatus: 'ACTIVE',
    currentStatusLabel: 'Active',
    currentValue: '₹51,928.96',
    cardData: [{ label: 'Interest Rate', value: '7.75%' }],
    expandedCardData: { rowData: [{ label: 'Deposit Number', value: 'FD3' }] },
  };
  draw(<FDInvestmentCard orderData={orderData} page="Portfolio" />);
  expect(screen.getByText('Active')).toBeTruthy();
  expect(screen.queryByText('₹51,928.96')).toBeNull();
  expect(screen.queryByText('FD3')).toBeNull();
  fireEvent.click(screen.getByText('Interest Rate'));
  // The details appear asynchronously after the press, so this waits for them.
  expect(await screen.findByText('FD3')).toBeTruthy();
  expect(event).toHaveBeenCalledWith('fixed_deposit', 'Order Card Details Clicked', {
    assetClass: 'FD',
    page: 'Portfolio',
  });
});
