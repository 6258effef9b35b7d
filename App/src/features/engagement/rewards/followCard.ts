import { isSuccess, reasonOf } from '@/data/rest/envelope';
import type { RewardCard } from '@/data/store/rewards';
import { shareReferral } from '@/features/engagement/invite/referral';
import { runAction } from '@/sdui/kit/runAction';
import { tellEnd, unconfirmed } from '@/sdui/kit/tellFailure';
import { onNudgeClick } from './requests';

export const REMINDED = 'Reminder Sent';

/**
 * Does what the button of a card promises, as its text and link tell. Returns whether a reminder to a friend was sent,
 * and nothing for other buttons.
 */
export async function followCard(card: RewardCard, close: () => void): Promise<boolean | undefined> {
  const { ctaMsg, deeplink: link, deeplinkType: linkType } = card;
  if (ctaMsg === REMINDED) return undefined;
  if (ctaMsg.toLowerCase() === 'tell your friends') {
    await shareReferral();
  } else if (link) {
    close();
    // a link with "REFERRAL" leads to the rewards, where the user is already
    if (!link.includes('REFERRAL'))
      await runAction('checkExternalNotificationLink', { params: { link, linkType } });
  } else if (ctaMsg === 'Send a Reminder' && card.status !== 'REDEEMED') {
    const answer = await onNudgeClick(card.uuid);
    if (isSuccess(answer)) return true;
    const words = answer.isUnconfirmed ? unconfirmed('your rewards') : reasonOf(answer);
    tellEnd('error', words ?? 'Your friend was not reminded. Please try again');
    return false;
  }
  return undefined;
}
