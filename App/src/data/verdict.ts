import { type AnyRecord, isRecord, isSame } from '@/core/records';

/**
 * Whether an answer says that the work was done; undefined when it does not tell. Each service has its own way to say
 * so. An answer that contradicts itself counts as a refusal.
 */
export function verdictOf(answer: unknown): boolean | undefined {
  if (!isRecord(answer)) return undefined;
  const { success, status, statusCode, err, errorMsg, errorMessage } = answer;
  const isRefused = success === false || status === false || status === 'fail' || status === 'failed';
  if (isRefused || err || errorMsg || errorMessage) return false;
  if (success !== true && Number(statusCode) >= 400 && Number(statusCode) < 500) return false;
  const isDone = success === true || status === true || status === 'success';
  return isDone || isSame(status, 200) || isSame(statusCode, 200) || undefined;
}

/** What an answer says to the user; it may be empty. */
export function wordsIn(answer: unknown): string {
  const { msg, message, errorMsg, errorMessage, error, data }: AnyRecord = isRecord(answer) ? answer : {};
  const [first] = [error].flat();
  const words = [msg, message, errorMsg, errorMessage, first, isRecord(data) && data.msg].find(
    (text) => text && typeof text === 'string',
  );
  return String(words ?? '');
}
