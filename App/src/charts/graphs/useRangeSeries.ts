import { useEffect, useEffectEvent, useState } from 'react';
import { useSeen } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { own } from '@/core/records';

interface Wanted<T> {
  /** Name of the chosen range. */
  range: string;
  /** The range moves on with time, so it is fetched again each time the user turns to it. */
  isPassing: boolean;
  load: (signal: AbortSignal) => Promise<T>;
}

/**
 * Loads a range of a chart when it is chosen. Loaded ranges are kept, and the last one stays visible while the next one
 * loads. For another instrument, give the component another `key`.
 */
export function useRangeSeries<T extends object>({ range, isPassing, load }: Wanted<T>) {
  const [kept, keep] = useState<Readonly<Record<string, T>>>({});
  const [failed, setFailed] = useState<string>();
  const isHere = own(kept, range) !== undefined;
  const hasFailed = failed === range;
  const [shown, show] = useState(range);
  if (shown !== range && (isHere || hasFailed)) show(range);

  const fetch = useLatest(
    (signal, _range: string) => load(signal),
    (series, range) => {
      keep((others) => ({ ...others, [range]: series }));
      setFailed(undefined);
    },
    {
      failed: () => setFailed(range),
      repeats: true,
    },
  );
  const refetch = () => {
    setFailed(undefined);
    void fetch(range);
  };
  const turnTo = useEffectEvent((_range: string) => {
    if (isPassing || hasFailed || !isHere) refetch();
  });
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) turnTo(range);
  }, [range, isSeen]);

  return {
    /**
     * The series of the chosen range, or still that of the last one. A loaded series stays when loading it again fails.
     */
    series: own(kept, shown),
    kept,
    isLoading: !isHere && !hasFailed,
    hasFailed,
    refetch,
  };
}
