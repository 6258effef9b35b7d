import { useState } from 'react';
import {
  sanitiseAccountInput,
  sanitiseIfscCodeInput,
  validateAccountNumber,
  validateAccountType,
  validateIfscCode,
} from '@/sdui/fields/validators';

const parts = ['accountNumber', 'confirmAccountNumber', 'ifscCode', 'accountType'] as const;
export type BankPart = (typeof parts)[number];
type Entry = Readonly<Record<BankPart, string>>;

const readCode = (text: string) => sanitiseIfscCodeInput(text).toUpperCase().slice(0, 11);
const read: Readonly<Record<BankPart, (text: string) => string>> = {
  accountNumber: sanitiseAccountInput,
  confirmAccountNumber: sanitiseAccountInput,
  ifscCode: readCode,
  accountType: (type) => type,
};

const isUsable: Readonly<Record<BankPart, (entry: Entry) => boolean>> = {
  accountNumber: ({ accountNumber }) => validateAccountNumber(accountNumber),
  confirmAccountNumber: ({ accountNumber, confirmAccountNumber }) => confirmAccountNumber === accountNumber,
  ifscCode: ({ ifscCode }) => validateIfscCode(ifscCode),
  accountType: ({ accountType }) => validateAccountType(accountType),
};

/** Whether a part of the account can still become right as the user goes on typing. */
const canBecomeRight = (part: BankPart, { accountNumber, confirmAccountNumber, ifscCode }: Entry) => {
  if (part === 'confirmAccountNumber') return accountNumber.startsWith(confirmAccountNumber);
  return part !== 'ifscCode' || /^[A-Z]{0,4}$|^[A-Z]{4}0/.test(ifscCode);
};

type Known = Readonly<{ [part in 'accountNumber' | 'ifscCode' | 'accountType']?: string | number }>;

/** A number with more than 15 digits has lost the last of them: this would be another account. */
const numberIn = (value: unknown) =>
  typeof value === 'number' && !Number.isSafeInteger(value) ? '' : String(value ?? '');

/** A known account as the fields show it. What the backend does not tell stays open. */
export function entryOf({ accountNumber, ifscCode, accountType }: Known): Entry {
  const number = numberIn(accountNumber);
  return {
    accountNumber: number,
    confirmAccountNumber: number,
    ifscCode: readCode(String(ifscCode ?? '')),
    accountType: String(accountType ?? ''),
  };
}

/**
 * The state of a form for a bank account. It starts with the `known` account. Once the user has typed, a known account
 * that loads late is ignored, so that two accounts are never mixed. `words` are the error messages for each part.
 */
export function useBankEntry(known: Known = {}, words: Readonly<Record<BankPart, string>>) {
  const [typed, setTyped] = useState<Entry>();
  const [checked, setChecked] = useState<readonly BankPart[]>([]);
  const entry = typed ?? entryOf(known);
  const wrong = parts.filter((part) => !isUsable[part](entry));
  const told = wrong.filter((part) => checked.includes(part) || !canBecomeRight(part, entry));
  return {
    entry,
    enter: (part: BankPart) => (text: string) => {
      setTyped((held = entry) => ({ ...held, [part]: read[part](text) }));
      setChecked((held) => held.filter((each) => each !== part));
    },
    /** The error messages to show, by part. While the user types, these are only errors that more typing cannot fix. */
    flaws: Object.fromEntries(told.map((part) => [part, words[part]])) as Partial<Record<BankPart, string>>,
    /** Whether the account can be sent. If not, all its errors are shown. */
    check(): boolean {
      setChecked(wrong);
      return wrong.length === 0;
    },
    /** Whether the button is enabled: all parts are filled in, and no error is shown. */
    isComplete: told.length === 0 && parts.every((part) => entry[part]),
  };
}

export type BankForm = ReturnType<typeof useBankEntry>;
