import type { ReactNode } from 'react';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { Button } from '@/design-system/basics/Button';
import { useBankEntry } from '@/features/shared/bank/useBankEntry';
import { AccountFrame } from './AccountFrame';
import { type AccountRecord, type AccountWords, knownOf } from './account';
import { addAccount } from './addAccount';

interface AccountFormProps {
  /** The current account, which the new one replaces. */
  account: AccountRecord | undefined;
  isVerified: boolean;
  words: AccountWords | undefined;
  children?: ReactNode;
  onDone: () => void;
}

const complaints = {
  accountNumber: 'Invalid account number',
  confirmAccountNumber: 'Enter same bank account number',
  ifscCode: 'Invalid IFSC code',
  accountType: 'Invalid account type',
};

/** The form in which the user enters a new bank account. */
export function AccountForm({ account, isVerified, words, children, onDone }: AccountFormProps) {
  const known = knownOf(account);
  const bank = useBankEntry(known, complaints);
  const { busy, run: submit } = useSingleFlight(
    () => bank.check() && addAccount(bank.entry, isVerified ? known : undefined, onDone),
  );
  return (
    <AccountFrame
      bank={bank}
      words={words}
      isBusy={busy}
      footer={<Button title="Submit" isButtonFluid disabled={!bank.isComplete} onClick={submit} />}
    >
      {children}
    </AccountFrame>
  );
}
