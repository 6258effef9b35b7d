import { render } from '@testing-library/react';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import type { TypedNode } from '@/core/layout';
import { isRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { EnvironmentContext } from '@/design-system/frame/widget';
import { renderNode } from '@/sdui/core/renderNode';
import { componentTypes, fetchWidgets, findComponent } from '@/sdui/kit/registries';
import { installRegistries } from '@/shell/registries';
import { Connected } from '@/testing/screen';
import { groups } from './Gallery';

vi.mock('./sampleFiles', () => import('@/testing/sampleFiles'));
vi.mock('@/core/platform/Animation', () => ({ Animation: () => <canvas /> }));
vi.mock('@/core/platform/Video', () => ({ Video: () => <canvas /> }));
vi.mock('@/core/telemetry/monitoring', async (original) => ({
  ...(await original<object>()),
  recordCustomEvent: (...event: unknown[]) => console.error(...event),
}));

beforeAll(installRegistries);

/** They keep state or a gap, log, wait for the backend, or say something over the page: nothing is seen in their place. */
const unseen = [
  'appRedirectionCard',
  'appendStateToRedux',
  'bottomSheet',
  'dynamicBankHandler',
  'footerComponent',
  'loadPageEvent',
  'marginView',
  'pageCallBackActions',
  'portfolioHackingComp',
  'profileAnalysisPieChartItem',
  'reduxInitialState',
  'resolveStateExpressions',
  'setReduxComponentState',
  'spacingView',
  'toast',
];

/** The types of all nodes in a layout, also of those that lie among attributes. */
function typesIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(typesIn);
  if (!isRecord(value)) return [];
  const inside = Object.values(value).flatMap(typesIn);
  return typeof value.type === 'string' ? [value.type, ...inside] : inside;
}

test('every layout type has a sample', () => {
  const shown = new Set(typesIn(Object.values(groups).map(({ nodes }) => nodes)).map(findComponent));
  const without = componentTypes().filter(
    (type) => !shown.has(findComponent(type)) && !unseen.includes(type),
  );
  expect(without).toEqual([]);
});

/** The samples themselves, out of the boxes that arrange them. */
const samplesIn = (node: TypedNode): readonly TypedNode[] =>
  node.type === 'cardContainer' && node.subComponents?.length && !node.attributes?.actions
    ? node.subComponents.flatMap(samplesIn)
    : [node];

const PICTURES = 'canvas, iframe, img, input, svg, textarea, video';
/** An empty view is nothing to see, a line or a dot is. */
function isPainted(view: Element) {
  const { backgroundColor, backgroundImage, borderTopWidth, borderBottomWidth } = getComputedStyle(view);
  const isFilled = !['', 'transparent', 'rgba(0, 0, 0, 0)'].includes(backgroundColor);
  const hasLine = Number.parseFloat(borderTopWidth) + Number.parseFloat(borderBottomWidth) > 0;
  return isFilled || hasLine || !['', 'none'].includes(backgroundImage);
}
const isSeen = (sample: Element) =>
  sample.textContent !== '' ||
  sample.querySelector(PICTURES) !== null ||
  [...sample.querySelectorAll('*')].some(isPainted);

test.each(Object.entries(groups))(
  'in the group %s no widget fails, lacks a property or draws nothing',
  async (_, { nodes, state }) => {
    await fetchWidgets(nodes);
    setEntries(state);
    const complaint = vi.spyOn(console, 'error').mockReturnValue();
    onTestFinished(() => complaint.mockRestore());
    const samples = nodes.flatMap(samplesIn);
    const { container } = render(
      <Connected>
        <EnvironmentContext value={{ theme: 'dark', report: complaint }}>
          {samples.map((node, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move
            <div key={i}>{renderNode(node, i)}</div>
          ))}
        </EnvironmentContext>
      </Connected>,
    );
    expect(complaint.mock.calls).toEqual([]);
    const empty = samples.filter(({ type }, i) => !unseen.includes(type) && !isSeen(container.children[i]!));
    expect(empty).toEqual([]);
  },
);
