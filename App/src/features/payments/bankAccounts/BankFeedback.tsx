import { useEffect } from 'react';
import { navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';
import { CheckResult, SUCCESS } from '@/features/shared/outcome/CheckResult';

interface BankFeedbackParams {
  title?: string;
  message?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    BANK_FEEDBACK: BankFeedbackParams & AnyRecord;
  }
}

const toHome = () => navigate('HOME');

/** Tells whether the bank account that the user has entered was accepted. */
export function BankFeedback({ route: { params = {} } }: ScreenProps<'BANK_FEEDBACK'>) {
  useEffect(() => void loadBankAccount(), []);
  const { title = SUCCESS, message = 'Your bank account verification has been successfully initiated.' } =
    params;
  return <CheckResult title={title} words={message} onDone={toHome} />;
}
