import { useEffect } from 'react';
import { replace } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { readPath } from '@/core/records';
import type { Refused } from '@/data/graphql/outcomes';
import { put } from '@/data/store/put';
import type { BankCheck } from '@/features/shared/bank/BankCheckSheet';
import type { BankForm } from '@/features/shared/bank/useBankEntry';
import { useCheckSheet } from '@/features/shared/bank/useCheckSheet';
import { logBank } from './log';
import { sendDetails } from './sendDetails';

export interface FundBankCheck extends BankCheck {
  /** Milliseconds after which the next step opens, if the status is "SUCCESS". */
  successWaitMessageTime?: number;
}

export interface BankCheckWords {
  bankVerifySheet?: FundBankCheck;
  /** Replaces the first sheet if the bank is slow. */
  bankWaitSheet?: FundBankCheck;
  bankSuccessSheet?: FundBankCheck;
  /** For refusals that come with a message, such as an account in another name. */
  bankPennyDropSheet?: FundBankCheck;
  bankErrorSheet?: FundBankCheck;
}

const logSheet = (Value: string) => logBank('Bank Verification BottomSheet Shown', { Value });

const ends = {
  refused: 'We could not verify your bank account',
  unconfirmed: 'Your bank is not responding. Please try again',
  done: 'Your bank account is verified',
};

/** What the user reads when the account was refused. */
function refusalOf({ message, answer }: Refused, words: BankCheckWords): FundBankCheck {
  if (!answer.message) {
    logSheet('Erorr');
    const { message: usual, ...sheet } = words.bankErrorSheet ?? {};
    return { ...sheet, message: message || usual || ends.refused };
  }
  logSheet('Bank Details Mismatch ');
  const isLimit = readPath(answer, 'code') === 'PENNY_DROP_LIMIT_REACHED';
  return {
    ...words.bankPennyDropSheet,
    message,
    ...(isLimit && { ctaLabel: 'Contact Support', action: 'support' }),
  };
}

const sign = () => replace('MF_SIGNATURE');

/** Lets the backend check a bank account by a test deposit, and leads on when the account is the user's. */
export function useBankCheck(words: BankCheckWords, patience: number) {
  const { sheet, show, follow, close } = useCheckSheet<FundBankCheck>(ends);
  // a user who has gone to another page meanwhile goes on when they come back
  const isOver = useFocused() && sheet?.status === 'SUCCESS';
  const pause = sheet?.successWaitMessageTime ?? 1000;
  useEffect(() => {
    if (!isOver) return undefined;
    const timer = setTimeout(sign, pause);
    return () => clearTimeout(timer);
  }, [isOver, pause]);

  async function check({ accountNumber, ifscCode, accountType }: BankForm['entry']) {
    const account = { account_number: accountNumber, ifsc_code: ifscCode, account_type: accountType };
    const verify = async () => {
      await sendDetails('bank_data', account);
      put('user', { MFBankDetails: account });
    };
    logSheet('Verifying Bank Details');
    const slow = setTimeout(() => {
      if (words.bankWaitSheet) show(words.bankWaitSheet);
      logSheet('Taking Longer Than Usual');
    }, patience);
    await follow(
      verify().finally(() => clearTimeout(slow)),
      {
        running: words.bankVerifySheet,
        verified: words.bankSuccessSheet ?? { title: ends.done, status: 'SUCCESS', ctaLabel: '' },
        refusedBy: (refusal) => refusalOf(refusal, words),
      },
    );
  }
  return { sheet, check, close };
}
