import { navigate, replace } from '@/core/navigation/navigation';
import { type AnyRecord, readPath } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { SUBMIT_APPLICANT_DATA } from '@/data/catalogue/fixedDeposits';
import { send } from '@/data/graphql/send';
import { entries, setEntries } from '@/data/store/entries';
import { showErrorToast } from '@/design-system/sheets/messages';
import { accepted, addToOrder } from '@/features/fixedDeposits/booking/order';
import { runAction } from '@/sdui/kit/runAction';
import { orTell, tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { loadKycStatus } from './knownDetails';

/** Asks the backend for the next step of the identity check. */
const identityCheck = {
  queries: [
    {
      name: 'handleFixedDepositKYCNavigation',
      type: 'query',
      variables: {
        identifiers: {
          fixedDepositKycStatus: 'fixedDepositKycStatus',
          isRoutedFromProfile: 'isRoutedFromProfile',
        },
      },
      context: { tenant: 'FIXED_DEPOSIT' },
    },
  ],
};

/** Leads the user to what the issuer still needs: the identity check or the bank account. */
async function goOn(isUnchanged: () => boolean) {
  const screen = thisScreen();
  const { express_kyc_status, lm_pan_mismatch_status } = await loadKycStatus();
  if (!screen.isInFront() || !isUnchanged()) return;
  if (express_kyc_status !== 'COMPLETED' || lm_pan_mismatch_status !== 'COMPLETED') {
    await runAction('callAPI', { params: identityCheck });
  } else if (!readPath(entries(), 'lmUserInfo.bankDetails.bank_account_number')) {
    replace('FD_BANK_VERIFICATION', { isKycFlow: true });
  } else {
    setEntries({ fd_addBank_bottomSheet: true });
  }
}

const words = {
  refused: 'Something went wrong! Please try again.',
  unconfirmed: 'We could not confirm your details. Please send them again',
  done: 'Your details are saved',
};

/**
 * Sends the user's details to the issuer, and opens the next page unless the user has changed the form meanwhile.
 * Submitting also accepts the declarations that every depositor must make.
 */
export async function submitApplicant(
  applicantData: AnyRecord,
  isKycFlow: boolean,
  isUnchanged: () => boolean,
) {
  const screen = thisScreen();
  await orTell(async () => {
    const answer = await send(SUBMIT_APPLICANT_DATA, { applicantData }, { tellsSuccess: true });
    const declared = accepted();
    addToOrder({
      applicant_uuid: String(readPath(answer, 'data.applicant_uuid') ?? ''),
      indian_resident: declared,
      not_bajaj_employee: declared,
      not_politically_exposed: declared,
      fatca_verified: declared,
    });
  }, words);
  if (!screen.isInFront()) return tellEnd('positive', words.done);
  if (!isUnchanged()) return undefined;
  if (!isKycFlow) return navigate('BUY_FD_PREVIEW');
  try {
    return await goOn(isUnchanged);
  } catch (error) {
    handleError(error);
    return isOver(error) ? undefined : showErrorToast({ type: 'error', showIcon: true });
  }
}
