import { useEffect, useEffectEvent, useState } from 'react';
import type { EventDetails } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { logEvent } from '@/core/telemetry/log';
import { appendEntry, setEntries } from '@/data/store/entries';
import { type PageState, pageStateOf, usePageOwned, useSeedBeforeSeen } from '@/sdui/page/pageState';

// Widgets that draw nothing: a layout places them to manage the component state and the events of its page.

/** Logs its event each time the user comes to the screen. */
export function LoadPageEvent({ eventDetails }: { eventDetails?: EventDetails }) {
  const isFocused = useFocused();
  const log = useEffectEvent(() => logEvent(eventDetails));
  useEffect(() => {
    if (!isFocused) return undefined;
    // the event may tell of state that other widgets of the page write as they appear
    const timer = setTimeout(() => log());
    return () => clearTimeout(timer);
  }, [isFocused]);
  return null;
}

/** Gives a part of a page component state of its own: seeded when the part appears, removed when it goes. */
export function SetReduxComponentState(attributes: Partial<PageState>) {
  const [state] = useState(() => pageStateOf([{ type: 'reduxInitialState', attributes: { ...attributes } }]));
  useSeedBeforeSeen(state);
  usePageOwned(state.allStates);
  return null;
}

export interface AppendStateProps {
  stateKey?: string;
  stateValue?: unknown;
  /** "append" adds the value to the entry; any other puts it in the entry's place. */
  operation?: string;
  /** False: a list may come to hold the same value twice. */
  unique?: boolean;
}

/** Writes one entry of the component state, shortly after the page has seeded its own. */
export function AppendStateToRedux({
  stateKey: key,
  stateValue: value,
  operation,
  unique,
}: AppendStateProps) {
  const write = useEffectEvent(() => {
    if (!key) return;
    if (operation === 'append') appendEntry(key, value, unique);
    else setEntries({ [key]: value });
  });
  useEffect(() => {
    const timer = setTimeout(() => write(), 100);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
