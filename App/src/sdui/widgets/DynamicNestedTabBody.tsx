import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { EventDetails, LayoutNode } from '@/core/layout';
import { useFocused, useForeground } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { useNodeQuery } from '@/sdui/core/nodeQuery';
import { renderNode } from '@/sdui/core/renderNode';
import { LoadFailed } from '@/sdui/page/LoadFailed';

export interface NestedTabBodyProps {
  /** The tab whose body this is, and its place among the tabs. */
  tab?: string;
  index?: number;
  /** Whether that tab is open. */
  isFocused?: boolean;
  /** Names of the tabs inside the tab; the first one is open first. */
  nestedTabs?: readonly string[];
  dataFetchDetails: {
    /** Answers with one node. */
    query: string;
    fetchPolicy?: 'cache-first' | 'network-only' | 'cache-and-network' | 'no-cache';
    context?: { tenant?: string };
    /** Path of a value in the store; when that changes, so has the content. */
    isDataChangedKey?: string;
    componentLoadingStateJSON?: LayoutNode;
    /** Logged when the tab is opened for the first time. */
    eventDetails?: EventDetails;
    /** Logged when the user chooses a nested tab, whose name becomes the property `tabEventName`. */
    nestedTabClickEvent?: { eventDetails?: EventDetails; tabEventName?: string };
  };
}

const MINUTE = 60_000;

function useTabEvents(
  { tab, isFocused, nestedTabs = [], dataFetchDetails }: NestedTabBodyProps,
  chosen?: string,
) {
  const wasOpened = useRef(false);
  const opened = useEffectEvent(() => {
    if (!wasOpened.current) logEvent(dataFetchDetails.eventDetails);
    wasOpened.current = true;
    if (tab) setEntries({ currentDynamicTab: tab });
  });
  useEffect(() => {
    if (isFocused) opened();
  }, [isFocused]);

  const told = useRef(chosen ?? nestedTabs[0]);
  const chose = useEffectEvent((name: string) => {
    const { eventDetails, tabEventName } = dataFetchDetails.nestedTabClickEvent ?? {};
    const { event_properties } = eventDetails ?? {};
    const named = event_properties && tabEventName && { [tabEventName]: { value: name, type: 'all' } };
    logEvent(named ? { ...eventDetails, event_properties: { ...event_properties, ...named } } : eventDetails);
  });
  useEffect(() => {
    if (!isFocused || !chosen || chosen === told.current) return;
    told.current = chosen;
    chose(chosen);
  }, [isFocused, chosen]);
}

/** The time of the last pull, by which the backend tells a fresh request. */
function useRefreshKey() {
  const [refreshKey, setRefreshKey] = useState(0);
  const isPulled = useStore((_, entry) => !!entry('tabularScreenOnRefreshLoading'));
  useEffect(() => {
    if (!isPulled) return;
    setRefreshKey(Date.now());
    setEntries({ tabularScreenOnRefreshLoading: false });
  }, [isPulled]);
  return refreshKey;
}

/** The body of a tab that may have tabs of its own: fetched for the one that is open, and kept up to date. */
export const DynamicNestedTabBody = widget<NestedTabBodyProps>(
  'DynamicNestedTabBody',
  { required: ['dataFetchDetails'] },
  (props) => {
    const { tab, index = 0, isFocused = false, nestedTabs = [], dataFetchDetails: details } = props;
    const chosen = useStore((_, entry) => entry(`nestedSelectedTabData.${index}.selectedNestedName`)) as
      | string
      | undefined;
    const isChanged = useTracked((get) => details.isDataChangedKey && get(details.isDataChangedKey));
    const refreshKey = useRefreshKey();
    useTabEvents(props, chosen);

    const tabName = chosen ?? nestedTabs[0];
    const isScreenFocused = useFocused();
    const isForeground = useForeground();
    const isPolled = Boolean(tab) && isScreenFocused && isForeground;
    const { answer, isWaiting, hasFailed, retry } = useNodeQuery({
      query: details.query,
      params: { tabName, isChanged, refreshKey },
      about: tabName,
      context: details.context,
      fetchPolicy: details.fetchPolicy ?? 'cache-first',
      skip: !isFocused,
      pollInterval: isPolled ? MINUTE : 0,
    });
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    const placeholder = isWaiting && !answer ? details.componentLoadingStateJSON : undefined;
    return renderNode(placeholder ?? (answer as LayoutNode), placeholder ? 'loading' : 'shown');
  },
);
