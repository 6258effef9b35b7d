import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { isRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { commonlog } from '@/core/telemetry/log';
import { withoutSecrets } from '@/core/telemetry/withoutSecrets';
import { accessRefused } from '@/data/session/session';

/** The errors of an answer, also of one that comes with an HTTP error status. */
export function errorsIn(error: unknown): readonly unknown[] {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  if (!ServerError.is(error)) return [];
  try {
    const { errors }: { errors?: unknown } = JSON.parse(error.bodyText);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

/** The status with which a service behind the backend has answered. It may come as a text. */
export const statusOf = (error: unknown) => Number(readPath(error, 'extensions.response.status'));

/** Reports the errors that the backend answers with, and locks the app when it refuses the access token. */
export const errors = new ErrorLink(({ error, operation }) => {
  const found = errorsIn(error);
  for (const each of found) {
    const message = isRecord(each) && each.message ? each.message : 'Something went wrong';
    const safe = isRecord(each) ? withoutSecrets(each) : each;
    commonlog('Graphql Operation Failed', { error: message, errorStack: JSON.stringify(safe) });
    handleError(each);
  }
  const refused =
    (ServerError.is(error) && error.statusCode === 401) || found.some((each) => statusOf(each) === 401);
  if (refused) accessRefused(operation.getContext().headers?.['x-auth-key']);
});
