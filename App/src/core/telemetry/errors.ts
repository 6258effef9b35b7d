import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import { isRecord } from '@/core/records';

/** Nested layers often catch and report one and the same error; some wrap it in a list first. */
const reported = new WeakSet<object>();

function isNew(error: unknown): boolean {
  try {
    const [source = error] = isRecord(error) && Array.isArray(error.errors) ? error.errors : [];
    if (typeof source !== 'object' || source === null) return true;
    const known = reported.has(source);
    reported.add(source);
    return !known;
  } catch {
    return true;
  }
}

/** Reports a caught error, its text, or an answer that refuses. Never throws, whatever it is given. */
export function handleError(error: unknown): void {
  if (!isNew(error)) return;
  const report = asError(error);
  for (const send of [print, crashReporter.recordError, monitoringAgent.recordError]) {
    try {
      send(report);
    } catch {
      // there is nobody left to tell
    }
  }
}

/** Only the text and the place: other fields of an error may hold an answer with personal data. */
function print(error: Error) {
  if (__DEV__) console.warn(error.stack ?? error.message);
}

function asError(error: unknown): Error {
  try {
    if (error instanceof Error) return error;
    if (!isRecord(error)) return new Error(String(error));
    return new Error(String(error.message ?? error.msg ?? `record of ${Object.keys(error)}`));
  } catch {
    return new Error('error that cannot be read');
  }
}
