/*
 * Declares the invite feature's routes, its sharing actions and a change that flips the search
 * flag in the store.
 */
import { type Action, fragment } from '@/core/layout';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { handleInvite } from './invite';
import { shareReferral } from './referral';
import { routes } from './routes';

/**
 * Any source but the exact `WHATSAPP`, or none at all, opens the share sheet.
 */
const openSocialShare: Action<{ source?: string }> = ({ params: { source } }) =>
  shareReferral(source === 'WHATSAPP' ? 'whatsapp' : 'default');
const whatsappInvite = () => shareReferral('whatsapp');

export const invite = fragment({
  routes,
  actions: { invite: handleInvite, openSocialShare, whatsappInvite },
  changes: {
    contactSearch: () => put('contacts', { isSearchVisible: !store.getState().contacts.isSearchVisible }),
  },
});
