import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const rates = (more: number) =>
  [12, 13, 14, 15, 16, 17, 18].map((tenure_months) => ({
    tenure_months,
    interest_rate: 7 + tenure_months / 10 + more,
  }));
const words = {
  calculatorTitle: 'What will it grow to?',
  amountTitle: 'You deposit',
  tenureTitle: 'For',
  interestRateTitle: 'Interest in a year',
  seniorCitizenTitle: 'Are you 60 or older?',
  withdrawalTitle: 'Need it sooner?',
  withdrawalSubTitle: 'What you get back after',
  withdrawalNote: 'Who ends a deposit early earns 1% a year less.',
};
const range = { minAmount: 5000, maxAmount: 20_000_000, minTenure: 12, maxTenure: 18 };

export const samples: Samples = {
  title: 'Home of the deposits',
  about: 'What there is to know about deposits, and what they earn.',
  nodes: [
    named('The whole page', node('fdHome')),
    named(
      'Interest',
      node('fdInterestCalculator', {
        ...range,
        ...words,
        initialMonths: 15,
        regularRates: rates(0),
        seniorCitizenRates: rates(0.5),
        withdrawalInterest: {
          '1 month': { interest_rate: 'No interest' },
          '6 months': { interest_rate: -1, tenure_minutes: 262_800 },
          'The end': {},
        },
      }),
    ),
    named('No rates', node('fdInterestCalculator', { ...range, ...words })),
  ],
};
