/*
 * Binds the names that layouts use to the functions that carry them out, and adds one formula and
 * one order. A key is what a layout writes, and it often differs from its function: goToPage runs
 * handleNavigate and push runs handlePush. Such a function can be renamed freely, but changing the
 * key breaks each layout that uses it. Entries in shorthand, such as toggleBoolean, take their key
 * from the import, so renaming that import changes the public name too. An entry is either the
 * bare function or a record that holds it as `run` beside the flags `logs` and `outlasts`.
 */
import { fragment } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { goBack } from '@/core/navigation/navigation';
import { SET_REDIS_DATA } from '@/data/catalogue/pages';
import { handleLogout } from '@/data/session/session';
import { callAPI } from './callAPI';
import { handlePushAfterValidation } from './checkedNavigation';
import { onComponentClick } from './click';
import { checkForUpdate, enableNotification, handleInappUpdate, openInAppReview } from './device';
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
    callAPI: { run: callAPI, outlasts: true },
    callMutation: { run: handleGlobalMutationCall, outlasts: true },
    closeBottomSheet: handleCloseBottomSheet,
    closeKeyboardAndOpenBottomSheet: handleCloseKeyboardAndOpenBottomSheet,
    copyTextToClipboard: { run: copyTextToClipboard, logs: false },
    copyToClipboard: { run: copyToClipboard, logs: false },
    dispatch: { run: handleDispatch, logs: false },
    downloadLink: { run: handleFileDownload, logs: false },
    enableNotification,
    executeMultiOperations: { run: executeMultiOperations, logs: false },
    externalLink: handleExternalLink,
    goBack,
    goToBack: { run: handleBack, logs: false },
    goToPage: { run: handleNavigate, logs: false },
    handleAndroidBasedNavigation: { run: handleAndroidBasedNavigation, logs: false },
    handleAssetHomeTabularSwitch: { run: handleAssetHomeTabularSwitch, logs: false },
    handleAssetPillClick: { run: handleAssetPillClick, logs: false },
    handleAsyncStorage: { run: handleAsyncStorage, logs: false },
    handleBottomSheet: { run: handleBottomSheet, logs: false },
    handleCallOption: { run: handleCallOption, logs: false },
    handleEvent: { run: handleEvent, logs: false, outlasts: true },
    handleGoBackAndResetNavigation: { run: handleGoBackAndResetNavigation, logs: false },
    handleInappUpdate,
    handleMultipleDownloads: { run: handleMultipleDownloads, logs: false },
    handlePopAndGoBack: { run: handlePopAndGoBack, logs: false },
    handleShowToast: { run: handleShowToast, outlasts: true },
    handleSocialNudgeClick,
    handleTabChange: { run: onDynamicTabChange, logs: false },
    handleTabularNestedTabClick: { run: handleTabularNestedTabClick, logs: false },
    handleTabularOnRefresh: { run: handleTabularOnRefresh, logs: false },
    handleToggle: handleModalToggle,
    // The wrapper drops the arguments that an action is run with, its request and the value
    // reported by the widget, so handleLogout is called with none. Registering handleLogout itself
    // would hand it the layout's request as its first parameter, and any optional parameter it has
    // or later gains could then be filled by a layout.
    logout: () => handleLogout(),
    navigationPop,
    onComponentClick: { run: onComponentClick, logs: false },
    openInAppReview: { run: openInAppReview, logs: false },
    performArrayCRUD,
    popAndGoToPage: { run: popAndGoToPage, logs: false },
    popAndPush,
    popStackAndNavigation,
    postFormControlChange: { run: postFormControlChange, logs: false },
    push: handlePush,
    pushPostConsolidatingStateIdentifiers: { run: pushWithState, logs: false },
    refetchPage: { run: refetchPage, logs: false, outlasts: true },
    replacePage: handleNavigateReplace,
    showInAppUpdate: { run: checkForUpdate, logs: false },
    toggleBoolean,
    toggleBottomSheet: handleToggleBottomSheet,
    updateComponentState,
    updateComponentStateKeyValue: { run: updateComponentStateKeyValue, logs: false },
    validateAndPush: { run: handlePushAfterValidation, logs: false },
    writePermissionAction: { run: handleWritePermissionAndAction, logs: false },
  },
  formulas: {
    // Passes on the amount alone. With formatCurrency registered directly, further arguments of a
    // formula would land in whatever other parameters it takes, and a layout could change the
    // format by accident. A formula that needs such an option has to name it here.
    formatCurrency: (amount) => formatCurrency(amount),
  },
  orders: {
    setRedisData: SET_REDIS_DATA,
  },
});
