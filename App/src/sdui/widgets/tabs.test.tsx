import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { logEvent } from '@/core/telemetry/log';
import { withoutNull } from '@/core/withoutNull';
import { entries, setEntries } from '@/data/store/entries';
import { Text } from '@/design-system/basics/Text';
import { install } from '@/sdui/kit/registries';
import { screenForTest } from '@/testing/screen';
import { DynamicTabContainer } from './DynamicTabContainer';
import { DynamicTabBody, DynamicTabHeader } from './pillTabs';
import { TabComponent } from './TabComponent';
import { TabViewHeader } from './TabViewHeader';

vi.mock('@/core/telemetry/log', async (original) => ({ ...(await original<object>()), logEvent: vi.fn() }));

beforeEach(() => install([{ components: { text: () => Text } }]));

const words = (text: string) => [{ type: 'text', attributes: { text } }];
const selected = () => screen.getByRole('tab', { selected: true }).getAttribute('aria-label');
const tab = (name: string) => screen.getByRole('tab', { name });

test('pills begin anew with their default each time that the user comes to the screen', () => {
  setEntries({ selectedDynamicTabType: 'LEFT_BY_ANOTHER_SCREEN' });
  const { wrapper, cover } = screenForTest();
  const tabs = [
    { type: 'A', label: 'Coins' },
    { type: 'B', label: 'Funds' },
  ];
  render(
    <>
      <DynamicTabHeader tabs={tabs} defaultTabType="A" />
      <DynamicTabBody bodyItems={{ A: words('all coins'), B: words('all funds') }} defaultTabType="A" />
    </>,
    { wrapper },
  );
  expect([selected(), screen.getByText(/^all/).textContent]).toEqual(['Coins', 'all coins']);
  fireEvent.click(tab('Funds'));
  expect([selected(), screen.getByText(/^all/).textContent]).toEqual(['Funds', 'all funds']);
  cover(true);
  cover(false);
  expect(selected()).toBe('Coins');
  act(() => setEntries({ selectedDynamicTabType: '' }));
  expect(screen.queryByText(/^all/)).toBeNull();
});

test('containers share the index of the open tab, as far as each of them has so many tabs', () => {
  setEntries({ dynamicTabCurrentIndex: 7 });
  const { wrapper } = screenForTest();
  const routes = [{ key: 'a', title: 'Open' }, { key: 'b' }];
  render(<DynamicTabContainer routes={routes} renderSceneData={[words('open'), words('rest')]} />, {
    wrapper,
  });
  expect(selected()).toBe('TAB');
  fireEvent.click(tab('Open'));
  expect(selected()).toBe('Open');
  expect(entries().dynamicTabCurrentIndex).toBe(0);
  expect(logEvent).toHaveBeenCalledWith({ component_name: 'Open Tab', event_name: 'Clicked' });
});

test('a tab that is null takes its page along, and a page that is null is empty', () => {
  setEntries({ dynamicTabCurrentIndex: 0 });
  const tabs = withoutNull({
    routes: [null, { key: 'b', title: 'Second' }, { key: 'c', title: 'Third' }] as never,
    renderSceneData: [words('first page'), words('second page'), null] as never,
  });
  for (const Tabs of [DynamicTabContainer, TabComponent]) {
    const { unmount } = render(<Tabs {...tabs} />, { wrapper: screenForTest().wrapper });
    expect([selected(), screen.getByText(/page$/).textContent]).toEqual(['Second', 'second page']);
    fireEvent.click(tab('Third'));
    expect(selected()).toBe('Third');
    unmount();
    setEntries({ dynamicTabCurrentIndex: 0 });
  }
});

test('a single tab shows its content without a bar, and of several one may be asked for', () => {
  const { wrapper } = screenForTest();
  const tabs = ['Spot', 'Boosted'].map((label) => ({ type: label, label, bodyItems: words(`in ${label}`) }));
  const { rerender } = render(<TabViewHeader tabs={tabs.slice(0, 1)} />, { wrapper });
  expect([screen.queryByRole('tab'), screen.queryByText('in Spot')]).toEqual([null, expect.anything()]);
  rerender(<TabViewHeader tabs={tabs} />);
  act(() => setEntries({ activeTabType: 'Boosted' }));
  expect([selected(), entries().activeTabType]).toEqual(['Boosted', '']);
});
