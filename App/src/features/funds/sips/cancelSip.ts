import { singleFlight } from '@/core/async';
import { CANCEL_SIP_ORDER } from '@/data/catalogue/funds';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { mergeEntry } from '@/data/store/entries';
import { log } from '@/features/funds/account/log';
import { consent, sendConsents } from '@/features/funds/consents';
import { deliberate } from '@/sdui/kit/gated';
import { tellEnd, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { chosenSip, SHEET } from './sheet';

const words = {
  refused: 'Your request got failed. Please try again later',
  unconfirmed: unconfirmed('your SIPs'),
  done: 'SIP order cancelled successfully',
};

const logEnd = (response: 'yes' | 'no') =>
  log('SIP Cancel Confirm Clicked', { page: 'Manage SIP', response });

async function cancel(order_id: string, isin: string | undefined) {
  try {
    const agreed = consent(10, 'SIP Cancellation', [{ isin, sip_id: order_id }]);
    const consent_ids = await sendConsents([agreed]);
    await send(CANCEL_SIP_ORDER, { order_id, consent_ids }, { tellsSuccess: true });
    logEnd('yes');
    tellEnd('action', words.done);
  } catch (error) {
    if (error instanceof Refused) logEnd('no');
    tellFailure(error, words);
    throw error;
  } finally {
    // the user may have opened the sheet of another plan meanwhile, which must stay open
    const isShown = chosenSip().orderId === order_id;
    mergeEntry(SHEET, { cancel: true, ...(isShown && { value: false }) });
  }
}

/** Ends the monthly plan that the sheet is about. */
export const cancelSip = deliberate(() => {
  const { orderId, isin } = chosenSip();
  if (!orderId) throw new Error('no plan was chosen');
  return singleFlight(['cancelSip', orderId], () => cancel(orderId, isin));
});
