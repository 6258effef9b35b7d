import { useEffect, useEffectEvent } from 'react';
import { ordinal } from '@/core/dates';
import { setEntries } from '@/data/store/entries';
import { SIPDateInput } from '@/design-system/fields/SIPDateInput';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { logFundEvent } from './fundEvent';
import { type Instalments, instalmentsOn } from './instalments';
import type { BuyProps } from './props';

interface InstalmentDayProps {
  form: BuyProps;
  day: number;
  isDisabled: boolean;
  onChange: (day: number) => void;
}

const FIRST = 'state_mf_firstInstallment_text';
const NEXT = 'state_mf_nextInstallment_text';
const ICON = 'state_mf_firstInstallmentInfoIcon_icon';
const MESSAGE = 'state_mf_installmentBottomSheetDate_text';
const DAY = 'state_mf_installment_day';
const IS_PAID_NOW = 'state_mf_payment_flow';

/** Sets the entries that the backend's own nodes in the calendar read. */
function showInstalments(form: BuyProps, { first, next, isPaidNow }: Instalments) {
  const message = form.installmentBottomSheetDateMessage ?? '';
  setEntries({
    [FIRST]: first,
    [NEXT]: next,
    [ICON]: isPaidNow ? (form.installmentInfoIcon ?? '') : '',
    ...(isPaidNow && { [MESSAGE]: message.replace('%%', ordinal(Number.parseInt(next, 10) || 0)) }),
  });
}

/** Lets the user choose the day of the month on which a plan is paid. */
export function InstalmentDay({ form, day, isDisabled, onChange }: InstalmentDayProps) {
  const { mfPaymentRTARoute: isRegistrar, sipInstallmentRange = [], sipEnabledDates = [] } = form;
  const { firstInstallment, nextInstallment, sipDetails } = form;
  const of = (chosen: number): Instalments => {
    const dates = instalmentsOn(chosen, sipInstallmentRange);
    if (chosen !== Number(sipDetails?.defaultSIPDate)) return dates;
    // the backend knows the dates for its own day, also where the clock of the phone is wrong
    const { first = dates.first, next = dates.next } = { first: firstInstallment, next: nextInstallment };
    return { first, next, isPaidNow: dates.isPaidNow || !sipInstallmentRange.length };
  };
  const log = (name: string, more = {}) => logFundEvent(name, form, { trade_type: 'SIP', ...more });

  const begin = useEffectEvent(() => {
    if (!isRegistrar) return;
    const now = of(day);
    setEntries({ [DAY]: day, [IS_PAID_NOW]: now.isPaidNow });
    showInstalments(form, now);
  });
  useEffect(() => begin(), []);

  return (
    <SIPDateInput
      label={form.sipDetails?.label}
      defaultValue={day}
      isDisabled={isDisabled}
      isCustomSIPDates
      sipEnabledDates={sipEnabledDates}
      showSelectedDateMessage={!isRegistrar}
      showConfirmButton={isRegistrar}
      buttonTitle="Confirm"
      onEdit={(isEditing) => {
        if (isEditing && isRegistrar) showInstalments(form, of(day));
      }}
      onDateSelect={(chosen) => {
        log('SIP Calendar Date Clicked');
        if (isRegistrar) showInstalments(form, of(chosen));
        else onChange(chosen);
      }}
      onConfirmDateSelect={(chosen) => {
        const { isPaidNow } = of(chosen);
        log('SIP Date Confirm Clicked', { first_installment: isPaidNow ? 'today' : 'not today' });
        setEntries({ [DAY]: chosen, [IS_PAID_NOW]: isPaidNow });
        onChange(chosen);
      }}
    >
      {isRegistrar && form.installmentDateUI && <LayoutNodes nodes={[form.installmentDateUI]} />}
      {form.installmentBottomSheetUI && <LayoutNodes nodes={[form.installmentBottomSheetUI]} />}
    </SIPDateInput>
  );
}
