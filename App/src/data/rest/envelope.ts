import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { verdictOf } from '@/data/verdict';

/** One call, as code builds it or a layout of the server describes it. */
export interface ApiCallData {
  /** In full, base included. */
  url: string;
  method?: string;
  /** A token is only named here: see `tokenHeaders.ts`. */
  headers?: Readonly<Record<string, string>>;
  /** The body; GET and DELETE have none. */
  data?: unknown;
  /** The query of GET and DELETE. */
  params?: Readonly<Record<string, string | number | boolean>>;
  /** It ends the session at the service, so that it is sent although the session is over on the device. */
  isSignOut?: boolean;
}

/** The result of every call: the service's own answer, or a failure with a text for the user. */
export interface RestEnvelope {
  /** "success" or another word; some services answer with a number. */
  status?: string | number;
  success?: boolean;
  msg?: string;
  err?: string;
  code?: string | number;
  // biome-ignore lint/suspicious/noExplicitAny: each service answers in its own shape
  data?: any;
  errorfromserver?: { errorCode: number; response: unknown };
  /** Nobody can tell whether it was done: no answer came, or one of a service in trouble. */
  isUnconfirmed?: boolean;
  /** It has not left the device. */
  isUnsent?: boolean;
  /** Settles with the answer, if that may still come. */
  late?: Promise<RestEnvelope>;
  readonly [field: string]: unknown;
}

const SWITCH_NETWORK = 'Network Error. Please try switching between mobile data and WiFi and try again';
const UNAVAILABLE = 'Service Temporarily Unavailable. Please try again later';
const TRY_LATER = 'Network Error. Please try again later';

const texts: Readonly<Record<number, string>> = {
  401: 'Your session has expired, please login again',
  403: SWITCH_NETWORK,
  429: SWITCH_NETWORK,
  500: UNAVAILABLE,
  502: TRY_LATER,
  503: UNAVAILABLE,
  504: TRY_LATER,
};

export const failure = (msg = 'Something went wrong. Please try again later'): RestEnvelope => ({
  success: false,
  msg,
});

/**
 * The result of a refused call. It keeps the service's own words, unless there is a text for its status above. The
 * words of the sign-in service are always kept, because the pages of the sign-in read its codes.
 */
export function refusal(errorCode: number, response: unknown, isOfSignIn: boolean): RestEnvelope {
  const words: AnyRecord = (isOfSignIn || !texts[errorCode]) && isRecord(response) ? response : {};
  return {
    ...failure(texts[errorCode]),
    ...words,
    success: false,
    isUnconfirmed: errorCode >= 500,
    errorfromserver: { errorCode, response },
  };
}

/** Whether the service has done what it was asked. */
export const isSuccess = (answer: RestEnvelope): boolean => verdictOf(answer) === true;

/** Why it has not, in the service's own words where it has any. */
export const reasonOf = (answer: RestEnvelope): string | undefined =>
  String(readPath(answer, 'errorfromserver.response.message') || answer.msg || '') || undefined;
