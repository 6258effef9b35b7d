/*
 * Times a price formula through two expression resolvers against the same sum in plain code. A
 * LiveState over a fixed state hands out the tracked get, and one Reader serves all runs. Results
 * are microseconds per run; the resolver that is given the names of the entries may take three
 * times as long as the plain code.
 */
import { entryAt } from '@/core/entries';
import { resolveCustomExpression } from '@/core/expressions/attributes';
import { resolveExpression } from '@/core/expressions/tokens';
import { type Get, LiveState, Reader } from '@/core/react/tracked';
import { readKeys } from '@/core/records';
import type { Figure } from './figure';

const componentState = { qty_main: { value: '12', error: '' }, price_main: 150, fee_main: 2 };
const live = new LiveState({
  getState: () => ({ localState: { componentState } }),
  subscribe: () => () => {},
});
const reader = new Reader();
const names = Object.keys(componentState);

/** Microseconds of one evaluation as a widget does it. */
function evaluation(compute: (get: Get) => unknown, runs = 300_000): number {
  let start = 0;
  // Negative indices are an untimed warm-up: 300,000 runs are preceded by 60,000. The count must
  // be a multiple of five, or i never equals 0 and the clock is not started.
  for (let i = -runs / 5; i < runs; i++) {
    if (i === 0) start = performance.now();
    live.run(reader, (get) => compute(get));
  }
  return ((performance.now() - start) * 1000) / runs;
}

/**
 * With the state above this is 12 * 150 + 2 = 1802.
 */
const byHand = (get: Get) =>
  Number(readKeys(entryAt(get, 'qty_main'), ['value'])) * Number(entryAt(get, 'price_main')) +
  Number(entryAt(get, 'fee_main'));

export function expressions(): Figure[] {
  const baseline = evaluation(byHand);
  return [
    {
      what: 'an expression with three reads, beside plain code',
      measured: evaluation((get) => resolveCustomExpression('qty_main * price_main + fee_main', names, get)),
      baseline,
      unit: 'µs',
      bound: { times: 3 },
    },
    {
      what: 'the same as a token text, which is parsed each time',
      measured: evaluation((get) => resolveExpression('qty_main_exp * price_main_exp + fee_main_exp', get)),
      baseline,
      unit: 'µs',
    },
  ];
}
