import type { Told } from '@/core/layout';
import { leaveFlow } from '@/core/navigation/flow';
import { navigate, push } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { type PlaceToLook, placesToLook, pointTo } from '@/features/shared/outcome/placesToLook';
import { openAfter } from '@/sdui/kit/openAfter';
import { runAction } from '@/sdui/kit/runAction';
import { tellEnd } from '@/sdui/kit/tellFailure';
import type { Check, Step, UseCase } from './check';
import { readAnswer } from './requests';

const pages = {
  PIN: 'SECURE_ACTION_VERIFY_PIN',
  EMAIL: 'SECURE_ACTION_VERIFY_EMAIL',
  MOBILE: 'SECURE_ACTION_VERIFY_MOBILE',
} as const;

const bankAccountOutcomes = {
  COMPLETED: { title: 'Success', message: 'Your bank account verification has been successfully initiated.' },
  FAILED: { title: 'Failure', message: 'Your bank account verification has been failed.' },
};

/**
 * The use cases that the service carries out itself when it accepts the last code. Each has a message for callers that
 * have none, and what the user reads while nobody knows whether the code was accepted.
 */
const carriedOut: Readonly<Partial<Record<UseCase, Record<'done' | 'unknown', string>>>> = {
  BANK_ACCOUNT_ADD: {
    done: 'Your bank account has been added.',
    unknown: 'Your bank account may have been added',
  },
  WITHDRAWAL: {
    done: 'Your withdrawal request has been successfully initiated.',
    unknown: 'Your withdrawal may be on its way',
  },
};

/** Where the user can see what the service has carried out. */
export const placeOf = ({ final }: Check): PlaceToLook => final.place ?? placesToLook.transactions;

/** What the service may already have carried out, for a user who is about to do more. */
export function mayBeCarriedOut(check: Check): Told | undefined {
  const { useCase, isOver } = check;
  const words = isOver ? undefined : own(carriedOut, useCase);
  if (!words) return undefined;
  const { look, ...told } = pointTo(placeOf(check), words.unknown);
  // a new bank account moves no money, and holds no order back
  return useCase === 'WITHDRAWAL' ? { ...told, look } : told;
}

function stepOf(answer: unknown, check: Check, lastId: string): Step {
  const meta = readAnswer(answer, 'meta_data');
  return {
    check,
    id: String(readAnswer(answer, 'secure_action_id') ?? readAnswer(answer, 'secure_action_uuid') ?? lastId),
    meta: isRecord(meta) ? meta : {},
  };
}
const isEnd = (answer: unknown) => readAnswer(answer, 'next_action') === 'END';

/**
 * Follows an answer of the backend: opens the page for the next code, or ends the check and goes on with the protected
 * action.
 */
export function handleInitSecureActionSuccess(answer: unknown, check: Check, lastId = ''): unknown {
  const step = stepOf(answer, check, lastId);
  // a message about a wrong code must not stay on the next page
  hideToast();
  if (isEnd(answer)) return end(step);
  const page = own(pages, readAnswer(answer, 'next_action'));
  if (page) return push(page, ticket('stepUp', step));
  return showNotificationToast('error', 'Something went wrong, please try again.', true);
}

/**
 * Closes the pages of the check. Returns false if the check was already over, because a code may be sent twice, or from
 * an older page.
 */
function close(check: Check): boolean {
  if (check.isOver) return false;
  check.isOver = true;
  leaveFlow(check.flow);
  check.final.onEnd?.();
  if (check.useCase === 'WITHDRAWAL') void loadHoldingsOf('CRYPTO');
  return true;
}

const outcomeOf = ({ check, meta }: Step) =>
  check.useCase === 'BANK_ACCOUNT_ADD' ? own(bankAccountOutcomes, meta.verification_status) : undefined;

/** The message about what the service has carried out itself. Undefined if the caller has to do it. */
function doneIn(step: Step): Told | undefined {
  const { useCase, final } = step.check;
  const words = own(carriedOut, useCase)?.done;
  const { title = 'Success', message = words }: AnyRecord = { ...final.params, ...outcomeOf(step) };
  return words === undefined ? undefined : { title: String(title), words: String(message) };
}

/** Closes the check, and goes on as the caller has asked: once, however often a code is sent. */
function end(step: Step): unknown {
  const { check, id } = step;
  if (!close(check)) return undefined;
  const { callbackAction, verifySuccessAction, route, params } = check.final;
  return openAfter(doneIn(step), () => {
    if (callbackAction) return callbackAction();
    if (verifySuccessAction?.action)
      return runAction(verifySuccessAction.action, verifySuccessAction.params ?? {});
    return route && navigate(route, { ...params, ...outcomeOf(step), secureActionUUID: id });
  });
}

/** For a user who has left the check: a message tells them what the service has carried out all the same. */
export function endUnseen(answer: unknown, check: Check): void {
  const step = stepOf(answer, check, '');
  const done = doneIn(step);
  if (check.isOver || !done || !isEnd(answer)) return;
  close(check);
  const hasFailed = outcomeOf(step) === bankAccountOutcomes.FAILED;
  tellEnd(hasFailed ? 'error' : 'positive', done.words);
}
