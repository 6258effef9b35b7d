import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { awaited } from '@/core/async';
import type { LayoutNode } from '@/core/layout';
import { useOverdue } from '@/core/react/useOverdue';
import { useRepeat } from '@/core/react/useRepeat';
import { useReported } from '@/core/react/useReported';
import { type AnyRecord, equalShare, isRecord, recordsIn } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { layoutOperation, onlyReads } from '@/data/catalogue/layoutOperation';
import { forgetEmpty } from '@/data/graphql/ask';
import { fetchWidgets, missingFiles } from '@/sdui/kit/registries';
import { withFurther } from './furtherCards';

/**
 * The answer, once the files of its widgets are here or have failed to come in time: before that, no widget can say
 * what it needs.
 */
export function useDrawable<T>(answer: T): T | undefined {
  const [settled, setSettled] = useState<T>();
  const nodes = (answer ? [answer].flat() : []) as LayoutNode[];
  const isAwaited = settled !== answer && missingFiles(nodes).length > 0;
  const fetch = useEffectEvent(async () => {
    await attempt(() => awaited(fetchWidgets(nodes)));
    setSettled(answer);
  });
  useEffect(() => {
    if (isAwaited) void fetch();
  }, [isAwaited]);
  return isAwaited ? undefined : answer;
}

interface NodeQuery {
  query: string;
  params: AnyRecord;
  /** What the answer is about. While this stays the same, the last answer is kept when it cannot be fetched again. */
  about: unknown;
  context?: { tenant?: string };
  fetchPolicy?: 'cache-first' | 'network-only' | 'cache-and-network' | 'no-cache';
  skip?: boolean;
  pollInterval?: number;
}

/** What tells a part of a list. All else that the layout asks for narrows the list, and so its further parts, too. */
const PART = ['fetchAfter', 'isFetchMore', 'quantity'];

/** The nodes that a query of a layout brings. */
export function useNodeQuery({ query, params, about, context, ...how }: NodeQuery) {
  const { data, error, loading, refetch, observable } = useQuery(layoutOperation('query', query), {
    variables: { params },
    context,
    ...how,
  });
  useReported(error);
  // nor may an empty answer outlast the widget
  const forget = useEffectEvent(() => forgetEmpty(layoutOperation('query', query), { params }));
  useEffect(() => () => forget(), []);

  const [kept, keep] = useState<{ about: unknown; answer: unknown }>();
  const held = kept?.about === about ? kept?.answer : undefined;
  const answered = data?.[query] ?? held;
  if (answered && answered !== held) keep({ about, answer: answered });
  const answer = useDrawable(answered);
  const isWaiting = loading || answer !== answered;
  const [attempts, setAttempts] = useState(1);
  const isOverdue = useOverdue(isWaiting && attempts);
  /** What the last request was about, if it has failed. While it is repeated, the user still reads that it has. */
  const [late, setLate] = useState<unknown>();
  const isLate = late !== undefined && late === about;
  if (error && !isLate && onlyReads(query)) setLate(about);
  const retry = useCallback(() => {
    setAttempts((before) => before + 1);
    void refetch().catch(() => {});
    setLate(undefined);
  }, [refetch]);
  const fetchMore = useCallback(
    async ({ variables }: { variables: AnyRecord }) => {
      const given = isRecord(variables.params) ? variables.params : {};
      const part = Object.fromEntries(Object.entries(given).filter(([name]) => PART.includes(name)));
      /** What the list was asked for, and its last card, which the part follows. */
      const end = () => [observable.variables, recordsIn(observable.getCurrentResult().data?.[query]).at(-1)];
      const known = end();
      let isAdded = false;
      const answer = await observable.fetchMore({
        variables: { params: { ...given, ...observable.variables.params, ...part } },
        updateQuery: (held, { fetchMoreResult: next }) => {
          isAdded = equalShare(known, end()) === known;
          return isAdded ? { [query]: withFurther(held[query], next[query]) } : held;
        },
      });
      return isAdded ? answer : undefined;
    },
    [observable, query],
  );
  const repeat = useRepeat();
  const comeBack = useEffectEvent((signal: AbortSignal) =>
    repeat(error, () => refetch().then(() => setLate(undefined)), signal),
  );
  useEffect(() => {
    if (!isLate) return undefined;
    const stop = new AbortController();
    void comeBack(stop.signal);
    return () => stop.abort();
  }, [isLate]);
  return {
    answer,
    isWaiting,
    hasFailed: !answer && (error !== undefined || isOverdue || isLate),
    retry,
    refetch,
    fetchMore,
  };
}
