import { useState } from 'react';
import { textOf } from '@/core/expressions/values';
import type { DataHook, LayoutNode } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord, mapRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import type { OperationContext } from '@/data/graphql/tenant';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { detailsOf } from '@/sdui/kit/hookValues';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';

interface Details {
  query?: string;
  params?: AnyRecord;
  /** The path of the value of each parameter, such as "componentState.x". */
  identifiers?: AnyRecord;
  context?: OperationContext;
  networkOnly?: boolean;
  /**
   * With a path, the answer is written to the entry `stateKey`, and read from the store at this path. Without one, the
   * node keeps it.
   */
  componentStateReduxKey?: string;
  stateIdentifier?: { stateKey?: string };
  /** Path of a value in the store. When it changes, the query is sent again. */
  isChangedKey?: string;
}

function seedState(answer: LayoutNode) {
  const state = answer.subComponents?.find(({ type }) => type === 'reduxInitialState')?.attributes
    ?.initialState;
  if (isRecord(state)) setEntries(state);
}

/** Asks a query for changes to a node, and merges them into it. */
export const useDynamicComponentState: DataHook<Details> = (node) => {
  const details = detailsOf(node);
  const { componentStateReduxKey: storePath, isChangedKey, stateIdentifier } = details;
  const [held, hold] = useState<LayoutNode>({});
  const user = useStore(({ authReducer, user }) => ({
    userId: user.userId,
    // the broker's data can only be had once its sign-in is done
    ieAccessToken: authReducer.ieAccessToken,
  }));
  const { params, stored } = useTracked((get) => ({
    params: {
      ...details.params,
      ...mapRecord(details.identifiers, (path) => get(`localState.${textOf(path)}`) ?? ''),
      ...user,
      isChanged: isChangedKey ? get(isChangedKey) : undefined,
      isPullToRefresh: true,
    },
    stored: storePath ? get(storePath) : undefined,
  }));

  const isLoading = useLayoutQuery({
    name: details.query,
    params,
    context: { ...details.context, asSent: true },
    isCached: !details.networkOnly && !params.isChanged,
    answered: (answer) => {
      if (!isRecord(answer)) return;
      // null takes attributes away that the layout shows until now, but neither the node's type nor its children
      const changes = { ...withoutNull(answer), attributes: answer.attributes } as LayoutNode;
      if (node.attributes?.isInitialStateRequired === true) seedState(changes);
      if (!storePath) hold(changes);
      else if (stateIdentifier?.stateKey) setEntries({ [stateIdentifier.stateKey]: changes });
    },
  });

  const part = (storePath ? (stored ?? {}) : held) as LayoutNode;
  const attributes = { ...node.attributes, ...part.attributes, isLoading };
  return { itemData: { ...node, ...part, attributes }, loading: isLoading };
};
