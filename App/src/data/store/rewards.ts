import type { AnyRecord } from '@/core/records';

/** A scratch card, opened from the list. */
const card = {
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
  /** The user has just redeemed a voucher. */
  isBottomSheetVisible: false,
  redeemVoucherSuccessMsg: '',
  /** A card was scratched since the list was loaded. */
  iscardScratchedorRedeemed: false,
};
