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

/** This service has nothing to say where all is well: any word of it is a refusal. */
function accepted(answer: unknown): AnyRecord {
  const { message, errorMessage, error }: AnyRecord = isRecord(answer) ? answer : {};
  const [first] = [error].flat();
  if (verdictOf(answer) === false || message || errorMessage || first)
    throw new Refused(wordsIn(answer) || wordsIn(first), answer as AnyRecord);
  return answer as AnyRecord;
}

/**
 * Lets the backend keep what an investor has told in one step; `isUpdate` changes what it has already. Rejects as `send`
 * does: the caller tells the user.
 */
export async function sendDetails(
  step: Step,
  fields: Readonly<AnyRecord>,
  { isUpdate = false } = {},
): Promise<AnyRecord> {
  const data = { business_identifier: 'mutual_fund', detail_identifier: step, ...fields };
  const answer = isUpdate ? send(UPDATE_MF_KYC_DATA, { data }) : send(SUBMIT_MF_KYC_DATA, { data });
  const kept = await judgeAnswer(answer, accepted);
  // other pages tell how far the account is
  void attempt(loadInvestor);
  return kept;
}
