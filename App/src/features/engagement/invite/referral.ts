import { sleep } from '@/core/async';
import { groupIndian } from '@/core/money/format';
import { openOutside } from '@/core/platform/browser';
import { shareText, whatsAppLink } from '@/core/platform/share';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { REWARD_DETAILS, USER_ADDITIONAL_DATA } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { type RootState, store } from '@/data/store/store';
import { showErrorToast, showNotificationToast } from '@/design-system/sheets/messages';

/** Loads what invitations offer, and the user's own link. What does not come leaves the store as it is. */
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

/** In milliseconds. A browser soon forgets the press, and then lets the page share nothing. */
const PATIENCE = 3000;

/** The same for those who share: they wait for it only so long. */
export const findReferral = () => Promise.race([loadReferral(), sleep(PATIENCE)]);

/** Where friends sign up, so that the user is rewarded for them; empty until it is loaded. */
export const referralLink = () => store.getState().rewards.userRewardData.referral_share_link || '';

/** What the app says where the server has sent no text. Without the link a friend could not claim the offer. */
const ownTexts = {
  default: (amount: string, link: string) =>
    link
      ? `Hi! ${amount && `I am sending you ${amount} worth of BTC. `}Sign up on Orvanta using this link and claim your BTC. Hurry, this link expires in 48 hours.\n ${link}`
      : 'Hi! Sign up on Orvanta.',
  whatsapp: (amount: string, link: string) =>
    `Easiest way to buy/sell 100s of cryptos. Sign up for Orvanta today${link && amount && ` and claim your ${amount} worth FREE BTC`}. ${link}`.trim(),
};
type Kind = keyof typeof ownTexts;

/** What friends get to read, as far as `loadReferral` has found it. */
export function referralText(kind: Kind): string {
  const offer = store.getState().rewards.rewardDetails.additional_data;
  const amount = Number(readPath(offer, 'referrer_amount'));
  return (
    String(readPath(offer, `share_text.${kind}`) ?? '') ||
    ownTexts[kind](amount ? `₹${groupIndian(amount)}` : '', referralLink())
  );
}

/** Lets the user choose how a text leaves the phone. False: it did not. */
export async function shareInvitation(text: string): Promise<boolean> {
  const result = await shareText(text);
  if (result === 'copied') showNotificationToast('action', 'Copied to clipboard');
  if (result === 'failed') showErrorToast({ type: 'error' });
  return result === 'shared' || result === 'copied';
}

/** The same by WhatsApp, where the phone has it. `number`: ten digits, whose chat opens. */
export async function sendInvitation(text: string, number?: string): Promise<boolean> {
  if (await openOutside(whatsAppLink(text, number && `91${number}`))) return true;
  logService({ name: 'Whats App Not Installed' });
  return shareInvitation(text);
}

/** Tells friends of the offer. */
export async function shareReferral(kind: Kind = 'default'): Promise<void> {
  await findReferral();
  await (kind === 'whatsapp' ? sendInvitation : shareInvitation)(referralText(kind));
}
