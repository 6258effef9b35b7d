import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import { isRecord } from '@/core/records';

/** The user who asked has signed out. This error is neither reported nor shown to anybody. */
export class SessionEnded extends Error {}
export const isOver = (error: unknown) => error instanceof SessionEnded;

/** Nested layers often catch and report one and the same error; some wrap it first. */
const reported = new WeakSet<object>();

function sourceOf(error: unknown): unknown {
  if (!isRecord(error)) return error;
  const [first = error.cause] = Array.isArray(error.errors) ? error.errors : [];
  return first ? sourceOf(first) : error;
}

function isNews(error: unknown): boolean {
  try {
    if (isOver(error)) return false;
    const source = sourceOf(error);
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
  if (!isNews(error)) return;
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
