import type { Action } from '@/core/layout';
import { findReferral, referralLink, sendInvitation } from './referral';

/** Sends an invitation with the layout's text. The user's own link is added, unless the text contains a link. */
export const handleInvite: Action<unknown, { message?: string }> = async ({ message: text = '' }) => {
  if (/https?:\/\//.test(text)) return void (await sendInvitation(text));
  await findReferral();
  await sendInvitation(`${text} ${referralLink()}`.trim());
};
