import { render } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { EnvironmentContext } from '@/design-system/frame/widget';
import { renderNode } from '@/sdui/core/renderNode';
import { fetchWidgets } from '@/sdui/kit/registries';
import { installRegistries } from '@/shell/registries';
import { Connected } from '@/testing/screen';
import { groups } from './Gallery';

vi.mock('@/core/telemetry/monitoring', async (original) => ({
  ...(await original<object>()),
  recordCustomEvent: (...event: unknown[]) => console.error(...event),
}));

installRegistries();

test.each(Object.entries(groups))(
  'in the group %s no widget fails or lacks a property',
  async (_, { nodes }) => {
    await fetchWidgets(nodes);
    const complaint = vi.spyOn(console, 'error').mockReturnValue();
    onTestFinished(() => complaint.mockRestore());
    render(
      <Connected>
        <EnvironmentContext value={{ theme: 'dark', report: complaint }}>
          {nodes.map((node, i) => renderNode(node, i))}
        </EnvironmentContext>
      </Connected>,
    );
    expect(complaint.mock.calls).toEqual([]);
  },
);
