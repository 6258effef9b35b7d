import { Keyboard } from 'react-native';
import { sleep } from '@/core/async';
import type { Action } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { closeBottomSheet } from '@/data/store/sheets';
import { reportedValue } from '@/sdui/kit/actionValues';
import { type CallbackRequest, handleCallBack } from '@/sdui/kit/callBack';
import { gated, sentByCallBack } from '@/sdui/kit/gated';
import { findChange } from '@/sdui/kit/registries';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface SheetUpdate {
  /** The entry that says whether the sheet is open. */
  stateIdentifier?: string;
  value?: unknown;
}

/** Opens a sheet of the page, or closes it when neither the layout nor the widget gives a value. */
export const handleBottomSheet: Action<
  SheetUpdate & { isNestedParams?: boolean },
  SheetUpdate & { callback?: CallbackRequest }
> = gated(
  ({ callback }, reported) => sentByCallBack(callback, reportedValue(reported)),
  (_, { params, callback, ...own }, reported) => {
    const isNested = params.isNestedParams === true;
    logEvent(own.eventDetails);
    if (isNested) logEvent(params.eventDetails);
    const { stateIdentifier, value } = isNested ? params : own;
    if (stateIdentifier) setEntries({ [stateIdentifier]: value || reportedValue(reported) });
    if (callback) void handleCallBack(callback, reportedValue(reported));
  },
);

/** Opens a sheet only after the keyboard has closed: it would appear half under a keyboard that is still moving. */
export const handleCloseKeyboardAndOpenBottomSheet: Action = async ({ params }) => {
  const screen = thisScreen();
  Keyboard.dismiss();
  await sleep(300);
  if (screen.isInFront()) setEntries({ ...params.stateIdentifiersToUpdate });
};

/** Opens the sheet of an item, by the function that an area has registered under the sheet's name. */
export const handleToggleBottomSheet: Action<AnyRecord> = ({ params }) => findChange(params.name)?.(params);

export const handleCloseBottomSheet = () => closeBottomSheet();

export const handleModalToggle: Action<AnyRecord> = ({ params }) => findChange(params.referance)?.(params);
