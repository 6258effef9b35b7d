import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { sameSession } from '@/data/session/session';
import { append } from '@/data/store/componentState';

type News = Readonly<AnyRecord>;

/** Collects messages, and hands them on as one record `ms` after the first of them. */
function gather(ms: number, handOn: (news: News) => void) {
  let news: News = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const drop = () => {
    clearTimeout(timer);
    timer = undefined;
    news = {};
  };
  const end = () => {
    if (!timer) return;
    const gathered = news;
    drop();
    void attempt(() => handOn(gathered));
  };
  const add = (message: News) => {
    if (!ms) return handOn(message);
    news = append(news, message) as News;
    timer ??= setTimeout(end, ms);
  };
  return { add, drop, end };
}

/**
 * Collects the messages of a busy feed, so that the screen changes at a pace that can be read. Waiting messages are
 * handed on when the component goes, and dropped when the owner changes or the user signs out.
 */
export function useGathered(ms: number, handOn: (news: News) => void, owner?: string) {
  const apply = useEffectEvent(handOn);
  const current = useRef<ReturnType<typeof gather>>(undefined);
  const [isOurs] = useState(sameSession);
  useEffect(
    () => () => {
      if (isOurs()) current.current?.end();
    },
    [isOurs],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner begins anew
  useEffect(() => {
    const mine = gather(ms, (news) => apply(news));
    current.current = mine;
    return mine.drop;
  }, [ms, owner]);
  return (message: unknown) => {
    if (isRecord(message)) current.current?.add(message);
  };
}
