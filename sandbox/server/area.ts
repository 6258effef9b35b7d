import type { Tenant } from '@/core/config/assetClasses';
import type { TypedNode } from '@/core/layout';
import { pageBridge } from '@/core/platform/pageBridge';
import type { Account } from '../world/accounts';
import type { World } from '../world/world';
import { webStyle } from './webStyle';

/**
 * What an answer learns beside its arguments: the user, the headers and address of the request, and the state of the
 * sandbox.
 */
export interface Caller {
  world: World;
  /** The user whose valid access token came along, if any did. */
  account: Account | undefined;
  headers: Readonly<Record<string, string | string[] | undefined>>;
  /** The address under which the caller reaches the sandbox: links and pictures in answers begin with it. */
  origin: string;
}

/**
 * What was sent: the arguments of a root field, or the query and body of a REST call. Nobody checks it. An answer
 * declares those that it reads, all of them optional: `({ symbol = 'btc' }: { symbol?: string }) => …`.
 */
export type Args = Record<string, never>;
/** The value of an operation's root field, or the body that answers a REST call. */
export type Answer = (args: Args, caller: Caller) => unknown;
/** Values that a subscription sends, one after another, until the subscriber has left. */
export type Feed = (args: Args, caller: Caller, ended: AbortSignal) => AsyncIterable<unknown>;
/** A page's nodes, or a record that holds them beside other fields of the page. */
export type PageAnswer =
  readonly TypedNode[] | { components: readonly TypedNode[]; readonly [field: string]: unknown };

/** The answers of the backend for one area of the product. */
export interface Area {
  /** The tenant of its operations, where the app's catalogue does not name it: others get no answer. */
  tenant?: Tenant;
  /** Queries and mutations by root field. */
  operations?: Record<string, Answer>;
  /** Subscriptions by root field. */
  feeds?: Record<string, Feed>;
  /**
   * By method and path, such as "POST /auth/api/v1/verify/pin"; or by "GET /pincode/*" for all that begin so, told
   * the last part as `id`.
   */
  rest?: Record<string, Answer>;
  /**
   * Layouts: those of `fetchDynamicLayout` by page name, such as "HOME"; those of a query that many areas share by
   * the query and the page name, such as "getLayout Support". A promise is for a page that never comes.
   */
  pages?: Record<string, PageAnswer | ((args: Args, caller: Caller) => PageAnswer | Promise<never>)>;
  /**
   * Cloud documents by "collection/id". A collection with one for each user is named "collection/*": it is told the
   * `id`, and shows users nothing but their own.
   */
  documents?: Record<string, Answer>;
  /** Remote parameters by name. */
  parameters?: Record<string, string>;
  /** What a user can type to see a rare result, and that result. */
  endings?: Record<string, string>;
}

/** An answer that is no JSON: a web page, a script, a picture. */
export class Content {
  readonly type: string;
  readonly data: string | Uint8Array;
  readonly headers: Readonly<Record<string, string>>;
  constructor(type: string, data: string | Uint8Array, headers: Readonly<Record<string, string>> = {}) {
    this.type = type;
    this.data = data;
    this.headers = headers;
  }
}

/** A page that the app opens in its web view, as payments and identity checks do. */
export const webPage = (title: string, body: string) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><script>${pageBridge}</script><meta name="viewport" content="width=device-width">
<title>${title}</title>${webStyle}${body}`,
  );

/** Thrown by an answer that refuses the call. GraphQL carries it as an error, REST as the status and the body. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: Readonly<Record<string, unknown>>;
  constructor(status: number, msg: string, more: Record<string, unknown> = {}) {
    super(msg);
    this.status = status;
    this.body = { status: 'fail', success: false, msg, ...more };
  }
}

/** Answers a change. A refusal becomes part of the answer, as some services send it. */
export function done(work: () => object | undefined) {
  try {
    return { success: true, ...work() };
  } catch (error) {
    if (!(error instanceof Refusal) || error.status === 401) throw error;
    return { success: false, msg: error.message };
  }
}

/** The user who asks. Without a valid access token the call is refused, which brings back the PIN page. */
export function signedIn({ account }: Caller): Account {
  if (!account) throw new Refusal(401, 'no valid access token');
  return account;
}
