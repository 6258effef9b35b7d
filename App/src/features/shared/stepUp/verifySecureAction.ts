import { parseAmount } from '@/core/money/parse';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { NotSent, Unconfirmed } from '@/data/graphql/outcomes';
import { isSuccess, type RestEnvelope, reasonOf } from '@/data/rest/envelope';
import { sameSession } from '@/data/session/session';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { followSent } from '@/sdui/kit/followSent';
import { tellEnd, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { Channel, Step } from './check';
import { endUnseen, handleInitSecureActionSuccess, mayBeCarriedOut, placeOf } from './nextStep';
import { askForNewOtp, readAnswer, refusalWords, sendCode } from './requests';

interface Verdict {
  /** The code is wrong, so the user must type another one. Also false if the code could not be checked. */
  isWrong: boolean;
  /** The remaining attempts, and 0 if the answer tells none. Undefined if there was no answer. */
  triesLeft?: number;
}

const codeNames: Record<Channel, string> = { PIN: 'PIN', EMAIL: 'Email OTP', MOBILE: 'Mobile OTP' };

const isInvalid = ({ data }: RestEnvelope) =>
  ['invalid_pin', 'invalid_otp'].includes(String(readAnswer(data, 'code')));
const isLimit = ({ code, err }: RestEnvelope) =>
  ['retry_limit_exceeded', 'CODE_MAX_RETRY_EXCEEDED'].includes(String(code ?? err));

const readCount = ({ data }: RestEnvelope) => parseAmount(readAnswer(data, 'remaining_validation_count'));

function isAccepted(answer: RestEnvelope): boolean {
  const read = (field: string) => readAnswer(answer.data, field);
  if (!isSuccess(answer) || isInvalid(answer)) return false;
  return Boolean(read('success') ?? read('secure_action_id') ?? read('secure_action_uuid'));
}

/** An answer that says neither yes nor no. */
const isSilent = (answer: RestEnvelope) =>
  answer.success === undefined && !isSuccess(answer) && !isLimit(answer) && !reasonOf(answer) && !answer.data;

/** Nobody can tell whether the code was accepted. */
const isOpen = (answer: RestEnvelope) => answer.isUnconfirmed || isSilent(answer);

function confirmed(answer: RestEnvelope) {
  if (isOpen(answer)) throw new Unconfirmed(answer);
}

function refusalOf(answer: RestEnvelope, channel: Channel): string {
  if (channel === 'PIN' && readCount(answer) === 0 && isLimit(answer))
    return 'Max number of retries exceeded, Please try Forgot PIN';
  return isSuccess(answer) ? String(readAnswer(answer.data, 'msg') ?? '') : refusalWords(answer);
}

/**
 * Sends a code that the user has typed. If the backend accepts it, the next page opens or the check ends; otherwise the
 * user is told why. Pages must call this through `useSingleFlight`, so that only one code is sent at a time.
 */
export async function verifySecureAction(step: Step, channel: Channel, code: string): Promise<Verdict> {
  const isStillOurs = sameSession();
  const screen = thisScreen();
  const { check } = step;
  const sending = sendCode(step, channel, code);
  const told = mayBeCarriedOut(check);
  if (told) followSent(sending.then(confirmed), screen, told);
  const answer = await sending;
  const verdict: Verdict = {
    isWrong: isInvalid(answer) || isLimit(answer),
    triesLeft: readCount(answer) ?? (answer.isUnsent || isOpen(answer) ? undefined : 0),
  };
  if (!isStillOurs()) return verdict;
  if (answer.isUnsent) {
    tellFailure(new NotSent(answer.msg));
    return verdict;
  }
  if (isOpen(answer) && mayBeCarriedOut(check)) {
    // if this was the last code, the service may already have carried out the action
    tellEnd('error', unconfirmed(placeOf(check).words));
    void answer.late?.then((late) => {
      if (!isStillOurs() || check.isOver || late.isUnconfirmed) return;
      if (isAccepted(late)) endUnseen(late.data, check);
      else showNotificationToast('error', refusalOf(late, channel), true);
    });
    return verdict;
  }
  if (!screen.isInFront()) {
    // a user who has gone back no longer wants the action, but the service may have carried it out already
    if (isAccepted(answer)) endUnseen(answer.data, check);
    return verdict;
  }
  if (!isAccepted(answer)) {
    showNotificationToast('error', refusalOf(answer, channel), true);
    return verdict;
  }
  const { useCase, final } = check;
  logService({
    name: `Secure Action ${codeNames[channel]} Entered Successfully`,
    tenant: final.asset,
    allProperties: { flow: useCase, page: final.page },
  });
  void attempt(() => handleInitSecureActionSuccess(answer.data, check, step.id));
  return verdict;
}

/** Asks the backend to send another OTP. Returns whether it did. */
export async function reInitSecureAction(step: Step): Promise<boolean> {
  const isStillOurs = sameSession();
  const answer = await askForNewOtp(step);
  if (!isStillOurs()) return false;
  // an answer with data but without `success` also means that the OTP was sent
  const isSent = isSuccess(answer) || (answer.success !== false && Boolean(answer.data));
  if (isSent) showNotificationToast('positive', 'OTP sent successfully!');
  else showNotificationToast('error', refusalWords(answer), true);
  return isSent;
}
