import { type Action, fragment } from '@/core/layout';
import type { LearnParams } from './feed';
import { liveChips } from './liveChips';
import { routes } from './routes';

/** Hands a topic to the feed beside the page on which it was chosen. */
const handleLearnContent: Action<LearnParams> = ({ params }, _, showTopic) => showTopic?.(params);

export const learn = fragment({
  routes,
  actions: { handleLearnContent },
  hooks: { assetChip_cardContainer_main: liveChips },
});
