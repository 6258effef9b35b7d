import { useEffect, useState } from 'react';
import { replace } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { Refused } from '@/data/graphql/outcomes';
import { put } from '@/data/store/put';
import type { BankCheck } from '@/features/shared/bank/BankCheckSheet';
import type { BankForm } from '@/features/shared/bank/useBankEntry';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { logBank } from './log';
import { submitDetails } from './submitDetails';

export interface FundBankCheck extends BankCheck {
  /** With a status of "SUCCESS" the next step follows after so many milliseconds. */
  successWaitMessageTime?: number | null;
}

export interface BankCheckWords {
  bankVerifySheet: FundBankCheck;
  /** Takes the place of the first one where the bank is slow. */
  bankWaitSheet: FundBankCheck;
  bankSuccessSheet: FundBankCheck;
  /** The bank knows the account, but not as the user's. */
  bankPennyDropSheet?: FundBankCheck;
  bankErrorSheet?: FundBankCheck;
}

const logSheet = (Value: string) => logBank('Bank Verification BottomSheet Shown', { Value });

const VERIFIED = 'Your bank account is verified';
const ends = {
  refused: 'We could not verify your bank account',
  unconfirmed: 'Your bank has not answered. Please try again',
  done: VERIFIED,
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
  const [sheet, setSheet] = useState<FundBankCheck>();
  // whoever has turned to another page meanwhile goes on when they come back
  const isOver = useFocused() && sheet?.status === 'SUCCESS';
  const pause = sheet?.successWaitMessageTime ?? 1000;
  useEffect(() => {
    if (!isOver) return undefined;
    const timer = setTimeout(sign, pause);
    return () => clearTimeout(timer);
  }, [isOver, pause]);

  async function check({ accountNumber, ifscCode, accountType }: BankForm['entry']) {
    const screen = thisScreen();
    const account = { account_number: accountNumber, ifsc_code: ifscCode, account_type: accountType };
    setSheet(words.bankVerifySheet);
    logSheet('Verifying Bank Details');
    const slow = setTimeout(() => {
      setSheet(words.bankWaitSheet);
      logSheet('Taking Longer Than Usual');
    }, patience);
    try {
      await submitDetails('bank_data', account);
      put('user', { MFBankDetails: account });
      setSheet(words.bankSuccessSheet);
      if (!screen.isInFront()) tellEnd('positive', VERIFIED);
    } catch (error) {
      const isTold = error instanceof Refused && screen.isInFront();
      setSheet(isTold ? refusalOf(error, words) : undefined);
      if (!isTold) tellFailure(error, ends);
    } finally {
      clearTimeout(slow);
    }
  }
  return { sheet, check, close: () => setSheet(undefined) };
}
