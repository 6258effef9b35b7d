import { parseAmount } from '@/core/money/parse';
import type { ScreenProps } from '@/core/navigation/routes';
import { BANK_LAYOUT_V2 } from '@/data/catalogue/payments';
import { DepositScreen } from './DepositScreen';

interface BankTransferParams {
  /** What the backend has sent about the account to pay into. */
  additional_data?: object;
  /** The amount, when the backend has not been told of the transfer yet. */
  depositAmount?: string | number;
  /** "USST" for dollars. */
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    BANK_VA: BankTransferParams;
  }
}

/** The page for a bank transfer. It shows the account that the user has to send the money to. */
export function BankTransferPage({ route: { params = {} } }: ScreenProps<'BANK_VA'>) {
  const { additional_data, depositAmount, asset } = params;
  const amount = parseAmount(depositAmount);
  const additionalData = additional_data ?? (amount && amount > 0 ? { amount } : {});
  return <DepositScreen request={{ document: BANK_LAYOUT_V2, variables: { additionalData, asset } }} />;
}
