import { singleFlight } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { isRecord, mapRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { withoutNull } from '@/core/withoutNull';
import { onSession } from '@/data/session/events';
import { asJson, askCloud, cloudAnswer } from './request';

/** Who has signed in to the store. Nothing of it is kept on the device: each unlock brings a new ticket. */
interface Visitor {
  userId: string;
  ticket: string;
  /** Opens the user's own documents for an hour. */
  token?: string;
  /** Brings the next token. */
  renewal?: string;
}

let visitor: Visitor | undefined;
const forget = () => {
  visitor = undefined;
};

const newToken = (user: Visitor): Promise<string> =>
  singleFlight(['cloud token', user.ticket], async () => {
    if (user.renewal) {
      const renewed = await cloudAnswer<{ id_token: string; refresh_token: string }>(
        'securetoken.googleapis.com/v1/token',
        `grant_type=refresh_token&refresh_token=${encodeURIComponent(user.renewal)}`,
        { 'Content-Type': 'application/x-www-form-urlencoded' },
      );
      user.token = renewed.id_token;
      user.renewal = renewed.refresh_token;
    } else {
      const signedIn = await cloudAnswer<{ idToken: string; refreshToken: string }>(
        'identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken',
        JSON.stringify({ token: user.ticket, returnSecureToken: true }),
        asJson,
      );
      user.token = signedIn.idToken;
      user.renewal = signedIn.refreshToken;
    }
    return user.token;
  });

/** Signs the user in to the store until they sign out, with the ticket that an unlock brings if the backend has one. */
export function visitStore(userId: string | undefined, ticket: string | undefined): void {
  if (!userId || !ticket || !calculatedENV('CLOUD_PROJECT')) return;
  const user = { userId, ticket };
  visitor = user;
  onSession('ended', forget);
  void attempt(() => newToken(user));
}

/** The store names the kind of each value: `{ integerValue: "5" }`. */
function plain(value: unknown): unknown {
  const [kind, content] = Object.entries(value as object)[0] ?? [];
  switch (kind) {
    case 'nullValue':
      return null;
    case 'integerValue':
    case 'doubleValue':
      return Number(content);
    case 'timestampValue':
      // not every engine reads a date with millionths of a second
      return String(content).replace(/\.\d+/, '');
    case 'arrayValue':
      return (content.values ?? []).map(plain);
    case 'mapValue':
      return mapRecord(content.fields, plain);
    default:
      return content;
  }
}

/**
 * A document of the store, if there is one. The user's own documents bear their id, and are opened by their token.
 * Everybody may read all others, so these are asked for without it: trouble with a token must not hide the news that
 * the app is closed.
 */
export async function readDocument(collection: string, id: string): Promise<unknown> {
  const project = calculatedENV('CLOUD_PROJECT');
  if (!project || !collection) return undefined;
  const root = `projects/${project}/databases/(default)/documents`;
  const ask = (token?: string) =>
    askCloud(
      `firestore.googleapis.com/v1/${root}:batchGet`,
      JSON.stringify({ documents: [`${root}/${collection}/${id}`] }),
      token ? { Authorization: `Bearer ${token}` } : {},
    );

  const user = visitor?.userId === id ? visitor : undefined;
  let response = await ask(user && (user.token ?? (await newToken(user))));
  // the token's hour is over
  if (response.status === 401 && user) response = await ask(await newToken(user));
  if (!response.ok) throw new Error(`document ${collection}/${id}: status ${response.status}`);
  const answer: unknown = await response.json();
  const found = Array.isArray(answer) ? answer.map((part) => part?.found).find(isRecord) : undefined;
  return found && withoutNull(mapRecord(found.fields, plain));
}
