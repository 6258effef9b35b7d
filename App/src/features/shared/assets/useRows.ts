import { useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { type AnyRecord, recordsIn } from '@/core/records';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';

/** How often the user has pulled the list down for fresh data. */
export function usePulls(refresh: boolean): number {
  const [held, hold] = useState({ refresh, pulls: 0 });
  if (held.refresh !== refresh) hold({ refresh, pulls: held.pulls + (refresh ? 1 : 0) });
  return held.pulls;
}

/** The rows in an answer. Some answers are a single node in place of a list. */
export const nodesIn = (answer: unknown): readonly LayoutNode[] =>
  recordsIn(Array.isArray(answer) ? answer : [answer]);

/** The latest rows of a query to the crypto backend, and whether an answer is awaited. */
export function useRows(name: string | undefined, params: AnyRecord, pulls: number) {
  const [rows, setRows] = useState<readonly LayoutNode[]>([]);
  const isLoading = useLayoutQuery({
    name,
    params,
    trigger: [params, pulls],
    context: { tenant: 'CRYPTO' },
    answered: (answer) => {
      const brought = nodesIn(answer);
      if (brought.length) setRows(brought);
    },
  });
  return { rows, isLoading };
}
