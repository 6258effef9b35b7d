import { Keyboard } from 'react-native';
import { sleep } from '@/core/async';
import type { ActionDescriptor, ActionParams, EventDetails } from '@/core/layout';
import { type AnyRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { toggleExitLoadBottomSheet } from '@/data/store/assets';
import { closeBottomSheet, toggleBottomSheet } from '@/data/store/bottomSheet';
import { setSearchVisible } from '@/data/store/contacts';
import {
  setPortfolioStakedBalanceBottomSheet,
  setStakingAgreement,
  setTransactionBottom,
  setTransactionData,
  setUSTransactionStatusData,
  setUSWalletStatusBottom,
} from '@/data/store/localState';
import { setModalVisible, setRewardsData } from '@/data/store/rewards';
import { store } from '@/data/store/store';
import { setSupportSearchVisible } from '@/data/store/support';
import { reportedValue } from '@/sdui/kit/actionValues';
import {
  type CallbackRequest,
  handleCallBack,
  modifyMultipleLocalState,
  updateLocalState,
} from '@/sdui/kit/componentState';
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

type ItemSheet = ActionParams & { name?: string; symbol?: string; id?: string | number };

/** The pages that show these sheets know them by their names, the price alerts by the asset. */
export function handleToggleBottomSheet({ params = {} }: ActionDescriptor) {
  const { name = '', symbol, id, eventDetails } = params as ItemSheet;
  const names: Record<string, string | undefined> = {
    deletePriceAlert: symbol,
    ltpInfoBottomSheet: name,
    portfolioAnalysisHelp: name,
    tradePreviewHelp: name,
  };
  logEvent(eventDetails);
  if (Object.hasOwn(names, name))
    store.dispatch(toggleBottomSheet({ showBottomSheet: true, name: names[name], id }));
}

export function handleCloseBottomSheet({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  store.dispatch(closeBottomSheet());
}

const toggles: Readonly<Record<string, (params: ActionParams) => void>> = {
  contactSearch: () => store.dispatch(setSearchVisible(!store.getState().contacts.isSearchVisible)),
  scratchCard: ({ additionalData }) => {
    store.dispatch(setRewardsData(additionalData as never));
    store.dispatch(setModalVisible(!store.getState().rewards.isModalVisible));
  },
  supportSearch: () => store.dispatch(setSupportSearchVisible(!store.getState().support.isSearchVisible)),
};
export function handleModalToggle({ params = {} }: ActionDescriptor) {
  logEvent(params.eventDetails);
  own(toggles, params.referance)?.(params);
}

export const updateExitLoadBottomSheet = () => void store.dispatch(toggleExitLoadBottomSheet());
export const openStakingAgreement = () => void store.dispatch(setStakingAgreement(true));
export const openLockedDataInfo = () => void store.dispatch(setPortfolioStakedBalanceBottomSheet(true));

export function showTransactionBottomSheet({ params }: ActionDescriptor) {
  store.dispatch(setTransactionData(params as never));
  store.dispatch(setTransactionBottom(true));
}
export function onUSTransactionItemClick({ params }: ActionDescriptor) {
  if (!params?.data) return;
  store.dispatch(setUSTransactionStatusData(params.data as AnyRecord));
  store.dispatch(setUSWalletStatusBottom(true));
}
