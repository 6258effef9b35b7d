import { useEffect, useState } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { advertisingId, askForTracking } from '@/core/platform/advertising';
import { type Attribution, attribution } from '@/core/platform/vendors/attribution';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { handleError } from '@/core/telemetry/errors';
import { logEvent } from '@/core/telemetry/log';
import { GET_ADJUST_APP_TOKEN, UPDATE_ADJUST_DATA } from '@/data/catalogue/start';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { useStore } from '@/data/store/useStore';
import { getLiveAdjustSDKTenant } from '@/shell/requests';

/** The service needs a moment after its start, in milliseconds. */
const MOMENT = 2000;

/** The app's account with the service. The backend chooses it, and may name none. */
async function findAccount() {
  const { live_tenant: tenant } = await getLiveAdjustSDKTenant();
  if (typeof tenant !== 'string' || !tenant) return undefined;
  const answer = await ask(GET_ADJUST_APP_TOKEN, { params: { liveTenant: tenant } }, { tenant });
  const appToken = readPath(answer, 'appToken');
  return typeof appToken === 'string' && appToken ? { tenant, appToken } : undefined;
}

/** Starts the service. True when it runs. */
async function start(found: (attribution: Attribution) => void): Promise<boolean> {
  const account = await findAccount();
  if (!account) return false;
  const log = (event_name: string) =>
    logEvent({ component_name: 'Adjust SDK', event_name, tenant: account.tenant });
  try {
    const isRelease = calculatedENV('APP_BUILD_IN_MODE') === 'RELEASE';
    attribution.start(account.appToken, isRelease ? 'production' : 'sandbox', found);
  } catch (error) {
    handleError(error);
    log('Initialisation Failed');
    return false;
  }
  log('Initialised Successfully');
  return true;
}

/**
 * Asks the attribution service which advertisement has led to the install, and reports it to the backend when the user
 * is known.
 */
export function AdjustSDK() {
  const [isRunning, setRunning] = useState(false);
  const [found, setFound] = useState<Attribution>();
  const fcmToken = useStore(({ authReducer }) => authReducer.authState.fcmToken);
  const refresh_token = useStore(({ authReducer }) => authReducer.authState.refresh_token);
  const userUUID = useStore(({ user }) => user.userId);

  useEffect(() => {
    void attempt(() => start(setFound)).then((runs) => setRunning(runs === true));
  }, []);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(async () => {
      void attempt(askForTracking);
      const current = await attempt(attribution.current);
      // what the service has reported by itself is newer
      if (current) setFound((reported) => reported ?? current);
    }, MOMENT);
    return () => clearTimeout(timer);
  }, [isRunning]);
  useEffect(() => {
    if (isRunning && fcmToken) void attempt(() => attribution.setPushToken(fcmToken));
  }, [isRunning, fcmToken]);
  useEffect(() => {
    if (!found?.adid || !userUUID || !refresh_token) return;
    const params = {
      adjust_id: found.adid,
      attribution_data: found,
      advertisement_id: advertisingId(),
      refresh_token,
      userUUID,
    };
    void attempt(() => send(UPDATE_ADJUST_DATA, { params }, { mayBeEmpty: true }));
  }, [found, userUUID, refresh_token]);
  return null;
}
