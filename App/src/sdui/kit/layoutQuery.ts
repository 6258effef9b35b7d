import { useEffect, useEffectEvent, useState } from 'react';
import { useLatest } from '@/core/react/useLatest';
import type { AnyRecord } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import type { OperationContext } from '@/data/graphql/tenant';
import { sendLayoutCall } from './layoutCall';

interface LayoutQuery {
  /** Without a name nothing is asked. */
  name: string | undefined;
  params: AnyRecord;
  /** What leads to a new request when it has changed, where that is not the parameters. */
  trigger?: unknown;
  context?: OperationContext;
  /** Takes an answer that the client still holds. */
  isCached?: boolean;
  answered: (answer: unknown) => void;
  /** Told when there is no answer, or none in time: a late one still arrives. The error is reported already. */
  failed?: () => void;
}

/**
 * Asks what a node wants to know, and asks again when that has changed. Only the newest answer arrives, and none once
 * the node is gone. True while one is awaited.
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
    (error) => {
      settle(question);
      handleError(error);
      failed();
    },
  );
  const start = useEffectEvent(() => ask());
  useEffect(() => {
    if (question) void start();
  }, [question]);
  return question !== settled;
}
