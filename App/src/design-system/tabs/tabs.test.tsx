/*
 * Checks the tabs through what a user can reach: roles, labels, key presses and scroll events. The
 * small helpers on top read the selected tabs from the accessibility attributes, so the tests also
 * pin down those attributes. The collapsible tests share one page of two tabs, whose bodies print
 * the props they receive as text. The last test replaces the clock and the element sizes and has
 * to restore both.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { pageAt } from '@/design-system/slides/Pager';
import { CollapsibleTab, type CollapsibleTabProps } from './CollapsibleTab';
import { Tab, TabItem } from './Tab';

const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * Gives the labels of all selected tabs in document order, so an open tab and its open nested tab
 * appear as two entries.
 */
const selected = () =>
  screen.getAllByRole('tab', { selected: true }).map((one) => one.getAttribute('aria-label'));

// Places are rounded to the nearest page: 1.4 gives 1 and 1.5 gives 2. At 3.7 of 4 pages the
// rounded 4 wraps to 0 when looped and is held at 3 when not; -0.6 is held at 0.
test.each([
  [1.4, 4, true, 1],
  [1.5, 4, true, 2],
  [3.7, 4, true, 0],
  [3.7, 4, false, 3],
  [-0.6, 4, false, 0],
])('the visible page at %d of %d pages, looped %s', (place, count, isLooped, page) => {
  expect(pageAt(place, count, isLooped)).toBe(page);
});

test('tabs change by press, by arrow key, and when their owner changes them', () => {
  const onClick = vi.fn();
  const tabs = (activeIndex: number) => (
    <Tab activeIndex={activeIndex}>
      <TabItem pillLabel="Coins" onClick={onClick} />
      <TabItem pillLabel="Funds" onClick={onClick} />
      <TabItem pillLabel="Stocks" onClick={onClick} />
    </Tab>
  );
  const { rerender } = render(tabs(0));
  // The owner still passes activeIndex 0 here, so the press alone must move the selection.
  fireEvent.click(tab('Funds'));
  expect(selected()).toEqual(['Funds']);
  fireEvent.keyDown(tab('Funds'), { key: 'ArrowLeft' });
  // Left of the first tab wraps round to the last one, and the focus moves along with it.
  fireEvent.keyDown(tab('Coins'), { key: 'ArrowLeft' });
  expect(selected()).toEqual(['Stocks']);
  expect(document.activeElement).toBe(tab('Stocks'));
  // Arrow keys report through onClick just as a press does, each time with the label of the tab
  // that was opened.
  expect(onClick.mock.calls).toEqual([['Funds'], ['Coins'], ['Stocks']]);
  rerender(tabs(1));
  expect(selected()).toEqual(['Funds']);
});

test('a disabled tab says so, and neither a swipe nor an arrow key opens it', () => {
  render(
    <Tab>
      <TabItem pillLabel="Coins">
        <Text>coins</Text>
      </TabItem>
      <TabItem pillLabel="Funds" disabled>
        <Text>funds</Text>
      </TabItem>
      <TabItem pillLabel="Stocks">
        <Text>stocks</Text>
      </TabItem>
    </Tab>,
  );
  expect(tab('Funds').getAttribute('aria-disabled')).toBe('true');
  // The body of the disabled tab is not rendered at all, so there is no page of it to reach.
  expect(screen.queryByText('funds')).toBeNull();
  // From Coins the arrow passes over Funds and lands on Stocks; the way back skips it too.
  fireEvent.keyDown(tab('Coins'), { key: 'ArrowRight' });
  expect(selected()).toEqual(['Stocks']);
  fireEvent.keyDown(tab('Stocks'), { key: 'ArrowLeft' });
  expect(selected()).toEqual(['Coins']);
});

/**
 * The page below gives its bodies no index, isFocused or isListEnd. They are optional because
 * CollapsibleTab adds them to its children.
 */
interface BodyProps {
  name: string;
  isFocused?: boolean;
  index?: number;
  isPagination?: boolean;
  isListEnd?: boolean;
}
/**
 * Turns the received props into one text, such as 'market1 open at its end', which the tests can
 * search for.
 */
const Body = ({ name, index, isFocused, isListEnd }: BodyProps) => (
  <Text>{`${name}${index}${isFocused ? ' open' : ''}${isListEnd ? ' at its end' : ''}`}</Text>
);
const Filter = (_: { isAbsoluteFilter: boolean }) => <Text>Filter</Text>;

/**
 * The order of the children matters: filter, header, then one body for each tab name. Nested tabs
 * are keyed by route, not by label. Props given by a test are spread after the defaults and
 * replace them.
 */
const page = (props: Partial<CollapsibleTabProps>) => (
  <CollapsibleTab
    hasHeader
    tabNames={['Explore', 'Market']}
    tabRoutes={['EXPLORE', 'MARKET']}
    nestedTabs={{ MARKET: ['All', 'Gainers'] }}
    extraParams="extra"
    {...props}
  >
    <Filter isAbsoluteFilter />
    <Text>Header</Text>
    <Body name="explore" />
    <Body name="market" isPagination />
  </CollapsibleTab>
);

test('each body knows its place and whether it is open, and is built when it is first opened', () => {
  render(page({}));
  expect(screen.queryByText(/market/)).toBeNull();
  fireEvent.click(tab('Market'));
  // Explore stays mounted after the switch and only loses its ' open'. getByText throws when a
  // text is missing, so that call does the real checking.
  expect([screen.getByText('explore0'), screen.getByText('market1 open')]).toHaveLength(2);
});

test('the screen reports which tab, and which nested tab, was chosen', () => {
  const onTabSwitch = vi.fn();
  const onNestedTabClick = vi.fn();
  render(page({ onTabSwitch, onNestedTabClick }));
  fireEvent.click(tab('Market'));
  // The name reported is the route 'MARKET', while the nested report below uses the label 'Market'
  // and is keyed by the index of the parent tab.
  expect(onTabSwitch).toHaveBeenCalledWith({ index: 1, name: 'MARKET', extraParams: 'extra' });
  fireEvent.click(tab('Gainers'));
  expect(onNestedTabClick).toHaveBeenCalledWith({
    1: {
      selectedNestedName: 'Gainers',
      selectedNestedIndex: 1,
      selectedParentName: 'Market',
      selectedParentIndex: 1,
      extraParams: 'extra',
    },
  });
});

test('the filter belongs to the first list of the market', () => {
  const { rerender } = render(page({}));
  const isFiltered = () => screen.queryByText('Filter') !== null;
  expect(isFiltered()).toBe(false);
  fireEvent.click(tab('Market'));
  expect(isFiltered()).toBe(true);
  fireEvent.click(tab('Gainers'));
  expect(isFiltered()).toBe(false);
  // The new props win over the user's press on Gainers, so All is open again and the filter
  // returns.
  rerender(page({ selectedTabIndex: 1, selectedNestedTabIndex: 0 }));
  expect([selected(), isFiltered()]).toEqual([['Market', 'All'], true]);
});

test('a body that loads its list in parts is told when the user comes near the end', () => {
  // Set on the prototype, so every element reports the same size and the test need not know which
  // one scrolls.
  const size = (name: 'scrollHeight' | 'offsetHeight', value: number) =>
    vi.spyOn(HTMLElement.prototype, name, 'get').mockReturnValue(value);
  size('scrollHeight', 2000);
  size('offsetHeight', 600);
  render(page({ selectedTabIndex: 1 }));
  // Scrolls each ancestor of the header up to the body, for the same reason. It moves the faked
  // clock, so useFakeTimers must come before the first call.
  const scrollTo = (y: number) => {
    vi.advanceTimersByTime(20);
    let part = screen.getByText('Header').parentElement;
    // the document outlives the test
    for (; part && part !== document.body; part = part.parentElement) {
      part.scrollTop = y;
      fireEvent.scroll(part);
    }
  };
  vi.useFakeTimers();
  // At 1249 there are 2000 - 600 - 1249 = 151 pixels left, which is not yet the end; at 1250 there
  // are 150, which is.
  scrollTo(1249);
  expect(screen.getByText('market1 open')).toBeTruthy();
  scrollTo(1250);
  expect(screen.getByText('market1 open at its end')).toBeTruthy();
  vi.useRealTimers();
  // The size getters sit on a prototype shared by the whole document and would otherwise leak into
  // later tests.
  vi.restoreAllMocks();
});
