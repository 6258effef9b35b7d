import type { ActionDescriptor } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { shareText, whatsAppLink } from '@/core/platform/share';
import { logEvent } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import { showToast } from '@/design-system/sheets/toasts';

/** Invites by WhatsApp, or whatever else the phone can share with. The user's own link goes with the text. */
export async function handleInvite({ message, params }: ActionDescriptor) {
  logEvent(params?.eventDetails);
  const text = typeof message === 'string' ? message : '';
  const link = store.getState().rewards.userRewardData.referral_share_link;
  const invitation = link && !text.includes('https://') ? `${text} ${link}` : text;
  if (await openOutside(whatsAppLink(invitation))) return;
  if ((await shareText(invitation)) === 'copied')
    showToast({ type: 'action', props: { title: 'Copied to clipboard' } });
}
