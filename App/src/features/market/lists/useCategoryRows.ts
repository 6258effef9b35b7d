import { useEffect, useEffectEvent, useState } from 'react';
import { useSeen } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { layoutListQuery, layoutOperation } from '@/data/catalogue/layoutOperation';
import { ask } from '@/data/graphql/ask';
import type { OperationContext } from '@/data/graphql/tenant';
import { entries, mergeEntry } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { nodesIn } from '@/features/shared/assets/useRows';
import { type Category, tenantFor } from './category';
import { firstPage, type Pages, withPage } from './pages';

/** The store entry that keeps loaded lists, so that they can be shown again at once. */
const ENTRY = 'marketTabData';

/** Milliseconds after which a user who comes back should see fresh rows. */
const FRESH = 5 * 60_000;

const questionOf = ({ dataFetchDetails }: Category, params: AnyRecord) =>
  JSON.stringify([dataFetchDetails?.query, params]);
const pagesOf = (lists: unknown, question: string) =>
  own((lists ?? {}) as Record<string, Pages | undefined>, question);

/** Drops a loaded list, so that it is loaded again when it is shown next. */
export const forgetRows = (category: Category, params: AnyRecord) =>
  mergeEntry(ENTRY, { [questionOf(category, params)]: undefined });

function askFor(category: Category, wanted: AnyRecord, offset: number, signal: AbortSignal) {
  const { query = '', pagination } = category.dataFetchDetails ?? {};
  const sortKey = category.attributes?.headerFilter?.defaultHeaderFilter;
  // the server sorts only the first page like this without being asked
  const params = offset > firstPage(category) ? { sortKey, ...wanted } : wanted;
  const context = (isRecord(params.context) ? params.context : {}) as OperationContext;
  const options = { ...context, tenant: tenantFor(query, params), signal };
  return pagination?.isLoadMore
    ? ask(layoutListQuery(query), { params, limit: pagination.limit, offset }, options)
    : ask(layoutOperation('query', query), { params }, options);
}

/**
 * Loads the rows of a category, page after page. The query and its parameters are the "question", and each question has
 * a list of its own. While the list for a new question loads, the old rows stay.
 */
export function useCategoryRows(category: Category, params: AnyRecord, isWanted: boolean) {
  const question = questionOf(category, params);
  const held = useStore((_, entry) => pagesOf(entry(ENTRY), question));
  const [last, setLast] = useState({ question, pages: held });
  if (held && held !== last.pages) setLast({ question, pages: held });

  const [request, setRequest] = useState<{ question: string; status: 'sent' | 'settled' | 'failed' }>();
  const status = request?.question === question ? request.status : undefined;
  const load = useLatest(
    (signal, page: number) => askFor(category, params, page, signal),
    (answer, page) => {
      // a list may have been forgotten or renewed while its next page was on its way
      const before = pagesOf(entries()[ENTRY], question);
      if (before?.page === page - 1 || page === firstPage(category))
        mergeEntry(ENTRY, { [question]: withPage(category, before, page, nodesIn(answer)) });
      setRequest({ question, status: 'settled' });
    },
    {
      failed: () => setRequest({ question, status: 'failed' }),
      repeats: true,
    },
  );
  const fetch = () => {
    setRequest({ question, status: 'sent' });
    void load(held ? held.page + 1 : firstPage(category));
  };
  const begin = useEffectEvent(fetch);
  const isMissing = !held;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is another list
  useEffect(() => {
    if (isWanted && isMissing) begin();
  }, [isWanted, isMissing, question]);

  const first = firstPage(category);
  /** Loads fresh rows. The old ones stay until these arrive, and also when that fails. */
  const renew = useLatest(
    (signal) => askFor(category, params, first, signal),
    (answer) => mergeEntry(ENTRY, { [question]: withPage(category, undefined, first, nodesIn(answer)) }),
    { repeats: true },
  );
  const isSeen = useSeen() && isWanted;
  const freshen = useEffectEvent(() => {
    // a user who has scrolled further keeps their place
    if (held?.page === first && Date.now() - held.since > FRESH) void renew();
  });
  useEffect(() => {
    if (isSeen) freshen();
  }, [isSeen]);

  const hasFailed = status === 'failed';
  /** After a failure the old rows are not shown, because they answer another question. */
  const sent = held?.rows ?? (hasFailed ? undefined : last.pages?.rows);
  const isNarrowed = question !== questionOf(category, category.dataFetchDetails?.params ?? {});
  return {
    /** Changes when other rows replace those that were shown. */
    name: held ? question : last.question,
    /** The rows that came with the category are shown while the server has sent none, unless a filter has left none. */
    rows: sent?.length || (held && isNarrowed) ? sent : category.subComponents,
    /** True while the first page is awaited, not a further one. */
    isAwaited: isMissing && !hasFailed,
    isLoadingMore: !isMissing && status === 'sent',
    hasFailed,
    loadMore: () => {
      if (held && !held.isComplete && status !== 'sent' && status !== 'failed') fetch();
    },
    retry: fetch,
    renew,
  };
}
