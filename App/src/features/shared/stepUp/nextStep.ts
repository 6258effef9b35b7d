import { leaveFlow } from '@/core/navigation/flow';
import { navigate, push } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { isRecord, own } from '@/core/records';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';
import { runAction } from '@/sdui/kit/runAction';
import type { Check, Step } from './check';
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

/** Goes where an answer of the backend leads: to the page for the next code, or on with what the check guarded. */
export function handleInitSecureActionSuccess(answer: unknown, check: Check, lastId = ''): unknown {
  const meta = readAnswer(answer, 'meta_data');
  const step: Step = {
    check,
    id: String(readAnswer(answer, 'secure_action_id') ?? readAnswer(answer, 'secure_action_uuid') ?? lastId),
    meta: isRecord(meta) ? meta : {},
  };
  // what was said of a wrong code does not belong to the next page
  hideToast();
  const next = readAnswer(answer, 'next_action');
  if (next === 'END') return end(step);
  const page = own(pages, next);
  if (page) return push(page, ticket('stepUp', step));
  return showNotificationToast('error', 'Something went wrong, please try again.', true);
}

/** Whatever the check guarded happens here, and once: a code may have been sent again, or from an older page. */
function end({ check, id, meta }: Step): unknown {
  if (check.isOver) return undefined;
  check.isOver = true;
  leaveFlow('stepUp');
  const { callbackAction, verifySuccessAction, route, params } = check.final;
  if (callbackAction) return callbackAction();
  if (verifySuccessAction?.action)
    return runAction(verifySuccessAction.action, verifySuccessAction.params ?? {});
  const outcome = check.useCase === 'BANK_ACCOUNT_ADD' && own(bankAccountOutcomes, meta.verification_status);
  return route && navigate(route, { ...params, ...outcome, secureActionUUID: id });
}
