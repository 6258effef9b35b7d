import { parseAmount } from '@/core/money/parse';
import { BANK_LAYOUT_V2 } from '@/data/catalogue/payments';
import { DepositScreen } from './DepositScreen';

interface BankTransferParams {
  /** Of the account to pay into, as the backend has told it. */
  additional_data?: object;
  /** Where nobody has asked the backend yet. */
  depositAmount?: string | number;
  /** "USST" for dollars. */
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    BANK_VA: BankTransferParams;
  }
}

/** Where the user has to send the money. */
export function BankTransferPage({ route: { params = {} } }: { route: { params?: BankTransferParams } }) {
  const { additional_data, depositAmount, asset } = params;
  const amount = parseAmount(depositAmount);
  const additionalData = additional_data ?? (amount && amount > 0 ? { amount } : {});
  return <DepositScreen request={{ document: BANK_LAYOUT_V2, variables: { additionalData, asset } }} />;
}
