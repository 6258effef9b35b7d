import { useState } from 'react';
import type { BankAccount } from '@/data/store/user';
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

/** Whether typing on can still make a part right. */
const canBecomeRight = (part: BankPart, { accountNumber, confirmAccountNumber, ifscCode }: Entry) => {
  if (part === 'confirmAccountNumber') return accountNumber.startsWith(confirmAccountNumber);
  return part !== 'ifscCode' || /^[A-Z]{0,4}$|^[A-Z]{4}0/.test(ifscCode);
};

type Known = Pick<BankAccount, 'accountNumber' | 'ifscCode' | 'accountType'>;
// the backend writes null for what it does not know
const entryOf = ({ accountNumber, ifscCode, accountType }: Known): Entry => ({
  accountNumber: accountNumber ?? '',
  confirmAccountNumber: accountNumber ?? '',
  ifscCode: readCode(ifscCode ?? ''),
  accountType: accountType ?? 'SAVINGS',
});

/**
 * The bank account that the user enters. It begins as the one that is `known`, which counts as a whole: once the user
 * has typed, a known account that comes late fills no gaps. `words` say what is wrong with each part.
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
    /** What to tell the user, by part: while they type only what typing on cannot mend. */
    flaws: Object.fromEntries(told.map((part) => [part, words[part]])) as Partial<Record<BankPart, string>>,
    /** Whether the account can be sent. If not, the user is told all that is wrong with it. */
    check(): boolean {
      setChecked(wrong);
      return wrong.length === 0;
    },
    /** For the button: nothing is empty, and nothing told. */
    isComplete: told.length === 0 && parts.every((part) => entry[part]),
  };
}

export type BankForm = ReturnType<typeof useBankEntry>;
