import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import type { OperationContext } from '@/data/graphql/tenant';
import { entries, setEntries } from '@/data/store/entries';
import { entriesAt } from '@/sdui/kit/actionValues';
import { sendLayoutCall } from '@/sdui/kit/layoutCall';
import { newest } from '@/sdui/kit/newest';
import { repeated } from '@/sdui/kit/repeated';
import type { ThisScreen } from '@/sdui/kit/thisScreen';

export interface ClickFetch {
  query?: string;
  context?: OperationContext;
  params?: AnyRecord & {
    /** The entry with the list that the answer fills, and the node that is shown there until it comes. */
    stateIdentifier?: string;
    shimmerJSON?: unknown;
  };
}

/** The list that each placeholder has replaced: it comes back when the answer brings no other. */
const hidden = new WeakMap<object, unknown>();

function showPlaceholder(list: string, node: unknown): unknown {
  const shown = entries()[list];
  const before = hidden.has(shown as object) ? hidden.get(shown as object) : shown;
  const placeholder = [node];
  hidden.set(placeholder, before);
  setEntries({ [list]: placeholder });
  return before;
}

/**
 * Sends the query of a press, and does what the answer says. False when a newer press for the same place has replaced
 * it.
 */
export async function fetchForClick(
  { query = '', context, params = {} }: ClickFetch,
  get: Get,
  screen: ThisScreen,
) {
  const { stateIdentifier: list = '', shimmerJSON, identifiers } = params;
  const repetition = repeated([query, params]);
  const restored = list && shimmerJSON ? { [list]: showPlaceholder(list, shimmerJSON) } : {};
  const update = (stateUpdates: AnyRecord) => screen.callBack({ params: { stateUpdates } });

  return newest(`click ${screen.key} ${list || JSON.stringify([query, params])}`, async (signal) => {
    let answer: unknown;
    if (!(await repetition.isDue(screen))) return false;
    try {
      answer = await sendLayoutCall({
        name: query,
        context,
        params: { ...entriesAt(identifiers, get), ...params },
      });
    } catch (error) {
      if (signal.aborted) return false;
      update(restored);
      throw error;
    }
    if (signal.aborted) return false;
    const { updateSubComponents, subComponents, stateIdentifiersToUpdate, ...next } = isRecord(answer)
      ? answer
      : {};
    update({
      ...(list && updateSubComponents ? { [list]: subComponents ?? [] } : restored),
      ...(isRecord(stateIdentifiersToUpdate) && stateIdentifiersToUpdate),
    });
    repetition.follow(() => callBackAll(next, screen));
    return true;
  });
}

/** An answer names one action, or several beside a list of their parameters. */
function callBackAll({ callBackName: names, callBackParams: params }: AnyRecord, screen: ThisScreen) {
  if (!names) return;
  const callbacks =
    Array.isArray(names) && Array.isArray(params)
      ? names.map((name, i) => [name, params[i]])
      : [[names, params]];
  for (const [action, params] of callbacks) screen.callBack({ action, params });
}
