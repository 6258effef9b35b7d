import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { MF_KYC_INVESTOR_DETAILS } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { renewed } from '@/data/store/mirrored';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { onceKnown } from '@/sdui/kit/onceKnown';
import { getMFKycStatus } from './kycStatus';

const UPI_APP = 'state_upiIntentFlow_selectedApp_main';

/** Whether the user may invest in funds; `undefined` until the backend has answered. */
export const mayInvest = ({ user } = store.getState()): boolean | undefined =>
  user.mfHome?.is_ready_for_trade as boolean | undefined;

interface InvestorAnswer {
  investorDetails?: AnyRecord & { is_ready_for_trade?: boolean };
  kycDetails?: AnyRecord;
}

/** Asks for the user's account for funds: how far it is, and whether they may invest. */
export async function loadInvestor(signal?: AbortSignal) {
  const answer = await ask(MF_KYC_INVESTOR_DETAILS, {}, { signal });
  if (!isRecord(answer)) throw new Error('the backend does not tell how far the account for funds is');
  const { investorDetails, kycDetails }: InvestorAnswer = answer;
  // the backend may have no details of a user without an account: they may not invest, which is known from now on
  const is_ready_for_trade = investorDetails?.is_ready_for_trade ?? mayInvest() ?? false;
  const investor = { ...investorDetails, is_ready_for_trade };
  const kyc = kycDetails ?? {};

  const upiApp = Storage.getItem(UPI_APP);
  if (is_ready_for_trade && upiApp) setEntries({ [UPI_APP]: upiApp });
  const { user } = store.getState();
  const mfHome = renewed(user.mfHome, investor);
  const portfolioAnalysis = renewed(user.portfolioAnalysis, investor);
  put('user', { mfHome, portfolioAnalysis, MFKYCData: kyc });
  mergeField('user', 'mfUserProperties', {
    MF_kyc_status: getMFKycStatus(mfHome, kyc),
    MF_is_KYC_started: kyc.mf_journey_started,
    MF_nomination_details: kyc.nomination_details === 'COMPLETED',
    MF_kra_status: kyc.kra_status,
  });
}

/** Goes on with a press that depends on the user's account for funds. */
export const onceInvestorIsKnown = (goOn: () => unknown) =>
  onceKnown(mayInvest() !== undefined, loadInvestor, goOn);
