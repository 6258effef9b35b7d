import type { ScreenProps } from '@/core/navigation/routes';
import { ADD_MONEY_LAYOUT } from '@/data/catalogue/payments';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { DepositScreen } from './DepositScreen';

interface DepositParams {
  /** The amount that is entered at first. */
  depositAmount?: string | number;
  /** "USST" for dollars. */
  asset?: string;
  /** The user comes from the identity check. */
  routedFromDigio?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    DEPOSIT: DepositParams;
  }
}

const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  isKeyboardAware: true,
  shimmerType: 'portfolio',
} as const;

/** The page on which the user enters the amount of a deposit. */
export function DepositPage({ route: { params = {} } }: ScreenProps<'DEPOSIT'>) {
  const { depositAmount = '', asset, routedFromDigio } = params;
  useFreshHoldings(asset === 'USST' ? asset : 'CRYPTO');
  const asked = { depositAmount: String(depositAmount), routedFromDigio, version: 'v3', asset };
  return (
    <DepositScreen
      request={{ document: ADD_MONEY_LAYOUT, variables: { params: asked } }}
      body={body}
      isAfterCheck={routedFromDigio}
    />
  );
}
