import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { singleFlight } from '@/core/async';
import type { ActionDescriptor } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { logEvent, logService } from '@/core/telemetry/log';
import { client } from '@/data/graphql/client';
import { showToast } from '@/design-system/sheets/toasts';
import { findOrder } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { type ThisScreen, thisScreen } from '@/sdui/kit/thisScreen';
import type { Place } from './nodeContext';

const NOT_PROCESSED = 'We are unable to process your order right now. Please try again after some time';
/** The order may have arrived: the user must not be told to send it again. */
const NOT_CONFIRMED = 'We could not confirm your order. Please check your orders before you try again';

export const isOrder = ({ queryMutationParams }: ActionDescriptor) =>
  findOrder(queryMutationParams?.queryMutationName) !== undefined;

const showRefusal = (title: string) =>
  showToast({ type: 'error', topOffset: 50, visibilityTime: 6000, props: { title } });

/** Leads on with the server's answer, to the next page or to the reason of the refusal; who has left is only told. */
function settle(answer: AnyRecord, descriptor: ActionDescriptor, { callBack }: Place, screen: ThisScreen) {
  const { success, data, msg, mType, redirectTo = '' } = answer;
  const { queryMutationVariables } = descriptor.queryMutationParams ?? {};
  const lead = (page: unknown, params: AnyRecord) =>
    screen.isInFront() &&
    runAction(descriptor.name, {
      page: page as string,
      params: { ...queryMutationVariables, apiData: data, ...params },
      callBack,
    });

  if (success && !screen.isInFront())
    showToast({ type: 'positive', props: { title: String(msg || 'Your order is placed') } });
  else if (success) void lead(descriptor.page, {});
  else {
    if (mType === 'REALTIME') void lead(redirectTo, answer);
    showRefusal(String(msg || NOT_PROCESSED));
  }
  if (mType !== 'TRADE') return;
  if (success)
    logService({
      name: 'Trade Placed Successfully',
      allProperties: { status: 'SUCCESS', ...(isRecord(data) ? data : {}) },
    });
  else
    logService({ name: 'Trade Placed Unsuccessfully', allProperties: { status: 'FAILED', errorMsg: msg } });
}

/**
 * The handler of a button that sends an order. Until it is answered, pressing again does nothing, not even when the
 * page has been fetched anew and brings a new button.
 */
export function bindOrder(descriptor: ActionDescriptor, place: Place) {
  const {
    isQueryMutation,
    queryMutationName = '',
    queryMutationVariables: variables = {},
    loadingCallback,
  } = descriptor.queryMutationParams ?? {};
  const document = findOrder(queryMutationName)!;
  const options = { variables, context: { tenant: descriptor.tenant ?? 'CRYPTO' } } as const;
  const send = async () => {
    const screen = thisScreen();
    loadingCallback?.('init');
    logEvent(descriptor.params?.eventDetails);
    try {
      if (isQueryMutation === 'query') {
        await client.query({ query: document, ...options, fetchPolicy: 'no-cache' });
        loadingCallback?.('success');
        return;
      }
      const { data } = await client.mutate({ mutation: document, ...options, fetchPolicy: 'no-cache' });
      const answer = isRecord(data) ? data[queryMutationName] : undefined;
      if (!isRecord(answer) || typeof answer.success !== 'boolean')
        throw new Error(`${queryMutationName} was not answered`);
      loadingCallback?.(answer.success ? 'success' : 'error');
      settle(answer, descriptor, place, screen);
    } catch (error) {
      handleError(error);
      loadingCallback?.('error');
      if (isQueryMutation !== 'query')
        showRefusal(CombinedGraphQLErrors.is(error) ? NOT_PROCESSED : NOT_CONFIRMED);
    }
  };
  return () => singleFlight(['order', queryMutationName, variables], send);
}
