import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/telemetry/errors';
import { useLatest } from './useLatest';

/**
 * Sends a request for each new `question`, and gives its answer. An empty question sends nothing. While an answer is
 * awaited, `value` is the one before and `isCurrent` is false. Before the first one it is undefined; null is an answer.
 */
export function useAnswer<T>(
  question: string,
  request: (signal: AbortSignal) => Promise<T>,
  { repeatable }: { repeatable?: boolean } = {},
) {
  const [answer, setAnswer] = useState<{ to: string; value: T }>();
  const [failed, setFailed] = useState<string>();
  const load = useLatest(
    request,
    (value) => {
      setAnswer({ to: question, value });
      setFailed(undefined);
    },
    (error) => {
      handleError(error);
      setFailed(question);
    },
    repeatable,
  );
  const start = useEffectEvent(() => void load());
  useEffect(() => {
    if (question) start();
  }, [question]);
  return {
    value: answer?.value,
    isCurrent: answer?.to === question,
    hasFailed: failed === question,
    retry: () => {
      setFailed(undefined);
      return load();
    },
  };
}
