import { useEffect } from 'react';
import { ordinal } from '@/core/dates';
import { useFocused } from '@/core/react/focus';
import { removeEntries, setEntries } from '@/data/store/entries';
import { type Instalments, instalmentsOn } from './instalments';
import type { BuyProps } from './props';
import { ORDER_TYPE } from './riskBox';

// With the registrar of the funds, the backend's own nodes show these entries, and send them as the order.

const AMOUNT = 'state_mf_trade_textInput_main';
const FIRST = 'state_mf_firstInstallment_text';
const NEXT = 'state_mf_nextInstallment_text';
const ICON = 'state_mf_firstInstallmentInfoIcon_icon';
const MESSAGE = 'state_mf_installmentBottomSheetDate_text';
const DAY = 'state_mf_installment_day';
const IS_PAID_NOW = 'state_mf_payment_flow';

/** What the entry of the amount holds while there is none that can be ordered. */
const NO_AMOUNT: readonly never[] = [];

/** The first two instalments of a plan that is paid on the chosen day. */
export function instalmentsOf(form: BuyProps, chosen: number): Instalments {
  const { firstInstallment, nextInstallment, sipDetails, sipInstallmentRange = [] } = form;
  const dates = instalmentsOn(chosen, sipInstallmentRange);
  if (chosen !== Number(sipDetails?.defaultSIPDate)) return dates;
  // the backend knows the dates for its own day, also where the clock of the phone is wrong
  const { first = dates.first, next = dates.next } = { first: firstInstallment, next: nextInstallment };
  return { first, next, isPaidNow: dates.isPaidNow || !sipInstallmentRange.length };
}

interface Shown {
  type: string;
  /** Undefined while it cannot be ordered. */
  amount: number | undefined;
  /** The day on which a plan is paid. */
  day: number;
  /** The day that is marked in the open calendar. */
  marked: number;
}

/**
 * Keeps the entries as the form shows them. All forms share them, and the form of another fund may have lain above this
 * one: so they are written when this one comes to the front, and never while it is covered.
 */
export function useShownEntries(form: BuyProps, { type, amount, day, marked }: Shown) {
  const isFocused = useFocused();
  useEffect(() => {
    if (!isFocused) return;
    setEntries({ [ORDER_TYPE]: type });
    if (!form.mfPaymentRTARoute) return;
    const { first, next, isPaidNow } = instalmentsOf(form, marked);
    const message = form.installmentBottomSheetDateMessage ?? '';
    setEntries({
      [AMOUNT]: amount ?? NO_AMOUNT,
      [FIRST]: first,
      [NEXT]: next,
      [ICON]: isPaidNow ? (form.installmentInfoIcon ?? '') : '',
      [MESSAGE]: message.replace('%%', ordinal(Number.parseInt(next, 10) || 0)),
      // the backend's button waits for the day, even for a single purchase
      [DAY]: day,
    });
    if (type === 'SIP') setEntries({ [IS_PAID_NOW]: instalmentsOf(form, day).isPaidNow });
    else removeEntries([IS_PAID_NOW]);
  }, [isFocused, form, type, amount, day, marked]);
}
