import { readDate } from '@/core/dates';
import type { BadgeVariant } from '@/design-system/theme/vocabulary';
import type { StakingOffer } from './offer';

type When = string | number;

/** A stake of the user, present or past, as the backend describes it. */
export interface Stake {
  iconSrc: string;
  title: string;
  subTitle?: string;
  /** "locked_in", "cool_off", "matured" or "unlocked". */
  badgeStatus: BadgeVariant;
  badgeTitle: string;
  children?: readonly { label: string; value: string; type?: string }[];
  /** Part of the question whether to end the stake early. */
  description?: string;
  note?: string;
  data?: {
    symbol?: string;
    staking_uuid?: string;
    is_stake_cancelled?: boolean;
    duration_info?: {
      stake_duration?: { start_date?: When; end_date?: When };
      stake_cancel_date?: When;
      stake_withdraw_complete_date?: When;
    };
    additional_info?: unknown;
  };
  /** What the coin would earn if it were locked again. */
  earnData?: StakingOffer;
}

export function dayOf(date: unknown): string {
  const day = readDate((date ?? '') as string);
  return day.isValid() ? day.format('DD MMM YY') : '--';
}

/** The steps of a stake for its timeline, and the current one. */
export function stepsOf({ badgeStatus, data = {} }: Stake) {
  const { stake_duration = {}, stake_cancel_date, stake_withdraw_complete_date } = data.duration_info ?? {};
  const { start_date, end_date } = stake_duration;
  const steps = (...all: readonly [title: string, date: unknown][]) =>
    all.map(([title, date]) => ({ title, time: dayOf(date) }));
  const begin = ['Start Date', start_date] as const;
  if (badgeStatus === 'unlocked')
    return {
      currentStep: 1,
      steps: steps(
        [...begin],
        ['Unlocked Date', stake_cancel_date],
        ['Credited to your wallet', stake_withdraw_complete_date],
      ),
    };
  const isCooling = badgeStatus === 'cool_off';
  const coolFrom = isCooling && data.is_stake_cancelled ? stake_cancel_date : end_date;
  return {
    currentStep: badgeStatus === 'matured' ? 3 : isCooling ? 2 : 0,
    steps: steps(
      [...begin],
      [isCooling ? 'Lock-in end date' : 'Lockin End date', end_date],
      ['Cool off start date', coolFrom],
      ['Credit to your wallet', stake_withdraw_complete_date],
    ),
  };
}
