/*
 * Tests the order buttons, the two asset header widgets and the home of Indian shares against a
 * real store. Each test fills the store first, renders under `Connected`, and then presses,
 * changes the graph or answers the backend. Most checks read the screen, the top route's
 * parameters or the entries left in the store, so `beforeEach` empties the store to keep tests
 * apart.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { recorded } from '@/core/platform/vendors/recorded';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { screens } from '@/design-system/screens/fragment';
import { onlyEntries } from '@/testing/entries';
import { openScreens, topParams } from '@/testing/navigation';
import { backend, installEngine, stateNode } from '@/testing/pages';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { IEAssetHeaderChip, IEAssetHeaderPrice } from './assetHeader';
import { IELimitTradeButton, IESLTradeButton, IETradeButton } from './orderButtons';
import { SharesHome } from './SharesHome';

installEngine(screens);
beforeEach(() => onlyEntries({}));

/**
 * These keys must be spelled as in `orderButtons`, because the buttons read the entries by these
 * fixed names.
 */
const TYPE = 'state_switchGroupPills_order_type_main';
const SIZE = 'state_ie_trade_textInput_main';
const LIMIT = 'state_ie_trade_limit_textInput_main';
const TRIGGER = 'state_ie_trade_stop_loss_trigger_textInput_main';
const STOP_LIMIT = 'state_ie_trade_stop_loss_limit_textInput_main';
/**
 * With 'Market' here a stop-loss order needs its trigger alone. Any other value, or none, makes
 * `STOP_LIMIT` necessary too.
 */
const PRICE_TYPE = 'attributes_ie_trade_stop_loss_price_pill_main';
const fine = { value: '5', error: '' };
/**
 * The same amount as in `fine`, so that the error alone makes the difference.
 */
const wrong = { value: '5', error: 'Too much' };

// Each row gives a button, the entries it finds and whether it can be pressed. In the row with
// just a point, '.' is no amount above zero, so the size does not count as entered although it has
// no error.
test.each([
  ['nothing entered', IETradeButton, {}, false],
  ['a size', IETradeButton, { [SIZE]: fine }, true],
  ['only a point', IETradeButton, { [SIZE]: { value: '.', error: '' } }, false],
  ['a wrong size', IETradeButton, { [SIZE]: wrong }, false],
  ['a limit', IELimitTradeButton, { [LIMIT]: fine }, true],
  ['a wrong limit', IELimitTradeButton, { [LIMIT]: wrong, [SIZE]: fine }, false],
  ['a trigger for any price', IESLTradeButton, { [TRIGGER]: fine, [PRICE_TYPE]: 'Market' }, true],
  ['a trigger without its limit', IESLTradeButton, { [TRIGGER]: fine, [PRICE_TYPE]: 'Limit' }, false],
  ['a trigger and a limit', IESLTradeButton, { [TRIGGER]: fine, [STOP_LIMIT]: fine }, true],
  ['a trigger and a wrong limit', IESLTradeButton, { [TRIGGER]: fine, [STOP_LIMIT]: wrong }, false],
])('%s: the order can go on or not', (_, OrderButton, state, canGoOn) => {
  onlyEntries(state);
  render(<OrderButton title="Next" />, { wrapper: Connected });
  // An enabled button lacks the attribute altogether, hence null and not 'false'.
  expect(screen.getByRole('button').getAttribute('aria-disabled')).toBe(canGoOn ? null : 'true');
});

/**
 * Spread into the parameters of `onClick`, where the button looks for them, and not into its
 * props.
 */
const closed = {
  isAMO: true,
  amoBottomSheetContent: { title: { children: 'Closed' }, button: { title: 'Order all the same' } },
};
/**
 * Asks for both warnings at once, so that the tests can show their order and that a limit order
 * skips them.
 */
const order = {
  title: 'Buy',
  limitPriceText: 'Set your price',
  isUnderSurvelliance: true,
  isUnderSurvellianceIndicator: 'isWarning',
  actions: { onClick: { params: { page: 'IE_ORDER', stateIdentifiers: { size: SIZE }, ...closed } } },
};

// 'Market' makes the order final. The first press therefore opens the sheet, and its button goes
// on to set `isWarning` and returns before the next page is pushed.
test('a market order warns that the exchange is closed, then that it watches the share', async () => {
  openScreens('ASSET');
  onlyEntries({ [SIZE]: fine, [TYPE]: 'Market' });
  render(<IETradeButton {...order} />, { wrapper: Connected });
  await press('Buy');
  await screen.findByText('Closed');
  // The second warning must wait until the first has been answered.
  expect(entries().isWarning).toBeUndefined();
  await press('Order all the same');
  expect(entries().isWarning).toBe(true);
  expect(topParams()).not.toMatchObject({ page: 'IE_ORDER' });
});

// 'Limit' means that a price is still to come, so the same order skips both warnings and is pushed
// at once.
test('a limit order goes on to the page for its price', async () => {
  openScreens('ASSET');
  onlyEntries({ [SIZE]: fine, [TYPE]: 'Limit' });
  render(<IETradeButton {...order} />, { wrapper: Connected });
  await press('Set your price');
  // `stateIdentifiers` maps `size` to the key of the size entry, and the pushed parameters hold
  // that entry's amount, 5.
  await waitFor(() => expect(topParams()).toMatchObject({ page: 'IE_ORDER', size: '5' }));
  expect(entries().isWarning).toBeUndefined();
});

const CHANGE = 'localState.componentState.change';
/**
 * Without `change_percent` the range exists but has no change, as for a range whose figure is not
 * known.
 */
const graph = (range: string, change_percent?: number) =>
  put('graph', {
    IEGraphCurrentTime: range,
    IEGraphData: { prices: { [range]: { prices: [], change_percent } } },
  });
const colourOf = (words: string) => getComputedStyle(screen.getByText(words)).color;

// Goes through three cases: a day takes the live entry, a month the graph's own figure, and a
// range without a figure hides the change.
test('price and change go with the range of the chart', () => {
  onlyEntries({ change: '-1.50' });
  // The graph says 3 while the entry says -1.50, so the next check proves that the live entry wins
  // for a day.
  graph('one_day', 3);
  render(
    <>
      <IEAssetHeaderPrice value="100" percentageStateKey={CHANGE} />
      <IEAssetHeaderChip displayText="TCS" percentageStateKey={CHANGE} />
    </>,
    { wrapper: Connected },
  );
  screen.getByText(/1\.50?%/);
  const red = colourOf('100');
  // `act` lets the widgets draw the new range before the checks read the screen.
  act(() => graph('one_month', 7.25));
  screen.getByText(/7\.25%/);
  expect(colourOf('100')).not.toBe(red);
  act(() => graph('one_year'));
  expect(screen.queryByText(/%/)).toBeNull();
});

// `shared` was in the store before, `own` comes with the page, and `left` is named by the page's
// defaults: one key for each way an entry can end after the unmount.
test('the home shows its header first, and restores the entries of other pages when it closes', async () => {
  onlyEntries({ shared: 'before', other: 1 });
  const { asked, answer } = backend();
  const { unmount } = render(<SharesHome />, { wrapper: Connected });
  // Without a signed-in user the id is an empty string, and the request is still made.
  expect(asked[0]?.variables).toEqual({ params: { userId: '', version: 'v2' } });
  const text = (words: string) => ({ type: 'text', attributes: { text: words } });
  await answer({
    pageLayout: {
      components: [
        stateNode({
          initialState: { shared: 'page', own: 'page' },
          unMount: { selfClear: true, default_states: { left: 'behind' } },
        }),
        text('Body'),
        {
          type: 'loadPageEvent',
          attributes: {
            eventDetails: { event_name: 'Shares Opened', event_properties: { secret: { value: 1 } } },
          },
        },
        { type: 'header', subComponents: [text('Title')] },
      ],
    },
  });
  // The answer lists the body before the header, so this order on screen can come only from the
  // sorting in `SharesHome`.
  const place = screen.getByText('Title').compareDocumentPosition(screen.getByText('Body'));
  expect(place).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
  expect(entries()).toMatchObject({ shared: 'page', own: 'page' });
  // Looks the event up by its name in the second recorded argument; the third holds its
  // properties.
  const logged = () => recorded('analytics').find(({ args }) => String(args[1]).includes('Shares Opened'));
  await vi.waitFor(() => expect(logged()?.args[2]).toHaveProperty('appVersion'));
  expect(logged()?.args[2]).not.toHaveProperty('secret');
  unmount();
  // `toEqual` would also fail if `own` still had its value 'page'.
  await vi.waitFor(() => expect(entries()).toEqual({ shared: 'before', other: 1, left: 'behind' }));
});
