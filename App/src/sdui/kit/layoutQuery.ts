import { useEffect, useEffectEvent, useState } from 'react';
import { useLatest } from '@/core/react/useLatest';
import type { AnyRecord } from '@/core/records';
import { onlyReads } from '@/data/catalogue/layoutOperation';
import type { OperationContext } from '@/data/graphql/tenant';
import { sendLayoutCall } from './layoutCall';

interface LayoutQuery {
  /** The name of the query. Without it nothing is sent. */
  name: string | undefined;
  params: AnyRecord;
  /** When this changes, the query is sent again. Without it, the parameters decide. */
  trigger?: unknown;
  context?: OperationContext;
  /** Uses an answer that the client still has in its cache. */
  isCached?: boolean;
  answered: (answer: unknown) => void;
  /** Called when there is no answer, or none in time: a late one still arrives. The error is reported already. */
  failed?: () => void;
}

/**
 * Sends the query of a node, and sends it again when `trigger` changes. Only the newest answer arrives, and none once
 * the node is gone. Returns true while an answer is awaited.
 */
export function useLayoutQuery({ name, params, trigger = params, ...query }: LayoutQuery): boolean {
  const question = name ? JSON.stringify([name, trigger]) : '';
  const [settled, settle] = useState('');
  const answered = useEffectEvent(query.answered);
  const failed = useEffectEvent(() => query.failed?.());
  const ask = useLatest(
    (signal) =>
      sendLayoutCall({
        name: name ?? '',
        params,
        context: { tenant: '', ...query.context },
        fetchPolicy: query.isCached ? 'cache-first' : undefined,
        signal,
      }),
    (answer) => {
      settle(question);
      answered(answer);
    },
    {
      failed: () => {
        settle(question);
        failed();
      },
      repeats: onlyReads(name ?? ''),
    },
  );
  const start = useEffectEvent(() => ask());
  useEffect(() => {
    if (question) void start();
  }, [question]);
  return question !== settled;
}
