/*
 * Drives watchConnection with a fake device, a fake fetch and fake timers, and compares the list
 * of states it announces. `device.report` plays the network, `answer` settles the oldest open
 * request, and advancing the clock brings the watcher to its next probe. Each test gets a new
 * watcher and an empty list.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { watchConnection } from './connection';

/**
 * Vitest moves vi.mock above the imports, so the object its factory uses has to be hoisted as
 * well.
 */
const device = vi.hoisted(() => ({ report: (_connected: boolean) => {} }));
vi.mock('@/core/platform/network', () => ({
  watchNetwork: (report: typeof device.report) => {
    device.report = report;
    return () => {};
  },
}));

/** Requests on their way, oldest first. */
let asked: { answer: (ok: boolean) => void; fail: () => void }[];
const states: string[] = [];
let stop: () => void;

/**
 * Moves the clock by nothing, but lets waiting promises run, so the watcher has acted on an answer
 * before the test goes on.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);
async function answer(how: 'up' | 'refused' | 'unreachable') {
  const request = asked.shift()!;
  if (how === 'unreachable') request.fail();
  else request.answer(how === 'up');
  await settle();
}
/**
 * After one unreachable address a probe asks a second, so both must fail before it finds the
 * connection down.
 */
const nobodyAnswers = async () => {
  await answer('unreachable');
  await answer('unreachable');
};

beforeEach(() => {
  vi.useFakeTimers();
  asked = [];
  states.length = 0;
  const request = () =>
    new Promise((go, fail) => asked.push({ answer: (ok) => go({ ok }), fail: () => fail() }));
  vi.stubGlobal('fetch', request);
  ({ stop } = watchConnection((state) => states.push(state)));
});
afterEach(() => {
  stop();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a loss is shown at once, counts as offline after five seconds, and ends when an address answers', async () => {
  device.report(false);
  await nobodyAnswers();
  // The state is already `lost`, so this report starts no further probe.
  device.report(false);
  expect(states).toEqual(['lost']);
  await vi.advanceTimersByTimeAsync(5000);
  // One refusal settles the probe, without a second request.
  await answer('refused');
  expect(states).toEqual(['lost', 'offline']);
  await vi.advanceTimersByTimeAsync(3000);
  // Still `offline`: the timer starts again, but the state is not announced twice.
  await nobodyAnswers();
  await vi.advanceTimersByTimeAsync(3000);
  await answer('unreachable');
  await answer('up');
  await vi.advanceTimersByTimeAsync(600);
  expect(states).toEqual(['lost', 'offline', 'back', 'online']);
  expect(vi.getTimerCount()).toBe(0);
});

test('a device that is wrong about its connection is not believed', async () => {
  device.report(false);
  await answer('up');
  expect(states).toEqual([]);
});

test('a probe that fails after the connection is back changes nothing', async () => {
  device.report(false);
  // Raises `newest` in the watcher, which puts the running probe out of date.
  device.report(true);
  await nobodyAnswers();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(states).toEqual([]);

  device.report(false);
  await nobodyAnswers();
  await vi.advanceTimersByTimeAsync(5000);
  device.report(true);
  await nobodyAnswers();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(states).toEqual(['lost', 'back', 'online']);
});
