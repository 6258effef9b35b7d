import type { ActionDescriptor } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { logEvent, logService } from '@/core/telemetry/log';
import { Refused } from '@/data/graphql/outcomes';
import { isFirstToFollow, send } from '@/data/graphql/send';
import { followSent, orderSent } from '@/sdui/kit/followSent';
import { openAfter, orderPlaced } from '@/sdui/kit/openAfter';
import { findOrder } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { tellDone, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { Place } from './nodeContext';

const words = {
  refused: 'We are unable to process your order right now. Please try again after some time',
  unconfirmed: 'We could not confirm your order. Please check your orders before you try again',
  done: 'Your order is placed',
};

export const isOrder = ({ queryMutationParams }: ActionDescriptor) =>
  findOrder(queryMutationParams?.queryMutationName) !== undefined;

/**
 * The handler of a button that sends an order. Once it is answered it leads on, to the next page or to the reason of a
 * refusal; a user who has left the page only gets a message.
 */
export function bindOrder(descriptor: ActionDescriptor, { callBack }: Place) {
  const {
    isQueryMutation,
    queryMutationName = '',
    queryMutationVariables: variables = {},
    loadingCallback,
    sent = orderSent,
  } = descriptor.queryMutationParams ?? {};
  const isQuery = isQueryMutation === 'query';
  const tenant = descriptor.tenant ?? 'CRYPTO';
  const options = isQuery ? { tenant, mayBeEmpty: true } : { tenant, tellsSuccess: true };
  const lead = (page: unknown, params: AnyRecord) =>
    void runAction(descriptor.name, {
      page: page as string,
      params: { ...variables, ...params },
      callBack,
    });

  const placed = (answer: AnyRecord, isInFront: boolean) => {
    const { data, mType } = answer;
    if (isInFront) openAfter(orderPlaced(sent.look), () => lead(descriptor.page, { apiData: data }));
    else tellDone(answer, words);
    if (mType !== 'TRADE') return;
    const allProperties = { status: 'SUCCESS', ...(isRecord(data) ? data : {}) };
    logService({ name: 'Trade Placed Successfully', allProperties });
  };
  const failed = (error: unknown, isInFront: boolean) => {
    const answer = error instanceof Refused ? error.answer : {};
    const { data, mType, msg, redirectTo = '' } = answer;
    if (mType === 'REALTIME' && isInFront) lead(redirectTo, { apiData: data, ...answer });
    tellFailure(error, words);
    if (mType === 'TRADE')
      logService({ name: 'Trade Placed Unsuccessfully', allProperties: { status: 'FAILED', errorMsg: msg } });
  };

  return async () => {
    const screen = thisScreen();
    const outcome = send(findOrder(queryMutationName)!, variables, options);
    if (!isFirstToFollow(outcome)) return void (await Promise.allSettled([outcome]));
    if (!isQuery) followSent(outcome, screen, sent);
    loadingCallback?.('init');
    logEvent(descriptor.params?.eventDetails);
    try {
      const answer: unknown = await outcome;
      loadingCallback?.('success');
      if (!isQuery && isRecord(answer)) placed(answer, screen.isInFront());
    } catch (error) {
      if (isOver(error)) return;
      handleError(error);
      loadingCallback?.('error');
      if (!isQuery) failed(error, screen.isInFront());
    }
  };
}
