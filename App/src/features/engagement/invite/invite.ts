import type { Action } from '@/core/layout';
import { findReferral, referralLink, sendInvitation } from './referral';

/** Invites by a text of the layout. The user's own link goes with it, unless it has one. */
export const handleInvite: Action<unknown, { message?: string }> = async ({ message: text = '' }) => {
  if (/https?:\/\//.test(text)) return void (await sendInvitation(text));
  await findReferral();
  await sendInvitation(`${text} ${referralLink()}`.trim());
};
