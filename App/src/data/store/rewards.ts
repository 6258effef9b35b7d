import type { AnyRecord } from '@/core/records';

/** A scratch card, as the list hands it over. */
export interface RewardCard {
  uuid: string;
  /** "REDEEMED", "LOCKED", or another word for one that waits to be scratched. */
  status: string;
  /** With "_EXP" in it, a partner gives the reward. */
  reward_type?: string;
  /** What is scratched away. */
  cardImageUrl: string;
  /** The picture of a partner's reward. */
  thirdPartyIcon?: string;
  /** Any other reward is an amount of a coin: its symbol, the amount, and the value in rupees. */
  currency: string;
  currencyBaseAmount: string | number;
  baseAmount: string | number;
  actionScreenMsg: string;
  /** The text of the button. The app also tells from it what the button does. */
  ctaMsg: string;
  deeplink?: string;
  deeplinkType?: string;
}

const card: RewardCard = {
  uuid: '',
  status: '',
  cardImageUrl: '',
  baseAmount: '',
  currency: '',
  currencyBaseAmount: '',
  actionScreenMsg: '',
  ctaMsg: '',
};

export const rewards = {
  isModalVisible: false,
  additionalData: card,
  rewardDetails: {} as AnyRecord,
  userRewardData: {
    total_referral_earnings: '',
    referral_share_link: '',
    is_referral_enabled: '' as string | boolean,
  },
};
