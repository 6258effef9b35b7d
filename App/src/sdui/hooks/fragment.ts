import { fragment } from '@/core/layout';
import { useAttachDynamicSubscription, useAttachDynamicSubscriptionV3 } from './attachedFeed';
import { useDynamicComponentState } from './dynamicNode';
import { useCustomExpression, useExpressionHook, useMathExpression, useRegexExpression } from './expressions';
import { useFormSubmit } from './form';
import { useKeyboard } from './keyboard';
import { useGenericRealtime } from './nodeFeed';
import { usePolling, usePollingWithTimeout } from './polling';
import { useLoadingProgressBar } from './progress';
import { useSearchResponse } from './search';
import {
  useAttachDynamicSubscriptionV2,
  useGenericRealtimeToState,
  useStoreSubscriptionData,
} from './stateFeed';
import { useChildrenFromState, useComponentState, useReadState, useShownByState } from './stateNodes';
import { useInputChangeHook } from './textInput';
import { useTimeBasedNavigation } from './timedNavigation';
import { useUpdateAttributes } from './updateAttributes';

/** The data hooks that any layout may name. */
export const hooks = fragment({
  hooks: {
    attachDynamicSubscriptionV2_main: useAttachDynamicSubscriptionV2,
    attachDynamicSubscriptionV3_main: useAttachDynamicSubscriptionV3,
    attachDynamicSubscription_main: useAttachDynamicSubscription,
    componentState_main: useComponentState,
    customExpression_main: useCustomExpression,
    dynamic_component_state_main: useDynamicComponentState,
    expression_main: useExpressionHook,
    form_textInput_main: useInputChangeHook,
    genericProgressBarContainer_main: useLoadingProgressBar,
    math_expression_main: useMathExpression,
    readState_main: useReadState,
    realtimeGeneric_main: useGenericRealtime,
    realtimeGeneric_main_copy: useGenericRealtimeToState,
    regex_main: useRegexExpression,
    search_hook_main: useSearchResponse,
    storeSubscriptionData_main: useStoreSubscriptionData,
    submitForm_main: useFormSubmit,
    timeBasedNavigation_main: useTimeBasedNavigation,
    updateAttributes_main: useUpdateAttributes,
    updateChildrenContent_main: useChildrenFromState,
    updateSubcomponent_main: useShownByState,
    useCustomExpression_main: useCustomExpression,
    useKeyboard,
    usePolling,
    usePollingWithTimeout,
  },
});
