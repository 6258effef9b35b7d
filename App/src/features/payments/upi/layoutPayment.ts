import type { Action } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import type { AnyRecord } from '@/core/records';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface Payment {
  /** The address that opens the payment in a payment app. */
  url?: string;
  functionName?: string;
  navigationParams?: AnyRecord;
  paramValue?: unknown;
  errorFunction?: string;
  errorParams?: AnyRecord;
  errorParamValue?: unknown;
}

/**
 * Opens a payment in a payment app, and then runs the layout's next action, or its error action when no app has opened.
 */
export const navigateAndOpenUpiApp: Action<unknown, Payment> = async (payment) => {
  const screen = thisScreen();
  if (await openOutside(payment.url))
    return screen.callBack(
      { action: payment.functionName, params: payment.navigationParams },
      payment.paramValue,
    );
  screen.callBack({ action: payment.errorFunction, params: payment.errorParams }, payment.errorParamValue);
  throw new Error('no app opened for a UPI payment');
};
