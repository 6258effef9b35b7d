import type { JsonRecord } from '@/core/layout';

export const layout = {
  /** What a page's query sends in addition, by the query's name. */
  queryMapper: {} as Readonly<Record<string, { variables?: JsonRecord; context?: JsonRecord }>>,
};
