import { ApolloProvider } from '@apollo/client/react';
import { act, render, screen, waitFor } from '@testing-library/react';
import { beforeAll, expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { client } from '@/data/graphql/client';
import { sandbox } from '@/data/session/testing';
import { store } from '@/data/store/store';
import { Card } from '@/design-system/foundation/Card';
import { Text } from '@/design-system/foundation/Text';
import { componentState, updateLocalState } from '@/sdui/core/componentState';
import { install } from '@/sdui/core/registries';
import { DynamicNestedTabBody } from './DynamicNestedTabBody';

const QUERY = 'getCoinPerformance';
const live = new LiveState(store);
const body = (isFocused: boolean) => (
  <LiveContext value={live}>
    <ApolloProvider client={client}>
      <DynamicNestedTabBody
        tab="Performance"
        isFocused={isFocused}
        nestedTabs={['Day', 'Week']}
        dataFetchDetails={{ query: QUERY }}
      />
    </ApolloProvider>
  </LiveContext>
);
const asked = async () =>
  (await sandbox.arrived(QUERY)).map(({ args }) => (args.params as { tabName: string }).tabName);
const choose = (selectedNestedName: string) =>
  act(() => updateLocalState('nestedSelectedTabData', { 0: { selectedNestedName } }));

beforeAll(async () => {
  install([{ components: { cardContainer: () => Card, text: () => Text } }]);
  await sandbox.reset();
});

test('a tab asks when it is opened, once for each tab inside it, and again when the page is pulled', async () => {
  const { rerender } = render(body(false));
  await new Promise((go) => setTimeout(go, 50));
  expect(await asked()).toEqual([]);

  rerender(body(true));
  await screen.findByText('Lowest');
  choose('Week');
  await waitFor(async () => expect(await asked()).toEqual(['Day', 'Week']));
  choose('Day');
  await screen.findByText('Lowest');

  const reported = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await sandbox.fault({ operation: QUERY, kind: 'fail' });
  act(() => updateLocalState('tabularScreenOnRefreshLoading', true));
  await waitFor(async () => expect(await asked()).toEqual(['Day', 'Week', 'Day']));
  expect(componentState().tabularScreenOnRefreshLoading).toBe(false);
  // what cannot be fetched anew stays
  await new Promise((go) => setTimeout(go, 50));
  expect(screen.getByText('Lowest')).toBeTruthy();

  choose('Week');
  expect(await screen.findByText('Try again')).toBeTruthy();
  expect(screen.queryByText('Lowest')).toBeNull();
  reported.mockRestore();
});
