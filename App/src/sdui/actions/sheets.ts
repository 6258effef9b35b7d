import { Keyboard } from 'react-native';
import { sleep } from '@/core/async';
import type { ActionDescriptor, EventDetails } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { closeBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { reportedValue } from '@/sdui/kit/actionValues';
import {
  type CallbackRequest,
  handleCallBack,
  modifyMultipleLocalState,
  updateLocalState,
} from '@/sdui/kit/componentState';
import { findChange } from '@/sdui/kit/registries';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface SheetUpdate {
  /** The entry that says whether the sheet is open. */
  stateIdentifier?: string;
  value?: unknown;
  eventDetails?: EventDetails;
}

/** Opens a sheet of the page, or closes it when neither the layout nor the widget gives a value. */
export function handleBottomSheet(descriptor: ActionDescriptor, reported?: unknown) {
  const { params, callback } = descriptor;
  const sources = (params?.isNestedParams === true ? [descriptor, params] : [descriptor]) as SheetUpdate[];
  for (const { eventDetails } of sources) logEvent(eventDetails);
  const { stateIdentifier, value } = sources.at(-1)!;
  if (stateIdentifier) updateLocalState(stateIdentifier, value || reportedValue(reported));
  if (callback) void handleCallBack(callback as CallbackRequest, reportedValue(reported));
}

/** A sheet would open half under a keyboard that is still moving. */
export async function handleCloseKeyboardAndOpenBottomSheet({ params = {} }: ActionDescriptor) {
  const screen = thisScreen();
  Keyboard.dismiss();
  logEvent(params.eventDetails);
  await sleep(300);
  if (screen.isInFront()) modifyMultipleLocalState({ ...params.stateIdentifiersToUpdate });
}

/** Opens the sheet of an item, as the area does that knows the sheet by its name. */
export function handleToggleBottomSheet({ params = {} }: ActionDescriptor) {
  logEvent(params.eventDetails);
  findChange(params.name)?.(params);
}

export function handleCloseBottomSheet({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  store.dispatch(closeBottomSheet());
}

export function handleModalToggle({ params = {} }: ActionDescriptor) {
  logEvent(params.eventDetails);
  findChange(params.referance)?.(params);
}
