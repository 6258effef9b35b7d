/*
 * Tests the explore list of funds together with its filter, running the hooks and actions against
 * the sandbox backend and the real store. The pills and the list are separate hooks that meet only
 * in the store: pressing a pill changes the chosen one, and the list then asks for its funds. The
 * filter tests set store entries directly, then look at what an action or hook makes of them.
 */
import { act } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { readPath } from '@/core/records';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useFilterOptions } from '@/features/funds/filter/groups';
import { matching } from '@/features/funds/filter/search';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onScreen } from '@/testing/screen';
import { useFundList } from './fundList';
import { useFundPills } from './pills';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  // `is_ready_for_trade` is set so that the test can tell whether choosing a pill keeps the other
  // fields of `mfHome`.
  put('user', { mfHome: { is_ready_for_trade: true }, portfolioAnalysis: undefined });
  onlyEntries({});
});

/**
 * Mimics a pill from the server: the params of its onClick are what gets stored as the chosen
 * pill, and `returnTimePeriod` later picks the return shown on a card.
 */
const pill = (id: string, returnTimePeriod: string) => ({
  type: 'pills',
  attributes: { id, actions: { onClick: { params: { id, returnTimePeriod } } } },
});

test('a pill shows its funds, and does not change the analysis of the coins', async () => {
  const cardTemplate = {
    type: 'AssetCardLiteMF',
    attributes: { actions: { onClick: { page: 'ASSET_MUTUAL_FUND' } } },
  };
  // The list is mounted before the pills, so that its state without a chosen pill can be seen.
  const list = onScreen(useFundList, { attributes: { cardTemplate } });
  expect(list.shown()?.subComponents?.map(({ attributes }) => attributes?.isLoading)).toHaveLength(4);
  // Without a pill the request is skipped, so the four cards above are placeholders and nothing
  // has reached the backend.
  expect(await sandbox.arrived('getMFExploreFunds')).toEqual([]);

  const kinds = [pill('index', 'ThreeYearsReturn'), pill('steady', 'TwentyYearsReturn')];
  // Matches the first pill. The default is chosen without a press, which is what starts the first
  // request.
  const defaultItem = { id: 'index', returnTimePeriod: 'ThreeYearsReturn' };
  const pills = onScreen(useFundPills, {
    attributes: { subComponentDetails: { type: 'pills' }, defaultItem },
    subComponents: kinds,
  });
  // Reads the item inside each card, where the fund's own values are, rather than the attributes
  // of the card around it.
  const cards = () =>
    list.shown()?.subComponents?.map((card) => readPath(card, 'attributes.item.attributes')) ?? [];
  const params = { symbol: 'NIFTY50' };
  await vi.waitFor(() => expect(cards()).toContainEqual(expect.objectContaining({ rating: 5 })));
  // The name is the fund's, and "Equity Index" joins its category and sub-category. The pattern
  // allows at most two decimals, because returns are cut to two. The params of the action come
  // from the backend's answer, while the page comes from the template.
  expect(cards()).toContainEqual(
    expect.objectContaining({
      coinSymbol: 'Orchid Nifty 50 Index Fund',
      coinName: 'Equity Index',
      percentChange: expect.stringMatching(/^-?\d+(\.\d\d?)?$/),
      actions: { onClick: { page: 'ASSET_MUTUAL_FUND', params: expect.objectContaining(params) } },
    }),
  );

  // The hook replaces the action's name with a function, so pressing the second pill means calling
  // that function.
  const { name } = pills.shown()?.subComponents?.[1]?.attributes?.actions?.onClick ?? {};
  act(() => void (typeof name === 'function' && name()));
  expect(pills.shown()?.subComponents?.map(({ attributes }) => attributes?.variant)).toEqual([
    'secondary',
    'primary',
  ]);
  // no fund is old enough to have returns for this period
  await vi.waitFor(() =>
    expect(cards().map((card) => readPath(card, 'percentChange'))).toEqual(['--', '--', '--', '--']),
  );
  // The chosen pill is added to `mfHome` beside the existing field, and `portfolioAnalysis`, which
  // has pills of its own, stays untouched.
  expect(store.getState().user).toMatchObject({
    mfHome: { is_ready_for_trade: true, currentPill: { id: 'steady' } },
    portfolioAnalysis: undefined,
  });
});

// A press toggles one option within its group. Unticking Low in `{ risk: ['Low'], amc: ['A'] }`
// removes the `risk` key altogether: a filter counts as empty only when it has no keys, so an
// empty list left behind would still count as a filter.
test.each([
  ['the first of a group', {}, 'Low', { risk: ['Low'] }],
  ['another one', { risk: ['Low'] }, 'High', { risk: ['Low', 'High'] }],
  ['one that is ticked', { risk: ['Low', 'High'], amc: ['A'] }, 'Low', { risk: ['High'], amc: ['A'] }],
  ['the last of a group', { risk: ['Low'], amc: ['A'] }, 'Low', { amc: ['A'] }],
  ['no option', { risk: ['Low'] }, '', { risk: ['Low'] }],
])('a press on an option: %s', async (_, before, key, after) => {
  onlyEntries({ mfFilterSelectedCategory: before });
  await runAction('handleMFCheckbox', { params: { categoryKey: 'risk', key } });
  expect(entries().mfFilterSelectedCategory).toEqual(after);
});

test('the parts of the list that have a ticked option are open', async () => {
  // The first option parses to the part "Debt", which opens `collapsibleContainerDebt`. The second
  // cannot be parsed; that error is handled and must not keep the other parts from opening.
  onlyEntries({
    mfFilterActiveCategory: { key: 'category', subCategoryLayout: 'category' },
    mfFilterSelectedCategory: { category: ['["Debt","Liquid"]', 'no JSON'] },
  });
  const options = onScreen(useFilterOptions, { type: 'cardContainer' });
  // Maps the identifier of each part to whether it is open, so that the check does not depend on
  // the order of the parts.
  const isOpen = (list?: LayoutNode) =>
    Object.fromEntries(
      list?.subComponents?.map((part) => [part.componentIdentifier, part.attributes?.isOpened]) ?? [],
    );
  // Outlines stand in for the options until the answer arrives, hence the wait.
  await vi.waitFor(() =>
    expect(isOpen(options.shown()?.subComponents?.[0])).toMatchObject({
      collapsibleContainerDebt: true,
      collapsibleContainerHybrid: false,
    }),
  );
});

// The search ignores case. Text that matches nothing gives back all options instead of an empty
// list, as the last row shows.
test.each([
  ['lot', ['Lotus']],
  ['', ['Lotus', 'Orchid']],
  ['xyz', ['Lotus', 'Orchid']],
])('a search among options for "%s"', (text, found) => {
  const options = ['Lotus', 'Orchid'].map((label) => ({ attributes: { label } }));
  expect(matching(options, text).map(({ attributes }) => attributes?.label)).toEqual(found);
});
