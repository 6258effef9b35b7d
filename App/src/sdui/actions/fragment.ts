import { type ActionHandler, fragment } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { goBack } from '@/core/navigation/navigation';
import { SET_REDIS_DATA } from '@/data/catalogue/pages';
import { callAPI } from './callAPI';
import { handlePushAfterValidation } from './checkedNavigation';
import { onComponentClick } from './click';
import {
  checkForUpdate,
  enableNotification,
  handleInappUpdate,
  handleLogoutAction,
  openInAppReview,
} from './device';
import { handleFileDownload, handleMultipleDownloads } from './downloads';
import { handleAssetPillClick, handleEvent } from './events';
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
  popAndGoToPage,
  popAndPush,
  popStackAndNavigation,
} from './navigation';
import { handleCallOption, handleExternalLink } from './outside';
import { pushWithState } from './pushWithState';
import { executeMultiOperations, handleWritePermissionAndAction } from './sequence';
import {
  handleBottomSheet,
  handleCloseBottomSheet,
  handleCloseKeyboardAndOpenBottomSheet,
  handleModalToggle,
  handleToggleBottomSheet,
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
    downloadLink: handleFileDownload,
    enableNotification,
    executeMultiOperations,
    externalLink: handleExternalLink,
    goBack,
    goToBack: handleBack,
    goToPage: handleNavigate,
    handleAndroidBasedNavigation,
    handleAssetHomeTabularSwitch,
    handleAssetPillClick,
    handleAsyncStorage,
    handleBottomSheet,
    handleCallOption,
    handleEvent,
    handleGoBackAndResetNavigation,
    handleInappUpdate,
    handleMultipleDownloads,
    handlePopAndGoBack,
    handleShowToast,
    handleSocialNudgeClick,
    handleTabChange: onDynamicTabChange,
    handleTabularNestedTabClick,
    handleTabularOnRefresh,
    handleToggle: handleModalToggle,
    logout: handleLogoutAction,
    navigationPop,
    onComponentClick,
    openInAppReview,
    performArrayCRUD,
    popAndGoToPage,
    popAndPush,
    popStackAndNavigation,
    postFormControlChange,
    push: handlePush,
    pushPostConsolidatingStateIdentifiers: pushWithState,
    refetchPage,
    replacePage: handleNavigateReplace,
    showInAppUpdate: checkForUpdate,
    toggleBoolean,
    toggleBottomSheet: handleToggleBottomSheet,
    updateComponentState,
    updateComponentStateKeyValue,
    validateAndPush: handlePushAfterValidation,
    writePermissionAction: handleWritePermissionAndAction,
  },
  orders: {
    setRedisData: SET_REDIS_DATA,
  },
});
