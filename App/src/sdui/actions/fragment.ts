import { type ActionHandler, fragment } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { goBack } from '@/core/navigation/navigation';
import { callAPI } from './callAPI';
import {
  handleNavigatePostValidation,
  handleNavigationPostUSKycValidation,
  handleNavigationPostValidationMutualFund,
  handleOneClickKycDirect,
  handlePushAfterValidation,
  oneClickBackNav,
} from './checkedNavigation';
import { onComponentClick } from './click';
import {
  checkForUpdate,
  enableNotification,
  handleInappUpdate,
  handleLogoutAction,
  handleRatingPillClick,
  openInAppReview,
} from './device';
import { downloadFile, handleFileDownload, handleMultipleDownloads } from './downloads';
import { handleAssetPillClick, handleEvent, handleLanguageChange } from './events';
import { copyTextToClipboard, copyToClipboard, handleShowToast } from './feedback';
import { handleNavigate } from './goToPage';
import { performArrayCRUD } from './lists';
import { handleGlobalMutationCall } from './mutation';
import {
  handleAndroidBasedNavigation,
  handleBack,
  handleGoBackAndResetNavigation,
  handleNavigateReplace,
  handlePopAndGoBack,
  handlePush,
  handleSocialNudgeClick,
  navigationPop,
  pmlaPop,
  popAndGoToPage,
  popAndPush,
  popStackAndNavigation,
} from './navigation';
import { pushWithState } from './pushWithState';
import { executeMultiOperations, handleWritePermissionAndAction } from './sequence';
import { handleCallOption, handleExternalLink, handleInvite } from './sharing';
import {
  handleBottomSheet,
  handleCloseBottomSheet,
  handleCloseKeyboardAndOpenBottomSheet,
  handleModalToggle,
  handleToggleBottomSheet,
  onUSTransactionItemClick,
  openLockedDataInfo,
  openStakingAgreement,
  showTransactionBottomSheet,
  updateExitLoadBottomSheet,
} from './sheets';
import {
  handleAsyncStorage,
  handleDispatch,
  postFormControlChange,
  refetchPage,
  toggleBoolean,
  updateComponentState,
  updateComponentStateKeyValue,
} from './state';
import {
  handleAssetHomeTabularSwitch,
  handleTabularNestedTabClick,
  handleTabularOnRefresh,
  onDynamicTabChange,
} from './tabs';

/** The actions that any layout may name. */
export const actions = fragment({
  actions: {
    // an attribute that is computed gives its amount in place of the action's record
    formatCurrency: (amount) => formatCurrency(amount),
    callAPI,
    callMutation: handleGlobalMutationCall as ActionHandler,
    closeBottomSheet: handleCloseBottomSheet,
    closeKeyboardAndOpenBottomSheet: handleCloseKeyboardAndOpenBottomSheet,
    copyTextToClipboard,
    copyToClipboard,
    dispatch: handleDispatch,
    downloadFile,
    downloadLink: handleFileDownload,
    enableNotification,
    executeMultiOperations,
    externalLink: handleExternalLink,
    goBack,
    goToBack: handleBack,
    goToPage: handleNavigate,
    goToPagePostUSKycValidation: handleNavigationPostUSKycValidation,
    goToPagePostValidation: handleNavigatePostValidation,
    handleAndroidBasedNavigation,
    handleAssetHomeTabularSwitch,
    handleAssetPillClick,
    handleAsyncStorage,
    handleBottomSheet,
    handleCallOption,
    handleEvent,
    handleGoBackAndResetNavigation,
    handleInappUpdate,
    handleLanguageChange,
    handleMultipleDownloads,
    handleNavigationPostValidationMutualFund,
    handleOneClickKyc: handleOneClickKycDirect,
    handlePopAndGoBack,
    handleRatingPillClick,
    handleShowToast,
    handleSocialNudgeClick,
    handleTabChange: onDynamicTabChange,
    handleTabularNestedTabClick,
    handleTabularOnRefresh,
    handleToggle: handleModalToggle,
    invite: handleInvite,
    logout: handleLogoutAction,
    navigationPop,
    onComponentClick,
    onUSTransactionItemClick,
    oneClickBackNav,
    openInAppReview,
    openLockedDataInfo,
    openStakingAgreement,
    performArrayCRUD,
    pmlaPop,
    popAndGoToPage,
    popAndPush,
    popStackAndNavigation,
    postFormControlChange,
    push: handlePush,
    pushPostConsolidatingStateIdentifiers: pushWithState,
    refetchPage,
    replacePage: handleNavigateReplace,
    showInAppUpdate: checkForUpdate,
    showTransactionBottomSheet,
    toggleBoolean,
    toggleBottomSheet: handleToggleBottomSheet,
    updateComponentState,
    updateComponentStateKeyValue,
    updateExitLoadBottomSheet,
    validateAndPush: handlePushAfterValidation,
    writePermissionAction: handleWritePermissionAndAction,
  },
});
