import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, screenForTest } from '@/testing/screen';
import { useLearnFeed } from './useLearnFeed';
import { useReader } from './useReader';

const FEED = 'getCryptoBytesLayoutV2';

beforeEach(async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  return () => vi.restoreAllMocks();
});

const starts = async () => (await sandbox.arrived(FEED)).map(({ args }) => args.start ?? 0);

test('a late answer for the old topic does not add entries to the new one', async () => {
  const release = sandbox.hold(FEED);
  const { result } = renderHook(() => useLearnFeed({ count: 20 }), { wrapper: Connected });
  await waitFor(async () => expect(await starts()).toHaveLength(1));
  act(() => result.current.begin({ activeType: 'safety', hashtags: ['safety'] }));
  await waitFor(() => expect(result.current.feed.entries).toHaveLength(15));
  await act(async () => release());
  expect(new Set(result.current.feed.entries.flatMap(({ byte }) => byte.hashtags))).toEqual(
    new Set(['safety']),
  );
});

test('more entries load by one request at a time, again after a failure, and not beyond the end', async () => {
  const { result } = renderHook(() => useLearnFeed({ hashtags: ['safety', 'market'] }), {
    wrapper: Connected,
  });
  await waitFor(() => expect(result.current.feed.entries).toHaveLength(20));
  act(() => result.current.follow(10));
  await sandbox.fault({ operation: FEED, kind: 'fail', status: 400, times: 1 });
  act(() => {
    result.current.follow(11);
    result.current.follow(12);
  });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  act(() => result.current.follow(13));
  await waitFor(() => expect(result.current.feed.entries).toHaveLength(30));
  expect(result.current.hasFailed).toBe(false);
  act(() => result.current.follow(29));
  expect(await starts()).toEqual([0, 20, 20]);
});

test('each page that the user turns to is logged, and the one at which they leave', async () => {
  const events: unknown[] = [];
  vi.spyOn(productAnalytics, 'event').mockImplementation((_, name, properties) => {
    const { position, direction, swipeCount, topic } = properties as Record<string, unknown>;
    if (name?.startsWith('Inshorts'))
      events.push([name.slice(9), topic, position, direction, swipeCount].join(' ').trim());
  });
  const { wrapper, cover } = screenForTest();
  const { result } = renderHook(() => useReader(useLearnFeed({ hashtags: ['safety'] }), true), { wrapper });
  await waitFor(() => expect(events).toHaveLength(2));
  act(() => {
    for (const page of [1, 0, 1]) result.current.turnTo(page);
  });
  cover(true);
  const [first, second] = [
    'Nobody from Orvanta asks for your PIN',
    'A stranger promises to double your coins. What do you do?',
  ];
  expect(events).toEqual([
    `Opened ${first} 1`,
    `Viewed ${first} 1`,
    `Swiped ${second} 2 Up 1`,
    `Viewed ${second} 2`,
    `Swiped ${first} 1 Down 1`,
    `Viewed ${first} 1`,
    `Swiped ${second} 2 Up 2`,
    `Viewed ${second} 2`,
    `Closed ${second} 2`,
  ]);
});
