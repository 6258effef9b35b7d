import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { Tab, TabItem } from './Tab';
import { TabBar } from './TabBar';
import { TabContainer, type TabContainerProps } from './TabContainer';
import { TabHeaderGroup } from './TabHeaderGroup';
import { TabsLayout } from './TabsLayout';

type Props = Partial<TabContainerProps<{ key: string }>>;

function Orders({ handleChangeIndex, ...props }: Props) {
  const [index, setIndex] = useState(0);
  const routes = ['Open', 'History', 'Plans', 'Alerts'].map((key) => ({ key }));
  return (
    <TabContainer
      navigationState={{ index, routes }}
      renderScene={({ route }) => <Text>{`${route.key} orders`}</Text>}
      renderTabBar={({ jumpTo }) => (
        <TabBar
          tabs={routes.map(({ key }) => ({ key, name: key, label: <Text>{key}</Text> }))}
          index={index}
          onSelect={jumpTo}
        />
      )}
      handleChangeIndex={(next, source) => {
        setIndex(next);
        handleChangeIndex?.(next, source);
      }}
      {...props}
    />
  );
}
const built = () => screen.queryAllByText(/ orders$/).map(({ textContent }) => textContent?.split(' ')[0]);

test('a page is built when the user comes near it, and stays', async () => {
  const handleChangeIndex = vi.fn();
  render(<Orders handleChangeIndex={handleChangeIndex} />);
  await waitFor(() => expect(built()).toEqual(['Open', 'History']));
  fireEvent.click(screen.getByRole('tab', { name: 'Alerts' }));
  expect(handleChangeIndex.mock.calls).toEqual([[3, 'containerTab']]);
  await waitFor(() => expect(built()).toEqual(['Open', 'History', 'Plans', 'Alerts']));
});

test.each([
  ['of a screen', <Orders key="screen" />],
  [
    'of a layout',
    <Tab key="layout">
      <TabItem pillLabel="Open">
        <Text>Open orders</Text>
      </TabItem>
      <TabItem pillLabel="History">
        <Text>History orders</Text>
      </TabItem>
    </Tab>,
  ],
  [
    'with bordered tabs',
    <TabsLayout key="bordered" routes={[{ title: 'Open' }, { title: 'History' }]}>
      <Text>Open orders</Text>
      <Text>History orders</Text>
    </TabsLayout>,
  ],
])('only the open one of the pages %s can be reached', async (_, pages) => {
  render(pages);
  const isAway = (name: string) => screen.getByText(`${name} orders`).closest('[inert]') !== null;
  await waitFor(() => expect([isAway('Open'), isAway('History')]).toEqual([false, true]));
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  expect([isAway('Open'), isAway('History')]).toEqual([true, false]);
});

test('a finger that stops the pages on their way does not keep the chosen one from coming', async () => {
  const width = 390;
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, width, 600));
  render(<Orders />);
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  const pages = screen.getByText('Open orders').closest('[role=tabpanel]')!.parentElement!.parentElement!
    .parentElement!;
  pages.scrollLeft = width / 4;
  fireEvent.scroll(pages);
  await waitFor(() => expect(pages.scrollLeft).toBe(width));
  vi.restoreAllMocks();
});

test('without swiping and preloading, a page is built when its tab is opened', async () => {
  render(<Orders disableSwipe lazyPreloadDistance={0} />);
  expect(built()).toEqual(['Open']);
  fireEvent.click(screen.getByRole('tab', { name: 'Plans' }));
  expect(built()).toEqual(['Open', 'Plans']);
});

test.each([
  ['Options', 'futures', 'Futures'],
  ['Options', '', 'Options'],
  ['Options', 7, 'Options'],
  ['OPTIONS', undefined, 'Options'],
  [undefined, undefined, undefined],
])('with %s given and %s in the store, the tab %s is selected', (selectedTab, held, name) => {
  const state = { localState: { componentState: { kind: held } } };
  const live = new LiveState({ getState: () => state, subscribe: () => () => {} });
  render(
    <LiveContext value={live}>
      <TabHeaderGroup
        tabs={['Options', 'Futures']}
        selectedTab={selectedTab}
        attributesFromRedux={{ selectedTab: 'kind' }}
      />
    </LiveContext>,
  );
  const selected = screen.queryByRole('tab', { selected: true });
  expect(selected?.getAttribute('aria-label') ?? undefined).toBe(name);
});
