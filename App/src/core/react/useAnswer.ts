import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/telemetry/errors';
import { useLatest } from './useLatest';

/**
 * What the backend says to the newest question; an empty one is not asked. Until then `value` is what it has said
 * last, and `isCurrent` is false.
 */
export function useAnswer<T>(question: string, request: (signal: AbortSignal) => Promise<T>) {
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
