import { expect, test, vi } from 'vitest';
import type { EventDetails } from '@/core/layout';
import { recorded } from '@/core/platform/vendors/recorded';
import { install } from './registries';
import { runAction, runNext } from './runAction';

const act = vi.fn();
install([{ actions: { act, late: { run: act, outlasts: true }, quiet: { run: act, logs: false } } }]);

const eventDetails: EventDetails = { component_name: 'Card', event_name: 'Pressed' };

test.each([
  ['among the parameters', () => runAction('act', { params: { eventDetails } }), 1],
  ['beside them', () => runAction('act', { eventDetails }), 1],
  ['in what an answer names', () => runNext({ name: 'act', params: { params: { eventDetails } } }), 1],
  ['of an action that outlasts its screen', () => runAction('late', { eventDetails }), 1],
  ['of an action that logs by itself', () => runAction('quiet', { params: { eventDetails } }), 0],
  ['of an action that nobody has', () => runAction('constructor', { eventDetails }), 0],
])('an event %s', async (_, run, times) => {
  const before = recorded('analytics').length;
  await run();
  expect(recorded('analytics').slice(before)).toHaveLength(times);
});

test('an action finds parameters, whoever runs it and whatever the server leaves out', async () => {
  await runAction('act', { page: 'HOME' }, 'typed');
  expect(act).toHaveBeenLastCalledWith({ page: 'HOME', params: {} }, 'typed', undefined);
  await runNext({ name: 'act' });
  expect(act).toHaveBeenLastCalledWith({ params: {} }, undefined, undefined);
  await runNext({ name: 'act', params: { page: 'HOME', params: { id: 1 } } });
  expect(act).toHaveBeenLastCalledWith({ page: 'HOME', params: { id: 1 } }, undefined, undefined);
});
