import { useEffect, useEffectEvent, useRef } from 'react';
import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { append } from '@/data/store/componentState';

type News = Readonly<AnyRecord>;

/** Puts messages together, and hands them on as one so many milliseconds after the first of them. */
function gather(ms: number, handOn: (news: News) => void) {
  let news: News = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = () => {
    clearTimeout(timer);
    timer = undefined;
    news = {};
  };
  const add = (message: News) => {
    if (!ms) return handOn(message);
    news = append(news, message) as News;
    timer ??= setTimeout(() => {
      const gathered = news;
      end();
      void attempt(() => handOn(gathered));
    }, ms);
  };
  return { add, end };
}

/** Takes the messages of a feed that may tell more than anybody can read. What waits for one owner is not for the next. */
export function useGathered(ms: number, handOn: (news: News) => void, owner?: string) {
  const apply = useEffectEvent(handOn);
  const current = useRef<ReturnType<typeof gather>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner begins anew
  useEffect(() => {
    const mine = gather(ms, (news) => apply(news));
    current.current = mine;
    return mine.end;
  }, [ms, owner]);
  return (message: unknown) => {
    if (isRecord(message)) current.current?.add(message);
  };
}
