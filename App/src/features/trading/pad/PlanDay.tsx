/*
 * Wraps the date field of a recurring order, logging each chosen day before handing it to the
 * parent, which holds the value.
 */
import { logService } from '@/core/telemetry/log';
import { SIPDateInput } from '@/design-system/fields/SIPDateInput';

interface PlanDayProps {
  symbol: string;
  label?: string;
  day: number;
  onChange: (day: number) => void;
}

/** Lets the user choose the day of the month on which a recurring order buys. */
export function PlanDay({ symbol, label, day, onChange }: PlanDayProps) {
  const log = (name: string, date: number) =>
    logService({
      name,
      allProperties: { page: 'TRADE', assetClass: 'CRYPTO', assetSymbol: symbol, tradeType: 'SIP', date },
    });
  return (
    <SIPDateInput
      label={label}
      defaultValue={day}
      onDateSelect={(chosen) => {
        // Logs the new day, whereas the click event below logs the day held before the edit.
        log('SIP Date Selected', chosen);
        onChange(chosen);
      }}
      onEdit={(isEditing) => isEditing && log('SIP Date Clicked', day)}
    />
  );
}
