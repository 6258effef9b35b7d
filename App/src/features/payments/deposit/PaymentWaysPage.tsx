import { useEffect, useMemo } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { goBack, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { PAYMENT_GATEWAY_LAYOUT } from '@/data/catalogue/payments';
import { storeDepositAmount } from '@/data/store/mirrored';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ServerPage } from '@/sdui/page/ServerPage';
import { payByBank } from './bankDeposit';
import { useDepositFlow } from './flow';

interface PaymentWaysParams {
  depositAmount?: string | number;
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    GATEWAY: PaymentWaysParams;
  }
}

const header = <PageHeader title="Deposit INR" onBack={goBack} />;

function PaymentWays({ amount }: { amount: number }) {
  useDepositFlow();
  // some ways to pay read the amount from the store, which is empty after a reload
  useEffect(
    () => storeDepositAmount(formatCurrency(amount, { stripTrailingZeros: true, stripSymbols: true })),
    [amount],
  );
  const patches = useMemo(
    () => ({ BANK: (node: LayoutNode) => withAttributes(node, { onClick: () => payByBank(amount) }) }),
    [amount],
  );
  return (
    <ServerPage
      header={header}
      request={{
        document: PAYMENT_GATEWAY_LAYOUT,
        variables: { params: { depositAmount: String(amount) } },
      }}
      patches={patches}
    />
  );
}

/** The page on which the user chooses how to pay the amount of a deposit. */
export function PaymentWaysPage({ route: { params = {} } }: ScreenProps<'GATEWAY'>) {
  const amount = parseAmount(params.depositAmount) ?? 0;
  const isMissing = !(amount > 0);
  useEffect(() => {
    if (isMissing) replace('DEPOSIT');
  }, [isMissing]);
  return !isMissing && <PaymentWays amount={amount} />;
}
