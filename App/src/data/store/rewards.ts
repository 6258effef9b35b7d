import type { AnyRecord } from '@/core/records';
import { slice } from './slice';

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

const initialState = {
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

const { reducer, set } = slice('rewards', initialState);

export { reducer as rewards };

export const setIsBottomSheetVisible = set('setIsBottomSheetVisible', 'isBottomSheetVisible');
export const setIscardScratchedorRedeemed = set('setIscardScratchedorRedeemed', 'iscardScratchedorRedeemed');
export const setModalVisible = set('setModalVisible', 'isModalVisible');
export const setRewardDetails = set('setRewardDetails', 'rewardDetails');
export const setRewardsData = set('setRewardsData', 'additionalData');
export const setSuccessMsg = set('setSuccessMsg', 'redeemVoucherSuccessMsg');
export const setUserRewardData = set('setUserRewardData', 'userRewardData');
