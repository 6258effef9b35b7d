import { useState } from 'react';
import { type AnyRecord, isRecord } from '@/core/records';
import { nodesIn } from '@/features/shared/assets/useRows';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';
import { type Category, tenantFor } from './category';

export interface CategoriesQuery {
  query?: string;
  params?: AnyRecord;
}

/** Loads the categories of a market once. */
export function useCategories({ query, params = {} }: CategoriesQuery, answered?: () => void) {
  const [categories, setCategories] = useState<readonly Category[]>();
  const [tries, setTries] = useState(0);
  const [failedTry, setFailedTry] = useState<number>();
  const context = isRecord(params.context) ? params.context : {};
  useLayoutQuery({
    name: query,
    params: { ...params, mfVersion: 'v2' },
    trigger: tries,
    context: { ...context, tenant: tenantFor(query, params) ?? '' },
    answered: (answer) => {
      const categories = nodesIn(answer) as readonly Category[];
      setCategories(categories.map((category, i) => ({ ...category, key: category.key ?? String(i) })));
      answered?.();
    },
    failed: () => setFailedTry(tries),
  });
  return {
    categories,
    hasFailed: !categories && failedTry === tries,
    retry: () => setTries(tries + 1),
  };
}
