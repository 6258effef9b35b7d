import { useEffect, useEffectEvent, useState } from 'react';
import { compare, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { useOnReturn } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { isRecord } from '@/core/records';
import { FETCH_MIN_MAX_CONFIG } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { useStore } from '@/data/store/useStore';

/** The smallest and the largest order, as texts. */
export interface LimitTexts {
  instantOrderMinTradeLimit?: string;
  instantOrderMaxTradeLimit?: string;
  limitOrderMinTradeLimit?: string;
  limitOrderMaxTradeLimit?: string;
}

/** The limits that the answer has. A missing one keeps its old value, because 0 would forbid every amount. */
const known = (answer: unknown): LimitTexts =>
  Object.fromEntries(
    Object.entries(isRecord(answer) ? answer : {}).filter(([, text]) => parseAmount(text) !== undefined),
  );

/** Whether the price has moved by more than a hundredth. */
const isFarFrom = (price: unknown, before: unknown) =>
  compare(price, multiply(before, 1.01)) > 0 || compare(price, multiply(before, 0.99)) < 0;

/**
 * The limits for an order. Those of the page count until newer ones are loaded: for another kind of order, on return,
 * and at another price.
 */
export function useLimits(symbol: string, isBuyType: boolean, given: LimitTexts) {
  const [newest, setNewest] = useState<LimitTexts>({});
  const load = useLatest(
    (signal) => ask(FETCH_MIN_MAX_CONFIG, { coin: symbol, isBuyType }, { signal }),
    (answer) => setNewest((before) => ({ ...before, ...known(answer) })),
    { repeats: true },
  );
  useOnReturn(load);
  // the page was made when the user came to the coin, and limits in coins move with the price
  const begin = useEffectEvent(() => {
    if (!isBuyType) void load();
  });
  useEffect(() => begin(), []);

  const [price, setPrice] = useState<unknown>();
  const next = useStore((_, entry) => {
    const now = isBuyType ? undefined : entry(`allCoins.${symbol}.sell_rate`);
    return parseAmount(now) && isFarFrom(now, price) ? now : undefined;
  });
  const follow = useEffectEvent(() => {
    setPrice(next);
    if (price !== undefined) void load();
  });
  useEffect(() => {
    if (next !== undefined) follow();
  }, [next]);
  return { limits: { ...known(given), ...newest }, load };
}
