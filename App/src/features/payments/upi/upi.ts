import type { Action } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import type { AnyRecord } from '@/core/records';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface Payment {
  /** The address by which a payment app knows what to pay. */
  url?: string;
  functionName?: string;
  navigationParams?: AnyRecord;
  paramValue?: unknown;
  errorFunction?: string;
  errorParams?: AnyRecord;
  errorParamValue?: unknown;
}

/** Hands a payment over to a payment app, and goes on to where the app waits for its outcome. */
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
