import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatest } from '@/core/react/useLatest';
import { readPath } from '@/core/records';
import { LEARN_LAYOUTV2 } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { store } from '@/data/store/store';
import { fetchWidgets } from '@/sdui/kit/registries';
import { type Feed, feedNodes, grown, isSpecial, type LearnParams, newFeed, turningPoint } from './feed';

/** What the home has loaded ahead: the first entries of the general feed. */
const preloaded = () => store.getState().localState.learnLayoutData;

function firstFeed(params: LearnParams): Feed {
  const feed = newFeed(params);
  const { layout, ...answer } = preloaded();
  return isSpecial(params) || !layout ? feed : grown(feed, { ...answer, byteLayout: layout });
}

/** What there is to learn, loaded piece by piece. */
export function useLearnFeed(params: LearnParams) {
  const [feed, setFeed] = useState(() => firstFeed(params));
  const [round, setRound] = useState(0);
  /**
   * What answers contain besides entries, such as settings. A later answer may leave parts out, so the earlier ones
   * stay.
   */
  const [frame, setFrame] = useState(preloaded);
  const [hasFailed, setFailed] = useState(false);
  const isAsking = useRef(false);

  const request = useLatest(
    async (signal, { variables, sent }: Feed, isCached: boolean) => {
      const count = Number(readPath(frame.config, 'fetchMoreCount')) || 20;
      const next = sent ? { ...variables, count, start: (variables.start ?? 0) + sent } : variables;
      const answer = await ask(LEARN_LAYOUTV2, next, { signal, isCached });
      await fetchWidgets(feedNodes(answer));
      return answer;
    },
    (answer, asked) => {
      isAsking.current = false;
      setFailed(false);
      setFeed(grown(asked, answer));
      setFrame((before) => ({ ...before, ...answer }));
    },
    {
      failed: () => {
        isAsking.current = false;
        setFailed(true);
      },
      repeats: true,
    },
  );
  const load = (feed: Feed, isCached: boolean) => {
    isAsking.current = true;
    setFailed(false);
    return request(feed, isCached);
  };
  const open = useEffectEvent(() => void load(newFeed(params), true));
  useEffect(() => open(), []);

  const more = () => void load(feed, false);
  const rewind = () => setRound(round + 1);
  return {
    feed,
    /** Changes each time the feed starts again at its first page. */
    round,
    rewind,
    begin: (wanted: LearnParams) => {
      const next = newFeed(wanted);
      setFeed(next);
      rewind();
      void load(next, false);
    },
    more,
    /** Called when the user turns to a page. Loads the next entries before they are needed. */
    follow: (page: number) => {
      if (feed.isOpen && !isAsking.current && page >= turningPoint(feed.entries.length)) more();
    },
    hasFailed,
    config: frame.config,
    events: frame.logServiceEvent,
  };
}
