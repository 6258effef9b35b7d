import type { Action, ActionParams } from '@/core/layout';
import { navigatePop, popStackAndNavigate, push } from '@/core/navigation/navigation';
import { openOutside } from '@/core/platform/browser';
import { type AnyRecord, writePath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { entriesAt, snapshot } from '@/sdui/kit/actionValues';
import { thisScreen } from '@/sdui/kit/thisScreen';

type DepositParams = ActionParams & {
  nextPage?: string;
  nextPageParams?: AnyRecord;
  /** How many screens to close before the next one opens. */
  popCount?: number;
};

const routeOf = (params: DepositParams): AnyRecord => ({
  ...params,
  ...params.nextPageParams,
  ...entriesAt(params.stateIdentifiers, snapshot()),
});

/** The entry that is set once a payment app has the payment. The page that waits for its end removes it. */
export const PAYMENT_STARTED = 'ie_razonpay_upi_payment_status_change';

/** Tells the waiting page that the payment has started. */
const start = (nextPage: string) => {
  if (nextPage === 'IE_PAYMENT_LOADING_SCREEN') setEntries({ [PAYMENT_STARTED]: 'INITIATED' });
};

/** Opens the page on which the user pays, or on which they wait for the end of a payment in another app. */
export const initRazorPayment: Action<DepositParams> = ({ params }) => {
  const { nextPage, popCount = 0 } = params;
  if (!nextPage) return;
  start(nextPage);
  popStackAndNavigate(popCount, nextPage, routeOf(params));
};

/** Starts a payment for Indian stocks, on a web page inside the app or in a payment app. */
export const handleIEUPIPaymentIntent: Action<DepositParams> = async ({ params }) => {
  const { nextPage, popCount = 0, eventDetails } = params;
  const route = routeOf(params);
  logEvent(
    eventDetails?.event_properties?.payment_option
      ? writePath(eventDetails, 'event_properties.payment_option.value', route.upi_app ?? '')
      : eventDetails,
  );
  if (route.razorPayPayload) return void initRazorPayment({ params: route });
  if (!route.isDev) return popStackAndNavigate(popCount, 'IE_DEPOSIT_WEBVIEW', route);

  const screen = thisScreen();
  // the next page finds out whether the user has paid
  if (!(await openOutside(route.webURL)) || !screen.isInFront()) return;
  navigatePop(popCount);
  if (!nextPage) return;
  start(nextPage);
  push(nextPage, route);
};
