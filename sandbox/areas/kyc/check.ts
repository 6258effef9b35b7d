/*
 * Runs the check of a document by picture: it hands out a link to a capture page, records how the
 * user left that page, and later answers whether the document passed. Both kinds of check take the
 * same path and differ in the identity field that `stepOf` picks. A picture that was taken sets
 * this field to PROCESSING. The review then ends as PASS when the app asks or when the timer
 * fires, whichever comes first.
 */
import { type Answer, type Area, Refusal, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { learn } from '../../world/checkEnds';
import { sendOut } from '../../world/errands';
import { identityOf } from '../../world/identity';
import { times } from '../../world/times';
import type { PictureEnd } from '../outsideServices/identity';

type Wanted = { check_type?: string };
const stepOf = ({ check_type }: Wanted) => {
  if (check_type === 'PAN') return 'pan';
  if (check_type === 'IDENTITY') return 'document';
  throw new Refusal(400, 'This document is not accepted');
};

/**
 * Acts only while the step is PROCESSING, so the timer and a request from the app can both call
 * it: the later one finds PASS and changes nothing, and a FAIL stays a FAIL.
 */
function endReview(account: Account, step: ReturnType<typeof stepOf>): void {
  if (identityOf(account)[step] === 'PROCESSING') learn(account, { [step]: 'PASS' });
}

/** Looks at the picture that the user has taken. */
const look: Answer = (wanted: Wanted, caller) => {
  const account = signedIn(caller);
  const step = stepOf(wanted);
  endReview(account, step);
  return identityOf(account)[step] === 'PASS'
    ? { success: true }
    : { success: false, msg: 'We could not read this photo. Please take it again.' };
};

/** The check by pictures of documents, which the user takes on a page outside. */
export const check: Area = {
  rest: {
    'POST /api/v1/kyc/generate_sdk_token': (wanted: Wanted, caller) => {
      const account = signedIn(caller);
      // Comes before `sendOut`, so a type that is refused with 400 creates no errand.
      const step = stepOf(wanted);
      const id = sendOut((end: PictureEnd) => {
        // Leaving without a picture keeps the earlier result of the step.
        if (end === 'left') return;
        learn(account, { [step]: end === 'taken' ? 'PROCESSING' : 'FAIL' });
        // the check goes on even if the app cannot ask for it
        setTimeout(endReview, times.review, account, step).unref();
      });
      return {
        success: true,
        data: { capture_link: `${caller.origin}/capture/${id}?document=${wanted.check_type}` },
      };
    },
    'POST /api/v1/kyc/add_user_document': () => ({ success: true }),
    'POST /api/v1/kyc/initiate_kyc': look,
    'POST /api/v1/kyc/initiate_identity_kyc_for_user': look,
  },
};
