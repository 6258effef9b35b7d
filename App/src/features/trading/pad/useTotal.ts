import { useEffect, useState } from 'react';
import { useDebounce } from '@/core/react/useDebounce';
import { isRecord, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_MAX_TRADED_AMOUNT } from '@/data/catalogue/trading';
import { useAsk } from '@/data/graphql/useAsk';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { type Fees, withFees } from './fees';

/** An order as it stands on the pad, in the words of the backend. */
interface Draft {
  userInput: number;
  orderType: string;
  symbol: string;
  isBuyType: boolean;
  availableAmount?: number;
}

/** Recurring orders pay their fees out of the amount. */
export const hasFeesOnTop = (orderType: string) => ['INSTANT', 'LIMIT'].includes(orderType.toUpperCase());

const log = (name: string, amplitudeProperties: object) =>
  logService({ name, amplitudeProperties: { ...amplitudeProperties } });

/** Milliseconds without a change after which the backend is asked for the total. */
const REST = 300;

/** What the order costs in all. With some coins only the backend knows that. */
export function useTotal(draft: Draft, fees: Fees, decimals: number) {
  const [tries, setTries] = useState(0);
  /** The kind of order for which the backend leaves the sum to the app. */
  const [unasked, stopAsking] = useState<string>();
  const now = JSON.stringify([{ ...draft, retryClicked: tries > 0 }, tries]);
  const settled = useDebounce(now, REST);
  const [facts] = JSON.parse(settled) as [Draft];
  const isAsked = ({ userInput, isBuyType, orderType }: Draft) =>
    !!fees.isFadeEnabled && unasked !== orderType && isBuyType && hasFeesOnTop(orderType) && userInput > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the text has all the facts
  useEffect(() => {
    log('User manipulated Input Data', facts);
    if (isAsked(facts)) log('User entered in fade flow', facts);
  }, [settled]);
  const read = (found: unknown) => {
    const data = readPath(found, 'data');
    if (!isRecord(data)) throw new Error('the answer tells no total');
    log('Fade MTA data fetched', { ...facts, apiDataReceived: JSON.stringify(found) });
    if (!data.isFadeEnabled) stopAsking(facts.orderType);
    return data.total_payable_amount;
  };
  const params = { ...facts };
  const answer = useAsk(GET_MAX_TRADED_AMOUNT, { params }, { skip: !isAsked(facts), dependsOn: tries, read });

  const isTold = isAsked(draft) && settled === now && answer.isCurrent;
  const isCharged = hasFeesOnTop(draft.orderType) && (fees.isFeeOutEnabledCoin || fees.isFadeEnabled);
  return {
    total: isTold ? answer.value : withFees(draft.userInput, isCharged ? fees : {}, decimals),
    /** The total is the backend's own. */
    isTold,
    isWaiting: isAsked(draft) && !isTold && !answer.hasFailed,
    hasFailed: isAsked(draft) && answer.hasFailed,
    /** Asks again, with the newest balance. */
    retry: async () => {
      log('Retry clicked', facts);
      await loadHoldingsOf('CRYPTO');
      log('Fade Portfolio data fech called on retry click', facts);
      setTries(tries + 1);
    },
  };
}
