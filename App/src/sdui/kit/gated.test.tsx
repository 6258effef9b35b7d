/*
 * Checks what a press sends or holds back while the end of an earlier order is unknown. Each test
 * draws a button whose actions go through `bindAction`, presses it, and compares the route in
 * front, the entry `question_main` and the number of orders that reached the sandbox. The tests
 * share module state, so the entries, the screens and the sandbox are set anew before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { currentRoute } from '@/core/navigation/navigation';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { entries } from '@/data/store/entries';
import { Button } from '@/design-system/basics/Button';
import { actions } from '@/sdui/actions/fragment';
import { bindAction } from '@/sdui/core/bindAction';
import { onlyEntries } from '@/testing/entries';
import { openScreens } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { forgetUnanswered } from '@/testing/unanswered';
import { pressOn } from '@/testing/user';
import { followSent, orderSent } from './followSent';
import { install } from './registries';
import { thisScreen } from './thisScreen';

// `sentBy` answers with an empty list for a name that `findAction` does not know, so the gate
// could not see an order in an action that is not installed.
install([actions]);
beforeEach(async () => {
  openScreens('HOME');
  onlyEntries({ question_main: 'open' });
  await sandbox.reset();
});
// Unanswered orders are held in a module-level set. One left over would hold back the orders of
// the next test.
afterEach(forgetUnanswered);

const ORDER = 'placeActionOrder';
const call = (name: string, more = {}) => ({ params: { queries: [{ name, type: 'mutation' }], ...more } });
const order = call(ORDER, { sent: orderSent });
const close = { name: 'updateComponentState', params: { identifiers: { question_main: 'closed' } } };

/** Draws a button that starts these actions, and returns it. */
function buttonFor(...params: object[]) {
  const onClick = bindAction({ name: 'executeMultiOperations', params } as never);
  render(<Button title="Yes" onClick={onClick} />);
  return screen.getByRole('button');
}
const arrived = async () => (await sandbox.arrived(ORDER)).length;
/**
 * The rejection with `Unconfirmed` keeps the order in the set as lost. Its operation, "buy",
 * differs from `ORDER` on purpose: `orderSent` has a `look`, and that alone holds back any further
 * order.
 */
const loseOrder = () =>
  act(async () => followSent(Promise.reject(new Unconfirmed('lost')), thisScreen(), orderSent, 'buy'));

test('a press that was not meant does nothing at all; the next one does everything', async () => {
  const button = buttonFor(close, { name: 'callAPI', params: order });
  await act(async () => void fireEvent.click(button, { detail: 1 }));
  expect([entries().question_main, await arrived()]).toEqual(['open', 0]);
  await pressOn(button);
  await expect.poll(arrived).toBe(1);
  expect(entries().question_main).toBe('closed');
});

const ifClosed = { action: 'callAPI', params: order, condition: { question_main: 'closed' } };
const choice = (stateIdentifier: string, value: string) => ({
  name: 'onComponentClick',
  params: { params: { stateIdentifier, value, callback: ifClosed } },
});

// The last column is what `question_main` holds afterwards. In the first two rows the gate
// foresees the order before anything runs, so it stays "open". In the third, `close` has already
// written "closed" when the condition of the callback first holds, and only an inner gate stops
// the order.
test.each([
  ['that it sends', [close, { name: 'callAPI', params: order }], 'open'],
  ['that a choice of the same press leads to', [choice('question_main', 'closed')], 'open'],
  ['that the press itself makes possible', [close, choice('way_main', 'UPI')], 'closed'],
])(
  'while nobody knows how the last order has ended, a press waits with an order %s',
  async (_, all, left) => {
    await loseOrder();
    await pressOn(buttonFor(...all));
    expect(currentRoute()?.name).toBe('SENT_EARLIER');
    expect([entries().question_main, await arrived()]).toEqual([left, 0]);
  },
);

test('a choice that orders nothing this time is not held back', async () => {
  await loseOrder();
  await pressOn(buttonFor(choice('question_main', 'asked')));
  expect([currentRoute()?.name, entries().question_main]).toEqual(['HOME', 'asked']);
});

const CONSENT = 'saveActionConsent';
test.each([
  ['with nothing, after what was saved for it with the same answer', [CONSENT, ORDER], 'empty'],
  ['not at all, with another call after it', [ORDER, CONSENT], 'drop'],
])('an order that is answered %s is not sent again unasked', async (_, names, kind) => {
  // Faults reach up to the order itself: both calls in the first row, only the order in the
  // second.
  for (const operation of names.slice(0, names.indexOf(ORDER) + 1))
    await sandbox.fault({ operation, kind, acts: true });
  const queries = names.map((name) => ({ name, type: 'mutation' }));
  const button = buttonFor({ name: 'callAPI', params: { params: { queries, sent: orderSent } } });
  await pressOn(button);
  await expect.poll(arrived).toBe(1);
  await vi.waitFor(async () => {
    await pressOn(button);
    expect(currentRoute()?.name).toBe('SENT_EARLIER');
  });
  expect(await arrived()).toBe(1);
});
