import type { AnyRecord } from '@/core/records';
import { entryOf } from '@/features/shared/bank/useBankEntry';

/** A bank account as the backend keeps it. */
export interface AccountRecord {
  account_number?: string;
  ifsc_code?: string;
  account_type?: string;
  /** "COMPLETED", "PENDING", "PROCESSING" or "FAILED". */
  verification_status?: string;
  additional_data?: { addition_failure_reason?: { description?: string } };
}

interface Label {
  title?: string;
  placeholder?: string;
}

/** Texts for the form that differ from the usual ones. */
export interface AccountWords {
  textAccountNumber?: Label;
  textConfirmAccountNumber?: Label;
  textIfscCode?: Label;
  /** The labels of a savings and of a current account. */
  radioAccountType?: { title?: string; labels?: readonly string[] };
}

export const knownOf = (record: AccountRecord | undefined) =>
  entryOf({
    accountNumber: record?.account_number,
    ifscCode: record?.ifsc_code,
    accountType: record?.account_type ?? 'SAVINGS',
  });

/** Turns these texts into the properties of `BankFields`. */
export function labelsOf({ radioAccountType, ...words }: AccountWords = {}) {
  const [savings = 'Savings', current = 'Current'] = radioAccountType?.labels ?? [];
  return {
    labels: {
      accountNumber: { ...words.textAccountNumber },
      confirmAccountNumber: { ...words.textConfirmAccountNumber },
      ifscCode: { ...words.textIfscCode },
      accountType: radioAccountType?.title ? { title: radioAccountType.title } : {},
    },
    accountTypes: [
      { label: savings, value: 'SAVINGS' },
      { label: current, value: 'CURRENT' },
    ],
  };
}

/** The analytics events for editing the account, and for changing the tab. */
export interface AccountEvents {
  bankDetailsEditToggle?: AnyRecord;
  bankAssetTab?: AnyRecord;
}
