import { fragment } from '@/core/layout';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { handleInvite } from './invite';
import { turnScratchCard } from './scratchCard';

export const engagement = fragment({
  actions: {
    invite: handleInvite,
  },
  changes: {
    contactSearch: () => put('contacts', { isSearchVisible: !store.getState().contacts.isSearchVisible }),
    scratchCard: turnScratchCard,
  },
});
