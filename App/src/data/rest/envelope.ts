import { type AnyRecord, isRecord } from '@/core/records';

/** One call, as code builds it or a layout of the server describes it. */
export interface ApiCallData {
  /** In full, base included. */
  url: string;
  method?: string;
  /** A value of "SHOULD_SEND_TOKEN" or "SHOULD_SEND_REFRESH_TOKEN" stands for the token itself. */
  headers?: Readonly<Record<string, string>>;
  /** The body; GET and DELETE have none. */
  data?: unknown;
  /** The query of GET and DELETE. */
  params?: Readonly<Record<string, string | number | boolean>>;
}

/** What every call comes to: the service's own answer, or a failure with a text for the user. */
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

/** A refusal keeps the service's own words, unless its status has a text for everybody. */
export function refusal(errorCode: number, response: unknown): RestEnvelope {
  const words: AnyRecord = !texts[errorCode] && isRecord(response) ? response : {};
  return { ...failure(texts[errorCode]), ...words, success: false, errorfromserver: { errorCode, response } };
}
