import type { LayoutNode } from '@/core/layout';
import { json, layout, query } from './operation';

const SHARED = { pageName: 'String!', params: 'JSON' } as const;
const PARTS = { select: 'pageLayout logServiceEvent' };

export const FETCH_DYNAMIC_LAYOUT = layout('fetchDynamicLayout', {
  page: 'String!',
  params: 'JSON',
  ieAccessToken: 'String',
  ieUserID: 'String',
  ieAppId: 'String',
});
export const GET_FOOTER_COMPONENT = query(
  'getFooterComponent',
  { tenant: 'String', isReadMore: 'Boolean', footerParams: 'JSON' },
  { answer: json<readonly LayoutNode[]>() },
);
export const GET_LAYOUT = layout('getLayout', SHARED, PARTS);
export const TRADE_ALL_LAYOUT = layout('getAllLayout', { pageName: 'String', params: 'JSON' });

export const SET_REDIS_DATA = query('setRedisData', { redisKey: 'String' }, { writes: true });
/** The page about a withdrawal. Careful: asking for this page makes the withdrawal. */
export const WITHDRAWAL_RESULT = layout('getLayout', SHARED, { ...PARTS, writes: true });
