import { crypto } from './operation';

export const GET_REWARDS_LAYOUT = crypto.layout('getAllRewards', { params: 'JSON!' });
export const HOME_STORY = crypto.layout('getHomeStory', { params: 'JSON' });
export const LEARN_HOME_LAYOUT_V2 = crypto.layout('getLearnDiscoverLayoutV2', { params: 'JSON' });
export const LEARN_LAYOUTV2 = crypto.layout('getCryptoBytesLayoutV2', {
  count: 'Int',
  start: 'Int',
  byte_types: '[String]',
  asset_types: '[String]',
  crypto_byte_id: 'Int',
  params: 'JSON',
  hashtags: '[String]',
});

export const GET_CRYPTO_BYTES = crypto.query('getCryptoBytes', { start: 'Int!', count: 'Int!' });
export const HOME_QUIZ = crypto.query('getHomeQuiz', { params: 'JSON' });
export const INVITED_CONTACT = crypto.query('getInvitedContacts');
export const REWARD_DETAILS = crypto.query('getRewardDetails');
export const REWARD_LIST = crypto.query('getRewardList', { params: 'JSON!' });
export const USER_ADDITIONAL_DATA = crypto.query('getUserAdditionalData');

export const CRYPTOBYTE_MUTATION = crypto.mutation('SubmitCryptoByteResponse', {
  cryptoByteContentId: 'Int!',
  optionIndex: 'Int!',
});
export const INVITE_CONTACT = crypto.mutation(
  'Mutation',
  { phoneNumber: 'String!', isInvite: 'Boolean!' },
  { root: 'inviteContact' },
);
export const REDEEM_VOUCHER = crypto.mutation('RedeemVoucher', { code: 'String!' });
export const SCRATCH_CARD = crypto.mutation(
  'GetScratchCardReward',
  { rewardUuid: 'String!' },
  { as: { rewardUuid: 'reward_uuid' } },
);
