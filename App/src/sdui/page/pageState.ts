import { useEffect, useEffectEvent } from 'react';
import type { LayoutNode } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { componentState, modifyLocalState, modifyMultipleLocalState } from '@/sdui/core/componentState';

/** What a layout says of the component state that belongs to it. */
export interface PageState {
  /** Entries that go when the page goes. */
  allStates: readonly string[];
  initialState: AnyRecord;
  /** "cache" leaves entries alone that are there already. */
  queryType?: unknown;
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

export function seedPageState({ initialState, queryType }: PageState) {
  const held = componentState();
  const entries = Object.entries(initialState).filter(
    ([key]) => queryType !== 'cache' || !Object.hasOwn(held, key),
  );
  if (entries.length) modifyMultipleLocalState(Object.fromEntries(entries));
}

/** Removes entries of the component state, with the widget values and the numbered copies under their names. */
export function flushPageLevelComponentState(
  keys: readonly string[],
  copies: Readonly<Record<string, number>> = {},
) {
  const map = { ...componentState() };
  const before = Object.keys(map).length;
  for (const key of keys) {
    delete map[key];
    delete map[`${key}_main`];
    for (let i = 0; i < (copies[key] ?? 8); i++) delete map[`${key}_main-${i}`];
  }
  if (Object.keys(map).length < before) modifyLocalState(map);
}

/** How many open pages own an entry: the state of a page that is open twice goes with the last of them. */
const owners = new Map<string, number>();

function release(keys: readonly string[]) {
  for (const key of keys) owners.set(key, (owners.get(key) ?? 1) - 1);
  // a page that came anew takes its entries over in the same step
  queueMicrotask(() => flushPageLevelComponentState(keys.filter((key) => owners.get(key) === 0)));
}

/** Gives the entries to this page for as long as it is open, and removes them afterwards. */
export function usePageOwned(keys: readonly string[], keep: boolean) {
  const list = keys.join();
  const isKept = useEffectEvent(() => keep);
  useEffect(() => {
    if (!list) return undefined;
    const mine = list.split(',');
    for (const key of mine) owners.set(key, (owners.get(key) ?? 0) + 1);
    return () => {
      if (isKept()) for (const key of mine) owners.delete(key);
      else release(mine);
    };
  }, [list]);
}
