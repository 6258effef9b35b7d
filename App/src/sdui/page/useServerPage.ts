import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ActionDescriptor } from '@/core/layout';
import { useLatest } from '@/core/react/requests';
import { type AnyRecord, equalShare } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { handleError } from '@/core/telemetry/errors';
import { resetGlobalScreenTime } from '@/core/telemetry/log';
import { client } from '@/data/graphql/client';
import { showToast } from '@/design-system/containers/toasts';
import { runAction } from '@/sdui/core/runAction';
import { pageStateOf, seedPageState, usePageOwned } from './pageState';
import { readPage, type ServerLayout } from './readPage';

/** Why a page is asked for: it opens, the user pulls, or another screen has changed what it shows. */
export type Reason = 'open' | 'pull' | 'changed';

export interface PageRequest {
  /** The page query; its only field answers with the layout. */
  // biome-ignore lint/suspicious/noExplicitAny: each page query has variables of its own
  document: TypedDocumentNode<any, any>;
  /** With other variables it is another page, which is asked for at once. */
  variables: AnyRecord;
  /** Adds what is read anew for each request. */
  complete?: (variables: AnyRecord, reason: Reason, shown?: ServerLayout) => AnyRecord;
  tenant?: string;
  /** Keeps the page on the device under this name, and shows it until the fresh one arrives. */
  stored?: string;
  /** Does not ask yet. */
  skip?: boolean;
}

export interface ServerPageState {
  /** The newest answer, or what the device has kept of an older one. */
  layout: ServerLayout | undefined;
  /** Nothing to show yet. */
  isLoading: boolean;
  /** Nothing to show, and the last attempt failed: only `retry` leads on. */
  hasFailed: boolean;
  isRefreshing: boolean;
  /** Asks again, and shows the page meanwhile. */
  refresh: (reason?: Reason) => Promise<void>;
  retry: () => void;
}

const toAction = ({ name, params }: ActionDescriptor) => runAction(name, (params ?? {}) as ActionDescriptor);

const NO_LAYOUT: Pick<ServerLayout, 'nodes' | 'attributes'> = { nodes: [], attributes: {} };

/** Fetches a page, seeds the component state that it declares, and removes that again with the page. */
export function useServerPage(request: PageRequest): ServerPageState {
  const { document, variables, complete, tenant, stored, skip } = request;
  const [layout, setLayout] = useState(() => (stored ? readPage(Storage.readJson(stored)) : undefined));
  const [status, setStatus] = useState<'asking' | 'refreshing' | 'settled' | 'failed'>('asking');

  const ask = useLatest(
    async (signal, reason: Reason) => {
      resetGlobalScreenTime();
      const { data } = await client.query({
        query: document,
        variables: complete?.(variables, reason, layout) ?? variables,
        context: { tenant, fetchOptions: { signal } },
        fetchPolicy: 'no-cache',
      });
      const [answer] = Object.values(data ?? {});
      const page = readPage(answer);
      if (!page) throw new Error('the answer to a page query is no layout');
      return { page, answer };
    },
    ({ page, answer }) => {
      if (stored) Storage.writeJson(stored, answer);
      seedPageState(pageStateOf(page.nodes));
      setLayout((held) => equalShare(held, page));
      setStatus('settled');
      page.onInit.forEach(toAction);
    },
    (error) => {
      handleError(error);
      setStatus('failed');
      if (layout) showToast({ type: 'error', props: { title: 'Something went wrong! Please try again.' } });
    },
  );

  const open = useEffectEvent(() => {
    setStatus('asking');
    void ask('open');
  });
  const question = JSON.stringify([variables, tenant]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is another page
  useEffect(() => {
    if (!skip) open();
  }, [document, question, skip]);

  const seedStored = useEffectEvent(() => layout && seedPageState(pageStateOf(layout.nodes)));
  useEffect(() => {
    seedStored();
  }, []);
  const { nodes, attributes } = layout ?? NO_LAYOUT;
  usePageOwned(pageStateOf(nodes).allStates, attributes.skipClearState === true);

  return {
    layout,
    isLoading: !layout && status !== 'failed',
    hasFailed: !layout && status === 'failed',
    isRefreshing: status === 'refreshing',
    refresh: (reason = 'pull') => {
      setStatus('refreshing');
      return ask(reason);
    },
    retry: () => {
      setStatus('asking');
      void ask('open');
    },
  };
}
