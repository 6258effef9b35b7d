import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, equalShare, isRecord } from '@/core/records';
import { componentState, modifyLocalState, modifyMultipleLocalState } from '@/sdui/kit/componentState';

/** What a layout says of the component state that belongs to it. */
export interface PageState {
  /** Entries that go when the page goes. */
  allStates: readonly string[];
  initialState: AnyRecord;
  /** "cache" leaves entries alone that are there already. */
  queryType?: unknown;
  /** The page begins anew each time the user comes back to it. */
  isUpdateInitialStateOnFocus?: unknown;
}

export function pageStateOf(nodes: readonly LayoutNode[]): PageState {
  const attributes = nodes.find((node) => node.type === 'reduxInitialState')?.attributes ?? {};
  const { allStates, initialState, queryType, isUpdateInitialStateOnFocus } = attributes;
  return {
    allStates: Array.isArray(allStates) ? allStates.filter((key) => typeof key === 'string') : [],
    initialState: isRecord(initialState) ? initialState : {},
    queryType,
    isUpdateInitialStateOnFocus,
  };
}

/**
 * Writes the initial values of a page. With those that it had before, what is still the same is left as the user
 * has changed it.
 */
export function seedPageState(
  { initialState, queryType }: Pick<PageState, 'initialState' | 'queryType'>,
  before: AnyRecord = {},
) {
  const held = componentState();
  const isSame = (key: string, value: unknown) =>
    Object.hasOwn(before, key) && Object.is(equalShare(before[key], value), before[key]);
  const entries = Object.entries(initialState).filter(
    ([key, value]) => !isSame(key, value) && !(queryType === 'cache' && Object.hasOwn(held, key)),
  );
  if (entries.length) modifyMultipleLocalState(Object.fromEntries(entries));
}

export function useSeedOnReturn({ initialState, isUpdateInitialStateOnFocus }: PageState) {
  const isFocused = useFocused();
  const wasLeft = useRef(false);
  const seed = useEffectEvent(() => {
    if (wasLeft.current && isUpdateInitialStateOnFocus === true) seedPageState({ initialState });
  });
  useEffect(() => {
    if (isFocused) seed();
    else wasLeft.current = true;
  }, [isFocused]);
}

/** A widget's value and its numbered copies lie under the name of the entry that the layout lists. */
const namesOf = (key: string) => [
  key,
  `${key}_main`,
  ...Array.from({ length: 8 }, (_, i) => `${key}_main-${i}`),
];

function flushPageLevelComponentState(keys: readonly string[]) {
  const gone = new Set(keys.flatMap(namesOf));
  const entries = Object.entries(componentState());
  const left = entries.filter(([key]) => !gone.has(key));
  if (left.length < entries.length) modifyLocalState(Object.fromEntries(left));
}

/** How many open pages own an entry: the state of a page that is open twice goes with the last of them. */
const owners = new Map<string, number>();
const countOwners = (keys: readonly string[], change: number) => {
  for (const key of keys) owners.set(key, (owners.get(key) ?? 0) + change);
};

/** Gives the entries to this page for as long as it is open, and removes them afterwards unless they are to stay. */
export function usePageOwned(keys: readonly string[], isKept = false) {
  useEffect(() => {
    countOwners(keys, 1);
    return () => {
      countOwners(keys, -1);
      // a page that comes anew takes its entries over in the same step
      if (!isKept) queueMicrotask(() => flushPageLevelComponentState(keys.filter((key) => !owners.get(key))));
    };
  }, [keys, isKept]);
}
