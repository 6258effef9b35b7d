import { ApolloProvider } from '@apollo/client/react';
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { recordCustomEvent } from '@/core/telemetry/monitoring';
import { client } from '@/data/graphql/client';
import { store } from '@/data/store/store';
import { EnvironmentContext } from '@/design-system/foundation/widget';
import { renderNode } from '@/sdui/core/renderNode';
import { groups } from './Gallery';
import { installRegistries } from './registries';

vi.mock('@/core/telemetry/monitoring', async (original) => ({
  ...(await original<object>()),
  recordCustomEvent: vi.fn(),
}));

installRegistries();

test.each([...Object.entries(groups), ['zz', { nodes: [{ type: 'genericBadge' }] }]] as any)('in the group %s no widget fails or lacks a property', (_: any, { nodes }: any) => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  render(
    <ApolloProvider client={client}>
      <LiveContext value={new LiveState(store)}>
        <EnvironmentContext value={{ theme: 'light', report: complaint }}>
          {nodes.map((node: any, i: any) => renderNode(node, i))}
        </EnvironmentContext>
      </LiveContext>
    </ApolloProvider>,
  );
  expect([...complaint.mock.calls, ...vi.mocked(recordCustomEvent).mock.calls]).toEqual([]);
});

import { foundation } from '@/design-system/foundation/fragment';
import { containers } from '@/design-system/containers/fragment';
test('zz', () => {
  const seen = new Set();
  const walk = (n: any) => { if (Array.isArray(n)) n.forEach(walk); else if (n && typeof n === 'object') { if (n.type) seen.add(n.type); Object.values(n).forEach(walk); } };
  walk(Object.values(groups).map((g) => g.nodes));
  console.log('MISSING', [...Object.keys(foundation.components), ...Object.keys(containers.components)].filter((t) => !seen.has(t)).join());
});
