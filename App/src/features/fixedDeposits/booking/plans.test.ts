/*
 * Checks which plan and which lengths `plansFor` derives from an offer, a payout and a length. The
 * ids tell the plans apart, and each rate equals its id.
 */
import { expect, test } from 'vitest';
import { plansFor } from './plans';

const plan = (id: number, tenure_months: number, interest_payout_frequency: string) => ({
  id,
  tenure_months,
  interest_rate: id,
  minimum_amount: id * 1000,
  maximum_amount: 1_000_000,
  interest_payout_frequency,
});
const topPlans = [plan(1, 12, 'Cumulative'), plan(2, 24, 'Cumulative'), plan(3, 36, 'Cumulative')];
/**
 * Deliberately unsorted. Three plans run for 12 months: 4 pays monthly, while 1 and 6 are both
 * cumulative, and plan 1 is expected to win.
 */
const plans = [plan(5, 60, 'Cumulative'), plan(4, 12, 'Monthly'), ...topPlans, plan(6, 12, 'Cumulative')];
const offer = { plans, topPlans, payoutModeMap: { 'At Maturity': 'Cumulative', 'Every month': 'Monthly' } };

// Without a length, the cumulative payout yields plan 3 of `topPlans`. The monthly payout yields
// none, although plan 4 is monthly, as no top plan is.
test.each<[payout: string, months: number | null, id: number | undefined]>([
  ['At Maturity', null, 3],
  ['At Maturity', 60, 5],
  ['At Maturity', 12, 1],
  ['Every month', 12, 4],
  // no plan has this length and payout, and the rate of another plan would be wrong
  ['Every month', 24, undefined],
  ['Every month', null, undefined],
  ['Never', 12, undefined],
])('interest "%s" for %j months is plan %j', (payout, months, id) => {
  expect(plansFor(offer, payout, months).plan?.id).toBe(id);
});

test('a plan is found by its length, also where that is written as a text', () => {
  const written = plans.map((each) => ({ ...each, tenure_months: String(each.tenure_months) as never }));
  // The result carries the number 60 again, not the text "60".
  expect(plansFor({ ...offer, plans: written }, 'At Maturity', 60).plan).toEqual(plan(5, 60, 'Cumulative'));
});

test('each length is offered once, the shortest first, and none without its rate', () => {
  // One plan lacks its rate and the other its length, so 18 must not appear among the lengths.
  const incomplete = [
    { ...plan(7, 18, 'Cumulative'), interest_rate: null as never },
    plan(8, undefined as never, 'Cumulative'),
  ];
  const all = { ...offer, plans: [...incomplete, ...plans] };
  expect(plansFor(all, 'At Maturity', null).tenures).toEqual([12, 24, 36, 60]);
});
