/*
 * Draws small widgets from hand-made layout nodes and checks what `renderNode` makes of them: what
 * is left out and reported, how actions are bound, which nodes draw again, and how fetched content
 * arrives, fails or replaces a node. Before each test the widgets, hooks, actions and orders are
 * installed anew and the two shared spies are cleared. Tests that need a server reset the sandbox
 * and sign in first, and set its faults before the request that should meet them. Others write the
 * answer into the client's cache and need no server for it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { navigatePop } from '@/core/navigation/navigation';
import { recorded } from '@/core/platform/vendors/recorded';
import { later } from '@/core/react/later';
import { useTracked } from '@/core/react/tracked';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { CREATE_TRADE, FETCH_OFFER_DETAILS } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { client } from '@/data/graphql/client';
import { setEntries } from '@/data/store/entries';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { findUnanswered, forgetSent } from '@/sdui/kit/followSent';
import { install } from '@/sdui/kit/registries';
import { openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { ScreenContext } from './nodeContext';
import { renderNode } from './renderNode';

/**
 * Gets the name of each `Box` and a line for each run of `useEntry`, in the order in which they
 * are drawn, so a test can tell which nodes were drawn again.
 */
const drawn = vi.fn();
const pressed = vi.fn();
/**
 * The button hands the fixed value 'reported' to its action, so a test can see whether a value
 * from the widget gets through to the handler.
 */
const Box = widget<{ name: string; onPress?: (value: string) => void }>(
  'Box',
  { required: ['name'] },
  ({ name, onPress, children }) => {
    drawn(name);
    return (
      <div>
        <button type="button" onClick={() => void attempt(() => onPress?.('reported'))}>
          {name}
        </button>
        {children}
      </div>
    );
  },
);
/**
 * The role lets the tests find and count the cards that a query brought, whatever their content.
 */
const Row = ({ children }: { children?: ReactNode }) => <i role="note">{children}</i>;
const Pill = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <button type="button" onClick={onClick}>
    {label}
  </button>
);
/**
 * Installed through `later`, so its file has to be fetched before a list that holds it can be
 * drawn.
 */
const Scale = widget<{ unit: number }>('Scale', { fetched: { unit: 'number' } }, ({ unit }) => <p>{unit}</p>);
/**
 * A default value of a parameter applies to undefined but not to null: a null that reached this
 * widget would leave the paragraph empty.
 */
const Sign = ({ text = 'Usual' }: { text?: string }) => <p>{text}</p>;
const useEmptied = (node: LayoutNode) => ({ itemData: withAttributes(node, { text: null }) });
/**
 * The kind 'any' lets a fetched node without a label pass the check, so the lack shows up when the
 * widget itself is drawn.
 */
const Hint = widget<{ label?: string }>(
  'Hint',
  { required: ['label'], fetched: { label: 'any' } },
  ({ label }) => label,
);
/**
 * Reads one entry through `useTracked`, so a change of another entry does not concern the node.
 * `String` makes a missing entry visible as the text 'undefined' instead of leaving the required
 * name empty.
 */
const useEntry = (node: LayoutNode) => {
  drawn(`hook ${node.stateIdentifier}`);
  const name = useTracked((get) => get(`localState.componentState.${node.stateIdentifier}`));
  return { itemData: { ...node, attributes: { name: String(name) } } };
};

beforeEach(() => {
  install([
    {
      components: {
        box: () => Box,
        hint: () => Hint,
        sign: () => Sign,
        cardContainer: () => Row,
        pills: () => Pill,
        ...later(async () => ({ scale: Scale }), ['scale']),
      },
      actions: { press: pressed },
      hooks: { entry: () => undefined, useEntry, useEmptied },
      orders: { createTrade: CREATE_TRADE },
      ownParts: { total: true },
    },
  ]);
  drawn.mockClear();
  pressed.mockClear();
});

/**
 * The place in the list serves as the key, so drawing the same nodes again meets the same
 * elements.
 */
const show = (...nodes: unknown[]) =>
  render(<Connected>{nodes.map((node, i) => renderNode(node as LayoutNode, i))}</Connected>);

/**
 * Picks the reports about one widget from what monitoring has recorded: the event comes first, the
 * widget's name second and the details third.
 */
const removed = (name: string) =>
  recorded('monitoring').filter(({ args }) => args[0] === 'UIComponentRemoved' && args[1] === name);

test('what cannot be drawn leaves the rest standing, and is reported once', () => {
  // `JSON.parse` makes `__proto__` a property of the object's own, as in a layout from the server;
  // in an object literal it would set the prototype instead. If it got through to the props,
  // 'planted' could appear as the children.
  const hostile = JSON.parse(
    '{"type":"box","attributes":{"name":"kept","__proto__":{"children":"planted"}}}',
  );
  // 'constructor' is a name that every plain object inherits, so it must not be taken for a
  // registered widget. The fourth node is a known box that lacks its required name, and is the one
  // that gets reported.
  const nodes = [{ type: 'constructor' }, { type: 'nobody' }, null, { type: 'box' }, hostile];
  const { rerender } = show(...nodes);
  // The very same node objects are drawn a second time: the count below would be two if each
  // drawing reported anew.
  rerender(<Connected>{nodes.map((node, i) => renderNode(node as LayoutNode, i))}</Connected>);
  expect(document.body.textContent).toBe('kept');
  expect(removed('box')).toHaveLength(1);
});

test('null that a hook lays over a node takes the attribute away: the widget has its default', () => {
  show({ type: 'sign', hookType: 'DYNAMIC', hookIdentifier: 'useEmptied', attributes: { text: 'Sold out' } });
  expect(document.body.textContent).toBe('Usual');
});

// 'toString' is inherited by every plain object, so a careless lookup would find a function for
// it. The single recorded call shows that the second click ran nothing.
test('an action gets its record and the reported value; an unknown action does nothing', () => {
  const descriptor = { name: 'press', params: { page: 'MARKET' } };
  show(
    { type: 'box', attributes: { name: 'known', actions: { onPress: descriptor } } },
    { type: 'box', attributes: { name: 'unknown', actions: { onPress: { name: 'toString' } } } },
  );
  fireEvent.click(screen.getByText('known'));
  fireEvent.click(screen.getByText('unknown'));
  expect(pressed.mock.calls).toEqual([[descriptor, 'reported', undefined]]);
});

test('a changed entry draws the node that shows it, and nothing around it', () => {
  setEntries({ first: 'one', second: 'two' });
  const fed = (entry: string) => ({
    type: 'box',
    hookType: 'DYNAMIC',
    hookIdentifier: 'useEntry',
    stateIdentifier: entry,
  });
  show({ type: 'box', attributes: { name: 'parent' }, subComponents: [fed('first'), fed('second')] });
  // Forgets the first drawing, so that what is recorded from here on comes from the change alone.
  drawn.mockClear();
  act(() => setEntries({ second: 'changed' }));
  expect(screen.getByText('changed')).toBeTruthy();
  // Neither 'parent' nor 'hook first' is in the list: the hook of the second node ran again, and
  // then its box.
  expect(drawn.mock.calls.flat()).toEqual(['hook second', 'changed']);
});

/** A node that brings its own content, on a page that the user may pull. */
function fetching(symbol: string) {
  // Made once and shared by both drawings of a page, so that they differ in `refresh` alone.
  const node: LayoutNode = {
    type: 'box',
    attributes: { name: 'list' },
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query: 'getCoinHolding', params: { symbol } },
  };
  return (refresh: boolean) => (
    <Connected>
      <ScreenContext value={{ route: {}, refresh }}>{renderNode(node, 1)}</ScreenContext>
    </Connected>
  );
}

test('a node whose content does not come can be tried again in its place; what cannot be renewed stays', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await sandbox.reset();
  await signInForTest();
  // Each call spoils one request: the first makes the node offer 'Try again', the second hits the
  // renewal after the pull.
  const fail = () => sandbox.fault({ operation: 'getCoinHolding', kind: 'fail', times: 1 });
  const page = fetching('eth');
  await fail();
  const { rerender } = render(page(false));
  fireEvent.click(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  const shown = (await screen.findAllByRole('note')).length;
  await fail();
  rerender(page(true));
  // Waits for the second warning, one for each failed request. Counting the cards earlier would
  // prove nothing, as the renewal might still be on its way.
  await waitFor(() => expect(console.warn).toHaveBeenCalledTimes(2));
  expect(screen.getAllByRole('note')).toHaveLength(shown);
});

test('a node named like a part that widgets draw by themselves is drawn only directly on the page', () => {
  // The same part stands on the page and inside itself. The outer one is drawn at level 'page';
  // the inner one gets the default 'nested', where `isOwnPart` leaves it out.
  const total = { type: 'box', componentIdentifier: 'total', attributes: { name: 'Total' } };
  render(<Connected>{renderNode({ ...total, subComponents: [total] }, 1, undefined, 'page')}</Connected>);
  expect(screen.getAllByText('Total')).toHaveLength(1);
});

test('a node brings its children from the server, and again when the page is pulled', async () => {
  await sandbox.reset();
  await signInForTest();
  const page = fetching('btc');
  const { rerender } = render(page(false));
  expect(await screen.findAllByRole('note')).not.toHaveLength(0);
  rerender(page(true));
  // One request belongs to the first drawing and one to the pull.
  await waitFor(async () => expect(await sandbox.arrived('getCoinHolding')).toHaveLength(2));
});

test('what a query brings without all that its widget needs is left out, and reported once', async () => {
  setEntries({ first: 'fed' });
  // The first three must be left out: an unknown type, a box without a name and a unit that is no
  // number. The '12 ' with a space can be read as a number. The last box has no name either, but
  // its hook brings one.
  const answer = [
    { type: 'nobody', componentIdentifier: 'unknown' },
    { type: 'box', componentIdentifier: 'nameless' },
    { type: 'scale', componentIdentifier: 'unitless', attributes: { unit: 'wide' } },
    { type: 'hint', componentIdentifier: 'hint' },
    { type: 'scale', attributes: { unit: '12 ' } },
    { type: 'box', attributes: { name: 'sound ' } },
    { type: 'box', hookType: 'DYNAMIC', hookIdentifier: 'useEntry', stateIdentifier: 'first' },
  ];
  // The operation and the variables must be those that the node asks with, or the cache would not
  // find the answer. The list below names no params, which matches the empty ones here.
  client.writeQuery({
    query: layoutOperation('query', 'getRows'),
    variables: { params: {} },
    data: { getRows: answer },
  });
  const list: LayoutNode = {
    type: 'box',
    attributes: { name: 'list of ' },
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query: 'getRows' },
  };
  const page = (refresh: boolean) => (
    <Connected>
      <ScreenContext value={{ route: {}, refresh }}>{renderNode(list, 1)}</ScreenContext>
    </Connected>
  );
  const { rerender } = render(page(false));
  // The text also shows that the unit arrived as the number 12: left as it was, '12 ' would put a
  // space before 'sound'.
  await waitFor(() => expect(document.body.textContent).toBe('list of 12sound fed'));
  rerender(page(true));
  // Checked without waiting: the list has to stay on the screen while the page is being renewed.
  expect(document.body.textContent).toBe('list of 12sound fed');
  // the last one passes, and its widget draws nothing by itself
  const reports = ['unknown', 'nameless', 'unitless', 'hint'].map((name) =>
    removed(name).map(({ args }) => args[2]),
  );
  // An unknown type leaves no report of this kind, while the other three have exactly one each,
  // although the list was drawn twice.
  expect(reports).toMatchObject([
    [],
    [{ faultyKey: 'name' }],
    [{ faultyKey: 'unit' }],
    [{ faultyKey: 'NA' }],
  ]);
});

test('a node that replaces another one has its own actions, and takes over the others', async () => {
  const answer = {
    type: 'box',
    attributes: { name: 'new', actions: { onPress: { name: 'press', page: 'NEW' } } },
  };
  const plain = { type: 'box', attributes: { name: 'plain' } };
  for (const [query, node] of Object.entries({ getNode: answer, getPlainNode: plain }))
    client.writeQuery({
      query: layoutOperation('query', query),
      variables: { params: {} },
      data: { [query]: node },
    });
  const first = (query: string) => ({
    type: 'box',
    attributes: { name: 'old', attributesOnly: true, actions: { onPress: { name: 'press', page: 'OLD' } } },
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query },
  });
  show(first('getNode'), first('getPlainNode'));
  fireEvent.click(await screen.findByText('new'));
  fireEvent.click(await screen.findByText('plain'));
  // The new node's own action gets the value that the widget reports. The plain node has none, so
  // the old action runs in its place, without that value.
  expect(pressed.mock.calls.map(([{ page }, reported]) => [page, reported])).toEqual([
    ['NEW', 'reported'],
    ['OLD', undefined],
  ]);
});

test('no layout chooses the theme', () => {
  const Themed = () => <p>{useTheme().theme}</p>;
  const themed = widget('Themed', {}, Themed);
  install([{ components: { themed: () => themed } }]);
  // `propsOf` takes `theme` out of the attributes, so 'light' does not reach the widget.
  show({ type: 'themed', attributes: { theme: 'light' } });
  expect(document.body.textContent).toBe('dark');
});

test('an order is sent once, however often the button is pressed, and a lost answer is not called a failure', async () => {
  await sandbox.reset();
  await signInForTest();
  // Loses the answer to the first trade alone; the two later orders are answered.
  await sandbox.fault({ operation: 'createTrade', kind: 'drop', ms: 100, times: 1 });
  const wanted = { depositCoin: 'inr', destinationCoin: 'btc', depositCoinAmount: 100 };
  const buy = async (name: string) => {
    // Each button asks for an offer of its own, so the three are separate orders and not repeats
    // of one.
    const offerReferenceId = readPath(await ask(FETCH_OFFER_DETAILS, wanted), 'data.offerReferenceId');
    const queryMutationVariables = { ...wanted, depositCoinAmount: '100', offerReferenceId };
    const queryMutationParams = { queryMutationName: 'createTrade', queryMutationVariables };
    const onPress = { name: 'press', queryMutationParams };
    return { type: 'box', attributes: { name, actions: { onPress } } };
  };
  show(await buy('Buy'), await buy('Buy more'), await buy('Buy the last'));
  const toasts = vi.fn();
  const { addToastHost } = await import('@/design-system/sheets/toasts');
  const leave = addToastHost((toast) => toasts(toast?.props?.title));
  // The second and third click fall into the time in which the first order is still unanswered.
  for (let i = 0; i < 3; i++) fireEvent.click(screen.getByText('Buy'));
  await waitFor(() => expect(toasts).toHaveBeenLastCalledWith(expect.stringContaining('could not confirm')));
  expect(await sandbox.arrived('createTrade')).toHaveLength(1);
  // The action runs when an answer leads on to a page, and a lost answer has none to lead with.
  expect(pressed).not.toHaveBeenCalled();

  // the user was told of the lost one
  forgetSent(findUnanswered(() => true)!);
  fireEvent.click(screen.getByText('Buy more'));
  // This order is answered while its screen is in front, so `lead` runs the action for the first
  // time.
  await waitFor(() => expect(pressed).toHaveBeenCalledOnce());

  // once the user has left the screen, the answer opens no page
  openScreens('HOME', 'ASSET');
  fireEvent.click(screen.getByText('Buy the last'));
  // Leaves right after the click, before the answer can arrive, so `isInFront` no longer holds and
  // a message takes the place of the page.
  act(() => navigatePop());
  await waitFor(() => expect(toasts).toHaveBeenLastCalledWith('Your order for Bitcoin is placed'));
  expect(pressed).toHaveBeenCalledOnce();
  leave();
});
