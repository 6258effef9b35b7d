import { type AnyRecord, isRecord } from '@/core/records';
import { type PlaceToLook, placesToLook } from '@/features/shared/outcome/placesToLook';

/** What follows when the page outside ends with that status. */
interface Ending {
  key?: string;
  pageName?: string;
  params?: AnyRecord;
}

export interface PaymentParams extends AnyRecord {
  orderId?: string | number;
  /** Where the user pays, or agrees to later payments. */
  paymentURL?: string;
  /** With `forFD`, the page is opened by a form that carries this. */
  msg?: string;
  /** The bank of a fixed deposit. */
  forFD?: boolean;
  /** The page that lies at this address, and there tells a status, is the end. */
  callbackURL?: string;
  /** A single one follows whatever the status. */
  onFeedbackData?: Ending | readonly Ending[];
  gatewayTheme?: 'dark' | 'light';
  /** How many screens close, this one included, when there is nothing to pay on. */
  popStackCount?: number;
  /** Runs in each page that has loaded. */
  injectedJavaScript?: string;
  reload?: boolean;
  clearCache?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_CACHE_ELSE_NETWORK' | 'LOAD_NO_CACHE' | 'LOAD_CACHE_ONLY';
  incognito?: boolean;
}

/** Banks have two words for it. */
const isSame = (key: unknown, status: string) => key === status || (key === 'FAILURE' && status === 'FAILED');

/** The page that follows, with what was not meant for this one; nothing where nobody has foreseen the status. */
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
  const ending = Array.isArray(onFeedbackData)
    ? onFeedbackData.find((each) => isSame(each?.key, status))
    : onFeedbackData;
  if (!isRecord(ending) || !ending.key || !ending.pageName) return undefined;
  return {
    name: String(ending.pageName),
    params: { ...others, ...(ending.params as AnyRecord), offerReferenceId: params.orderId ?? '' },
  };
}

/** For when the page outside does not tell what has come of it. */
export function placeToLook({ orderId, forFD }: PaymentParams): PlaceToLook {
  if (forFD) return placesToLook.depositOrders;
  return orderId ? placesToLook.fundOrders : placesToLook.mandates;
}
