import { withNumbers } from '@/core/money/parse';
import { own } from '@/core/records';

/** A length of deposit that an issuer offers, with its interest. */
export interface DepositPlan {
  id: number;
  tenure_months: number;
  /** Percent a year. */
  interest_rate: number;
  minimum_amount: number;
  maximum_amount: number;
  /** When interest is paid, in the words of the issuer. */
  interest_payout_frequency: string;
}

export interface Offer {
  plans: readonly DepositPlan[];
  /** The plans that are offered first. All others are in a sheet. */
  topPlans?: readonly DepositPlan[];
  /** The issuer's words for when interest is paid, by those of the form. */
  payoutModeMap: Readonly<Record<string, string>>;
}

/** The place of the plan that most users take. */
export const POPULAR = 2;

/** The plans to choose from, and the chosen one. Until the user chooses, that is the popular plan. */
export function plansFor(
  { plans, topPlans = [], payoutModeMap }: Offer,
  payout: string,
  chosen: number | null,
) {
  const frequency = own(payoutModeMap, payout) ?? '';
  const offered = (list: readonly DepositPlan[]) =>
    list
      .filter((plan) => plan.interest_payout_frequency === frequency)
      .map((plan) => withNumbers(plan, 'tenure_months', 'interest_rate'))
      // nobody can choose a plan without its length or rate
      .filter((plan) => plan.tenure_months > 0 && plan.interest_rate > 0);
  const all = offered(plans);
  const top = offered(topPlans);
  const months = chosen ?? top[POPULAR]?.tenure_months;
  return {
    top,
    tenures: [...new Set(all.map((plan) => plan.tenure_months))].sort((a, b) => a - b),
    plan: all.find((plan) => plan.tenure_months === months),
  };
}
