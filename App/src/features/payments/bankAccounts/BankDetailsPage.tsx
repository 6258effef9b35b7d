import { useEffect, useEffectEvent, useRef } from 'react';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

/** The page with the user's bank accounts. It is loaded again when one of them changes. */
export function BankDetailsPage() {
  const isMutualFundsEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  const page = useServerPage({
    document: GET_LAYOUT,
    variables: {
      pageName: 'bankDetails',
      params: { version: 'v2', assetClassEnable: { isMutualFundsEnabled } },
    },
    tenant: 'CRYPTO',
  });
  // a verification may have ended since the app was started
  useEffect(() => void loadBankAccount(), []);
  // the backend's page contains the accounts, so it must be loaded again when one changes
  const news = useStore(({ user }) => JSON.stringify([user.MFKYCData.mfStatusValues, user.bankAccount]));
  const shown = useRef(news);
  const refresh = useEffectEvent(() => void page.refresh('changed'));
  useEffect(() => {
    if (shown.current === news) return;
    shown.current = news;
    refresh();
  }, [news]);
  return <PageView page={page} isWhole body={{ shimmerType: 'manage_sip' }} />;
}
