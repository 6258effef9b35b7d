import { textOf } from '@/core/expressions/values';
import type { Action } from '@/core/layout';
import { navigate, push } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { showErrorToast } from '@/design-system/sheets/messages';
import { orEntry, snapshot, stateRefs } from '@/sdui/kit/actionValues';
import { mayChange, sendLayoutCall } from '@/sdui/kit/layoutCall';
import { repeated } from '@/sdui/kit/repeated';
import { runNext } from '@/sdui/kit/runAction';
import { REFUSED, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface PushParams {
  /** A query to send first. Its answer may bring an error message for the user, or another action to run. */
  queryParams?: { queryType?: string; queryName?: string; queryVariables?: AnyRecord };
  /** The page that the new screen asks the server for. */
  page?: string;
  details?: AnyRecord;
}

/** For a query that only reads: it can simply be sent again. */
const unread = { refused: REFUSED, unconfirmed: REFUSED, done: '' };

/** Opens a screen with parameters that are taken from the component state. */
export const pushWithState: Action<PushParams & AnyRecord, { actionName?: string }> = async ({
  page,
  actionName,
  params,
}) => {
  const { queryParams = {}, details, page: content } = params;
  // what the user has seen and the server has checked is what goes along, even if they type on meanwhile
  const before = snapshot();
  const { queryType, queryName = '', queryVariables } = queryParams;
  if (queryType === 'query' && queryVariables) {
    const screen = thisScreen();
    const repetition = repeated(queryParams);
    if (!(await repetition.isDue(screen))) return;
    const call = { name: queryName, params: stateRefs(queryVariables, before) };
    const answer = await sendLayoutCall(call).catch((error: unknown) => {
      // who has only asked for something, and has left, need not know
      if (screen.isAskedFor && (screen.isInFront() || mayChange(call)))
        tellFailure(error, mayChange(call) ? undefined : unread);
      throw error;
    });
    if (!screen.isInFront()) return;
    const next = readPath(answer, 'callback');
    if (isRecord(next) && next.error) showErrorToast({ type: 'error', message: textOf(next.error) });
    else if (isRecord(next)) void repetition.follow(() => runNext(next));
  }

  const taken = stateRefs(params.stateIdentifiers, before);
  setEntries({ ...params.stateIdentifiersToUpdate });
  const route = { ...params, ...taken, details: { ...details, ...taken }, page: orEntry(content, before) };
  logEvent(params.eventDetails);
  const target = orEntry(page, before);
  if (typeof target !== 'string' || !target) return;
  if (actionName === 'goToPage') navigate(target, route);
  else push(target, route);
};
