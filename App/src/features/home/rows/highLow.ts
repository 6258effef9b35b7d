/*
 * Fills the day's highest and lowest price into the direct children of a node, which it finds by
 * their identifiers.
 */
import type { DataHook, LayoutNode } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { useTracked } from '@/core/react/tracked';
import { readPath } from '@/core/records';
import { withAttributes } from '@/sdui/hooks/stateValues';

/** Puts the highest and the lowest price of the day, which the chart knows, into two texts of the page. */
export const useHighLowStatistics: DataHook = (node, route) => {
  const { highPrice, lowPrice } = useTracked((get) => get('graph.dayHighLow') as Record<string, string>);
  const currency = readPath(route, 'params.assetType') === 'USST' ? 'USD' : 'INR';
  const prices: Record<string, string | undefined> = {
    text2value_stat: highPrice,
    text5value_stat: lowPrice,
  };
  // `hasOwn` leaves out names that each object inherits, such as "toString". Other children pass
  // unchanged, and a price that formats to nothing shows as "--".
  const filled = (child: LayoutNode) =>
    child.componentIdentifier && Object.hasOwn(prices, child.componentIdentifier)
      ? withAttributes(child, {
          children: formatCurrency(prices[child.componentIdentifier], { currency }) || '--',
        })
      : child;
  return { itemData: { ...node, subComponents: node.subComponents?.map(filled) } };
};
