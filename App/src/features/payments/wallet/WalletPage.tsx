import { useEffect } from 'react';
import { type JsonRecord, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { WALLET_PAGE_LAYOUT } from '@/data/catalogue/payments';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { runAction } from '@/sdui/kit/runAction';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

interface WalletParams {
  /** The tab that is open at first. */
  assetIndex?: number;
  /** The user comes from a deposit, not from the screen below, so going back opens the home. */
  isUpi?: boolean;
  /** The user has just withdrawn money. */
  postWithdrawal?: boolean;
  eventDetails?: { component_name?: string };
}

declare module '@/core/navigation/routes' {
  interface Routes {
    WALLET: WalletParams & AnyRecord;
  }
}

/** One constant object, because a new object would mean that the page was opened again. */
const NONE = {};

/** The page with the user's wallets: one for rupees, and one for the dollars for US stocks. */
export function WalletPage({ route: { params = NONE } }: ScreenProps<'WALLET'>) {
  const isUSStockEnabled = useStore(({ authReducer }) => authReducer.authState.isUSStockEnabled);
  const page = useServerPage({ document: WALLET_PAGE_LAYOUT, variables: { isUSStockEnabled } });
  useEffect(() => {
    // an identity check that starts here leads back to the wallet
    setEntries({
      crypto_kyc_start_intent_screen_name: 'WALLET',
      walletDepositInrCtaLoading: false,
      walletWithdrawInrCtaLoading: false,
    });
  }, []);
  useEffect(() => {
    if (isUSStockEnabled) void attempt(loadUsStockAccount);
  }, [isUSStockEnabled]);
  const isUpi = Boolean(params.isUpi);
  useEffect(() => put('upi', { isUpi }), [isUpi]);
  const { logServiceEvent } = page.answer;
  return (
    <>
      {isUpi && <BackGuard onBackHandler={() => runAction('handleWalletBackAction')} isForPage />}
      <PageView
        page={page}
        isWhole
        body={{ shimmerType: 'portfolio' }}
        route={params as JsonRecord}
        patches={{ walletPage: (node) => withAttributes(node, { logServiceEvent }) }}
      />
    </>
  );
}
