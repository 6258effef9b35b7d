import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, renderHook, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import type { LayoutNode } from '@/core/layout';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { client } from '@/data/graphql/client';
import { entries, setEntries } from '@/data/store/entries';
import { addToastHost } from '@/design-system/sheets/toasts';
import { openAfter, orderPlaced } from '@/sdui/kit/openAfter';
import { patternLibrary } from '@/sdui/kit/patterns';
import { onlyEntries } from '@/testing/entries';
import { openNames, openScreens } from '@/testing/navigation';
import { backend, installEngine, stateNode } from '@/testing/pages';
import { sandbox } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { press } from '@/testing/user';
import { usePageOwned } from './pageState';
import { PageView } from './ServerPage';
import { type PageRequest, type Reason, useServerPage } from './useServerPage';

const toasts = vi.fn();
addToastHost((toast) => toast && toasts(toast.props?.title));

beforeAll(() => patternLibrary.fetch());
beforeEach(() => {
  installEngine();
  onlyEntries({});
  toasts.mockClear();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

type Request = Partial<Extract<PageRequest<{ page: string }>, { document: unknown }>>;

function Page({ reason = 'pull', ...request }: Request & { reason?: Reason }) {
  const page = useServerPage({
    document: FETCH_DYNAMIC_LAYOUT,
    variables: { page: 'ENDINGS' },
    ...request,
  });
  return (
    <>
      <button type="button" onClick={() => void page.refresh(reason)}>
        Pull
      </button>
      <PageView page={page} />
    </>
  );
}

test('the state of a page that is open several times goes with the last of them', async () => {
  const open = (key: string, isKept?: boolean) =>
    renderHook(({ keys }) => usePageOwned(keys, isKept), { initialProps: { keys: [key] } });
  onlyEntries({ amount_main: 1, 'amount_main-7': 2, 'amount_main-8': 3, other: 4 });
  const pages = [open('amount', true), open('amount'), open('amount_main')];
  for (const page of pages) {
    await Promise.resolve();
    expect(entries()).toHaveProperty('amount_main', 1);
    page.unmount();
  }
  await Promise.resolve();
  expect(entries()).toEqual({ 'amount_main-8': 3, other: 4 });
});

test('a page that does not come offers a way on; one that is there stays when it cannot be renewed', async () => {
  const server = backend();
  render(<Page />, screenForTest());
  await server.fail();
  await press('Try again');
  await server.answer('no layout');
  await press('Try again');
  await server.answer({ components: [text('Welcome')] });
  expect(toasts).not.toHaveBeenCalled();
  await press('Pull');
  await server.fail();
  expect(screen.getByText('Welcome')).toBeTruthy();
  expect(toasts).toHaveBeenCalledOnce();
});

test('a page that takes too long offers a way on, and a late answer still fills it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const server = backend();
  render(<Page />, screenForTest());
  await act(() => vi.advanceTimersByTimeAsync(30_000));
  expect(screen.getByText('Try again')).toBeTruthy();
  vi.useRealTimers();
  await server.answer({ components: [text('Welcome')] });
  expect(document.body.textContent).toBe('PullWelcome');
});

test('a page that does not load tells of the order before it, but no link can make it say so', async () => {
  openScreens('HOME');
  act(() => openAfter(orderPlaced(), () => navigate('DYNAMIC')));
  const failed = async (key?: string) => {
    const route = { key: key ?? currentRoute()!.key, name: 'DYNAMIC', params: { isOrderAccepted: 'true' } };
    const server = backend();
    const { unmount } = render(
      <NavigationRouteContext value={route}>
        <Page />
      </NavigationRouteContext>,
      screenForTest(),
    );
    await server.fail();
    const isTold = screen.queryByText('Your order is placed') !== null;
    if (key) unmount();
    return isTold;
  };
  expect(await failed('from a link')).toBe(false);

  expect(await failed()).toBe(true);
  await press('My orders');
  expect(openNames()).toEqual(['HOME', 'DYNAMIC', 'ORDERS']);
});

test.each([
  ['pull', 1],
  ['changed', 0],
] as const)(
  'a page moves down for the sign that it loads again, unless nobody has pulled: %s',
  async (reason, signs) => {
    const { answer } = backend();
    render(<Page reason={reason} />, { wrapper: screenForTest().wrapper });
    await answer({ components: [text('All endings')] });
    await press('Pull');
    expect(screen.queryAllByRole('progressbar')).toHaveLength(signs);
  },
);

test('a user who pulls twice gets the page, and no error message about the request that was given up', async () => {
  await sandbox.reset();
  render(<Page />, screenForTest());
  await screen.findByText('Amounts for trying');
  await press('Pull');
  await press('Pull');
  await vi.waitFor(async () => expect(await sandbox.arrived('fetchDynamicLayout')).toHaveLength(3));
  await sleep(100);
  expect(toasts).not.toHaveBeenCalled();
});

test('after an outage a page comes by itself once the user sees it, and takes nothing from them', async () => {
  vi.useFakeTimers();
  const server = backend();
  const { wrapper, cover } = screenForTest();
  render(<Page reason="changed" />, { wrapper });
  const wait = () => act(() => vi.advanceTimersByTimeAsync(20_000));
  const page = { components: [stateNode({ initialState: { amount: '' } }), text('How much?')] };
  await server.fail();
  cover(true);
  await wait();
  expect(server.asked).toHaveLength(1);
  cover(false);
  await act(async () => {});
  expect(server.asked).toHaveLength(2);
  screen.getByText('Try again');
  await server.answer(page);
  screen.getByText('How much?');

  await press('Pull');
  await server.fail();
  setEntries({ amount: '500' });
  await wait();
  await server.answer({ ...page, components: [...page.components, text('Up to ₹900')] });
  screen.getByText('Up to ₹900');
  expect(entries()).toEqual({ amount: '500' });
  await wait();
  expect(server.asked).toHaveLength(4);
  vi.useRealTimers();
});

test('the first actions of a covered page wait until the user sees it, and no message says that it could not be loaded again', async () => {
  const { wrapper, cover } = screenForTest();
  const server = backend();
  render(<Page />, { wrapper });
  cover(true);
  // a page may have nothing to show, and only actions to run
  await server.answer({
    onInit: { actions: [{ name: 'updateComponentState', params: { identifiers: { begun: true } } }] },
  });
  expect(entries()).toEqual({});
  await press('Pull');
  await server.fail();
  cover(false);
  expect(entries()).toEqual({ begun: true });
  expect(document.body.textContent).toBe('Pull');
  expect(toasts).not.toHaveBeenCalled();
});

test('the late answer to a page that was left changes nothing', async () => {
  const server = backend();
  const { unmount } = render(<Page stored="kept" />, screenForTest());
  unmount();
  await server.answer({
    components: [stateNode({ initialState: { late: 1 } })],
    onInit: { actions: [{ name: 'updateComponentState', params: { identifiers: { late: 2 } } }] },
  });
  expect(entries()).toEqual({});
  expect(Storage.readJson('kept')).toBeUndefined();
});

test('a page that the device has kept is there at once with its state, and gives way to the fresh one', async () => {
  const page = (words: string, seed: number) => ({
    components: [
      stateNode({ initialState: { seed } }),
      text(words),
      { type: 'realtimeText', attributes: { stateKey: 'localState.componentState.seed' } },
    ],
    onInit: { actions: [{ name: 'updateComponentState', params: { identifiers: { init: words } } }] },
  });
  Storage.writeJson('kept', page('Old', 1));
  const server = backend();
  render(<Page stored="kept" />, screenForTest());
  expect(document.body.textContent).toContain('Old1');
  expect(entries()).toEqual({ seed: 1 });
  await server.answer(page('New', 2));
  expect(document.body.textContent).toContain('New2');
  expect(entries()).toEqual({ seed: 2, init: 'New' });
  expect(Storage.readJson('kept')).toEqual(page('New', 2));
});

test('what the device has kept and cannot draw is dropped, and gives way to the fresh page', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const changed = () => {
    throw new Error('was another widget yesterday');
  };
  installEngine({ components: { changed: () => changed } });
  Storage.writeJson('kept', { components: [text('Old'), { type: 'changed' }] });
  const server = backend();
  render(<Page stored="kept" />, screenForTest());
  expect(Storage.readJson('kept')).toBeUndefined();
  await server.answer({ components: [text('New')] });
  expect(document.body.textContent).toBe('PullNew');
});

test('a page that begins anew has its initial state when the user comes back to it', async () => {
  const { wrapper, cover } = screenForTest();
  const server = backend();
  render(<Page />, { wrapper });
  const initialState = { choice: 'none' };
  await server.answer({ components: [stateNode({ initialState, isUpdateInitialStateOnFocus: true })] });
  setEntries({ choice: 'one' });
  cover(true);
  expect(entries()).toHaveProperty('choice', 'one');
  cover(false);
  expect(entries()).toHaveProperty('choice', 'none');
});

const loop: LayoutNode = {
  type: 'view',
  hookType: 'DYNAMIC',
  hookIdentifier: 'updateChildrenContent_main',
  stateIdentifier: 'loop',
};
const nested = (levels: number) => {
  let node: LayoutNode = text('deep');
  for (let i = 0; i < levels; i++) node = { type: 'view', subComponents: [node] };
  return node;
};

const hostile: Record<string, object> = {
  'a node that holds itself through the state': { ...loop },
  'nodes a thousand deep in each other': nested(1000),
  'a type that every object has': { type: 'constructor' },
  'a path to the prototype': {
    type: 'realtimeText',
    attributes: { stateKey: 'localState.componentState.__proto__.constructor.name' },
  },
  'an operation that is no name': {
    type: 'cardContainer',
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query: 'a(params: 1) { b } mutation c' },
  },
  'a pattern that runs for minutes': {
    type: 'text',
    hookType: 'DYNAMIC',
    hookIdentifier: 'regex_main',
    attributes: {
      expression: '^(a+)+$',
      stateKey: 'long',
      success: { text: 'matched' },
      failure: { text: '' },
    },
  },
  'an expression nested a thousand deep': {
    type: 'resolveStateExpressions',
    attributes: { expressions: { deep: `${'('.repeat(1000)}1${')'.repeat(1000)}` } },
  },
  'an action that is nothing': { type: 'button', attributes: { actions: { onClick: null } } },
  'children that are no list': { type: 'cardContainer', subComponents: 'none' },
  'a record in place of a text': { type: 'view', attributes: { text: { a: 1 } } },
  'an animation without a source': { type: 'vanillaLottie' },
};

test.each(Object.entries(hostile))('%s leaves the page standing', async (_, node) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  setEntries({ long: `${'a'.repeat(60)}!`, loop: [loop, loop] });
  const server = backend();
  render(<Page />, screenForTest());
  await server.answer({ components: [text('Above, '), node as LayoutNode, text('below')] });
  expect(document.body.textContent).toBe('PullAbove, below');
  expect(entries()).not.toHaveProperty('deep');
  expect(client.query).toHaveBeenCalledOnce();
});
