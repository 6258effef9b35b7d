/*
 * Drives the formatting, the rules and the input actions through the real store of entries. Every
 * test starts with no entries and an empty `done`, where three installed actions record that they
 * ran. An outcome is therefore read from two places: the entry of the field, and the first name in
 * `done`.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { entries } from '@/data/store/entries';
import { patternLibrary } from '@/sdui/kit/patterns';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { applyFormatting } from './formatting';
import { applyFormValidations, onInputChange, onInputChangeV2 } from './inputActions';
import {
  getAge,
  isValidPincode,
  sanitiseAccountInput,
  validateAccountNumber,
  validateIfscCode,
} from './validators';

/**
 * The installed actions push to this one array, so it is emptied in place between tests.
 */
const done: [name: string, params: unknown][] = [];
const action = (name: string) => (params: ActionDescriptor) => void done.push([name, params]);

beforeAll(() => patternLibrary.fetch());
beforeEach(() => {
  done.length = 0;
  onlyEntries({});
  install([{ actions: { passed: action('passed'), failed: action('failed'), changed: action('changed') } }]);
});

// Rules run in the order given, and a name that is no rule's own, even "constructor", changes
// nothing. In "00.5" only the first zero goes, because a digit has to follow what is removed.
test.each([
  [['TRIM', 'UPPERCASE'], ' ab c ', 'AB C'],
  [['TRIM_START', 'NO_DUP_SPACE'], '  a \t b ', 'a b '],
  [['NUMERIC'], '1 2a3', '1 23'],
  [['ALPHA', 'NO_SPACE'], 'Ana 2 López', 'AnaLpez'],
  [['ALPHA_NUMERIC', 'unknown', 'constructor'], 'a-1 b', 'a1 b'],
  [['FLOAT'], '12', '12'],
  [['FLOAT'], '1.2.', '1.2'],
  [['FLOAT'], '12a4', '124'],
  [['REMOVE_LEADING_ZERO'], '00.5', '0.5'],
  [['REMOVE_LEADING_ZERO'], '007', '7'],
  [['NO_COMMA'], 1234, '1234'],
  [['TRIM'], { a: 1 }, undefined],
  [[], { a: 1 }, { a: 1 }],
])('%j turns %j into %j', (rules, typed, text) => {
  expect(applyFormatting(typed, rules, 'number')).toEqual(text);
});

const validationCallback = {
  success: { name: 'passed', params: { page: 'next' } },
  failure: { name: 'failed' },
};
const validationMessage = {
  ifsc: 'No IFSC',
  email: 'No email',
  equality: 'Not the same',
  pan_number: 'No PAN',
};

/** Types into a field that holds "old" and tells what it then shows. */
function type(text: unknown, validations: object, more: object = {}) {
  // Entries that exist already win over "old", so a test can prepare others first, and a second
  // call goes on from the text of the first.
  onlyEntries({ field_main: { value: 'old', error: '' }, ...entries() });
  const params = { stateIdentifier: 'field_main', validations, validationCallback, ...more } as ActionParams;
  onInputChangeV2({ params }, text);
  const { value, error } = entries().field_main as { value: unknown; error: string };
  // This is the first action since `done` was last emptied. After a second call in one test it
  // still tells the outcome of the first.
  return [value, error, done[0]?.[0]];
}

// Rules run in the order of their keys, each on the value that the one before left: "a-b c.1"
// becomes "abc1" and then fits a length of 4. A refusal without a message, as by `maxLength`,
// keeps "old" yet counts as passed.
test.each<[string, object, unknown[]]>([
  ['', { required: true, minLength: 3 }, ['', 'This field is required', 'failed']],
  ['', { required: false }, ['', '', 'passed']],
  ['ab', { required: true, minLength: 3 }, ['ab', 'Minimum length is 3', 'failed']],
  ['12345', { length: 4 }, ['old', 'Maximum length is 4', 'failed']],
  ['12345', { maxLength: '4', minLength: 2 }, ['old', '', 'passed']],
  ['1234', { regex: '^[0-9]{6}$', regexErrorMessage: 'Six digits' }, ['1234', 'Six digits', 'failed']],
  [`${'a'.repeat(60)}!`, { regex: '^(a+)+$' }, [`${'a'.repeat(60)}!`, 'Invalid input', 'failed']],
  ['a-b c.1', { allowSpecialCharacters: false, length: 4 }, ['abc1', '', 'passed']],
  ['HDFC0123456', { ifsc: true, validationMessage }, ['HDFC0123456', '', 'passed']],
  ['HDFC1123456', { ifsc: true, validationMessage }, ['HDFC1123456', 'No IFSC', 'failed']],
  ['hdfc0123456', { ifsc: true }, ['hdfc0123456', '', 'failed']],
  ['abcde1234f', { pan_number: true, validationMessage }, ['abcde1234f', '', 'passed']],
  ['a.b-c@mail.co.in', { email: true, validationMessage }, ['a.b-c@mail.co.in', '', 'passed']],
  ['a..b@mail.in', { email: true, validationMessage }, ['a..b@mail.in', 'No email', 'failed']],
  ['yes', { is_equal_to: 'YES' }, ['yes', '', 'failed']],
  ['anything', { constructor: true, validationMessage }, ['anything', '', 'passed']],
])('"%s" under %j', (text, validations, result) => {
  expect(type(text, validations)).toEqual(result);
});

// No answer from the pattern counts as no match, so the rule fails with its default message. The
// second text shows that a further test of the same pattern reports nothing more.
test('a pattern that cannot be tested in bounded time lets nothing pass and is reported once', () => {
  const reported = vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (const text of ['a1', 'b2']) expect(type(text, { regex: '(?=.*[0-9])a' })).toContain('Invalid input');
  expect(reported).toHaveBeenCalledOnce();
  reported.mockRestore();
});

// The text ends in a point, so no ending of two or three letters can match after its 150,001
// characters.
test('an address that is no email is recognised in bounded time', () => {
  const hostile = `${'a'.repeat(50_000)}@${'a.'.repeat(50_000)}`;
  expect(type(hostile, { email: true, validationMessage })[1]).toBe('No email');
});

// An entry named as the limit goes before the stated one: 700 is below 1000 but above the ₹500 of
// the balance. With null, `precision` still applies and cuts 12345.678 to two decimals without
// rounding.
test.each<[string, object, object, unknown[]]>([
  ['1,500', { max: 1000, maxErrorMessage: 'Too much' }, {}, ['old', 'Too much', 'failed']],
  [
    '1,500',
    { max: 1000, maxErrorMessage: 'Too much' },
    { shouldNotUseAvoidKeyboardInput: true },
    ['1,500', 'Too much', 'failed'],
  ],
  [
    '700',
    { max: 1000, max_state_indentifier: 'balance_main', maxErrorMessage: 'Too much' },
    {},
    ['old', 'Too much', 'failed'],
  ],
  ['50', { min: '100' }, {}, ['50', '', 'failed']],
  ['50', { min: '' }, {}, ['50', '', 'passed']],
  ['1,2345.678', { precision: null }, {}, ['12,345.67', '', 'passed']],
  ['12x', { precision: 2 }, {}, ['old', '', 'passed']],
])('the amount %s under %j and %j', (text, validations, more, result) => {
  onlyEntries({ balance_main: { value: '₹500', error: '' } });
  expect(type(text, validations, { inputType: 'number', ...more })).toEqual(result);
});

// The first text differs, so the partner keeps its complaint. Once both agree, the rule also
// writes the partner's entry, with an empty error.
test('fields that have to agree lose their complaints together', () => {
  onlyEntries({ account_main: { value: '123456789', error: 'Not the same' } });
  const validations = { equality: 'account_main', validationMessage };
  expect(type('12345678', validations)).toEqual(['12345678', 'Not the same', 'failed']);
  expect(type('123456789', validations)[1]).toBe('');
  expect(entries().account_main).toEqual({ value: '123456789', error: '' });
});

// The typed share counts before it is stored: 50 + 20 + 10 leaves 20, and 99.9 + 30 is 29.9 too
// much. The message goes to `sum_error`, so the field's own error stays empty even on failure.
test.each([
  ['50', 'Total share must be 100%. Please allocate remaining 20%', 'failed'],
  ['99.9', 'Total share must be 100%. Please reduce share by 29.9%', 'failed'],
  ['70', '', 'passed'],
])('a share of %s beside 20 and 10', (text, message, outcome) => {
  onlyEntries({ 'share-1_main': { value: '20', error: '' }, 'share-2_main': 10 });
  const params = {
    stateIdentifier: 'share-0_main',
    validations: { totalSum100: 'share', totalSumErrorKey: 'sum_error' },
    validationCallback,
  } as ActionParams;
  onInputChange({ params }, text);
  expect(entries()).toMatchObject({ sum_error: message, 'share-0_main': { value: text, error: '' } });
  expect(done[0]?.[0]).toBe(outcome);
});

// Months count from 0, so today is 10 May 2024. Born on 10 May 2006 one is 18 today, born a day
// later still 17. "Select" gives no age, which is not below 18 and passes, but `dated` turns
// false.
test('a date of birth has to lie far enough back', () => {
  vi.useFakeTimers({ now: new Date(2024, 4, 10) });
  const isAdult = (value: string) => {
    done.length = 0;
    applyFormValidations(
      { params: {}, validations: { less_than_date: 18, dateUpdationId: 'dated' }, validationCallback },
      value,
    );
    return [done[0]?.[0], entries().dated];
  };
  expect(isAdult('10/05/2006')).toEqual(['passed', true]);
  expect(isAdult('11/05/2006')).toEqual(['failed', true]);
  expect(isAdult('Select')).toEqual(['passed', false]);
  expect([getAge('2000-05-10'), getAge('2000-05-11'), getAge(new Date(2000, 5, 1))]).toEqual([24, 23, 23]);
  vi.useRealTimers();
});

// The next action gets "12345.67", while the entry shows it grouped and cut to one decimal. The
// older form drops NO_COMMA from `formatting`, so there only the spaces go.
test('both forms of the action clean the text, and hand it on without its grouping', () => {
  const params = {
    stateIdentifier: 'field_main',
    formatting: ['NO_COMMA', 'TRIM'],
    preValidationFormatting: ['NO_COMMA'],
    postValidationFormatting: ['FLOAT'],
    currencyFormatting: { currency: 'INR', precision: 1 },
    postInputChangeCallback: { name: 'changed', params: { page: 'x' } },
  } as ActionParams;
  onInputChangeV2({ params }, '1,2345.67');
  expect(entries().field_main).toEqual({ value: '12,345.6', error: '' });
  expect(done).toEqual([['changed', { page: 'x', inputValue: '12345.67', params: {} }]]);
  onInputChange({ params: { ...params, preValidationFormatting: undefined } }, ' 1,000 ');
  expect(entries().field_main).toEqual({ value: '1,000', error: '' });
});

// "5.1000" would lose digits at two decimals, so the action returns before it writes and the entry
// keeps "51,000". "510.00" fits and is stored.
test('a point between the digits of an amount cuts none off', () => {
  onlyEntries({ field_main: { value: '51,000', error: '' } });
  const currencyFormatting = { currency: 'INR', precision: 2 };
  const params = { stateIdentifier: 'field_main', currencyFormatting } as ActionParams;
  const typed = ['5.1000', '510.00'].map((text) => {
    onInputChangeV2({ params }, text);
    return entries().field_main;
  });
  expect(typed).toEqual([
    { value: '51,000', error: '' },
    { value: '510.00', error: '' },
  ]);
});

// Lower-case bank codes pass here, though the `ifsc` rule of layouts refuses them. A postal code
// has to be text, so the number 560001 fails.
test('the forms of the app are more lenient than those of layouts', () => {
  expect(sanitiseAccountInput('12-34 5678')).toBe('12345678');
  expect(['AB12345678', '12345678', '', undefined].map(validateAccountNumber)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(['hdfc0123456', 'hdfc1123456', 'hdfc01234567'].map(validateIfscCode)).toEqual([true, false, false]);
  expect(['560001', '056000', 560001].map(isValidPincode)).toEqual([true, false, false]);
});
