import { node } from '@/core/nodes';

const line = node('shimmer', {
  style: { width: '100%', height: 80, marginBottom: 4, borderRadius: 12 },
});

/** The placeholder for a list of assets while its rows load. */
export const loadingList = node('listContainer', {}, node('marginView', { margin: 'xxl' }), line, line);
