/*
 * Renders real widgets with the app's own store and client and lets a test pass if nobody
 * complained. Complaints from three sources end in one spy: direct calls of console.error,
 * telemetry events that the mock sends there, and the report function of the environment.
 */
import { ApolloProvider } from '@apollo/client/react';
import { render } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { client } from '@/data/graphql/client';
import { store } from '@/data/store/store';
import { EnvironmentContext } from '@/design-system/foundation/widget';
import { renderNode } from '@/sdui/core/renderNode';
import { groups } from './Gallery';
import { installRegistries } from './registries';

vi.mock('@/core/telemetry/monitoring', async (original) => ({
  ...(await original<object>()),
  // console.error is looked up at each call, so an event reaches the spy that a test installs
  // later.
  recordCustomEvent: (...event: unknown[]) => console.error(...event),
}));

installRegistries();

test.each(Object.entries(groups))('in the group %s no widget fails or lacks a property', (_, { nodes }) => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  // Runs after a failed expectation too, so the next test starts with the real console.
  onTestFinished(() => complaint.mockRestore());
  render(
    <ApolloProvider client={client}>
      <LiveContext value={new LiveState(store)}>
        <EnvironmentContext value={{ theme: 'dark', report: complaint }}>
          {nodes.map((node, i) => renderNode(node, i))}
        </EnvironmentContext>
      </LiveContext>
    </ApolloProvider>,
  );
  expect(complaint.mock.calls).toEqual([]);
});
