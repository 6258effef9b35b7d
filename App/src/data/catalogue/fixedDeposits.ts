import { deposits, layout, mutation } from './operation';

export const ADD_DETAILS_FD = deposits.layout('getAdditionalDetailsFDLayout', { params: 'JSON' });
export const BUY_FD = deposits.layout('getBuyFDLayout', { params: 'JSON' });
export const BUY_FD_PREVIEW = layout('getBuyFDPreviewLayout', { params: 'JSON' });
export const GET_FD_BANK_DETAILS_LAYOUT = deposits.layout('getFDBankDetailsLayout', {
  isRoutedFromProfile: 'Boolean',
});
export const GET_FD_FEEDBACK_LAYOUT = deposits.layout('GetFDFeedbackLayout', { params: 'JSON!' });
export const GET_FD_HOME_LAYOUT = deposits.layout(
  'getFDHomeLayout',
  { pageName: 'String!', params: 'JSON', version: 'String' },
  { select: 'pageLayout' },
);
export const GET_FD_PAYMENT_LAYOUT = deposits.layout('getFDPaymentLayout', {
  amount: 'Int',
  bank: 'String',
  account: 'String',
  orderData: 'JSON',
  ifsc: 'String',
});
export const GET_FD_TERMS_LAYOUT = deposits.layout('getFDTermsLayout');
export const NOMINEE_DETAILS_FD = deposits.layout('getFDNomineeDetailsLayout', {
  isRoutedFromProfile: 'Boolean',
});

export const GET_BANK_DATA_FROM_IFSC = deposits.query('GetBankDataFromIFSC', { ifscCode: 'String' });
export const GET_FD_KYC_STATUS = deposits.query('getFDAggregatedKYCStatus');
export const GET_FD_NOMINEE_AND_BANK_DATA = deposits.query('GetFDNomineeAndBankData');
export const GET_FD_PAYMENT_STATUS = deposits.query('GetFDPaymentStatus', { orderId: 'Int!' });

export const FD_PENNY_DROP = deposits.mutation(
  'FdPennyDrop',
  { accountNumber: 'String!', accountType: 'String!', ifscCode: 'String!', bankName: 'String!' },
  {
    as: {
      accountNumber: 'account_number',
      accountType: 'account_type',
      ifscCode: 'ifsc_code',
      bankName: 'bank_name',
    },
  },
);
export const FD_SAVE_NOMINEE = deposits.mutation('saveFDNomineeDetails', { data: 'JSON' });
export const INIT_FD_ORDER = mutation('InitFDOrder', { data: 'JSON!' });
export const SUBMIT_APPLICANT_DATA = deposits.mutation('SubmitApplicantData', { applicantData: 'JSON!' });
