import { useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useAnswer } from '@/core/react/useAnswer';
import { readPath } from '@/core/records';
import { SEARCH_LAYOUT } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { readPage } from '@/sdui/page/readPage';
import { useOtherClasses } from './classes';

interface Category {
  label: string;
  /** The kinds of assets in it. */
  value: readonly string[];
}
const TABS = 'customTabBars';
const categoriesIn = (nodes: readonly LayoutNode[] = []) => {
  const tabs = nodes.find(({ type }) => type === TABS)?.attributes?.tabs;
  return (Array.isArray(tabs) ? tabs : []) as readonly Category[];
};

/**
 * What the search page shows before the user types: recent searches, trending assets, and the categories to choose
 * from.
 */
export function useOffer(userInput: string, assetTypes: readonly string[], forPriceAlert: boolean) {
  const [times, setTimes] = useState(0);
  const classes = useOtherClasses();
  const { value, hasFailed, retry } = useAnswer(
    JSON.stringify([assetTypes, times]),
    async (signal) => {
      const params = { assetTypes, userInput, forPriceAlert, ...classes, version: 'v2' };
      const tenant = assetTypes.includes('crypto') ? 'CRYPTO' : 'MUTUAL_FUNDS';
      const answer = await ask(SEARCH_LAYOUT, { params }, { tenant, signal });
      const layout = readPage(answer);
      if (!layout) throw new Error('the answer is no layout');
      return { assetTypes, nodes: layout.nodes, events: readPath(answer, 'logServiceEvent') };
    },
    { repeats: true },
  );
  const hasCategories = !forPriceAlert && (classes.isUSStockEnabled || classes.isMutualFundsEnabled);
  return {
    ...classes,
    categories: hasCategories ? categoriesIn(value?.nodes) : [],
    events: value?.events,
    /** Undefined until the nodes for the chosen category have arrived. */
    nodes:
      value && String(value.assetTypes) === String(assetTypes)
        ? value.nodes.filter(({ type }) => type !== TABS)
        : undefined,
    hasFailed,
    retry,
    renew: () => setTimes(times + 1),
  };
}
