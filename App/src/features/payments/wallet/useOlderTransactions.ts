import { useEffect, useEffectEvent, useState } from 'react';
import { awaited } from '@/core/async';
import { momentOf } from '@/core/indianTime';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { isOver } from '@/core/telemetry/errors';
import type { Place } from '@/sdui/core/nodeContext';

const PAGE = 20;

interface OlderTransactionsProps {
  /** Time of the last transaction that is loaded. Older ones are still missing. */
  before: unknown;
  asset?: string;
  fetchMore?: Place['fetchMore'];
  /** The list is loading from the start again. */
  isRefreshing?: boolean;
}

const sizeOf = (answer: unknown) => {
  const [list] = Object.values((answer as { data?: object }).data ?? {});
  return Array.isArray(list) ? list.length : 0;
};

/** Loads older transactions. The query that brought the list adds them to it. */
export function useOlderTransactions({ before, asset, fetchMore, isRefreshing }: OlderTransactionsProps) {
  const [state, setState] = useState<'resting' | 'failed' | 'over'>('resting');
  /** The list has changed while an older part was loading, which then did not fit any more. */
  const [isReplaced, setReplaced] = useState(false);
  useEffect(() => {
    if (isRefreshing) setState('resting');
  }, [isRefreshing]);

  const fetchAfter = momentOf(before);
  // for US stocks the first answer already has all transactions
  const canAsk = fetchAfter !== undefined && asset !== 'USST' && !isRefreshing;
  // two questions for the same part would cancel each other out
  const { busy: isAsking, run: ask } = useSingleFlight(async () => {
    if (!fetchMore || !canAsk || state === 'over') return;
    setState('resting');
    const params = {
      transactionType: ['withdrawals', 'deposits'],
      fetchAfter,
      quantity: PAGE,
      asset,
      isFetchMore: true,
    };
    try {
      const answer = await awaited(Promise.resolve(fetchMore({ variables: { params } })));
      setState(answer && sizeOf(answer) < PAGE ? 'over' : 'resting');
      setReplaced(!answer);
    } catch (error) {
      if (isOver(error)) return;
      setState('failed');
      throw error;
    }
  });
  const askAnew = useEffectEvent(ask);
  useEffect(() => {
    // the user may have reached the end of the new list while the part of the old one was loading
    if (!isReplaced || isAsking || !canAsk) return;
    setReplaced(false);
    void askAnew();
  }, [isReplaced, isAsking, canAsk]);
  return { ask, isAsking, hasFailed: state === 'failed' };
}
