/*
 * Turns the action descriptor of a button into a handler that sends its operation and deals with
 * the outcome. A press goes through `gated` to `place`, which hands `carryOut` the request and the
 * callbacks for waiting, success and failure. Both outcomes may lead on to a page through `lead`,
 * and what they do depends on whether the screen is still in front when the answer comes.
 */
import type { ActionDescriptor } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logEvent, logService } from '@/core/telemetry/log';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { carryOut } from '@/sdui/kit/carryOut';
import { orderSent } from '@/sdui/kit/followSent';
import { gated, type Pressed } from '@/sdui/kit/gated';
import { orderPlaced } from '@/sdui/kit/openAfter';
import { findOrder } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { tellDone, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import type { Place } from './nodeContext';

const words = {
  refused: 'We are unable to process your order right now. Please try again after some time',
  unconfirmed: unconfirmed('your orders', 'your order'),
  done: 'Your order is placed',
};

/**
 * `bindOrder` counts on this check: it asserts that `findOrder` knows the operation.
 */
export const isOrder = ({ queryMutationParams }: ActionDescriptor) =>
  findOrder(queryMutationParams?.queryMutationName) !== undefined;

/**
 * The handler of a button that sends an order. Once it is answered it leads on, to the next page or to the reason of a
 * refusal; a user who has left the page only gets a message.
 */
export function bindOrder(descriptor: ActionDescriptor, { callBack }: Place) {
  // Without `isQueryMutation` the operation counts as an order, since only 'query' exempts it.
  const {
    isQueryMutation,
    queryMutationName: operation = '',
    queryMutationVariables: variables = {},
    loadingCallback,
    sent = orderSent,
  } = descriptor.queryMutationParams ?? {};
  // a query places no order: it is sent for its effect alone
  const isOrder = isQueryMutation !== 'query';
  const tenant = descriptor.tenant ?? 'CRYPTO';
  const options = isOrder ? { tenant, tellsSuccess: true } : { tenant, mayBeEmpty: true };
  // The answer's values are laid over the variables that were sent, so on equal names the answer
  // wins.
  const lead = (page: unknown, params: AnyRecord) =>
    void runAction(descriptor.name, {
      page: page as string,
      params: { ...variables, ...params },
      callBack,
    });

  const place = (screen: Pressed) =>
    carryOut<unknown>(screen, {
      operation,
      send: () => send(findOrder(operation)!, variables, options),
      sent: isOrder ? sent : undefined,
      wait() {
        loadingCallback?.('init');
        logEvent(descriptor.params?.eventDetails);
      },
      done: () => (isOrder ? orderPlaced(sent.look) : undefined),
      next(answer) {
        // Comes before the early return, so that a query, too, ends the loading state that `wait`
        // began.
        loadingCallback?.('success');
        if (!isOrder || !isRecord(answer)) return;
        const { data, mType } = answer;
        if (screen.isInFront()) lead(descriptor.page, { apiData: data });
        else tellDone(answer, words);
        if (mType !== 'TRADE') return;
        const allProperties = { status: 'SUCCESS', ...(isRecord(data) ? data : {}) };
        logService({ name: 'Trade Placed Successfully', allProperties });
      },
      failed(error) {
        loadingCallback?.('error');
        if (!isOrder) return;
        // An error that is not `Refused` brings no answer: `mType` is then undefined, so no page
        // opens and no trade is logged, but the user still gets the message.
        const answer = error instanceof Refused ? error.answer : {};
        const { data, mType, msg, redirectTo = '' } = answer;
        if (mType === 'REALTIME' && screen.isInFront()) lead(redirectTo, { apiData: data, ...answer });
        tellFailure(error, words);
        if (mType !== 'TRADE') return;
        const allProperties = { status: 'FAILED', errorMsg: msg };
        logService({ name: 'Trade Placed Unsuccessfully', allProperties });
      },
    });
  const press = gated(() => [{ operation, isOrder }], place);
  // The handler takes no arguments, so a value that the widget reports is dropped.
  return () => attempt(press);
}
