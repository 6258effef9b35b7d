import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { readPath } from '@/core/records';
import { useStore } from '@/data/store/useStore';

/** Formats a price with all its decimals, because a coin may cost less than a paisa. */
function shown(price = '', currency: string): string {
  const [, decimals = ''] = price.split('.');
  return formatCurrency(price, { currency, precision: Math.max(2, decimals.length) }) || '--';
}

/** Puts the highest and the lowest price of the day, which the chart knows, into two texts of the page. */
export const useHighLowStatistics: DataHook = (node, route) => {
  const { highPrice, lowPrice } = useStore(({ graph }) => graph.dayHighLow);
  const currency = readPath(route, 'params.assetType') === 'USST' ? 'USD' : 'INR';
  const prices: Record<string, string | undefined> = {
    text2value_stat: highPrice,
    text5value_stat: lowPrice,
  };
  const filled = (child: LayoutNode) =>
    child.componentIdentifier && Object.hasOwn(prices, child.componentIdentifier)
      ? withAttributes(child, { children: shown(prices[child.componentIdentifier], currency) })
      : child;
  return { itemData: { ...node, subComponents: node.subComponents?.map(filled) } };
};
