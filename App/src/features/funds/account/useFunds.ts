import dayjs from 'dayjs';
import { useEffect } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { identifyUser, updateUserProperties } from '@/core/telemetry/analytics';
import { attempt } from '@/core/telemetry/attempt';
import { MF_KYC_INVESTOR_DETAILS } from '@/data/catalogue/funds';
import { GET_ENCRYPTED_UUID } from '@/data/catalogue/start';
import { ask, forThisUser } from '@/data/graphql/ask';
import { remoteDocument } from '@/data/live/remoteDocument';
import { entries, setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { getMFKycStatus } from './kycStatus';

const UPI_APP = 'state_upiIntentFlow_selectedApp_main';

/** What the backend has set for all users whose own document says nothing. */
const commonGateway = async () =>
  (await remoteDocument<{ value?: string }>('remote_config', calculatedENV('MF_GATEWAY')).read())?.value;

/** Payments for funds go through the exchange "bse" or through the funds' registrar. */
async function chooseGateway(own: unknown) {
  const gateway = own ?? (await forThisUser()(commonGateway()));
  const isRegistrar = Boolean(gateway) && gateway !== 'bse';
  mergeField('user', 'mfUserProperties', { MF_gateway: isRegistrar ? 'rta' : 'bse' });
  put('user', { mfPaymentRTARoute: isRegistrar });
}

async function loadInvestor() {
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

/** Whole years since a day such as "31-12-1990". */
function ageOf(birthday: unknown): number | '' {
  const [day, month, year] = String(birthday ?? '').split('-');
  return year ? dayjs().diff(`${year}-${month}-${day}`, 'year') : '';
}

/** The analytics account of mutual funds knows users by an id of its own. */
async function identifyInvestor(uuid: string) {
  const id = await ask(GET_ENCRYPTED_UUID, { uuid, tenant: 'MUTUAL_FUNDS' }, { isCached: true });
  if (typeof id !== 'string' || !id) return;
  const { first_name, full_name, city, state, email, phone_number, dob } = entries().userInfo as AnyRecord;
  identifyUser('mutual_fund', id, {
    first_name,
    name: full_name,
    full_name,
    city,
    state,
    email,
    phone: phone_number,
    userAge: ageOf(dob),
    isMutualFundsEnabled: store.getState().authReducer.authState.isMutualFundsEnabled,
  });
}

/** Follows the user's standing with mutual funds for as long as they are open to the user. */
export function useFunds(userId: string | undefined): void {
  const isEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  useEffect(() => {
    if (!isEnabled || !userId) return undefined;
    return remoteDocument(calculatedENV('MF_USERS_TABLE'), userId).watch((found) => {
      setEntries({ disableMFRiskProfile: true });
      void attempt(() => chooseGateway(readPath(found, `${userId}.gateway`)));
      void attempt(loadInvestor);
    });
  }, [isEnabled, userId]);

  const uuid = useStore(({ user }) => user.userInfo.user_uuid);
  useEffect(() => {
    if (uuid) void attempt(() => identifyInvestor(uuid));
  }, [uuid]);

  const properties = useStore(({ user }) => user.mfUserProperties);
  useEffect(() => {
    if (Object.keys(properties).length) updateUserProperties(properties, 'mutual_fund');
  }, [properties]);
}
