import { assetClasses, getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { decryptKey } from '@/core/config/cipher';
import { calculatedENV } from '@/core/config/settings';
import { engagement } from '@/core/platform/vendors/engagement';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { surveys } from '@/core/platform/vendors/surveys';
import { type AnyRecord, own } from '@/core/records';
import { attempt } from './attempt';
import { telemetrySource } from './source';
import { withoutSecrets } from './withoutSecrets';

const instances = ['lumeth', 'crypto', 'mutual_fund', 'fixed_deposit', 'indian_stock'] as const;
export type Instance = (typeof instances)[number];

/** The analytics instances that a tenant names: "all", an instance's own name, or any word for an asset class. */
export function instancesOf(tenant: unknown): readonly string[] {
  if (tenant === 'all') return instances;
  return [tenant === 'lumeth' ? tenant : getAssetClassEventLogTenant(tenant)];
}

/** Calls the engagement account that goes with an instance, if its id is known by now. */
export function toAccount(instance: string, call: (account: string) => void): void {
  void attempt(() => {
    const assetClass = assetClasses.find((entry) => entry.instance === instance)?.tenant;
    const account = own(telemetrySource().analyticsKeys?.CLEVERTAP ?? {}, assetClass)?.id;
    if (account) call(account);
  });
}

const started = new Map<string, string>();

/** Starts every analytics client whose key is known. Call it at start, and again whenever the keys change. */
export function startAnalytics(): void {
  const keys = new Map<string, string>();
  for (const [assetClass, key] of Object.entries(telemetrySource().analyticsKeys?.AMPLITUDE ?? {})) {
    keys.set(getAssetClassEventLogTenant(assetClass), key);
  }
  const cryptoKey =
    decryptKey(calculatedENV('CRYPTO_AMPLITUDE_ENCIPHERED_KEY')) ||
    calculatedENV('CRYPTO_AMPLITUDE_FALLBACK_KEY');
  // without a key of their own, coins have that of their asset class
  if (cryptoKey) keys.set('crypto', cryptoKey);
  for (const [instance, key] of keys) {
    startOnce(instance, key, () => productAnalytics.start(instance, key, { uploadEveryMs: 30_000 }));
  }
  const surveyKey = calculatedENV('SPRIG_KEY');
  startOnce('surveys', surveyKey, () => surveys.start(surveyKey));
}

/** The instance that gets the events of an asset class: its own, or that of crypto when it has none. */
export const takerOf = (instance: string): string =>
  started.has(instance) || instances.some((name) => name === instance) ? instance : 'crypto';

/** A client that starts again forgets its user. */
function startOnce(name: string, key: string, start: () => void) {
  if (!key || started.get(name) === key) return;
  void attempt(() => {
    start();
    started.set(name, key);
  });
}

/** Tells the analytics and the engagement account of an asset class who the user is. */
export function identifyUser(instance: Instance, userId: string, profile: AnyRecord = {}): void {
  void attempt(() => {
    productAnalytics.setUserId(instance, userId);
    if (instance === 'mutual_fund' || instance === 'fixed_deposit') {
      productAnalytics.setDeviceId(instance, userId.slice(0, 10));
    }
  });
  toAccount(instance, (account) => {
    engagement.login(account, { ...withoutSecrets(profile), Identity: userId });
  });
}

/** Lets product analytics find the user's record with the engagement service. */
export async function linkEngagement(): Promise<void> {
  const id = await engagement.id();
  if (id) productAnalytics.setUserProperties('crypto', { ct_objectId: id });
}

const PERSONAL = ['Name', 'Email', 'Phone', 'first_name', 'last_name', 'full_name'];

/** Sets properties of the user. Only the engagement account, which writes to the user, learns name and address. */
export function updateUserProperties(properties: Readonly<AnyRecord>, instance: Instance = 'crypto'): void {
  const all = withoutSecrets(properties);
  const impersonal = Object.fromEntries(Object.entries(all).filter(([name]) => !PERSONAL.includes(name)));
  void attempt(() => productAnalytics.setUserProperties(instance, impersonal));
  toAccount(instance, (account) => engagement.setProfile(account, all));
}
