import type { Action } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { shareText, whatsAppLink } from '@/core/platform/share';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';

/** Invites by WhatsApp, or whatever else the phone can share with. The user's own link goes with the text. */
export const handleInvite: Action<unknown, { message?: string }> = async ({ message: text = '' }) => {
  const link = store.getState().rewards.userRewardData.referral_share_link;
  const invitation = link && !text.includes('https://') ? `${text} ${link}` : text;
  if (await openOutside(whatsAppLink(invitation))) return;
  if ((await shareText(invitation)) === 'copied') showNotificationToast('action', 'Copied to clipboard');
};
