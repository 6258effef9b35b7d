/*
 * Times each request and logs how it ended. The clock and the span start before the request is
 * forwarded; afterwards the tap reads the HTTP response from the operation's context, where the
 * transport leaves it. That shared context is why it is emptied first.
 */
import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { logApiStats } from '@/core/telemetry/monitoring';
import { store } from '@/data/store/store';
import { addresseeOf } from './tenant';

/** Measures each request, and leaves a breadcrumb that says how it went but not what it asked. */
export const monitoring = new ApolloLink((operation, forward) => {
  const { operationName = '' } = operation;
  const began = Date.now();
  const endSpan = crashReporter.startSpan(
    `POST https://${operationName}_${addresseeOf(operation) || 'LM'}.graphql`,
  );
  // a repeated request still has the response of the attempt before
  operation.setContext({ response: undefined });

  // The user is read when the outcome is known, not when the request starts.
  const report = (outcome: Record<string, unknown>) => {
    const { userId, userInfo } = store.getState().user;
    logApiStats('query', {
      queryName: operationName,
      apiMethod: 'POST',
      user_uuid: userId ?? '',
      userId: userInfo.id ?? '',
      variables: '{}',
      apiResponseTime: Date.now() - began,
      ...outcome,
    });
  };
  const answered = ({ status, url }: Response) => report({ apiStatus: status, url });

  return forward(operation).pipe(
    tap({
      next: () => {
        const { response } = operation.getContext();
        endSpan(response.status);
        answered(response);
      },
      error: (error: Error) => {
        const { response, headers } = operation.getContext();
        // A failure that came with a response, say a 503, is logged by its status; without one,
        // only the message and the app's own headers can tell anything.
        if (response) answered(response);
        else
          report({
            platform: headers['x-user-platform'],
            appVersion: headers['x-app-version'],
            error: error.message,
          });
      },
    }),
  );
});
