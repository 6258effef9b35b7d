import { calculatedENV } from '@/core/config/settings';
import { standInAt } from '@/core/config/standInAt';
import { deviceId } from '@/core/platform/deviceId';
import { kv } from '@/core/platform/kv';
import { record } from './recorded';

type Properties = Readonly<Record<string, unknown>>;

/** A link for each system: "android" and "ios". */
type Links = Readonly<Record<string, { text?: string }>>;

/** A message in the service's inbox, as far as the app reads it. */
export interface InboxMessage {
  /** A text, "_" and the seconds since 1970, maybe more. */
  id: string;
  /** The id of the message on an iPhone, in place of `id`. */
  _id?: string;
  isRead?: boolean;
  msg?: {
    content?: readonly {
      title?: { text?: string };
      message?: { text?: string };
      action?: { url?: Links; links?: readonly { text?: string; url?: Links }[] };
    }[];
  };
}

/** Under this key the device keeps the user's id until they sign out. The service's SDK will do that by itself. */
const userKey = (account: string) => `engagement.${account}`;

/** Asks the backend of a development build for the inbox, because the service's SDK is not connected yet. */
async function standIn(call: string, account: string, more?: Properties): Promise<unknown> {
  record('engagement', call, account, more);
  const address = standInAt(account, `engagement/${call}`);
  if (!address) return [];
  const body = JSON.stringify({ account, identity: kv.getString(userKey(account)), ...more });
  const answer = await fetch(address, { method: 'POST', body });
  if (!answer.ok) throw new Error(`the inbox answers ${answer.status}`);
  return answer.json();
}

/** Marketing messages. Each call names the account that it is for; there is one for each asset class. */
export const engagement = {
  /**
   * The id by which the service knows this device. Until the service's SDK stands behind it, this is the device's own
   * id.
   */
  id: deviceId,
  event: (account: string, name: string | undefined, properties: Properties) =>
    record('engagement', 'event', account, name, properties),
  /** Tells who the user is: `Identity` is their id. */
  login(account: string, profile: Properties) {
    record('engagement', 'login', account, profile);
    if (standInAt(account, '')) kv.set(userKey(account), String(profile.Identity ?? ''));
  },
  setProfile: (account: string, properties: Properties) =>
    record('engagement', 'setProfile', account, properties),
  /** All accounts of this build. */
  accounts: () =>
    (['CRYPTO_CLEVERTAP_ID', 'MF_CLEVERTAP_ID', 'IE_CLEVERTAP_ID'] as const)
      .map(calculatedENV)
      .filter(Boolean),
  /** Lets the account send pushes to this device. */
  receivePushes: (account: string, pushToken: string) =>
    record('engagement', 'receivePushes', account, pushToken),
  /** The messages of the last weeks, newest first. */
  inbox: async (account: string) => (await standIn('inbox', account)) as readonly InboxMessage[],
  markRead: async (account: string, id: string) => void (await standIn('markRead', account, { id })),
};
