import { entryValue } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { Action } from '@/core/layout';
import { cutsOff, formatKeyboardInput, type KeyboardInputOptions } from '@/core/money/typing';
import type { AnyRecord } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { currentState } from '@/sdui/kit/actionValues';
import { type NextAction, runNext } from '@/sdui/kit/runAction';
import { applyFormatting } from './formatting';
import { check, type Field } from './validation';

interface Checked extends Omit<Field, 'validations'> {
  validations?: AnyRecord;
  /** What to do after the checks. */
  validationCallback?: { success?: NextAction; failure?: NextAction };
}

/** Checks a value by the rules of a layout, then runs the action that the layout names for the outcome. */
export function applyValidations({ validations = {}, validationCallback, ...field }: Checked) {
  const { failed, error, rejected, entries, value } = check({ ...field, validations }, currentState);
  if (Object.keys(entries).length) setEntries(entries);
  void runNext(failed ? validationCallback?.failure : validationCallback?.success);
  return { error, avoidInput: rejected, updatedValue: value };
}

export const applyFormValidations: Action<unknown, Checked> = (field, value) =>
  void applyValidations({ ...field, value });

type Rules = readonly string[];

/** What a layout says about a field, in the parameters of the action that a change of its text runs. */
export interface Change extends Checked {
  preValidationFormatting?: Rules;
  postInputChangeCallback?: NextAction;
}

/** Cleans, checks and stores what was typed. The field shows its entry: after a rejected key, the old text. */
function change(
  field: Change,
  typed: unknown,
  before: Rules,
  after: Rules,
  written = (value: unknown) => value,
) {
  const { inputType, postInputChangeCallback: next, stateIdentifier } = field;
  const cleaned = applyFormatting(typed, before, inputType);
  const { error, avoidInput, updatedValue } = applyValidations({ ...field, value: cleaned });
  const inputValue = after.length ? applyFormatting(cleaned, after, inputType) : updatedValue;
  if (stateIdentifier) {
    const value = avoidInput ? entryValue(entries()[stateIdentifier]) : written(inputValue);
    setEntries({ [stateIdentifier]: { value, error } });
  }
  if (next) void runNext({ ...next, params: { ...next.params, inputValue } });
}

export const onInputChange: Action<Change & { formatting?: Rules }> = ({ params }, typed) => {
  const { preValidationFormatting = [], formatting = [], ...field } = params;
  // layouts that name this action have always kept their commas, whatever this rule says
  const rules = formatting.filter((rule) => rule !== 'NO_COMMA');
  change(field, typed, [...preValidationFormatting, ...rules], rules);
};

interface AmountChange extends Change {
  postValidationFormatting?: Rules;
  currencyFormatting?: KeyboardInputOptions;
}

export const onInputChangeV2: Action<AmountChange> = ({ params }, typed) => {
  const {
    preValidationFormatting = [],
    postValidationFormatting = [],
    currencyFormatting,
    ...field
  } = params;
  const shown = textOf(entryValue(entries()[field.stateIdentifier ?? '']) ?? '');
  if (currencyFormatting?.currency && cutsOff(shown, textOf(typed), currencyFormatting.precision)) return;
  change(field, typed, preValidationFormatting, postValidationFormatting, (value) =>
    currencyFormatting?.currency && value !== undefined
      ? formatKeyboardInput(String(value), currencyFormatting)
      : value,
  );
};
