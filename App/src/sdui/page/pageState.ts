import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useOnReturn } from '@/core/react/focus';
import { type AnyRecord, equalShare, isRecord } from '@/core/records';
import { entries, removeEntries, setEntries } from '@/data/store/entries';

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
 * Writes the initial values of a page. With the values `before` of an earlier answer, only those that differ are
 * written, so that the user's changes stay. Answers whether anything was written.
 */
export function seedPageState(
  { initialState, queryType }: Pick<PageState, 'initialState' | 'queryType'>,
  before: AnyRecord = {},
) {
  const held = entries();
  const isSame = (key: string, value: unknown) =>
    Object.hasOwn(before, key) && Object.is(equalShare(before[key], value), before[key]);
  const changed = Object.entries(initialState).filter(
    ([key, value]) => !isSame(key, value) && !(queryType === 'cache' && Object.hasOwn(held, key)),
  );
  if (changed.length) setEntries(Object.fromEntries(changed));
  return changed.length > 0;
}

/**
 * Writes the initial values when a part of a page appears, and before the user sees it: its fields may share entries
 * with another page that is open.
 */
export function useSeedBeforeSeen(state: PageState) {
  const [, setSeeded] = useState(false);
  const seed = useEffectEvent(() => seedPageState(state));
  // components begin to follow the store only after the picture is shown, unless something is drawn again at once
  useLayoutEffect(() => setSeeded(seed()), []);
}

export function useSeedOnReturn({ initialState, isUpdateInitialStateOnFocus }: PageState) {
  useOnReturn(() => {
    if (isUpdateInitialStateOnFocus === true) seedPageState({ initialState });
  });
}

/** The entries that belong to a listed one: the value of the widget with that name, and its numbered copies. */
const namesOf = (key: string) => [
  key,
  `${key}_main`,
  ...Array.from({ length: 8 }, (_, i) => `${key}_main-${i}`),
];

/** The entries of each open page: what belongs to two of them goes with the last. */
const owned = new Set<readonly string[]>();

/** Gives the entries to this page for as long as it is open, and removes them afterwards unless they are to stay. */
export function usePageOwned(keys: readonly string[], isKept = false) {
  useEffect(() => {
    const names = keys.flatMap(namesOf);
    owned.add(names);
    return () => {
      owned.delete(names);
      if (isKept) return;
      // when the same page opens again, it takes its entries over in the same step
      queueMicrotask(() => {
        const others = new Set([...owned].flat());
        removeEntries(names.filter((name) => !others.has(name)));
      });
    };
  }, [keys, isKept]);
}
