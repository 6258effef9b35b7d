import { useState } from 'react';
import { entryAt } from '@/core/entries';
import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import { useDebounce } from '@/core/react/useDebounce';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { detailsOf } from '@/sdui/kit/hookValues';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';
import { tryAgain } from '@/sdui/kit/tryAgain';

interface Details {
  query?: string;
  /** The entry of the search field. */
  inputStateKey?: string;
  /** The attribute that gets the results. */
  searchListUpdatekey?: string;
  isSearchInput?: boolean;
  networkOnly?: boolean;
  /** Path of a value in the store. When it changes, the search is sent again. */
  isChangedReduxKey?: string;
  /** Up to this length of the text, `initialEmptyStateJSON` is shown while there are no results. */
  minSearchLength?: number;
  initialEmptyStateJSON?: LayoutNode;
  emptyStateJSON?: LayoutNode;
  componentLoadingStateJSON?: LayoutNode;
}

/** Shows what the server finds for the text of a search field, while the user types. */
export const useSearchResponse: DataHook<Details> = (node) => {
  const details = detailsOf(node);
  const { searchListUpdatekey: attribute, isChangedReduxKey, minSearchLength = 2 } = details;
  const { typed, isChanged } = useTracked((get) => ({
    typed: readPath(entryAt(get, details.inputStateKey), 'value') as string | undefined,
    isChanged: isChangedReduxKey ? get(isChangedReduxKey) : undefined,
  }));
  const text = useDebounce(typed, 100);
  const [isEmpty, setEmpty] = useState(true);
  const [results, setResults] = useState<AnyRecord>({});
  const [hasFailed, setFailed] = useState(false);
  const [attempts, setAttempts] = useState(0);
  const [failure] = useState(() => tryAgain(() => setAttempts((before) => before + 1)));

  const params = { searchInput: text?.trim(), isChanged };
  const isLoading = useLayoutQuery({
    name: details.query,
    params,
    trigger: [params, attempts],
    isCached: !details.networkOnly,
    failed: () => {
      setFailed(true);
      // the results that are shown belong to another text
      setResults({});
    },
    answered: (answer) => {
      setFailed(false);
      if (!isRecord(answer)) return;
      setEmpty(!!answer.isEmpty);
      logEvent(answer.eventDetails as EventDetails | undefined);
      if (details.isSearchInput && attribute) setResults({ [attribute]: answer.data });
    },
  });

  const isShort = text !== undefined && text.length <= minSearchLength;
  const placeholder =
    (isEmpty && isShort && details.initialEmptyStateJSON) ||
    // as long as the server is asked, nobody knows whether there are results
    (isLoading && details.componentLoadingStateJSON) ||
    (hasFailed && !isLoading && failure) ||
    (isEmpty && !isLoading && details.emptyStateJSON);
  return { itemData: placeholder || withAttributes(node, results) };
};
