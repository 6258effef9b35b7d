import { act, render, screen, waitFor } from '@testing-library/react';
import { beforeAll, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { entries, setEntries } from '@/data/store/entries';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { install } from '@/sdui/kit/registries';
import { sandbox } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { DynamicNestedTabBody } from './DynamicNestedTabBody';

const QUERY = 'getCoinPerformance';
const body = (isFocused: boolean) => (
  <Connected>
    <DynamicNestedTabBody
      tab="Performance"
      isFocused={isFocused}
      nestedTabs={['Day', 'Week']}
      dataFetchDetails={{ query: QUERY }}
    />
  </Connected>
);
const asked = async () =>
  (await sandbox.arrived(QUERY)).map(({ args }) => (args.params as { tabName: string }).tabName);
const choose = (selectedNestedName: string) =>
  act(() => setEntries({ nestedSelectedTabData: { 0: { selectedNestedName } } }));

beforeAll(async () => {
  install([{ components: { cardContainer: () => Card, text: () => Text } }]);
  await sandbox.reset();
});

test('a tab asks when it is opened, once for each tab inside it, and again when the page is pulled', async () => {
  const { rerender } = render(body(false));
  await sleep(50);
  expect(await asked()).toEqual([]);

  rerender(body(true));
  await screen.findByText('Lowest');
  choose('Week');
  await waitFor(async () => expect(await asked()).toEqual(['Day', 'Week']));
  choose('Day');
  await screen.findByText('Lowest');

  const reported = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await sandbox.fault({ operation: QUERY, kind: 'fail' });
  act(() => setEntries({ tabularScreenOnRefreshLoading: true }));
  await waitFor(async () => expect(await asked()).toEqual(['Day', 'Week', 'Day']));
  expect(entries().tabularScreenOnRefreshLoading).toBe(false);
  // what cannot be fetched anew stays
  await sleep(50);
  expect(screen.getByText('Lowest')).toBeTruthy();

  choose('Week');
  expect(await screen.findByText('Try again')).toBeTruthy();
  expect(screen.queryByText('Lowest')).toBeNull();
  reported.mockRestore();
});

test('a tab that takes too long can be tried again', async () => {
  await sandbox.reset();
  const release = sandbox.hold(QUERY);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  choose('Month');
  render(body(true));
  while (!(await asked()).length);
  act(() => void vi.advanceTimersByTime(30_000));
  vi.useRealTimers();
  act(() => screen.getByText('Try again').click());
  expect(await screen.findByText('Lowest')).toBeTruthy();
  release();
});
