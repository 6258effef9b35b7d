import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_MF_SECURE_ACTION_TEXT_DATA } from '@/data/catalogue/auth';
import { ask } from '@/data/graphql/ask';
import { isSuccess } from '@/data/rest/envelope';
import { sameSession } from '@/data/session/session';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { beginCheck, type FinalPage, type UseCase } from './check';
import { handleInitSecureActionSuccess } from './nextStep';
import { askForCheck, isFundCheck, refusalWords } from './requests';

/** Mutual funds have their own words for the pages of a check. Without them the pages use theirs. */
async function readFundTexts({ params }: FinalPage): Promise<AnyRecord> {
  const texts = readPath(await ask(GET_MF_SECURE_ACTION_TEXT_DATA, { params: { ...params } }), 'data');
  return isRecord(texts) ? texts : {};
}

/**
 * Checks once more who the user is, by PIN or OTP, and then goes on as `final` says, exactly once. Never rejects: the
 * user is told of failures. Settles when the check's first page is open, or with what `final` does when the backend
 * asks for no code at all.
 */
export async function initSecureAction(
  useCase: UseCase,
  data: Readonly<AnyRecord> | undefined,
  final: FinalPage,
): Promise<void> {
  const check = beginCheck(useCase, final);
  const isStillOurs = sameSession();
  const screen = thisScreen();
  await attempt(async () => {
    const isFund = isFundCheck(check);
    const [answer, texts] = await Promise.all([
      askForCheck(check, data),
      isFund ? attempt(() => readFundTexts(final)) : undefined,
    ]);
    if (!isStillOurs()) return;
    const isStarted = isSuccess(answer);
    // a page that the user has left or covered waits for this, too
    final.onStateChange?.(isStarted ? 'success' : 'error');
    if (!screen.isInFront()) return;
    if (!isStarted) {
      showNotificationToast('error', refusalWords(answer), true);
      return;
    }
    const begun = isFund
      ? { ...answer.data, meta_data: { ...answer.data?.metadata, ...texts } }
      : answer.data;
    await handleInitSecureActionSuccess(begun, check);
  });
}
