import { SIPDateInput } from '@/design-system/fields/SIPDateInput';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { logFundEvent } from './fundEvent';
import { instalmentsOf, setInstalmentDay, showInstalments } from './instalmentEntries';
import type { BuyProps } from './props';

interface InstalmentDayProps {
  form: BuyProps;
  day: number;
  isDisabled: boolean;
  onChange: (day: number) => void;
}

/** Lets the user choose the day of the month on which a plan is paid. */
export function InstalmentDay({ form, day, isDisabled, onChange }: InstalmentDayProps) {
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
      onEdit={(isEditing) => {
        if (isEditing && isRegistrar) showInstalments(form, day);
      }}
      onDateSelect={(chosen) => {
        log('SIP Calendar Date Clicked');
        if (isRegistrar) showInstalments(form, chosen);
        else onChange(chosen);
      }}
      onConfirmDateSelect={(chosen) => {
        const { isPaidNow } = instalmentsOf(form, chosen);
        log('SIP Date Confirm Clicked', { first_installment: isPaidNow ? 'today' : 'not today' });
        setInstalmentDay(form, chosen);
        onChange(chosen);
      }}
    >
      {isRegistrar && form.installmentDateUI && <LayoutNodes nodes={[form.installmentDateUI]} />}
      {form.installmentBottomSheetUI && <LayoutNodes nodes={[form.installmentBottomSheetUI]} />}
    </SIPDateInput>
  );
}
