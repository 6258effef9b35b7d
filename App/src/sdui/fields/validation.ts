import { entryAt, entryValue, valueAt } from '@/core/entries';
import { amountOf, numberOf, textOf } from '@/core/expressions/values';
import { add, compare, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { formatKeyboardInput } from '@/core/money/typing';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { matchesPattern } from '@/sdui/kit/patterns';
import { formats, getAge } from './validators';

/** What is being checked. */
export interface Field {
  value?: unknown;
  /** "number" switches on the limits of amounts. */
  inputType?: string;
  /** The field's own entry. */
  stateIdentifier?: string;
  /** Keeps a text that exceeds "max", beside its error. */
  shouldNotUseAvoidKeyboardInput?: boolean;
  /** The parameter of each rule, in the order of the checks. Messages and options of the rules are here, too. */
  validations: AnyRecord;
}

/** The result of one rule, or of all of them. */
interface Outcome {
  failed?: boolean;
  /** The message at the field. It ends the check, but after a failure without a message the next rules follow. */
  error?: string;
  /** The field keeps its old text. */
  rejected?: boolean;
  /** Other entries that a rule keeps up to date. */
  entries?: AnyRecord;
  /** What the next rules check and the field stores. */
  value?: unknown;
}
type Rule = (value: unknown, parameter: unknown, field: Field, get: Get) => Outcome | undefined;

const fail = (error?: unknown, rejected?: boolean): Outcome => ({
  failed: true,
  error: textOf(error ?? ''),
  ...(rejected !== undefined && { rejected }),
});

/** Fails with the layout's own message. The field takes the new text all the same, even one that is too long. */
const explain = (name: string, { validationMessage }: AnyRecord) =>
  fail(isRecord(validationMessage) ? own(validationMessage, name) : '', false);

const hasFormat =
  (name: keyof typeof formats): Rule =>
  (value, _, { validations }) =>
    formats[name].test(textOf(value ?? '')) ? undefined : explain(name, validations);

// NaN is neither above nor below any number: a value without a length passes, and so does any value when there is no
// limit.
const lengthOf = (value: unknown) => (typeof value === 'string' ? value.length : Number.NaN);
const limitOf = (limit: unknown) => parseAmount(limit) ?? Number.NaN;

/** The limit that an entry holds, else the one that the layout states. */
const currentLimit = (stated: unknown, key: unknown, get: Get) =>
  typeof stated === 'string' || typeof stated === 'number'
    ? limitOf(valueAt(get, key) ?? stated)
    : Number.NaN;

/** The entry that a rule writes; none when the layout names no key for it. */
const write = (key: unknown, value: unknown): AnyRecord => (key ? { [textOf(key)]: value } : {});

const MOST_SHARES = 100;

/** The shares of a group of fields have to add up. The message has an entry of its own. */
const sharesAddUp: Rule = (value, group, { stateIdentifier, validations }, get) => {
  const length = Math.min(numberOf(validations.totalIdentifiers) || 3, MOST_SHARES);
  const shares = Array.from({ length }, (_, i) => {
    const key = `${textOf(group)}-${i}_main`;
    return key === stateIdentifier ? value : valueAt(get, key);
  });
  const sum = add(...shares);
  const tooMuch = compare(sum, 100) > 0;
  const advice = tooMuch
    ? `reduce share by ${subtract(sum, 100)}`
    : `allocate remaining ${subtract(100, sum)}`;
  const message = compare(sum, 100) ? `Total share must be 100%. Please ${advice}%` : '';
  return { failed: message !== '', entries: write(validations.totalSumErrorKey, message) };
};

/** What a layout may demand of a field, by the names that layouts use. */
const rules: Readonly<Record<string, Rule>> = {
  allowSpecialCharacters: (value, allowed) =>
    allowed || typeof value !== 'string' ? undefined : { value: value.replace(/[^A-Za-z\d]/g, '') },

  bank: hasFormat('bank'),
  email: hasFormat('email'),
  ifsc: hasFormat('ifsc'),
  pan_number: hasFormat('pan_number'),

  /** Two fields that must have the same value. When they do, the error at the other field goes, too. */
  equality: (value, key, { validations }, get) => {
    const partner = entryAt(get, key);
    const other = entryValue(partner);
    if (other && other !== value) return explain('equality', validations);
    return isRecord(partner) ? { entries: write(key, { value: partner.value, error: '' }) } : undefined;
  },
  is_equal_to: (value, expected) => (value === expected ? undefined : fail()),

  length: (value, most) =>
    lengthOf(value) > limitOf(most) ? fail(`Maximum length is ${most}`, true) : undefined,
  maxLength: (value, most) => (lengthOf(value) > limitOf(most) ? fail('', true) : undefined),
  minLength: (value, least) =>
    lengthOf(value) < limitOf(least) ? fail(`Minimum length is ${least}`, false) : undefined,

  less_than_date: (value, years, { validations: { dateUpdationId } }) => ({
    ...(getAge(textOf(value ?? '')) < limitOf(years) && fail('Invalid')),
    entries: write(dateUpdationId, !!value && value !== 'Select'),
  }),

  max: (value, stated, { inputType, shouldNotUseAvoidKeyboardInput, validations }, get) => {
    const { max_state_indentifier: key, maxErrorMessage } = validations;
    if (inputType !== 'number' || !(amountOf(value) > currentLimit(stated, key, get))) return undefined;
    return fail(maxErrorMessage, shouldNotUseAvoidKeyboardInput !== true && !!(stated || key));
  },
  min: (value, stated, { inputType, validations }, get) => {
    const { min_state_indentifier: key, minErrorMessage } = validations;
    return inputType === 'number' && amountOf(value) < currentLimit(stated, key, get)
      ? fail(minErrorMessage)
      : undefined;
  },
  precision: (value, decimals) => {
    const amount = amountOf(value);
    if (Number.isNaN(amount)) return { rejected: true };
    return amount
      ? { value: formatKeyboardInput(textOf(value), { precision: numberOf(decimals ?? 2) }) }
      : undefined;
  },

  regex: (value, pattern, { validations }) =>
    matchesPattern(textOf(pattern), textOf(value ?? ''))
      ? undefined
      : fail(validations.regexErrorMessage || 'Invalid input'),
  required: (value, isRequired) =>
    isRequired !== false && textOf(value ?? '') === '' ? fail('This field is required') : undefined,
  totalSum100: sharesAddUp,
};

/** Runs the rules one after the other, up to the first that has something to tell the user. */
export function check(field: Field, get: Get): Required<Outcome> {
  const result = { failed: false, error: '', rejected: false, entries: {}, value: field.value };
  for (const [name, parameter] of Object.entries(field.validations)) {
    // with null it is no rule, except that amounts have two decimals then
    if (parameter === null && name !== 'precision') continue;
    const outcome = own(rules, name)?.(result.value, parameter, field, get);
    if (!outcome) continue;
    Object.assign(result, outcome, {
      failed: result.failed || outcome.failed === true,
      entries: { ...result.entries, ...outcome.entries },
    });
    if (result.error) break;
  }
  // a key that is refused without a message has changed nothing, so nothing has failed
  return { ...result, failed: result.failed && (!result.rejected || result.error !== '') };
}
