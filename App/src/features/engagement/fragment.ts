import { fragment } from '@/core/layout';
import { setSearchVisible } from '@/data/store/contacts';
import { store } from '@/data/store/store';
import { handleInvite } from './invite';
import { turnScratchCard } from './scratchCard';

export const engagement = fragment({
  actions: {
    invite: handleInvite,
  },
  changes: {
    contactSearch: () => store.dispatch(setSearchVisible(!store.getState().contacts.isSearchVisible)),
    scratchCard: turnScratchCard,
  },
});
