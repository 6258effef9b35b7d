import { Platform } from 'react-native';
import type { Action, JsonRecord } from '@/core/layout';
import {
  goBack,
  navigate,
  navigatePop,
  popStackAndNavigate,
  push,
  replace,
} from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import type { AnyRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { hideToast } from '@/design-system/sheets/toasts';
import { reportedValue } from '@/sdui/kit/actionValues';
import { runAction } from '@/sdui/kit/runAction';
import { replaceTab, type TabParams } from './tabs';

// Layouts name a page in capitals or not. Some actions write it in capitals, others take it as it stands, because a
// few pages have small letters in their names.

export const handlePush: Action<{ hasParamsValue?: boolean } & AnyRecord> = ({ page, params }, reported) => {
  if (page)
    push(page, params.hasParamsValue ? { ...params, callBackValue: reportedValue(reported) } : params);
};

export const handleNavigateReplace: Action<{ tabParams?: TabParams; isNestedTab?: boolean } & AnyRecord> = (
  { page, params },
  reported,
) => {
  if (page) replace(page.toUpperCase(), params);
  else if (params.tabParams) replaceTab(params.tabParams, !!params.isNestedTab, reported);
};

export const popAndGoToPage: Action<AnyRecord> = ({ page = '', params }) =>
  popStackAndNavigate(1, page.toUpperCase(), params);

export const popAndPush: Action<AnyRecord> = ({ page, params }) => {
  navigatePop();
  if (page) push(page, params);
};

/** A number of screens, which may be given as text. Anything else becomes NaN, and then no screen is closed. */
const countOf = (count: unknown) =>
  count === 0 || (typeof count !== 'number' && !/^\d*$/.test(String(count))) ? Number.NaN : Number(count);

export const navigationPop: Action<unknown, { count?: unknown }> = ({ count = 1 }) =>
  navigatePop(countOf(count));

export const handlePopAndGoBack: Action<unknown, { popCount?: unknown }> = ({ popCount = 1 }) =>
  navigatePop(countOf(popCount));

export const popStackAndNavigation: Action<{ count?: unknown } & AnyRecord> = ({ page = '', params }) => {
  const count = countOf(params.count);
  if (!Number.isNaN(count)) popStackAndNavigate(count, page, params);
};

/** Leaves everything that is open, and begins anew at the home. */
export const handleGoBackAndResetNavigation: Action<AnyRecord, { stateIdentifiersToUpdate?: JsonRecord }> = ({
  page,
  params,
  stateIdentifiersToUpdate,
}) => {
  setEntries({ ...stateIdentifiersToUpdate });
  navigate('HOME');
  if (page) navigate(page, params);
};

export const handleAndroidBasedNavigation: Action<AnyRecord> = ({ page, params }) => {
  if (Platform.OS !== 'android') return;
  logEvent(params.eventDetails);
  if (page) navigate(page, params);
};

export const handleSocialNudgeClick: Action<AnyRecord> = ({ page, params }) => {
  if (params.hapticReference) hapticFeedback('soft');
  if (page) navigate(page.toUpperCase(), params);
  hideToast();
};

export const handleBack: Action<AnyRecord> = ({ page, params, eventDetails }) => {
  logEvent(eventDetails);
  if (page) void runAction('goToPage', { page, params });
  else goBack();
};
