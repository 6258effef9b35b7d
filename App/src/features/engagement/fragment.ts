import { fragment } from '@/core/layout';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { cards } from './cards/fragment';
import { invite } from './invite/fragment';
import { handleInvite } from './invite/invite';
import { learn } from './learn/fragment';
import { rewards } from './rewards/fragment';
import { turnScratchCard } from './rewards/scratchCard';
import { stories } from './stories/fragment';

const common = fragment({
  actions: {
    invite: handleInvite,
  },
  changes: {
    contactSearch: () => put('contacts', { isSearchVisible: !store.getState().contacts.isSearchVisible }),
    scratchCard: turnScratchCard,
  },
});

export const engagement = [common, cards, invite, learn, rewards, stories] as const;
