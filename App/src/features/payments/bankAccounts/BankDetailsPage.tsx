import { useEffect } from 'react';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';
import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

/** The page with the user's bank accounts. */
export function BankDetailsPage() {
  const isMutualFundsEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  // the backend's page contains them, so it is loaded again when one changes
  const accounts = useStore(({ user }) => [user.MFKYCData.mfStatusValues, user.bankAccount]);
  const identity = useIdentityProgress();
  const page = useServerPage({
    document: GET_LAYOUT,
    variables: {
      pageName: 'bankDetails',
      params: { version: 'v2', assetClassEnable: { isMutualFundsEnabled } },
    },
    dependsOn: [accounts, identity],
    tenant: 'CRYPTO',
  });
  // a verification may have ended since the app was started
  useEffect(() => void loadBankAccount(), []);
  return <PageView page={page} isWhole body={{ shimmerType: 'manage_sip' }} />;
}
