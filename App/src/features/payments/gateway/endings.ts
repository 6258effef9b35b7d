import type { Told } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { fundOrder, type PlaceToLook, placesToLook, pointTo } from '@/features/shared/outcome/placesToLook';

/** The page to open when the payment ends with the status `key`. */
interface Ending {
  key?: string;
  pageName?: string;
  params?: AnyRecord;
}

export interface PaymentParams extends AnyRecord {
  orderId?: string | number;
  /** Address of the web page on which the user pays, or agrees to later payments. */
  paymentURL?: string;
  /** Only with `forFD`: a message that the form for opening the page carries. */
  msg?: string;
  /** The payment is for a fixed deposit, so the page is opened by a form. */
  forFD?: boolean;
  /** The payment has ended when the web page reaches this address. Except with `forFD`, its query must have a status. */
  callbackURL?: string;
  /** The pages that can follow. A single one, not in a list, follows any status. */
  onFeedbackData?: Ending | readonly Ending[];
  gatewayTheme?: 'dark' | 'light';
  /** How many screens close, this one included, when there is no valid address to pay at. */
  popStackCount?: number;
  /** A script that runs in each web page once it has loaded. */
  injectedJavaScript?: string;
  reload?: boolean;
  clearCache?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_CACHE_ELSE_NETWORK' | 'LOAD_NO_CACHE' | 'LOAD_CACHE_ONLY';
  incognito?: boolean;
}

/** The ending for a status. Some banks say "FAILED" instead of "FAILURE". */
function endingFor(status: string, endings: readonly Ending[]): Ending | undefined {
  const found = endings.find((each) => each?.key === status);
  return found ?? (status === 'FAILED' ? endingFor('FAILURE', endings) : undefined);
}

/**
 * The page that follows a status, or nothing when none is set for it. It gets the parameters of this page, except those
 * that only this page uses.
 */
export function pageAfter(
  params: PaymentParams,
  status: string,
): { name: string; params: AnyRecord } | undefined {
  const {
    paymentURL,
    msg,
    forFD,
    callbackURL,
    onFeedbackData,
    gatewayTheme,
    popStackCount,
    injectedJavaScript,
    reload,
    clearCache,
    cacheEnabled,
    cacheMode,
    incognito,
    ...others
  } = params;
  const ending = Array.isArray(onFeedbackData) ? endingFor(status, onFeedbackData) : onFeedbackData;
  if (!isRecord(ending) || !ending.key || !ending.pageName) return undefined;
  return {
    name: String(ending.pageName),
    params: { ...others, ...(ending.params as AnyRecord), offerReferenceId: params.orderId ?? '' },
  };
}

/** The page on which the user can check how a payment ended, if the gateway has not told the app. */
export function placeToLook({ orderId, forFD }: PaymentParams): PlaceToLook {
  if (forFD) return placesToLook.depositOrders;
  return orderId ? fundOrder(orderId) : placesToLook.mandates;
}

/** What the user gets for the payment, if it is one and no permission for later ones. */
export function boughtBy({ orderId, forFD }: PaymentParams) {
  if (forFD) return 'FIXED_DEPOSIT';
  return orderId ? 'MUTUAL_FUNDS' : undefined;
}

/** What the user reads of the payment if the page that follows does not load. Nothing when it has failed. */
export function toldAfter(params: PaymentParams, status: string): Told | undefined {
  const place = placeToLook(params);
  if (/^FAIL/i.test(status)) return undefined;
  if (status !== 'SUCCESS') return pointTo(place, 'We do not know yet how this has ended');
  const title = place === placesToLook.mandates ? 'Your bank has agreed' : 'Your payment went through';
  return pointTo(place, title, `You can see it in ${place.words}.`);
}
