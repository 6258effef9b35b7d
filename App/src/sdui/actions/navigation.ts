import { Platform } from 'react-native';
import type { ActionDescriptor, EventDetails } from '@/core/layout';
import {
  goBack,
  navigate,
  navigatePop,
  popStackAndNavigate,
  push,
  replace,
} from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { logEvent } from '@/core/telemetry/log';
import { hideToast } from '@/design-system/sheets/toasts';
import { reportedValue } from '@/sdui/kit/actionValues';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { handleNavigate } from './goToPage';
import { replaceTab, type TabParams } from './tabs';

// Layouts name a page in capitals or not. Some actions write it in capitals, others take it as it stands, because a
// few pages have small letters in their names.

export function handlePush({ page, params = {} }: ActionDescriptor, reported?: unknown) {
  logEvent(params.eventDetails);
  if (page)
    push(page, params.hasParamsValue ? { ...params, callBackValue: reportedValue(reported) } : params);
}

export function handleNavigateReplace({ page, params = {} }: ActionDescriptor, reported?: unknown) {
  logEvent(params.eventDetails);
  if (page) replace(page.toUpperCase(), params);
  else if (params.tabParams) replaceTab(params.tabParams as TabParams, !!params.isNestedTab, reported);
}

export const popAndGoToPage = ({ page = '', params }: ActionDescriptor) =>
  popStackAndNavigate(1, page.toUpperCase(), params);

export function popAndPush({ page, params = {} }: ActionDescriptor) {
  logEvent(params.eventDetails);
  navigatePop();
  if (page) push(page, params);
}

/** A number of screens, also as text. Not a number for what is none, which then leads nowhere. */
const countOf = (count: unknown) =>
  count === 0 || (typeof count !== 'number' && !/^\d*$/.test(String(count))) ? Number.NaN : Number(count);

export function navigationPop({ count = 1, params }: ActionDescriptor) {
  logEvent(params?.eventDetails);
  navigatePop(countOf(count));
}

export const handlePopAndGoBack = ({ popCount = 1 }: ActionDescriptor) => navigatePop(countOf(popCount));

export function popStackAndNavigation({ page = '', params = {} }: ActionDescriptor) {
  logEvent(params.eventDetails);
  const count = countOf(params.count);
  if (!Number.isNaN(count)) popStackAndNavigate(count, page, params);
}

/** Leaves everything that is open, and begins anew at the home. */
export function handleGoBackAndResetNavigation({ page, params, stateIdentifiersToUpdate }: ActionDescriptor) {
  modifyMultipleLocalState({ ...(stateIdentifiersToUpdate as object) });
  navigate('HOME');
  if (page) navigate(page, params);
}

export function handleAndroidBasedNavigation({ page, params = {} }: ActionDescriptor) {
  if (Platform.OS !== 'android') return;
  logEvent(params.eventDetails);
  if (page) navigate(page, params);
}

export function handleSocialNudgeClick({ page, params = {} }: ActionDescriptor) {
  if (params.hapticReference) hapticFeedback('soft');
  logEvent(params.eventDetails);
  if (page) navigate(page.toUpperCase(), params);
  hideToast();
}

export function handleBack({ page, params, eventDetails }: ActionDescriptor) {
  logEvent(eventDetails as EventDetails | undefined);
  if (page) handleNavigate({ page, params });
  else goBack();
}
