/*
 * Serves the booking of a fixed deposit: the mutation that orders it, the layouts of its pages and
 * two web pages with rates and terms. An order is checked, recorded for the account and answered
 * with the address where it is paid. The number it returns as order_id is what the feedback page
 * later uses to find the deposit.
 */
import { type Answer, type Area, Refusal, signedIn, webPage } from '../../server/area';
import { fateOf, never } from '../../world/fates';
import { depositPlans, depositsOf, orderDeposit } from '../../world/fixedDeposits';
import { isIdentified } from '../../world/identity';
import { look } from '../outsideServices/look';
import { payAddresses } from '../outsideServices/payment';
import {
  buyPage,
  lacksAddress,
  type OrderData,
  paymentPage,
  preview,
  result,
  TERMS,
  terms,
} from './bookingPages';

/**
 * Success and failure both carry this name, so the status tells them apart.
 */
const callbackFn = 'handleFDOrderSuccess';

/** Orders the deposit. It is paid on a page of the bank. */
const order: Answer = ({ data = {} }: { data?: { orderData?: OrderData } }, caller) => {
  const account = signedIn(caller);
  // The defaults let an incomplete request reach the checks. Without orderData the applicant is
  // undefined, does not match the account and is refused with a message.
  const { plan_id, order_details: { fd_amount = 0 } = {}, applicant_uuid } = data.orderData ?? {};
  try {
    if (!isIdentified(account)) throw new Refusal(400, 'Please verify your identity first');
    if (applicant_uuid !== account.uuid) throw new Refusal(400, 'Please complete your details first');
    if (data.orderData && lacksAddress(data.orderData))
      throw new Refusal(400, 'Please add the address of your nominee first');
    // From here on the deposit is recorded, even if the next line leaves the app without an
    // answer.
    const { payment } = orderDeposit(account, plan_id, fd_amount);
    if (fateOf(fd_amount, 100) === 'isNeverAnswered') return never();
    const { paymentURL } = payAddresses(payment, caller.origin);
    return {
      status: 'success',
      data: {
        payment_redirection_url: encodeURIComponent(`${paymentURL}?msg=${payment.id}`),
        // the user's first deposit is number 1
        order_id: depositsOf(account).length,
      },
      callbackFn,
    };
  } catch (error) {
    // A refusal reaches the app as data with its message. Any other error is thrown on, so that it
    // does not pass for a refused order.
    if (!(error instanceof Refusal)) throw error;
    return { status: 'fail', errorMsg: error.message, callbackFn };
  }
};

const outside = (title: string, content: string) =>
  webPage(title, `${look}<main><h1 class="words">${title}</h1>${content}</main>`);
const figures = (rows: readonly (readonly [name: string, value: string])[]) =>
  `<dl>${rows.map(([name, value]) => `<div><dt>${name}</dt><dd>${value}</dd></div>`).join('')}</dl>`;

/** How a deposit is booked: what there is, what it earns, the payment and its end. */
export const booking: Area = {
  tenant: 'FIXED_DEPOSIT',
  operations: {
    initFDOrder: order,
    // This says nothing about how the payment ended. The feedback page reads that from the deposit
    // itself.
    getFDPaymentStatus: (_, caller) => ({ isKnown: !!signedIn(caller) }),
  },
  pages: {
    getBuyFDLayout: buyPage,
    getBuyFDPreviewLayout: preview,
    getFDPaymentLayout: paymentPage,
    getFDFeedbackLayout: result,
    getFDTermsLayout: terms,
  },
  rest: {
    'GET /deposit-rates/*': ({ id }: { id?: string }) =>
      outside(
        'Interest rates',
        figures(
          depositPlans
            .filter(({ issuer, payout }) => issuer === Number(id) && payout === 'Cumulative')
            .sort((a, b) => a.months - b.months)
            .map(({ months, rate }) => [`${months} months`, `${rate}% p.a.`]),
        ),
      ),
    'GET /deposit-terms': () =>
      outside(
        'Terms of the deposit',
        TERMS.map(([heading, words]) => `<h2>${heading}</h2><p>${words}</p>`).join(''),
      ),
  },
};
