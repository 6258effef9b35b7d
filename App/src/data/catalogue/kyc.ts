import type { LayoutNode, NodeAttributes } from '@/core/layout';
import { crypto, deposits, funds, json, layout, mutation, query } from './operation';

export const DIGIO_KYC_STATUS_SCREEN_V3 = layout('getDigioKycStatusV3', { params: 'JSON' });
export const GET_FD_KYC_VERIFICATION_PAGE = deposits.query(
  'getFDKycStatusPage',
  { params: 'JSON' },
  { answer: json<LayoutNode>() },
);
export const GET_MF_KYC_VERIFICATION_CARD = funds.query(
  'getMFUserVerificationCard',
  { params: 'JSON' },
  { answer: json<NodeAttributes>() },
);
export const GET_MF_KYC_VERIFICATION_PAGE_V2 = funds.query(
  'getMFKycStatusPageV2',
  { params: 'JSON' },
  { answer: json<LayoutNode>() },
);
export const GET_TOS_BOTTOMSHEET_LAYOUT = funds.layout('getTosBottomSheetLayout', { params: 'JSON' });
export const KYC_ADDITIONAL_DETAILS_LAYOUT = crypto.layout('getKycAdditionDetailsLayout', { params: 'JSON' });
export const KYC_INTRO_GUIDE_LAYOUT = crypto.layout('getIntroGuideLayout', { selectedDoc: 'String!' });
export const KYC_INTRO_GUIDE_SELECTION_LAYOUT = crypto.layout('getIntroGuideSelectionLayout');
export const MANUAL_KYC_STATUS_SCREEN_LAYOUT_V3 = layout('getKYCUserSpecificLayoutV3', { params: 'JSON' });

export const GET_ASSET_SPECIFIC_LM_USER_DETAILS = query('getAssetSpecificLmUserDetails');
export const GET_PMLA_DETAILS = query('getPmlaDetails');
export const GET_USER_KYC_DETAILS = crypto.query('userKycData');
export const KYC_RESEND_OTP = crypto.query('resendOtpToEmail', {}, { writes: true });
export const KYC_SEND_OTP = crypto.query('sendOtpToEmail', {}, { writes: true });
export const KYC_VERIFY_OTP = crypto.query('verifyOtpFromEmail', { OTP: 'String!' }, { writes: true });
export const RESET_KYC = query('resetKyc', {}, { writes: true });

export const COLLECT_EMAIL = crypto.mutation('CollectEmail', { email: 'String!' });
export const RESEND_EMAIL_OTP = mutation('resendEmailOtp');
export const SAVE_TOS_CONSENT = funds.mutation('saveTosConsent', { params: 'JSON!' });
export const SET_ACTIVE_KYC_FLOW = mutation('SetActiveFlow', { activeFlow: 'String!' });
export const TRIGGER_IDAS = crypto.mutation(
  'TriggerIdas',
  {
    clientId: 'String!',
    ovId: 'String!',
    phoneNumber: 'String!',
    workflow: 'String!',
    workflowInstanceId: 'String!',
    asset: 'String!',
    xpData: 'JSON',
  },
  {
    as: {
      clientId: 'client_id',
      ovId: 'ov_id',
      phoneNumber: 'phone_number',
      workflowInstanceId: 'workflow_instance_id',
    },
  },
);
