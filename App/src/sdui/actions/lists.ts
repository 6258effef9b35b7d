import { entryAt, valueAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { Action } from '@/core/layout';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, mapRecord, own } from '@/core/records';
import { setEntryAt } from '@/data/store/entries';
import { snapshot } from '@/sdui/kit/actionValues';

/** The parameters, in which the entry replaces a text such as "$user.name". */
const parseVariables = (params: unknown, get: Get): AnyRecord =>
  mapRecord(params, (value) => {
    if (isRecord(value)) return parseVariables(value, get);
    return typeof value === 'string' && value.startsWith('$') ? entryAt(get, value.slice(1)) : value;
  });

type Edit = (list: readonly unknown[], params: AnyRecord, read: (key: unknown) => unknown) => unknown[];

const edits: Readonly<Record<string, Edit>> = {
  CREATE: (list, { objectIdentifiers }, read) => [...list, mapRecord(objectIdentifiers, read)],
  DELETE: (list, { idx }) => list.filter((_, i) => i !== idx),
  /** Sets one field of each element to the value of the widget with the element's number. */
  MODIFY: (list, { idx, targetKey }, read) =>
    list.map((element, i) => ({
      ...(element as object),
      [textOf(targetKey)]: read(`${textOf(idx)}-${i}_main`),
    })),
};

/** Edits a list in the component state. */
export const performArrayCRUD: Action<AnyRecord> = (request) => {
  const get = snapshot();
  const params = parseVariables(request.params, get);
  const path = textOf(params.stateIdentifier);
  const list = entryAt(get, path);
  const edited = own(edits, params.action)?.(Array.isArray(list) ? list : [], params, (key) =>
    valueAt(get, key),
  );
  if (edited) setEntryAt(path, edited);
};
