/*
 * Fills layout nodes with live values from the store. One hook completes the card for the value of
 * all coins and reports it as loading until that value is known; the other ties the visibility of
 * a sheet to a single store entry, which its close action sets to false.
 */
import { type DataHook, withAttributes } from '@/core/layout';
import { directionOf } from '@/core/money/change';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { coinSummary, summaryFigures } from './classes';
import { loadEvent } from './loadEvent';
import { useCryptoNetWorthRealtime } from './worth';

/**
 * Keyed by the direction of the change: up, none or down. An unknown direction counts as none.
 */
const grounds = { '1': 'green05', '0': 'white_white', '-1': 'peach_secondary14' };

/** Fills the card for the value of all coins. Pages have different types of this card. */
export const usePortfolioWithRealtimeRates: DataHook = (node, ...screen) => {
  // Runs before any early return, as React needs the same hooks in each render.
  const card = useCryptoNetWorthRealtime(node, ...screen)?.itemData ?? node;
  const { profit, figures, netWorth, percentageChange } = useStore((_, entry) => {
    const summary = coinSummary(entry);
    // A known value without a profit counts as a profit of 0; an unknown value leaves it
    // undefined, which keeps the card loading.
    const isKnown = parseAmount(summary.current_value) !== undefined;
    return {
      profit: isKnown ? (parseAmount(summary.profit_loss) ?? 0) : undefined,
      figures: summaryFigures(summary),
      netWorth: summary.current_value,
      percentageChange: summary.profit_loss_percentage,
    };
  });
  if (profit === undefined) return { itemData: card, loading: true };
  if (node.type === 'portfolioSummaryCard') return { itemData: withAttributes(node, figures) };
  // The amount is formatted without its sign, so this label has to tell a loss of 250 from a gain
  // of 250.
  const bottomCardLabel = profit > 0 ? 'All time gain' : 'All time loss';
  const gridCard = { ...(node.attributes?.gridCard as object), bottomCardLabel };
  const worth = { type: 'Crypto', currency: 'INR', netWorth, percentageChange };
  return {
    itemData: withAttributes(card, {
      gridCard,
      pnlChange: formatCurrency(Math.abs(profit)),
      backgroundColor: grounds[directionOf(percentageChange) ?? 0],
      onLoadEvent: loadEvent(node.attributes?.onLoadEvent, worth),
    }),
  };
};

const OPEN = 'openPortfolioBottomSheet';

/** Opens and closes the sheet with the orders of one fund. */
export const usePortfolioDetailsBottomSheet: DataHook = (node) => {
  // Only `true` opens the sheet, so it stays closed while the entry is missing.
  const isVisible = useStore((_, entry) => entry(OPEN) === true);
  const onClose = { name: () => setEntries({ [OPEN]: false }) };
  return {
    itemData: withAttributes(node, { isVisible, actions: { ...node.attributes?.actions, onClose } }),
  };
};
