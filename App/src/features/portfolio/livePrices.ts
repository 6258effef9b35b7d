import { useEffect, useEffectEvent, useRef } from 'react';
import { device } from '@/core/platform/device';
import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { recordCustomEvent } from '@/core/telemetry/monitoring';
import { FETCH_ALL_COIN_PRICES, FETCH_BOOST_FUTURE_PRICES } from '@/data/catalogue/prices';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { append } from '@/data/store/componentState';
import { applyCoinPrices, applyFuturesPrices } from './valuation/revalue';

type Prices = Readonly<AnyRecord>;
const join = (known: Prices, news: Prices) => append(known, news) as Prices;

/** Puts messages together, and hands them on as one a second after the first of them. */
function gather(handOn: (news: Prices) => void) {
  let news: Prices = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = () => {
    clearTimeout(timer);
    timer = undefined;
    news = {};
  };
  const add = (message: Prices) => {
    news = join(news, message);
    timer ??= setTimeout(() => {
      const gathered = news;
      end();
      void attempt(() => handOn(gathered));
    }, 1000);
  };
  return { add, end };
}

/** Prices may come many times a second: whoever shows one draws at most once. */
function useGathered(userID: string | undefined, handOn: (news: Prices) => void) {
  const apply = useEffectEvent(handOn);
  const current = useRef<ReturnType<typeof gather>>(undefined);
  useEffect(() => {
    if (!userID) return undefined;
    const mine = gather((news) => apply(news));
    current.current = mine;
    // what has not been handed on yet is not for the next user
    return mine.end;
  }, [userID]);
  return (message: unknown) => {
    if (isRecord(message)) current.current?.add(message);
  };
}

const feedOf = (userID: string | undefined, name: string) => ({
  variables: userID ? { params: { userID, isAllCoins: true, appVersion: device.appVersion } } : undefined,
  onError: (error: unknown) => recordCustomEvent('AppSocketMonitor', name, { error: String(error), userID }),
});

/** Keeps `allCoins`, the user's holdings and the leveraged positions in coins at the market's prices. */
export function useCoinPricesSubscription(userID: string | undefined): void {
  const take = useGathered(userID, applyCoinPrices);
  useLiveSubscription({
    ...feedOf(userID, 'fetchAllCoinPrices'),
    document: FETCH_ALL_COIN_PRICES,
    onData: ({ fetchAllCoinPrices }) => take(fetchAllCoinPrices),
  });
}

/** Keeps the leveraged positions in futures at the market's prices. */
export function useBoostFuturesPricesSubscription(userID: string | undefined): void {
  // a position that is opened later is valued at what the feed has told before
  const known = useRef<Prices>({});
  const take = useGathered(userID, (news) => {
    known.current = join(known.current, news);
    applyFuturesPrices(known.current);
  });
  useLiveSubscription({
    ...feedOf(userID, 'fetchBoostFuturesPrices'),
    document: FETCH_BOOST_FUTURE_PRICES,
    onData: ({ fetchBoostFuturesPrices }) => take(fetchBoostFuturesPrices),
  });
}
