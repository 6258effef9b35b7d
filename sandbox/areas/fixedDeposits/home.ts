/*
 * Builds the home page of fixed deposits: the issuers, a calculator and some questions. The range
 * of tenures is worked out once from the plans when the module loads, and the calculator's rate
 * tables are then made from it for each page.
 */
import { box, node } from '@/core/nodes';
import { questions, tile, writeToUs } from '../../parts';
import type { Area, PageAnswer } from '../../server/area';
import { DEPOSIT, depositPlans } from '../../world/fixedDeposits';
import { issuerList, QUESTIONS } from './bookingPages';

const tenures = depositPlans.map(({ months }) => months);
const [shortest, longest] = [Math.min(...tenures), Math.max(...tenures)];

/** The best rate for a number of months. Between two plans the shorter one counts. */
function bestRate(months: number): number {
  // With plans of 12 and 24 months, 18 months counts as 12. A number below the shortest plan would
  // give -Infinity, so callers have to start at the shortest.
  const reached = Math.max(...tenures.filter((each) => each <= months));
  // Several plans may share a tenure, and the highest rate among them wins.
  return Math.max(...depositPlans.filter((plan) => plan.months === reached).map(({ rate }) => rate));
}
/**
 * Gives one entry for each month, both ends included: 6 to 60 months makes 55 entries. Rounding to
 * two decimals removes the tails of floating-point sums.
 */
const ratesWith = (more: number) =>
  Array.from({ length: longest - shortest + 1 }, (_, i) => ({
    tenure_months: shortest + i,
    interest_rate: Number((bestRate(shortest + i) + more).toFixed(2)),
  }));

/**
 * Minutes in an average month: 365 days of 1,440 minutes, divided by 12.
 */
const MONTH = 43_800;

const page = (): PageAnswer => [
  ...issuerList(),
  box(
    { px: 'sm', pb: 'lg' },
    node('fdInterestCalculator', {
      minAmount: DEPOSIT.least,
      maxAmount: DEPOSIT.most,
      minTenure: shortest,
      maxTenure: longest,
      initialMonths: 24,
      regularRates: ratesWith(0),
      seniorCitizenRates: ratesWith(0.5),
      withdrawalInterest: {
        '3 months': { interest_rate: -1, tenure_minutes: 3 * MONTH },
        '6 months': { interest_rate: -1, tenure_minutes: 6 * MONTH },
        Maturity: { interest_rate: 0 },
      },
      calculatorTitle: 'FD calculator',
      amountTitle: 'You deposit',
      tenureTitle: 'Tenure',
      interestRateTitle: 'Interest rate',
      seniorCitizenTitle: 'Are you 60 or older?',
      withdrawalTitle: 'Need it sooner?',
      withdrawalSubTitle: 'What you get back after',
      withdrawalNote: 'You earn 1% less interest if you withdraw early.',
    }),
    box({ height: 24 }),
    questions('New to deposits?', QUESTIONS),
    tile(writeToUs),
  ),
];

/** The home of fixed deposits. */
export const home: Area = { pages: { 'getFDHomeLayout Home': page } };
