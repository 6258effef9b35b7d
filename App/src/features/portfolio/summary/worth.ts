import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { add, compare, percentOf, subtract } from '@/core/money/decimal';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useOverdue } from '@/core/react/useOverdue';
import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';
import { loadHoldings } from '@/features/shared/balances/holdings';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { coinSummary, inRupees, isComplete, summariesOf, together } from './classes';

const again = tryAgain(loadHoldings);

/** When the user has waited too long for their holdings: a node that offers another try. */
export function useWayOn(isAwaited: boolean, style: AnyRecord): LayoutNode | undefined {
  const isOverdue = useOverdue(isAwaited);
  const attributes = { justifyContent: 'center', style };
  return isOverdue ? { type: 'cardContainer', attributes, subComponents: [again] } : undefined;
}

/**
 * A placeholder of the same height as the card, so that nothing moves when its figures arrive. It has that of the card
 * without figures, if that is given.
 */
function useOutline({ attributes }: LayoutNode, isAwaited: boolean, height: number, card?: LayoutNode) {
  const style = { ...marginStyle((attributes ?? {}) as Margins), height, borderRadius: 12 };
  const wayOn = useWayOn(isAwaited, style);
  const placeholder = card
    ? { type: 'shimmer', attributes: { style: { ...style, height: 'auto' } }, subComponents: [card] }
    : { type: 'shimmer', attributes: { style } };
  return wayOn ?? attributes?.loadingJSON ?? placeholder;
}

const signed = (amount: string) => (compare(amount, 0) > 0 ? '+' : '') + formatCurrency(amount);

/** What the user's coins are worth, and what they have gained. The day's gain is the layout's: it knows what was bought. */
export const useCryptoNetWorthRealtime: DataHook = (node) => {
  const { isBottomTailVisible, bottomTailText } = node.attributes ?? {};
  const attributes = useStore((_, entry) => {
    const { current_value, invested_value, stringForNotAvailableData: unknown } = coinSummary(entry);
    if (parseAmount(current_value) === undefined) return undefined;
    const gain = subtract(current_value, invested_value);
    const percentage = percentOf(gain, invested_value);
    const boosted = Object.keys(entry('portfolioBoostData.portfolio_balance') ?? {}).length;
    return {
      netWorth: formatCurrency(current_value),
      change: unknown || signed(gain),
      percentageChange: unknown ? '--' : formatUnrealizedGain(percentage, false),
      percentSign: Number(percentage),
      isPercentagePositive: compare(gain, 0) >= 0,
      hasPillCta: compare(current_value, 0) > 0,
      isBottomTailVisible: isBottomTailVisible ?? boosted > 0,
      bottomTailText: bottomTailText ?? boosted,
    };
  });
  const outline = useOutline(node, !attributes, 140);
  return { itemData: attributes ? withAttributes(node, attributes) : outline };
};

/** Fills a card with the rupees in the wallet, including those in open orders. */
export const useWalletBalanceRealtime: DataHook = (node) => {
  const balance = useStore((_, entry) => {
    const { inr_free_balance, inr_blocked_balance } = coinSummary(entry);
    if (parseAmount(inr_free_balance) === undefined) return '--';
    return formatCurrency(add(inr_free_balance, inr_blocked_balance));
  });
  const { actions } = node.attributes ?? {};
  const onClick = actions?.onClick;
  return {
    itemData: withAttributes(node, {
      title: balance,
      subTitle: 'Wallet Balance',
      ...(onClick && {
        actions: { ...actions, onClick: { ...onClick, params: { ...onClick.params, assetIndex: 0 } } },
      }),
    }),
  };
};

/** Fills a card with the total value of all asset classes that are open to the user. */
export const useUserInvestmentInfo: DataHook = (node) => {
  const attributes = useStore((state, entry) => {
    const summaries = summariesOf(state, entry);
    if (!isComplete(summaries)) return undefined;
    const value = together(inRupees(summaries, 'current_value'));
    const invested = together(inRupees(summaries, 'invested_value'));
    return {
      amount: formatCurrency(value, { stripTrailingZeros: true }),
      percentChange: formatUnrealizedGain(percentOf(subtract(value, invested), invested), false),
    };
  });
  const outline = useOutline(node, !attributes, 80, {
    type: node.type,
    attributes: { ...node.attributes, amount: '--' },
  });
  return { itemData: attributes ? withAttributes(node, attributes) : outline };
};
