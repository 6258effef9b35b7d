import type { JsonRecord } from '@/core/layout';
import { slice } from './slice';

const initialState = {
  /** What a page's query sends in addition, by the query's name. */
  queryMapper: {} as Readonly<Record<string, { variables?: JsonRecord; context?: JsonRecord }>>,
};

const { reducer, set } = slice('layout', initialState);

export { reducer as layout };

export const updateQueryMapper = set('updateQueryMapper', 'queryMapper');
