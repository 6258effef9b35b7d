import { calculatedENV } from '@/core/config/settings';
import { attempt } from '@/core/telemetry/attempt';
import { LOG_MF_WEBHOOK_EVENTS, UPDATE_MF_KYC_EVENT } from '@/data/catalogue/funds';
import { send } from '@/data/graphql/send';

/**
 * Whether the app talks to the test environment. There the identity service does not report its results to the backend,
 * so the app does.
 */
export const isTestEnvironment = () => calculatedENV('OV_MUTUAL_FUNDS_CLIENT_API_URL').includes('-uat');

/**
 * Tells the backend that the user has finished on the pages of the identity service. The user does not wait for this.
 */
export function report(event: string, kid: string | undefined, type: string) {
  const inform = { mayBeEmpty: true };
  void attempt(() => send(UPDATE_MF_KYC_EVENT, { params: { event } }, inform));
  if (isTestEnvironment()) void attempt(() => send(LOG_MF_WEBHOOK_EVENTS, { params: { kid, type } }, inform));
}
