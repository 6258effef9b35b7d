import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useOnReturn } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { BOOST_ORDER_HISTORY } from '@/data/catalogue/portfolio';
import { useAsk } from '@/data/graphql/useAsk';
import { useStore } from '@/data/store/useStore';

const nodesAt = (answer: unknown, path: string): readonly LayoutNode[] => {
  const nodes = readPath(answer, path);
  return Array.isArray(nodes) ? nodes : [];
};
const contentAt = (answer: unknown, name: string) => nodesAt(answer, `${name}.subComponents`)[0];

/** Entries by which the buttons of the orders open two sheets: one asks whether to sell, the other shows the result. */
export const EXIT = 'boostOrderSellBottomSheet_main';
export const EXITED = 'boostOrderSoldBottomSheet';

/** Loads the user's orders with borrowed money. The backend sends them as layout nodes. */
export function useBoosted(symbol: string | undefined, isWanted: boolean) {
  const answer = useAsk(BOOST_ORDER_HISTORY, { type: 'open', symbol }, { skip: !isWanted });
  const reload = () => isWanted && answer.retry();
  useOnReturn(reload);
  const isAsked = useStore((_, entry) => entry(EXIT) === true);
  const wasAsked = useRef(isAsked);
  const follow = useEffectEvent(() => void reload());
  useEffect(() => {
    // load again whenever the sheet closes, because the answer to a sale may have been lost
    if (wasAsked.current && !isAsked) follow();
    wasAsked.current = isAsked;
  }, [isAsked]);
  const { value } = answer;
  // once the switch is shown, it stays
  const [isOffered, offer] = useState(false);
  if (!isOffered && readPath(value, 'data.showBoostMode') === true) offer(true);
  return {
    isAwaited: isWanted && value === undefined && !answer.hasFailed,
    isOffered,
    open: nodesAt(value, 'data.open'),
    history: nodesAt(value, 'data.history'),
    exitSheet: contentAt(value, 'boostExitBottomSheetObj'),
    exitedSheet: contentAt(value, 'boostExitedBottomSheetObj'),
  };
}
export type Boosted = ReturnType<typeof useBoosted>;
