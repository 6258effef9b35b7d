import { useEffect, useState } from 'react';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useDebounce } from '@/core/react/useDebounce';
import { readPath } from '@/core/records';
import { FETCH_MUTUAL_FUND_MARKET_SEARCH_LIST } from '@/data/catalogue/funds';
import { useAsk } from '@/data/graphql/useAsk';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { nodesIn } from '@/features/shared/assets/useRows';
import { outlines } from './outlines';

const ENTRY = 'mfFilterSearchText';
const searchFor = (text: string) => setEntries({ [ENTRY]: text });

/** Milliseconds between the last key and the update of the list. */
const PAUSE = 200;

/** The field that narrows a long list of options. */
export const useOptionSearch: DataHook = (node) => {
  const [text, setText] = useState('');
  const settled = useDebounce(text, PAUSE);
  useEffect(() => searchFor(settled), [settled]);
  useEffect(() => () => searchFor(''), []);
  const clear = () => {
    setText('');
    searchFor('');
  };
  return {
    itemData: withAttributes(node, {
      value: text,
      showIcon: text !== '',
      actions: {
        ...node.attributes?.actions,
        onChange: { name: (typed: unknown) => setText(String(typed)) },
        onIconClick: { name: clear },
      },
    }),
  };
};

/** The options whose label contains the text, or all of them if none does. */
export function matching(options: readonly LayoutNode[], text: string) {
  // keyboards add a blank after a word that they have completed
  const word = text.trim().toLowerCase();
  const found = options.filter(({ attributes }) =>
    String(attributes?.label ?? '')
      .toLowerCase()
      .includes(word),
  );
  return found.length ? found : options;
}

export const useSearchedOptions: DataHook = (node) => {
  const text = useStore((_, entry) => String(entry(ENTRY) ?? ''));
  const params = { item: node, version: 'v2' };
  const { value, isCurrent, hasFailed, retry } = useAsk(FETCH_MUTUAL_FUND_MARKET_SEARCH_LIST, { params });
  const options = nodesIn(readPath(value, 'pageLayout.subComponents')) as readonly LayoutNode[];
  return {
    itemData: {
      ...node,
      subComponents: isCurrent ? matching(options, text) : outlines('80%', hasFailed && retry),
    },
  };
};
