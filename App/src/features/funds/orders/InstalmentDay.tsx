import { SIPDateInput } from '@/design-system/fields/SIPDateInput';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { logFundEvent } from './fundEvent';
import type { BuyProps } from './props';
import { instalmentsOf } from './shownEntries';

interface InstalmentDayProps {
  form: BuyProps;
  day: number;
  isDisabled: boolean;
  /** Gets the day that the user looks at in the calendar, and undefined when the calendar opens or closes. */
  onMark: (day: number | undefined) => void;
  onChange: (day: number) => void;
}

/** Lets the user choose the day of the month on which a plan is paid. */
export function InstalmentDay({ form, day, isDisabled, onMark, onChange }: InstalmentDayProps) {
  const { mfPaymentRTARoute: isRegistrar, sipEnabledDates = [] } = form;
  const log = (name: string, more = {}) => logFundEvent(name, form, { trade_type: 'SIP', ...more });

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
      onEdit={() => onMark(undefined)}
      onDateSelect={(chosen) => {
        log('SIP Calendar Date Clicked');
        if (isRegistrar) onMark(chosen);
        else onChange(chosen);
      }}
      onConfirmDateSelect={(chosen) => {
        const { isPaidNow } = instalmentsOf(form, chosen);
        log('SIP Date Confirm Clicked', { first_installment: isPaidNow ? 'today' : 'not today' });
        onChange(chosen);
      }}
    >
      {isRegistrar && form.installmentDateUI && <LayoutNodes nodes={[form.installmentDateUI]} />}
      {form.installmentBottomSheetUI && <LayoutNodes nodes={[form.installmentBottomSheetUI]} />}
    </SIPDateInput>
  );
}
