import { useState } from 'react';
import { entryAt } from '@/core/entries';
import type { DataHook } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import type { AnyRecord } from '@/core/records';
import { useGathered } from '@/data/live/useGathered';
import { append, overlay } from '@/data/store/componentState';
import { currentState } from '@/sdui/kit/componentState';
import { receive, useFeed } from '@/sdui/kit/feed';
import { detailsOf, valuesAt } from '@/sdui/kit/hookValues';

// These keep an entry of the component state live for other nodes. Their own node is shown as it is.

interface BatchedDetails {
  subscriptionQuery?: string;
  subscriptionParams?: {
    identifiers?: {
      stateKey?: string;
      assetSymbols?: string | readonly string[];
      debounceThrottling?: number;
    };
    useCase?: string;
  };
  useCase?: string;
  /** Live only while this tab is open. */
  tabName?: string;
  tenant?: string;
}

/** Follows a list of assets. */
export const useAttachDynamicSubscriptionV2: DataHook = (node) => {
  const details = detailsOf<BatchedDetails>(node);
  const { subscriptionParams = {}, tabName } = details;
  const {
    stateKey,
    assetSymbols = 'state_ie_asset_symbols',
    debounceThrottling,
  } = subscriptionParams.identifiers ?? {};

  const { isOn, ...params } = useTracked((get) => {
    const symbols =
      (typeof assetSymbols === 'string' ? entryAt(get, assetSymbols) : undefined) ?? assetSymbols;
    return {
      isOn: !tabName || entryAt(get, 'currentDynamicTab') === tabName,
      assetSymbols: Array.isArray(symbols) ? [...new Set(symbols)] : [],
      ieAccessToken: get('authReducer.ieAccessToken'),
      ieUserID: get('authReducer.ieUserID'),
      ieAppId: get('authReducer.ieAppId'),
      userId: get('user.userId'),
    };
  });
  const gather = useGathered(debounceThrottling ?? 0, (batch) => {
    if (stateKey) receive(stateKey, (entry) => append(entry, batch));
  });
  useFeed({
    name: details.subscriptionQuery,
    params: { ...subscriptionParams, ...params, useCase: details.useCase },
    tenant: details.tenant,
    isOn,
    onData: gather,
  });
  return undefined;
};

interface StoredDetails {
  subscriptionQuery?: string;
  subscriptionParams?: { identifiers?: AnyRecord };
  mapper?: AnyRecord;
  /** The entry over which each message is laid. */
  stateIdentifier?: string;
}

/** Follows one record, such as the state of an order. What it is asked with is read once. */
export const useStoreSubscriptionData: DataHook = (node) => {
  const details = detailsOf<StoredDetails>(node);
  const { subscriptionQuery, subscriptionParams, mapper = {}, stateIdentifier } = details;
  const [values] = useState(() =>
    Object.fromEntries(
      Object.entries(valuesAt(subscriptionParams?.identifiers, currentState)).filter(([, value]) => value),
    ),
  );
  useFeed({
    name: subscriptionQuery,
    params: { ...values, mapper, subComponentsData: {} },
    onData: (message) => {
      if (stateIdentifier) receive(stateIdentifier, (entry) => overlay(entry, message));
    },
  });
  return undefined;
};

/** Follows records by their ids. */
export const useGenericRealtimeToState: DataHook = (node) => {
  const { subscriptionQuery, mapper } = detailsOf<{ subscriptionQuery?: string; mapper?: AnyRecord }>(node);
  const { identifiers, updateStateValue: key } = (node.attributes?.subscriptionParams ?? {}) as {
    identifiers?: AnyRecord;
    updateStateValue?: string;
  };
  useFeed({
    name: subscriptionQuery,
    params: { ...identifiers, mapper },
    onData: (message) => {
      if (key) receive(key, (entry) => append(entry, message));
    },
  });
  return undefined;
};
