import { type DataHook, withAttributes } from '@/core/layout';
import { directionOf, trendColour } from '@/core/money/change';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import { coinSummary } from './classes';
import { useWayOn } from './worth';

/** The placeholder until the portfolio has loaded. */
const outline = {
  isLoading: true,
  leftTitle1: '₹0',
  rightTitle1: '₹0',
  leftTitle2: '₹0',
  leftSubTitle2: 'Profit INR',
  rightTitle2: '0%',
  rightSubTitle2: 'Profit%',
};

/** What the user's coins are worth and have cost; in a second row, what they have gained or lost. */
export const usePortfolioTabSubHeaderRealtime: DataHook = (node) => {
  const attributes = useStore((_, entry) => {
    const summary = coinSummary(entry);
    if (parseAmount(summary.current_value) === undefined) return outline;
    const hasCoins = Object.keys(entry('portfolioData.portfolio_balance') ?? {}).length > 0;
    const words = summary.stringForNotAvailableData;
    const profit = parseAmount(summary.profit_loss) ?? 0;
    const isProfit = !!words || profit >= 0;
    const percentage = formatUnrealizedGain(summary.profit_loss_percentage, false);
    return {
      leftTitle1: formatCurrency(summary.current_value),
      rightTitle1:
        words ||
        summary.invested_value_with_fee_formatted_and_rounded ||
        formatCurrency(summary.invested_value),
      rightTitle2: words || `${percentage.replace('-', '')}%`,
      rightSubTitle2: isProfit ? 'Profit%' : 'Loss%',
      titleColor2: trendColour(words ? 1 : directionOf(percentage)),
      leftSubTitle2: hasCoins || words ? (profit >= 0 ? 'Profit INR' : 'Loss INR') : undefined,
      ...(profit !== 0 && { leftTitle2: words || formatCurrency(Math.abs(profit)) }),
    };
  });
  const isAwaited = attributes === outline;
  const wayOn = useWayOn(isAwaited, { height: 136 });
  return { itemData: wayOn ?? withAttributes(node, attributes), loading: isAwaited };
};
