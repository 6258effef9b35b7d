import { useEffect, useState } from 'react';
import { entryAt } from '@/core/entries';
import { type DataHook, withAttributes } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, mapRecord, readPath } from '@/core/records';
import { removeEntries, setEntries } from '@/data/store/entries';
import { chosenAttributes, detailsOf, type FilledCondition, fieldAttributes } from '@/sdui/kit/hookValues';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';

interface Details {
  /** The entry from which each attribute is taken. */
  mapper?: AnyRecord;
  condition?: FilledCondition;
  /** Looks up what is typed, such as a bank by its code. The keys of `params` take the text. */
  query?: string;
  params?: AnyRecord;
}

const SHORT = 2;
const NOT_FOUND_OUT = 'We could not look this up. Please type it again';

/** Shows the text of a form's field and the complaint beside it, and looks up what is typed. */
export const useInputChangeHook: DataHook<Details> = (node) => {
  const { mapper, condition, query, params } = detailsOf(node);
  const { attributes, typed, error } = useTracked((get) => {
    const entry = entryAt(get, node.stateIdentifier);
    return {
      attributes: {
        ...mapRecord(mapper, (key) => entryAt(get, key)),
        ...(condition && chosenAttributes(condition, get)),
        ...fieldAttributes(node, get),
      },
      typed: readPath(entry, 'value'),
      error: readPath(entry, 'error'),
    };
  });

  // after the first text that is long enough and has no error, every change is looked up
  const [isAsked, setAsked] = useState(false);
  if (!isAsked && String(typed ?? '').length > SHORT && error === '') setAsked(true);
  const asked = mapRecord(params, () => typed);
  const question = JSON.stringify(asked);
  const [found, setFound] = useState<{ key: string; question: string }>();
  const [hasFailed, setFailed] = useState(false);
  const isLoading = useLayoutQuery({
    name: isAsked ? query : undefined,
    params: asked,
    failed: () => setFailed(true),
    answered: (answer) => {
      setFailed(false);
      const key = readPath(answer, 'stateIdentifier');
      if (typeof key !== 'string') return;
      setEntries({ [key]: readPath(answer, 'data') });
      setFound({ key, question });
    },
  });
  // what was found must not stay beside another text, not even while that is looked up
  const old = found && found.question !== question ? found.key : undefined;
  useEffect(() => {
    if (old) removeEntries([old]);
  }, [old]);
  const complaint = hasFailed && !isLoading && !error ? { errorMessage: NOT_FOUND_OUT } : {};
  return { itemData: withAttributes(node, { ...attributes, ...complaint }) };
};
