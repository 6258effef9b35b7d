import type { Action } from '@/core/layout';
import { decimalText, parseAmount } from '@/core/money/parse';
import { navigate } from '@/core/navigation/navigation';
import { openOutside } from '@/core/platform/browser';
import { device } from '@/core/platform/device';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { GET_UPI_REDIRECTION_LINK } from '@/data/catalogue/payments';
import { send } from '@/data/graphql/send';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { deliberate } from '@/sdui/kit/gated';
import { orTell, tellEnd } from '@/sdui/kit/tellFailure';
import type { ThisScreen } from '@/sdui/kit/thisScreen';
import { followUpiDeposit } from './upiDepositEnd';

interface Limits {
  upiDepositMinLimit?: number | string;
  upiDepositMaxLimit?: number | string;
}

/** Opens the page for choosing a UPI ID, if the amount lies within the limits for UPI. */
export const handleUpiPayment: Action<Limits> = ({ params }) => {
  const amount = parseAmount(store.getState().localState.depositInputVal) ?? 0;
  const least = parseAmount(params.upiDepositMinLimit) ?? Number.NaN;
  const most = parseAmount(params.upiDepositMaxLimit) ?? Number.NaN;
  if (least <= amount && amount <= most) navigate('UPI');
};

const TRY_AGAIN = 'Something went wrong, please try again';
const words = {
  refused: TRY_AGAIN,
  unconfirmed: 'We got no response. You have not paid anything. Please try again',
  done: 'You can pay now: please try again',
};

/** The screen that waits for each link: who has opened the page again meanwhile wants to pay from there. */
const waiting = new WeakMap<Promise<unknown>, string | undefined>();

/** Opens a payment in a payment app, once the backend has answered with its link. */
async function openLink(link: Promise<unknown>, amount: string, screen: ThisScreen) {
  const answer = await orTell(() => link, words);
  // a user who has left the page no longer wants to pay
  if (!screen.isInFront()) return;

  const depositId = String(readPath(answer, 'data.DepositId') ?? '');
  put('upi', { depositId, depositStatus: '', isPaymentInitiated: true });
  if (await openOutside(readPath(answer, 'data.TransactionLink'))) {
    if (depositId) followUpiDeposit(depositId, amount);
    return;
  }
  put('upi', { depositId: '', isPaymentInitiated: false });
  tellEnd('error', String(readPath(answer, 'intentErrorMsg') || TRY_AGAIN));
  throw new Error('no app opened for a UPI payment');
}

/** Starts a payment at the backend, and opens it in a payment app. */
export const openPaymentApp: Action<{ logServiceEvent?: AnyRecord }> = deliberate(
  async (screen, { params }) => {
    logRecord(params.logServiceEvent);
    const { upi, localState } = store.getState();
    const amount = decimalText(localState.depositInputVal) ?? '';
    const link = send(
      GET_UPI_REDIRECTION_LINK,
      { amount, upiId: upi.selectedUpiId, deviceOs: device.platform },
      { tellsSuccess: true },
    );
    // a double press shares one request, and only the first press goes on
    if (waiting.has(link) && waiting.get(link) === screen.key) return void (await Promise.allSettled([link]));
    waiting.set(link, screen.key);
    put('upi', { isAppOpening: true });
    try {
      await openLink(link, amount, screen);
    } finally {
      put('upi', { isAppOpening: false });
    }
  },
);
