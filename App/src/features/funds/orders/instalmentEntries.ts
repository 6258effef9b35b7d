import { useEffect, useEffectEvent } from 'react';
import { ordinal } from '@/core/dates';
import { removeEntries, setEntries } from '@/data/store/entries';
import { type Instalments, instalmentsOn } from './instalments';
import type { BuyProps } from './props';

// With the registrar of the funds, the backend's own nodes read the day and the dates of a plan from these entries.

const FIRST = 'state_mf_firstInstallment_text';
const NEXT = 'state_mf_nextInstallment_text';
const ICON = 'state_mf_firstInstallmentInfoIcon_icon';
const MESSAGE = 'state_mf_installmentBottomSheetDate_text';
const DAY = 'state_mf_installment_day';
const IS_PAID_NOW = 'state_mf_payment_flow';

/** The first two instalments of a plan that is paid on the chosen day. */
export function instalmentsOf(form: BuyProps, chosen: number): Instalments {
  const { firstInstallment, nextInstallment, sipDetails, sipInstallmentRange = [] } = form;
  const dates = instalmentsOn(chosen, sipInstallmentRange);
  if (chosen !== Number(sipDetails?.defaultSIPDate)) return dates;
  // the backend knows the dates for its own day, also where the clock of the phone is wrong
  const { first = dates.first, next = dates.next } = { first: firstInstallment, next: nextInstallment };
  return { first, next, isPaidNow: dates.isPaidNow || !sipInstallmentRange.length };
}

export function showInstalments(form: BuyProps, chosen: number) {
  const { first, next, isPaidNow } = instalmentsOf(form, chosen);
  const message = form.installmentBottomSheetDateMessage ?? '';
  setEntries({
    [FIRST]: first,
    [NEXT]: next,
    [ICON]: isPaidNow ? (form.installmentInfoIcon ?? '') : '',
    [MESSAGE]: message.replace('%%', ordinal(Number.parseInt(next, 10) || 0)),
  });
}

export const setInstalmentDay = (form: BuyProps, day: number) =>
  setEntries({ [DAY]: day, [IS_PAID_NOW]: instalmentsOf(form, day).isPaidNow });

/** Writes the entries when the form opens. The backend's button waits for the day, even for a single purchase. */
export function useInstalmentEntries(form: BuyProps, day: number, isPlan: boolean) {
  const { mfPaymentRTARoute: isRegistrar } = form;
  const write = useEffectEvent(() => {
    showInstalments(form, day);
    if (isPlan) return setInstalmentDay(form, day);
    setEntries({ [DAY]: day });
    return removeEntries([IS_PAID_NOW]);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user may turn a purchase into a plan
  useEffect(() => {
    if (isRegistrar) write();
  }, [isRegistrar, isPlan]);
}
