import { useEffect } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { PROFILE_LAYOUT } from '@/data/catalogue/support';
import { isEligible, setAutoPayMandateMaintenance } from '@/data/maintenance/maintenance';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { useUserPage } from '@/features/shared/user/useUserPage';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { type Known, profileRows } from './profileRows';

/** What the server wants to know of the user for this page. */
function variables() {
  const { authReducer, user } = store.getState();
  const { lmUserInfo, disableMFRiskProfile, showLmTos_main, showMfTos_main } = entries();
  const { riskProfileMutualFunds, mfHome, MFKYCData } = user;
  return {
    params: {
      lmUserInfo,
      isMutualFundsEnabled: authReducer.authState.isMutualFundsEnabled,
      riskProfileStatus: riskProfileMutualFunds,
      version: 'v6',
      disableMFRiskProfile,
      showLmTos_main,
      showMfTos_main,
      kycDetails: {
        is_kyc_complete: mfHome?.is_kyc_complete ?? false,
        is_ready_for_trade: mfHome?.is_ready_for_trade ?? false,
        riskProfileMutualFunds,
        schemeRiskStatus: '',
        ...MFKYCData,
      },
    },
  };
}

const body = { shimmerType: 'profile', stickyHeaderIndex: 1 } as const;
const mandates: Patches = {
  autopayMandates_main: setAutoPayMandateMaintenance,
  riskProfile_main: setAutoPayMandateMaintenance,
};

/** The user's account: how far they have come, and the way to all that concerns it. */
export function Profile() {
  const isFocused = useFocused();
  useEffect(() => {
    // an identity check that starts from here leads back to the profile
    if (isFocused) setEntries({ crypto_kyc_start_intent_screen_name: 'PROFILE' });
  }, [isFocused]);

  const known = useStore((_, entry) => ({
    isBankAccountVerified: entry('isBankAccountVerified') === true,
    identity: entry('userInfo') as Known['identity'],
  }));
  const isMaintained = useStore((_, entry) => !!entry('maintenanceBottomSheetData') && isEligible());
  // the page depends on these steps: when one of them changes, it is loaded again
  const progress = useStore(({ authReducer, user }, entry) => ({
    isMutualFundsEnabled: authReducer.authState.isMutualFundsEnabled,
    mayInvest: user.mfHome?.is_ready_for_trade,
    riskProfile: user.riskProfileMutualFunds,
    isVerified: entry('userInfo.is_kyc_complete'),
    isExpired: entry('userInfo.is_kyc_expired'),
    hasBankAccount: entry('isBankAccountVerified'),
  }));
  const page = useUserPage({ document: PROFILE_LAYOUT, variables: progress, complete: variables });
  const patches: Patches = { ...(isMaintained && mandates), ...profileRows(known) };
  return (
    <>
      <BackGuard onBackHandler={() => navigate('HOME')} />
      <PageView page={page} patches={patches} body={body} />
    </>
  );
}
