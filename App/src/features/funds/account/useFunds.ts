import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { insist } from '@/core/react/poll';
import { type AnyRecord, readPath } from '@/core/records';
import { identifyUser, updateUserProperties } from '@/core/telemetry/analytics';
import { GET_ENCRYPTED_UUID } from '@/data/catalogue/start';
import { remoteDocument } from '@/data/cloud/remoteDocument';
import { remoteParameter } from '@/data/cloud/remoteParameters';
import { ask, forThisUser } from '@/data/graphql/ask';
import { entries, setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { loadMandates } from '@/features/funds/mandates/mandates';
import { loadInvestor } from './investor';

/**
 * Payments for funds go through the exchange "bse" or through the funds' registrar. Users who have no gateway of their
 * own get the common one.
 */
async function chooseGateway(own: unknown, signal: AbortSignal) {
  const gateway = own ?? (await forThisUser()(remoteParameter(calculatedENV('MF_GATEWAY'))));
  if (signal.aborted) return;
  const isRegistrar = Boolean(gateway) && gateway !== 'bse';
  mergeField('user', 'mfUserProperties', { MF_gateway: isRegistrar ? 'rta' : 'bse' });
  put('user', { mfPaymentRTARoute: isRegistrar });
}

/** Whole years since a day such as "31-12-1990". */
function ageOf(birthday: unknown): number | '' {
  const [day, month, year] = String(birthday ?? '').split('-');
  return year ? dayjs().diff(`${year}-${month}-${day}`, 'year') : '';
}

/** The analytics account of mutual funds knows users by an id of its own. False when there is none. */
async function identifyInvestor(uuid: string): Promise<boolean> {
  const id = await ask(GET_ENCRYPTED_UUID, { uuid, tenant: 'MUTUAL_FUNDS' }, { isCached: true });
  if (typeof id !== 'string' || !id) return false;
  const { first_name, full_name, city, state, email, phone_number, dob } = (entries().userInfo ??
    {}) as AnyRecord;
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
  return true;
}

async function loadAccount(signal: AbortSignal) {
  await loadInvestor(signal);
  await loadMandates(signal);
}

/**
 * Loads what an investor needs before they can order, and again when their document changes. What fails is asked for
 * again, because nothing else would. The returned function ends it.
 */
function followInvestor(userId: string): () => void {
  // at once, so that an investor can go on when their document cannot be read
  let stopAccount = insist(loadAccount);
  let stopGateway = () => {};
  let isFirst = true;
  const stopWatching = remoteDocument(calculatedENV('MF_USERS_TABLE'), userId).watch((found) => {
    stopGateway();
    stopGateway = insist((signal) => chooseGateway(readPath(found, `${userId}.gateway`), signal));
    // a change of the document tells that the account has changed
    if (!isFirst) {
      stopAccount();
      stopAccount = insist(loadAccount);
    }
    isFirst = false;
  });
  return () => {
    stopWatching();
    stopGateway();
    stopAccount();
  };
}

/**
 * Keeps the user's payment gateway, account state and mandates for mutual funds up to date, while funds are open to
 * them.
 */
export function useFunds(userId: string | undefined): void {
  const isEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  useEffect(() => {
    if (!isEnabled || !userId) return undefined;
    // tells layouts that an order needs no risk profile
    setEntries({ disableMFRiskProfile: true });
    return followInvestor(userId);
  }, [isEnabled, userId]);

  const uuid = useStore(({ user }) => user.userInfo.user_uuid);
  const [identified, setIdentified] = useState<string>();
  useEffect(() => {
    if (!uuid) return undefined;
    return insist(async (signal) => {
      const isKnown = await identifyInvestor(uuid);
      if (isKnown && !signal.aborted) setIdentified(uuid);
    });
  }, [uuid]);

  const properties = useStore(({ user }) => user.mfUserProperties);
  const isIdentified = Boolean(uuid) && identified === uuid;
  useEffect(() => {
    // before the service knows the investor, it would not know whose these are
    if (isIdentified && Object.keys(properties).length) updateUserProperties(properties, 'mutual_fund');
  }, [properties, isIdentified]);
}
