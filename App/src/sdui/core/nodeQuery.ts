import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useOverdue } from '@/core/react/useOverdue';
import { useReported } from '@/core/react/useReported';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { fetchWidgets, missingFiles } from '@/sdui/kit/registries';

/** An answer as soon as its widgets are here, or will not come soon: before that none can say what it needs. */
export function useDrawable<T>(answer: T): T | undefined {
  const [settled, setSettled] = useState<T>();
  const nodes = (answer ? [answer].flat() : []) as LayoutNode[];
  const isAwaited = settled !== answer && missingFiles(nodes).length > 0;
  const fetch = useEffectEvent(async () => {
    await attempt(() => fetchWidgets(nodes));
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
  /** What the answer is for. One that cannot be renewed stays until there is one for something else. */
  about: unknown;
  context?: { tenant?: string };
  fetchPolicy?: 'cache-first' | 'network-only' | 'cache-and-network' | 'no-cache';
  skip?: boolean;
  pollInterval?: number;
}

/** The nodes that a query of a layout brings. */
export function useNodeQuery({ query, params, about, context, ...how }: NodeQuery) {
  const { data, error, loading, fetchMore, refetch } = useQuery(layoutOperation('query', query), {
    variables: { params },
    // whoever tries again must not get the request that is stuck
    context: { ...context, queryDeduplication: false },
    ...how,
  });
  useReported(error);

  const [kept, keep] = useState<{ about: unknown; answer: unknown }>();
  const held = kept?.about === about ? kept?.answer : undefined;
  const answered = data?.[query] ?? held;
  if (answered && answered !== held) keep({ about, answer: answered });
  const answer = useDrawable(answered);
  const isWaiting = loading || answer !== answered;
  const [attempts, setAttempts] = useState(1);
  const isOverdue = useOverdue(isWaiting && attempts);
  const retry = useCallback(() => {
    setAttempts((before) => before + 1);
    void refetch().catch(() => {});
  }, [refetch]);
  return {
    answer,
    isWaiting,
    hasFailed: !answer && (error !== undefined || isOverdue),
    retry,
    refetch,
    fetchMore,
  };
}
