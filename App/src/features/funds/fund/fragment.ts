import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { RISK_PROFILE, SAVE_USER_CONSENT_RISK_PROFILE } from '@/data/catalogue/funds';
import { updateExitLoadBottomSheet } from './exitLoad';
import { FundSheet } from './FundSheet';
import {
  handleAssetCollapsibleCard,
  handleAssetReturnsDataType,
  toggleAssetHoldingsValueTypeData,
  updateAssetHoldingsTypeData,
} from './figures';
import { useFiguresCard } from './figuresCard';
import { useAllHoldingsButton, useHoldingBars, useHoldingPills, useHoldingValueSwitch } from './fundHoldings';
import { useInvestButton } from './investButton';
import { usePendingOrders } from './pendingOrders';
import {
  handleRiskProfileFormSubmit,
  proceedWithRiskProfileCheck,
  riskProfileBottomSheetOnSave,
} from './riskProfile';
import { routes } from './routes';
import {
  closeBottomSheetAndNavigate,
  closeMutualFundBottomSheet,
  handleMFKycStatusBottomSheetNavigation,
  handleMFToggleBottomSheet,
  handleMFTos,
  handleMFTosReplacePage,
  handleMFTradeRiskConsent,
  handlePendingRiskProfileAssetPageBottomSheet,
  leaveAutopaySetup,
} from './sheetActions';
import { useProfileSheet } from './useProfileSheet';

export const fund = fragment({
  routes,
  components: later(
    () => import('./widgets'),
    ['assetGraphMutualFundsHeader', 'mutualFundReturnsCalculator'],
  ),
  actions: {
    closeBottomSheetAndNavigate,
    closeMutualFundBottomSheet,
    handleAssetCollapsibleCard,
    handleAssetReturnsDataType,
    handleMFKycStatusBottomSheetNavigation: { run: handleMFKycStatusBottomSheetNavigation, logs: false },
    handleMFToggleBottomSheet: { run: handleMFToggleBottomSheet, logs: false },
    handleMFTos,
    handleMFTosReplacePage,
    handleMFTradeRiskConsent,
    handlePendingRiskProfileAssetPageBottomSheet,
    handleRiskProfileFormSubmit,
    proceedWithRiskProfileCheck: { run: proceedWithRiskProfileCheck, logs: false },
    riskProfileBottomSheetOnSave,
    setupAutopayBottomsheetCancelBtnClick: leaveAutopaySetup,
    toggleAssetHoldingsValueTypeData,
    updateAssetHoldingsTypeData,
    updateExitLoadBottomSheet: { run: updateExitLoadBottomSheet, logs: false },
  },
  hooks: {
    assetHoldingsValueTypeContainer_main: useHoldingValueSwitch,
    assetHoldingsViewButtonContainer_main: useAllHoldingsButton,
    assetLumpsumSIP_main: useInvestButton,
    fundStatsListContainer_main: useFiguresCard,
    mf_pending_orders_card_main: usePendingOrders,
    profileBottomSheet_main: useProfileSheet,
    statusProgressBarContainer_main: useHoldingBars,
    switchGroupPillsContainer_main: useHoldingPills,
  },
  sheets: {
    mutualFundBottomSheet: () => FundSheet,
  },
  mutations: {
    saveRiskProfile: RISK_PROFILE,
    saveUserConsentRiskProfile: SAVE_USER_CONSENT_RISK_PROFILE,
  },
});
