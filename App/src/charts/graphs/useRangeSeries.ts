import { useEffect, useEffectEvent, useState } from 'react';
import { useSeen } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { own } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';

interface Wanted<T> {
  /** Name of the chosen range. */
  range: string;
  /** It goes on while the user is elsewhere, so it is fetched anew whenever he turns to it. */
  isPassing: boolean;
  load: (signal: AbortSignal) => Promise<T>;
}

/**
 * What a chart shows of an instrument, one range after the other. All that have come are kept; the last one stays on
 * show while the next is on its way. For another instrument the component needs another `key`.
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
    (error) => {
      handleError(error);
      setFailed(range);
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
    /** Of the chosen range, or still of the last one. What has come once outlives a later failure. */
    series: own(kept, shown),
    kept,
    isLoading: !isHere && !hasFailed,
    hasFailed,
    refetch,
  };
}
