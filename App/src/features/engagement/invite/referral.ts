import { sleep } from '@/core/async';
import { APP_NAME } from '@/core/config/appName';
import { calculatedENV } from '@/core/config/settings';
import { groupIndian } from '@/core/money/format';
import { openOutside } from '@/core/platform/browser';
import { sendPicture } from '@/core/platform/sendPicture';
import { shareText, whatsAppLink } from '@/core/platform/share';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { REWARD_DETAILS, USER_ADDITIONAL_DATA } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { type RootState, store } from '@/data/store/store';
import { showErrorToast, showNotificationToast } from '@/design-system/sheets/messages';

/**
 * Loads the reward for invitations, and the user's own link. If one of them fails to load, the store keeps its old
 * value.
 */
export async function loadReferral(): Promise<void> {
  await Promise.all([
    attempt(async () => {
      const rewardDetails = await ask(REWARD_DETAILS, {}, { isCached: true });
      if (isRecord(rewardDetails)) put('rewards', { rewardDetails });
    }),
    attempt(async () => {
      const rewards = readPath(await ask(USER_ADDITIONAL_DATA, {}, { isCached: true }), 'data.rewards');
      if (isRecord(rewards))
        put('rewards', { userRewardData: rewards as RootState['rewards']['userRewardData'] });
    }),
  ]);
}

/** Milliseconds to wait for the link. A browser lets a page share only shortly after a press. */
const PATIENCE = 3000;

/** `loadReferral` for a user who is about to share: they wait for it no longer than `PATIENCE`. */
export const findReferral = () => Promise.race([loadReferral(), sleep(PATIENCE)]);

/** The link by which friends sign up, so that the user gets a reward. Empty until it is loaded. */
export const referralLink = () => store.getState().rewards.userRewardData.referral_share_link || '';

/**
 * The app's own texts, for when the server has sent none. Without the link they mention no reward, because a friend
 * could not claim it.
 */
const ownTexts = {
  default: (amount: string, link: string) =>
    link
      ? `Hi! ${amount && `I am sending you ${amount} worth of BTC. `}Sign up on ${APP_NAME} using this link and claim your BTC. Hurry, this link expires in 48 hours.\n ${link}`
      : `Hi! Sign up on ${APP_NAME}.`,
  whatsapp: (amount: string, link: string) =>
    `Easiest way to buy/sell 100s of cryptos. Sign up for ${APP_NAME} today${link && amount && ` and claim your ${amount} worth FREE BTC`}. ${link}`.trim(),
};
type Kind = keyof typeof ownTexts;

/** The text for friends: the server's, if `loadReferral` has found one, otherwise the app's own. */
export function referralText(kind: Kind): string {
  const offer = store.getState().rewards.rewardDetails.additional_data;
  const amount = Number(readPath(offer, 'referrer_amount'));
  return (
    String(readPath(offer, `share_text.${kind}`) ?? '') ||
    ownTexts[kind](amount ? `₹${groupIndian(amount)}` : '', referralLink())
  );
}

/** Opens the share sheet with a text. Returns false when it was neither shared nor copied. */
export async function shareInvitation(text: string): Promise<boolean> {
  const result = await shareText(text);
  if (result === 'copied') showNotificationToast('action', 'Copied to clipboard');
  if (result === 'failed') showErrorToast({ type: 'error' });
  return result === 'shared' || result === 'copied';
}

/**
 * Sends the text by WhatsApp, or opens the share sheet if that is not installed. `number` has ten digits: the chat with
 * it opens, where possible with a picture.
 */
export async function sendInvitation(text: string, number?: string): Promise<boolean> {
  const chat = number && `91${number}`;
  const banner = `${calculatedENV('FILE_HOST_URL')}/ov_dravo/banners/Rev_2.jpg`;
  if (chat && (await sendPicture(banner, text, chat))) return true;
  if (await openOutside(whatsAppLink(text, chat))) return true;
  logService({ name: 'Whats App Not Installed' });
  return shareInvitation(text);
}

/** Tells friends of the offer. */
export async function shareReferral(kind: Kind = 'default'): Promise<void> {
  await findReferral();
  await (kind === 'whatsapp' ? sendInvitation : shareInvitation)(referralText(kind));
}
