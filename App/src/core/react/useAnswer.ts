import { useEffect, useEffectEvent, useState } from 'react';
import { useLatest } from './useLatest';

interface Options {
  /** Sends a request that has failed again until it is answered. Only for what changes nothing. */
  repeats?: boolean;
}

/**
 * Sends a request for each new `question`, and gives its answer. An empty question sends nothing. While an answer is
 * awaited, `value` is the one before and `isCurrent` is false. Before the first one it is undefined; null is an answer.
 */
export function useAnswer<T>(
  question: string,
  request: (signal: AbortSignal) => Promise<T>,
  { repeats }: Options = {},
) {
  const [answer, setAnswer] = useState<{ to: string; value: T }>();
  const [failure, setFailure] = useState<string>();
  const load = useLatest(
    request,
    (value) => {
      setAnswer({ to: question, value });
      setFailure(undefined);
    },
    {
      repeats,
      failed: () => setFailure(question),
    },
  );
  const start = useEffectEvent(() => void load());
  useEffect(() => {
    if (question) start();
  }, [question]);
  return {
    value: answer?.value,
    isCurrent: answer?.to === question,
    hasFailed: failure === question,
    retry: () => {
      setFailure(undefined);
      return load();
    },
  };
}
