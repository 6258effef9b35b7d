import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { MF_KYC_INVESTOR_DETAILS } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { getMFKycStatus } from './kycStatus';

const UPI_APP = 'state_upiIntentFlow_selectedApp_main';

/** Asks how far the user's account for funds is, and whether they may invest. */
export async function loadInvestor() {
  const answer = await ask(MF_KYC_INVESTOR_DETAILS);
  if (!isRecord(answer)) return;
  const investor = (answer.investorDetails ?? {}) as AnyRecord;
  const kyc = (answer.kycDetails ?? {}) as AnyRecord;

  const upiApp = Storage.getItem(UPI_APP);
  if (investor.is_ready_for_trade && upiApp) setEntries({ [UPI_APP]: upiApp });
  mergeField('user', 'mfHome', investor);
  mergeField('user', 'portfolioAnalysis', investor);
  put('user', { MFKYCData: kyc });
  mergeField('user', 'mfUserProperties', {
    MF_kyc_status: getMFKycStatus(investor, kyc),
    MF_is_KYC_started: kyc.mf_journey_started,
    MF_nomination_details: kyc.nomination_details === 'COMPLETED',
    MF_kra_status: kyc.kra_status,
  });
}
