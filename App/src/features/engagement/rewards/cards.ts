import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useLatest } from '@/core/react/useLatest';
import { isRecord, recordsIn } from '@/core/records';
import { REWARD_LIST } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { fetchWidgets } from '@/sdui/kit/registries';

const COUNT = 6;

async function loadPart(start: number, count: number, signal: AbortSignal) {
  const answer = await ask(REWARD_LIST, { params: { start, count } }, { signal });
  if (!isRecord(answer)) throw new Error('no answer tells of rewards');
  const cards = recordsIn<LayoutNode>(answer.items);
  await fetchWidgets(cards);
  const next = Number(answer.start);
  // a next page that points back would make the list endless
  return { cards, next, hasNext: answer.isNext === true && next > start };
}

/** The user's scratch cards, loaded a few at a time. When `round` changes, all cards loaded so far are loaded again. */
export function useCards(round: number) {
  const [cards, setCards] = useState<readonly LayoutNode[]>([]);
  const [next, setNext] = useState(0);
  const [status, setStatus] = useState<'loading' | 'open' | 'complete' | 'failed'>('loading');
  const load = useLatest(
    (signal, start: number, count: number) => loadPart(start, count, signal),
    (part, start) => {
      setCards(start ? [...cards, ...part.cards] : part.cards);
      setNext(part.next);
      setStatus(part.hasNext ? 'open' : 'complete');
    },
    {
      failed: () => setStatus('failed'),
      repeats: true,
    },
  );
  const request = (start: number, count: number) => {
    setStatus('loading');
    return load(start, count);
  };
  const begin = useEffectEvent(() => void request(0, Math.max(cards.length, COUNT)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round begins once
  useEffect(() => begin(), [round]);
  return {
    cards,
    status,
    loadMore: () => request(next, COUNT),
    retry: () => request(0, cards.length + COUNT),
  };
}
