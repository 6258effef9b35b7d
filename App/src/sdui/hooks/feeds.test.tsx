/*
 * Mounts the feed hooks against the sandbox and follows messages from the subscription into store
 * entries or child nodes. The tests tell apart who changed an entry, the feed itself or something
 * else, by counting how often a subscription has begun. They also cover what happens while a
 * screen is covered or left, and what null in a message does. Only the last test replaces the
 * client's subscribe, to choose the messages itself.
 */
import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/data/graphql/client';
import { entries, setEntries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { sandbox } from '@/testing/sandbox';
import { onScreen, sendAway } from '@/testing/screen';
import { useAttachDynamicSubscriptionV3 } from './attachedFeed';
import { useGenericRealtime } from './nodeFeed';
import { useAttachDynamicSubscriptionV2, useGenericRealtimeToState } from './stateFeed';

const FEED = 'fetchQuotes';
const begun = async () => (await sandbox.arrived(FEED)).length;
const quotes = () => entries().quotes as Record<string, { price: string }> | undefined;
/**
 * Waits for both symbols. After the entry has been emptied, this can only succeed once new
 * messages have been written.
 */
const quoted = () => vi.waitFor(() => expect(Object.keys(quotes() ?? {})).toEqual(['btc', 'eth']));

// The counts of begun subscriptions below are exact, so each test has to start from an empty
// record.
beforeEach(async () => {
  await sandbox.reset();
  onlyEntries({ symbols: ['btc', 'eth'], coin_main: 'eth' });
});

test('a feed begins again when something else changes its entry, and when its screen or the app comes back, but not by its own messages', async () => {
  const coin = onScreen(useAttachDynamicSubscriptionV3, {
    attributes: { attributesOnly: true, text: '…' },
    dataFetchDetails: {
      subscriptionQuery: FEED,
      subscriptionParams: { identifiers: { stateKey: 'quotes', assetSymbols: 'symbols' } },
      stateKey: 'quotes',
      symbol: 'coin_main',
      mapper: { text: 'price' },
      updateStateParams: [
        // a layout leaves items empty
        {} as never,
        { keyIdentifier: 'coin_main', stateMapper: { keyToMap: 'price', stateName: 'price' } },
      ],
    },
  });
  await quoted();
  // A later price that differs proves that a further message was written. The count of 1 then
  // shows that the feed did not take its own writing for a change from outside.
  const first = quotes()?.btc?.price;
  await vi.waitFor(() => expect(quotes()?.btc?.price).not.toBe(first));
  expect(await begun()).toBe(1);
  expect(coin.shown()?.attributes?.text).toBe(quotes()?.eth?.price);
  expect(entries().price).toBe(quotes()?.eth?.price);

  // This change does not come from the feed, so it has to begin a second time to fill the entry
  // again.
  act(() => setEntries({ quotes: {} }));
  await quoted();
  expect(await begun()).toBe(2);

  // The screen is covered first, then the app is sent away. Two subscriptions have begun by now,
  // so coming back makes 3 and then 4.
  for (const [i, leave] of [coin.cover, sendAway].entries()) {
    leave(true);
    act(() => setEntries({ quotes: {} }));
    // Long enough for a running feed to have filled the entry; it must stay empty while nobody
    // sees the screen.
    await new Promise((later) => setTimeout(later, 1200));
    expect(quotes()).toEqual({});
    leave(false);
    await quoted();
    expect(await begun()).toBe(3 + i);
  }
});

test('messages that are still gathered when the page closes are not lost, and the subscription names its use case', async () => {
  // A minute is far longer than the test runs, so the gathered messages can reach the store only
  // through leaving the page.
  const identifiers = { stateKey: 'quotes', assetSymbols: 'symbols', debounceThrottling: 60_000 };
  const list = onScreen(useAttachDynamicSubscriptionV2, {
    dataFetchDetails: {
      subscriptionQuery: FEED,
      subscriptionParams: { identifiers, useCase: 'WATCHLIST' },
    },
  });
  // this second feed shows that a message has come
  onScreen(useGenericRealtimeToState, {
    attributes: { subscriptionParams: { identifiers: { assetSymbols: ['eth'] }, updateStateValue: 'seen' } },
    dataFetchDetails: { subscriptionQuery: FEED },
  });
  await vi.waitFor(() => expect(entries().seen).toBeDefined());
  await new Promise((later) => setTimeout(later, 100));
  // Messages have come by now, as the second feed shows, yet the first still holds its own back.
  expect(quotes()).toBeUndefined();
  list.leave();
  // There is no waiting here: the entry must be written by the time leave returns.
  expect(Object.keys(quotes() ?? {})).toEqual(['btc', 'eth']);
  // Both feeds subscribe to the same field, and only one of them names a use case, so one match
  // among the requests is enough.
  expect((await sandbox.arrived(FEED)).map(({ args }) => args.params)).toContainEqual(
    expect.objectContaining({ useCase: 'WATCHLIST' }),
  );
});

test('a message changes the child that it names, and neither the layout nor the feed', async () => {
  const children = ['btc', 'eth', 'other'].map((id) => ({ attributes: { id, price: 'none' } }));
  const list = onScreen(useGenericRealtime, {
    attributes: { subscriptionParams: { identifiers: { assetSymbols: ['eth'] } } },
    dataFetchDetails: { subscriptionQuery: FEED },
    subComponents: children,
  });
  const prices = () => list.shown()?.subComponents?.map((child) => child.attributes?.price);
  await vi.waitFor(() => expect(prices()).toEqual(['none', expect.stringContaining('₹'), 'none']));
  // The hook must give changed copies; the child in the layout keeps its own price.
  expect(children[1]?.attributes.price).toBe('none');
  expect(await begun()).toBe(1);
});

test.each([
  [useGenericRealtimeToState, 'an order no longer says why it had stopped', undefined],
  [useAttachDynamicSubscriptionV2, 'a price stays known when a message is about something else', '₹5'],
])('null in a message, %o: %s', async (useData, _, left) => {
  // Does nothing until the hook subscribes. The hook has to do so while it mounts, or the first
  // message below would be lost.
  let next: (message: object) => void = () => {};
  const subscribe = vi.spyOn(client, 'subscribe').mockReturnValue({
    subscribe(to: { next: (answer: object) => void }) {
      next = (message) => to.next({ data: { [FEED]: message } });
      return { unsubscribe() {} };
    },
  } as never);
  onScreen(useData, {
    attributes: { subscriptionParams: { updateStateValue: 'live' } },
    dataFetchDetails: {
      subscriptionQuery: FEED,
      subscriptionParams: { identifiers: { stateKey: 'live', assetSymbols: 'symbols' } },
    },
  });
  // The second message replaces the status in both cases. Its null removes "told" for the first
  // hook, while the second keeps ₹5. toStrictEqual is needed because it also refuses a key that is
  // there but undefined.
  act(() => next({ btc: { status: 'On hold', told: '₹5' } }));
  act(() => next({ btc: { status: 'Placed', told: null } }));
  await vi.waitFor(() =>
    expect(entries().live).toStrictEqual({ btc: { status: 'Placed', ...(left && { told: left }) } }),
  );
  subscribe.mockRestore();
});
