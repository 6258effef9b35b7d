/*
 * Sample data that shows the deposit form on its own, with a few plans and two payout choices.
 */
import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

/**
 * The length doubles as the id, so two sample plans must not share a length.
 */
const plan = (tenure_months: number, interest_rate: number) => ({
  id: tenure_months,
  tenure_months,
  interest_rate,
  minimum_amount: 5000,
  maximum_amount: 1_000_000,
  interest_payout_frequency: 'Cumulative',
});
/**
 * These three are also spread into `plans`. The plan of 60 months is added only there, so it is a
 * length that the form knows but that is not among the top plans.
 */
const topPlans = [plan(12, 8.1), plan(24, 8.25), plan(36, 8.05)];

export const samples: Samples = {
  title: 'Form for a fixed deposit',
  about: 'How much, for how long, and when the interest is paid.',
  nodes: [
    screen(
      720,
      node('buyFDForm', {
        amountTitle: 'How much?',
        interestRateTitle: 'For how long?',
        interestSheetCTATitle: 'All rates',
        interestSheetURL: 'https://bank.example/rates',
        customDateTitle: 'Another length',
        payoutFrequencyTitle: 'When do you want the interest?',
        payoutOptions: [
          { label: 'At the end', value: 'At Maturity' },
          { label: 'Every month', value: 'Monthly' },
        ],
        payoutModeMap: { 'At Maturity': 'Cumulative', Monthly: 'Monthly' },
        plans: [...topPlans, plan(60, 7.9)],
        topPlans,
        tncTitle: 'The terms of the deposit',
        tncText: 'are fine with me.',
        tncURL: 'https://bank.example/terms',
        buttonCTATitle: 'Continue',
        buttonCTAAction: { name: 'goBack' },
      }),
    ),
  ],
};
