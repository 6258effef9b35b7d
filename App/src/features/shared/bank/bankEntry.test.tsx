import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Button } from '@/design-system/basics/Button';
import { Connected } from '@/testing/screen';
import { BankFields } from './BankFields';
import { type BankPart, useBankEntry } from './useBankEntry';

type Words = Readonly<Record<BankPart, string>>;
const words: Words = {
  accountNumber: 'Invalid account number',
  confirmAccountNumber: 'Enter same bank account number',
  ifscCode: 'Invalid IFSC code',
  accountType: 'Invalid account type',
};
const wordsOfFunds: Words = {
  accountNumber: 'Please add valid account number',
  confirmAccountNumber: 'Account number does not match',
  ifscCode: 'Please add valid IFSC code',
  accountType: 'Please select valid account type',
};

type Known = NonNullable<Parameters<typeof useBankEntry>[0]>;
const send = vi.fn();
function Form({ known, words }: { known?: Known; words: Words }) {
  const bank = useBankEntry(known, words);
  const submit = () => bank.check() && send(bank.entry);
  return (
    <>
      <BankFields bank={bank} />
      <Button title="Submit" disabled={!bank.isComplete} throttleDuration={0} onClick={submit} />
    </>
  );
}
const draw = (known: Known = { accountType: 'SAVINGS' }, said = words) => {
  send.mockReset();
  return render(<Form known={known} words={said} />, { wrapper: Connected });
};

const fields = ['Account Number', 'Confirm Account Number', 'IFSC Code'];
const shown = () => fields.map((name) => screen.getByLabelText<HTMLInputElement>(name).value);
const enter = (...texts: (string | undefined)[]) => {
  texts.forEach((value, i) => {
    if (value !== undefined) fireEvent.change(screen.getByLabelText(fields[i]!), { target: { value } });
  });
};
const submit = () => fireEvent.click(screen.getByText('Submit'));
const told = (said = words) => Object.values(said).filter((text) => screen.queryByText(text));

const LONGEST = '123456789012345678';
test.each([
  ['18 digits', LONGEST, 'HDFC0001234', LONGEST, 'HDFC0001234'],
  ['blanks, dashes and a 19th digit', '1234-5678 9012-3456 789', 'HDFC 0001234', LONGEST, 'HDFC0001234'],
  ['a code in small letters', '000123456', 'hdfc0a1b2c3', '000123456', 'HDFC0A1B2C3'],
])('an account is accepted with %s', (_, number, code, accountNumber, ifscCode) => {
  draw();
  enter(number, number, code);
  submit();
  const sent = { accountNumber, confirmAccountNumber: accountNumber, ifscCode, accountType: 'SAVINGS' };
  expect(send.mock.calls).toEqual([[sent]]);
});

test.each([
  ['nothing that may still become right', ['1234', '12', 'HDF'], []],
  ['a number that is another one', ['123456789', '13'], ['confirmAccountNumber']],
  ['a letter in the place of the zero', [undefined, undefined, 'HDFCO'], ['ifscCode']],
])('while the user types, the form complains about %s', (_, texts, parts) => {
  draw();
  enter(...texts);
  expect(told()).toEqual(parts.map((part) => words[part as BankPart]));
});

test.each([
  ['bank accounts', words],
  ['funds', wordsOfFunds],
])('an invalid account is reported with the texts for %s, until it is corrected', (_, said) => {
  draw({ accountType: 'LOAN' }, said);
  enter('12345678', '1234567', 'HDFC000123');
  submit();
  expect(told(said)).toEqual(Object.values(said));
  enter('123456789', '123456789', 'HDFC0001234');
  expect(told(said)).toEqual([said.accountType]);
  fireEvent.click(screen.getByRole('radio', { name: 'Current' }));
  submit();
  expect(send.mock.calls).toEqual([[expect.objectContaining({ accountType: 'CURRENT' })]]);
});

test('a known account that loads late fills all fields or none', () => {
  const known = { accountNumber: '50100012345678', ifscCode: 'HDFC0001234' };
  const { rerender, unmount } = draw();
  rerender(<Form known={known} words={words} />);
  expect(shown()).toEqual(['50100012345678', '50100012345678', 'HDFC0001234']);
  unmount();

  const late = draw();
  enter('999999999');
  late.rerender(<Form known={known} words={words} />);
  expect(shown()).toEqual(['999999999', '', '']);
});

test('of a known account only the type is asked, if the backend does not tell it', () => {
  draw({ accountNumber: 50100012345678, ifscCode: 'HDFC0001234' });
  enter(undefined, undefined, 'HDFC0004321');
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Submit' }).disabled).toBe(true);
  fireEvent.click(screen.getByRole('radio', { name: 'Current' }));
  submit();
  expect(send.mock.calls).toEqual([
    [
      {
        accountNumber: '50100012345678',
        confirmAccountNumber: '50100012345678',
        ifscCode: 'HDFC0004321',
        accountType: 'CURRENT',
      },
    ],
  ]);
});

test('an account number that has lost its last digits on the way is asked again', () => {
  draw({ accountNumber: Number(LONGEST), ifscCode: 'HDFC0001234', accountType: 'SAVINGS' });
  expect(shown()).toEqual(['', '', 'HDFC0001234']);
});
