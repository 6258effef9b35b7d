import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { SUBMIT_MF_KYC_DATA, UPDATE_MF_KYC_DATA } from '@/data/catalogue/funds';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { verdictOf, wordsIn } from '@/data/verdict';
import { judgeAnswer } from '@/features/shared/outcome/judgeAnswer';
import { loadInvestor } from './investor';

/** A step of the way to an account for mutual funds, by the service's name for it. */
type Step = 'additional_data' | 'nominee_data' | 'bank_data';

/** Throws if the service has refused. */
function accepted(step: Step, answer: unknown): AnyRecord {
  const { message, errorMessage, error }: AnyRecord = isRecord(answer) ? answer : {};
  const [first] = [error].flat();
  // only for the bank account does a message mean a refusal: the account belongs to somebody else
  const isMismatch = step === 'bank_data' && !!message;
  if (verdictOf(answer) === false || isMismatch || errorMessage || first)
    throw new Refused(String(errorMessage || wordsIn(answer) || wordsIn(first)), answer as AnyRecord);
  return answer as AnyRecord;
}

/**
 * Saves the investor's details of one step at the backend. `isUpdate` changes details that are saved already. Rejects
 * as `send` does: the caller tells the user.
 */
export async function sendDetails(
  step: Step,
  fields: Readonly<AnyRecord>,
  { isUpdate = false } = {},
): Promise<AnyRecord> {
  const data = { business_identifier: 'mutual_fund', detail_identifier: step, ...fields };
  const answer = isUpdate ? send(UPDATE_MF_KYC_DATA, { data }) : send(SUBMIT_MF_KYC_DATA, { data });
  const kept = await judgeAnswer(answer, (end) => accepted(step, end));
  // other pages show how far the account is, and need the new state
  void attempt(loadInvestor);
  return kept;
}
