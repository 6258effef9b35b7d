import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { ActionDescriptor } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, equalShare, isRecord } from '@/core/records';
import { keptAnswer } from '@/core/storage/keptAnswer';
import { Storage } from '@/core/storage/storage';
import { handleError } from '@/core/telemetry/errors';
import { resetGlobalScreenTime } from '@/core/telemetry/log';
import { factsOf } from '@/data/catalogue/operation';
import { ask } from '@/data/graphql/ask';
import type { ComponentError } from '@/design-system/frame/widget';
import { showMessageToastNew } from '@/design-system/sheets/messages';
import { fetchWidgets } from '@/sdui/kit/registries';
import { forgetPage, keepPage, lastPage } from './lastPages';
import { pageStateOf, seedPageState, usePageOwned, useSeedBeforeSeen, useSeedOnReturn } from './pageState';
import { readPage, type ServerLayout } from './readPage';
import { startPage } from './reloads';

/** Why a page is asked for: it opens, the user pulls, or what it shows may have changed. */
export type Reason = 'open' | 'pull' | 'changed';

interface Asked<Variables extends object> {
  /** The page query; its only field answers with the layout. It must only read, for it may be asked again. */
  document: TypedDocumentNode<object, Variables>;
  /** When they change, the page is asked for again at once. */
  variables: NoInfer<Variables>;
  /** Adds variables that are read anew for each request. */
  complete?: (variables: NoInfer<Variables>, reason: Reason, shown?: ServerLayout) => NoInfer<Variables>;
}
interface Given {
  /** The answer of a query that changes something: it has been sent already, and is not sent again. */
  given: Promise<unknown>;
}
interface RequestOptions {
  /** What else the page depends on. When it changes, the page is asked for again at once, too. */
  dependsOn?: unknown;
  tenant?: string;
  /** Opens the page as it was when it was last asked for in the same way. */
  isCached?: boolean;
  /** Keeps the page on the device under this name, and shows it until the fresh one arrives. */
  stored?: string;
  /**
   * Keeps the page in memory under this name until the user signs out or closes the app: for pages of which there are
   * many.
   */
  remembered?: string;
  /**
   * Another screen stores the page under this name and keeps it up to date, so it is fetched only when it is missing.
   */
  isPrefetched?: boolean;
  /** The page is not fetched yet. */
  skip?: boolean;
  /** Another page will take its place, so this one is not stored. */
  isProvisional?: boolean;
  /** Another tab lies over the page. */
  isCovered?: boolean;
}

export type PageRequest<Variables extends object = object> = RequestOptions & (Asked<Variables> | Given);

export interface ServerPageState {
  /** The newest answer, or what the device has kept of an older one. */
  layout: ServerLayout | undefined;
  /** The whole answer: some pages bring other data beside their layout. */
  answer: Readonly<AnyRecord>;
  /** Nothing to show yet. */
  isLoading: boolean;
  /** Nothing to show, and the last attempt failed: only `retry` leads on. */
  hasFailed: boolean;
  /** The backend has answered that there is no such page, or with one that has no content. */
  isEmpty: boolean;
  /** When the newest answer came; 0 before the first. */
  answeredAt: number;
  /** It came by itself: the user has asked for a newer one, but that had failed. */
  isLate: boolean;
  isRefreshing: boolean;
  /** The same, and the user has asked for it: only then does the page make room for a sign of it. */
  isPulled: boolean;
  /** Asks again, and shows the page meanwhile. */
  refresh: (reason: Reason) => Promise<unknown>;
  retry: () => void;
  /** For a layout that cannot be drawn. */
  discard: (error: ComponentError) => void;
}

const NOTHING = {};
const ANSWERED = { document: undefined, variables: undefined };
const NONE: readonly ActionDescriptor[] = [];

/** Fetches a page, seeds the component state that it declares, and removes that again with the page. */
export function useServerPage<V extends object>(request: PageRequest<V>): ServerPageState {
  const { dependsOn, tenant, stored, remembered, isPrefetched = false, skip = false } = request;
  const [answer, setAnswer] = useState<unknown>(() => {
    const kept = stored ? keptAnswer(stored) : lastPage(remembered);
    return readPage(kept)?.nodes.length ? kept : undefined;
  });
  const [startUp, setStartUp] = useState(NONE);
  const [status, setStatus] = useState<'asking' | 'pulled' | 'refreshing' | 'settled' | 'failed' | 'empty'>(
    'asking',
  );
  const [{ answeredAt, isLate }, setAnswered] = useState({ answeredAt: 0, isLate: false });
  const layout = useMemo(() => readPage(answer), [answer]);
  const state = useMemo(() => pageStateOf(layout?.nodes ?? []), [layout]);

  const wasLate = useRef(false);
  const end = (how: 'failed' | 'empty') => {
    wasLate.current = true;
    setStatus(how);
  };
  const load = useLatest(
    async (signal, reason: Reason) => {
      resetGlobalScreenTime();
      const options = { tenant, signal, isCached: request.isCached && reason === 'open' };
      const fresh = await ('given' in request
        ? request.given
        : ask(
            request.document,
            request.complete?.(request.variables, reason, layout) ?? request.variables,
            options,
          ));
      const page = readPage(fresh);
      // an empty page must not take the place of one that the device keeps
      if (!page || (stored && !page.nodes.length)) return undefined;
      await fetchWidgets(page.nodes);
      return { page, fresh };
    },
    (found, reason) => {
      if (!found) {
        handleError(new Error('the answer to a page query is no layout'));
        return end('empty');
      }
      const { page, fresh } = found;
      if (stored && !isPrefetched && !request.isProvisional) Storage.writeJson(stored, fresh);
      if (remembered) keepPage(remembered, fresh);
      // a page that was there already, and that nobody wants anew by now, must not undo what the user has entered
      const isAnew = reason !== 'open' && !wasLate.current;
      seedPageState(pageStateOf(page.nodes), isAnew ? undefined : state.initialState);
      setAnswer((held: unknown) => equalShare(held, fresh));
      setStatus('settled');
      setAnswered({ answeredAt: Date.now(), isLate: wasLate.current && reason !== 'open' });
      setStartUp(page.onInit);
    },
    {
      failed: () => end('failed'),
      repeats: 'document' in request && factsOf(request.document).repeatable,
    },
  );

  // the page's first actions and its error message wait until the user sees it: over another page they would seem to
  // belong to that one
  const isSeen = useFocused() && !request.isCovered;
  const act = useEffectEvent(() => {
    setStartUp(NONE);
    startPage(layout?.name ?? '', startUp);
  });
  useEffect(() => {
    if (isSeen && startUp.length) act();
  }, [isSeen, startUp]);
  const complain = useEffectEvent(() => {
    if (isSeen && layout) showMessageToastNew({ type: 'error' });
  });
  const hasFailed = status === 'failed' || status === 'empty';
  useEffect(() => {
    if (hasFailed) complain();
  }, [hasFailed]);

  const begin = (reason: Reason) => {
    wasLate.current = false;
    return load(reason);
  };
  const start = () => {
    setStatus('asking');
    void begin('open');
  };
  const open = useEffectEvent(() => {
    if (!skip && !(isPrefetched && layout)) start();
  });
  const { document, variables } = 'given' in request ? ANSWERED : request;
  const question = JSON.stringify([variables, dependsOn, tenant]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is another page
  useEffect(() => open(), [document, question, skip]);

  useSeedBeforeSeen(state);
  useSeedOnReturn(state);
  usePageOwned(state.allStates, layout?.attributes.skipClearState === true);

  return {
    layout,
    answer: isRecord(answer) ? answer : NOTHING,
    isLoading: !layout && !hasFailed,
    hasFailed: !layout && hasFailed,
    isEmpty: layout ? !layout.nodes.length : status === 'empty',
    answeredAt,
    isLate,
    isRefreshing: status === 'refreshing' || status === 'pulled',
    isPulled: status === 'pulled',
    refresh: (reason) => {
      setStatus(reason === 'pull' ? 'pulled' : 'refreshing');
      return begin(reason);
    },
    retry: start,
    discard: ({ message }) => {
      handleError(message);
      if (stored) Storage.removeItem(stored);
      forgetPage(remembered);
      setAnswer(undefined);
      // a stored page that cannot be drawn gives way to the fresh one, which is being fetched already, except for a
      // prefetched page
      if (status === 'settled') setStatus('failed');
      else if (isPrefetched) start();
    },
  };
}
