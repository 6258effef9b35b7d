/*
 * Keeps the store's picture of a user's mutual funds up to date and passes it on to analytics. A
 * watch on the user's own document drives it: each report chooses the payment gateway and fetches
 * the investor's data again, side by side. Both write into the same user properties, and a
 * separate effect sends these to analytics when they change. Work that waits for an answer takes a
 * session check first, and drops the answer if the session has changed meanwhile.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { identifyUser, updateUserProperties } from '@/core/telemetry/analytics';
import { attempt } from '@/core/telemetry/attempt';
import { MF_KYC_INVESTOR_DETAILS } from '@/data/catalogue/funds';
import { GET_ENCRYPTED_UUID } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { remoteDocument } from '@/data/live/remoteDocument';
import { sameSession } from '@/data/session/session';
import { store } from '@/data/store/store';
import { useAppSelector } from '@/data/store/useAppSelector';
import {
  setMFKYCData,
  setMFPaymentRTARoute,
  setMFUserProperties,
  setMutualFundData,
  setPortfolioPillData,
} from '@/data/store/user';
import { componentState, createLocalState, updateLocalState } from '@/sdui/kit/componentState';
import { getMFKycStatus } from './kycStatus';

const UPI_APP = 'state_upiIntentFlow_selectedApp_main';

/** What the backend has set for all users whose own document says nothing. */
const commonGateway = async () =>
  (await remoteDocument<{ value?: string }>('remote_config', calculatedENV('MF_GATEWAY')).read())?.value;

/** Payments for funds go through the exchange "bse" or through the funds' registrar. */
async function chooseGateway(own: unknown) {
  // Taken before the wait, so that an answer which arrives after a change of session is not
  // written into the store of the next one.
  const isStillOurs = sameSession();
  // Only null or undefined leads to the common value; an empty string counts as the user's own and
  // ends as "bse" below.
  const gateway = own ?? (await commonGateway());
  if (!isStillOurs()) return;
  // Without any gateway the exchange is used: undefined and "bse" both give false, while another
  // value such as "rta" gives true.
  const isRegistrar = Boolean(gateway) && gateway !== 'bse';
  store.dispatch(setMFUserProperties({ MF_gateway: isRegistrar ? 'rta' : 'bse' }));
  store.dispatch(setMFPaymentRTARoute(isRegistrar));
}

async function loadInvestor() {
  const isStillOurs = sameSession();
  // The query skips the cache because it runs again on each report of the document, when an
  // earlier answer may be out of date.
  const { data } = await client.query({ query: MF_KYC_INVESTOR_DETAILS, fetchPolicy: 'no-cache' });
  const answer = data?.getMFInvestorAndKYCData;
  if (!isRecord(answer) || !isStillOurs()) return;
  const investor = (answer.investorDetails ?? {}) as AnyRecord;
  const kyc = (answer.kycDetails ?? {}) as AnyRecord;

  const upiApp = Storage.getItem(UPI_APP);
  // The stored choice of app is put back into the local state only for investors who are ready to
  // trade.
  if (investor.is_ready_for_trade && upiApp) createLocalState(UPI_APP, upiApp);
  store.dispatch(setMutualFundData(investor));
  store.dispatch(setPortfolioPillData(investor));
  store.dispatch(setMFKYCData(kyc));
  store.dispatch(
    setMFUserProperties({
      MF_kyc_status: getMFKycStatus(investor, kyc),
      MF_is_KYC_started: kyc.mf_journey_started,
      MF_nomination_details: kyc.nomination_details === 'COMPLETED',
      MF_kra_status: kyc.kra_status,
    }),
  );
}

/** Whole years since a day such as "31-12-1990". */
function ageOf(birthday: unknown): number | '' {
  // "31-12-1990" is turned round to "1990-12-31" for dayjs. Without a third part, as in an empty
  // birthday, the age is an empty string.
  const [day, month, year] = String(birthday ?? '').split('-');
  return year ? dayjs().diff(`${year}-${month}-${day}`, 'year') : '';
}

/** The analytics account of mutual funds knows users by an id of its own. */
async function identifyInvestor(uuid: string) {
  const isStillOurs = sameSession();
  const { data } = await client.query({
    query: GET_ENCRYPTED_UUID,
    variables: { uuid, tenant: 'MUTUAL_FUNDS' },
  });
  const id = data?.getEncryptedUuid;
  if (typeof id !== 'string' || !id || !isStillOurs()) return;
  const { first_name, full_name, city, state, email, phone_number, dob } = componentState()
    .userInfo as AnyRecord;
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
  const isEnabled = useAppSelector(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  useEffect(() => {
    if (!isEnabled || !userId) return undefined;
    // What `watch` returns serves as the cleanup of the effect, which runs when the user changes
    // or funds are closed to them.
    return remoteDocument(calculatedENV('MF_USERS_TABLE'), userId).watch((found) => {
      updateLocalState('disableMFRiskProfile', true);
      void attempt(() => chooseGateway(readPath(found, `${userId}.gateway`)));
      void attempt(loadInvestor);
    });
  }, [isEnabled, userId]);

  const uuid = useAppSelector(({ user }) => user.userInfo.user_uuid);
  useEffect(() => {
    if (uuid) void attempt(() => identifyInvestor(uuid));
  }, [uuid]);

  const properties = useAppSelector(({ user }) => user.mfUserProperties);
  useEffect(() => {
    // An empty object means that nothing is known yet, so nothing is sent.
    if (Object.keys(properties).length) updateUserProperties(properties, 'mutual_fund');
  }, [properties]);
}
