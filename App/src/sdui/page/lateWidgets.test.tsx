import { act, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { text } from '@/core/nodes';
import { later } from '@/core/react/later';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { renderNode } from '@/sdui/core/renderNode';
import { fetchWidgets } from '@/sdui/kit/registries';
import { backend, installEngine } from '@/testing/pages';
import { Connected } from '@/testing/screen';
import { ServerPage } from './ServerPage';

afterEach(() => vi.restoreAllMocks());

const chart: LayoutNode = { type: 'priceChart', attributes: { label: 'BTC' } };
const widgets = { priceChart: ({ label }: { label: string }) => <p>Chart of {label}</p> };

test('a page appears whole, with the widgets whose file had to be fetched; without the file it can be tried again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const load = vi.fn(async () => widgets);
  load.mockRejectedValueOnce(new Error('bad line'));
  installEngine({ components: later(load, ['priceChart']) });
  const server = backend();
  const page = { components: [text('Bitcoin'), { type: 'gridContainer', subComponents: [chart] }] };
  const request = { document: FETCH_DYNAMIC_LAYOUT, variables: { page: 'COIN' } };
  render(<ServerPage request={request} />, { wrapper: Connected });

  await server.answer(page);
  expect(screen.queryByText('Bitcoin')).toBeNull();
  (await screen.findByText('Try again')).click();
  await vi.waitFor(() => expect(server.asked).toHaveLength(2));
  await server.answer(page);
  expect(screen.getByText('Bitcoin')).toBeTruthy();
  expect(screen.getByText('Chart of BTC')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a widget outside of a page fetches its own file, or appears as soon as something else has fetched it', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const load = vi.fn(async () => widgets);
  load.mockRejectedValueOnce(new Error('bad line'));
  installEngine({ components: later(load, ['priceChart']) });
  render(renderNode(chart, 'chart'), { wrapper: Connected });
  await vi.waitFor(() => expect(console.warn).toHaveBeenCalled());
  await act(() => fetchWidgets([chart]));
  expect(screen.getByText('Chart of BTC')).toBeTruthy();
});

test('a page also fetches the files of the widgets under its tabs, or the tabs would open empty', async () => {
  const load = vi.fn(async () => widgets);
  installEngine({ components: later(load, ['priceChart']) });
  const tabs = [{ key: 'Spot' }, { key: 'Boosted', bodyItems: [{ type: 'box', subComponents: [chart] }] }];
  await fetchWidgets([{ type: 'tabContainer', attributes: { tabs } }]);
  expect(load).toHaveBeenCalledOnce();
});
