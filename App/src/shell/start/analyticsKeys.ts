/*
 * Joins the server's list of asset classes with the keys from the settings and puts them in the
 * store before analytics starts. An empty list ends it before either step.
 */
import { calculatedENV } from '@/core/config/settings';
import { startAnalytics } from '@/core/telemetry/analytics';
import { put } from '@/data/store/put';
import { getAnalyticsKeys } from '@/shell/requests';

/** Asks which asset classes have analytics accounts, and starts those. */
export async function loadAnalyticsKeys() {
  const tenants = await getAnalyticsKeys();
  const accounts = [
    ['CRYPTO', calculatedENV('CRYPTO_AMPLITUDE_ID'), calculatedENV('CRYPTO_CLEVERTAP_ID')],
    ['MUTUAL_FUNDS', calculatedENV('MF_AMPLITUDE_ID'), calculatedENV('MF_CLEVERTAP_ID')],
  ].filter(([tenant]) => tenants.includes(tenant));
  if (!tenants.length) return;
  // For `CRYPTO` alone this gives `AMPLITUDE: { CRYPTO: key }` and `CLEVERTAP: { CRYPTO: { id }
  // }`.
  put('user', {
    analyticsKeyData: {
      AMPLITUDE: Object.fromEntries(accounts.map(([tenant, key]) => [tenant, key])),
      CLEVERTAP: Object.fromEntries(accounts.map(([tenant, , id]) => [tenant, { id }])),
    },
  });
  startAnalytics();
}
