import { entryValue } from '@/core/entries';
import type { Action } from '@/core/layout';
import { add, compare, cutAmount, divide, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, isRecord } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';

interface PillParams {
  /** The field's entry. */
  stateIdentifier?: string;
  /**
   * "ADDITION" adds the value to the amount, "PERCENTAGE" sets it to so many percent of the entry `valueIdentifier`.
   */
  actionType?: string;
  value?: number | string;
  valueIdentifier?: string;
  precision?: number;

  // entries with limits of the amount, and what to say beyond them
  min_state_indentifier?: string;
  max_state_indentifier?: string;
  minErrorMessage?: string;
  maxErrorMessage?: string;
}

const entryNamed = (key = '') => entryValue(entries()[key]);

function complaintAbout(amount: string, params: PillParams): string {
  const { minErrorMessage = '', maxErrorMessage = '' } = params;
  const most = entryNamed(params.max_state_indentifier);
  // what shows no number is no limit
  if (parseAmount(most) !== undefined && compare(amount, most) > 0) return maxErrorMessage;
  return compare(amount, entryNamed(params.min_state_indentifier)) < 0 ? minErrorMessage : '';
}

/** A pill beside an amount field: changes the amount, and checks it as if it had been typed. */
export const handleDepositWithdrawPillClick: Action<PillParams> = ({ params: pill }) => {
  const { stateIdentifier: key, actionType, value, precision = 2 } = pill;
  if (!key || !value) return;
  const entry = entries()[key];
  const write = (amount: string) =>
    setEntries({
      [key]: {
        ...(isRecord(entry) && (entry as AnyRecord)),
        value: amount,
        error: complaintAbout(amount, pill),
      },
    });

  if (actionType === 'PERCENTAGE')
    write(cutAmount(divide(multiply(entryNamed(pill.valueIdentifier), value), 100), precision));
  if (actionType !== 'ADDITION') return;
  const sum = add(entryValue(entry), value);
  // an entry that holds a bare amount has no place for a complaint
  if (isRecord(entry)) write(sum);
  else setEntries({ [key]: sum });
};
