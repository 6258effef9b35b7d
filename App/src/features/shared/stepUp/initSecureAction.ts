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

/** Loads the texts for checks about mutual funds. Without them the pages use the usual texts. */
async function readFundTexts({ params }: FinalPage): Promise<AnyRecord> {
  const texts = readPath(await ask(GET_MF_SECURE_ACTION_TEXT_DATA, { params: { ...params } }), 'data');
  return isRecord(texts) ? texts : {};
}

/**
 * Asks the user to confirm who they are by PIN or OTP, and then does what `final` says, exactly once. It never rejects,
 * but tells the user of failures. It settles when the first page of the check is open, or after `final` if the backend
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
    // called even if the user has left the page, because the page may still wait for it
    final.onStateChange?.(isStarted ? 'success' : 'error');
    if (!screen.isInFront() || final.isStillWanted?.() === false) return;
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
