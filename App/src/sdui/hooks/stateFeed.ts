import { useState } from 'react';
import type { DataHook } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { useGathered } from '@/data/live/useGathered';
import { append, overlay } from '@/data/store/componentState';
import { useStore } from '@/data/store/useStore';
import { currentState } from '@/sdui/kit/actionValues';
import { receive, useFeed } from '@/sdui/kit/feed';
import { detailsOf, valuesAt } from '@/sdui/kit/hookValues';

// These hooks keep an entry of the component state live for other nodes. Their own node is shown as it is.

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

/** Keeps an entry up to date with the live records of a list of assets. */
export const useAttachDynamicSubscriptionV2: DataHook<BatchedDetails> = (node) => {
  const details = detailsOf(node);
  const { subscriptionParams = {}, tabName } = details;
  const {
    stateKey,
    assetSymbols = 'state_ie_asset_symbols',
    debounceThrottling,
  } = subscriptionParams.identifiers ?? {};

  const { isOn, ...params } = useStore(({ authReducer, user }, entry) => {
    const symbols = (typeof assetSymbols === 'string' ? entry(assetSymbols) : undefined) ?? assetSymbols;
    return {
      isOn: !tabName || entry('currentDynamicTab') === tabName,
      assetSymbols: Array.isArray(symbols) ? [...new Set(symbols)] : [],
      ieAccessToken: authReducer.ieAccessToken,
      ieUserID: authReducer.ieUserID,
      ieAppId: authReducer.ieAppId,
      userId: user.userId,
    };
  });
  const gather = useGathered(debounceThrottling ?? 0, (batch) => {
    if (stateKey) receive(stateKey, (entry) => append(entry, batch));
  });
  useFeed({
    name: details.subscriptionQuery,
    params: { ...subscriptionParams, ...params, useCase: details.useCase ?? subscriptionParams.useCase },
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
  /** The entry that takes over the fields of each message. */
  stateIdentifier?: string;
}

/**
 * Keeps an entry up to date with one record, such as the state of an order. The variables of the subscription are read
 * only once.
 */
export const useStoreSubscriptionData: DataHook<StoredDetails> = (node) => {
  const details = detailsOf(node);
  const { subscriptionQuery, subscriptionParams, mapper = {}, stateIdentifier } = details;
  const [values] = useState(() =>
    Object.fromEntries(
      Object.entries(valuesAt(subscriptionParams?.identifiers, currentState)).filter(([, value]) => value),
    ),
  );
  useFeed({
    name: subscriptionQuery,
    params: { ...values, mapper, subComponentsData: {} },
    asSent: true,
    onData: (message) => {
      if (stateIdentifier) receive(stateIdentifier, (entry) => withoutNull(overlay(entry, message)));
    },
  });
  return undefined;
};

/** Keeps an entry up to date with several records, by their ids. */
export const useGenericRealtimeToState: DataHook<{ subscriptionQuery?: string; mapper?: AnyRecord }> = (
  node,
) => {
  const { subscriptionQuery, mapper } = detailsOf(node);
  const { identifiers, updateStateValue: key } = (node.attributes?.subscriptionParams ?? {}) as {
    identifiers?: AnyRecord;
    updateStateValue?: string;
  };
  useFeed({
    name: subscriptionQuery,
    params: { ...identifiers, mapper },
    asSent: true,
    onData: (message) => {
      if (key) receive(key, (entry) => withoutNull(append(entry, message)));
    },
  });
  return undefined;
};
