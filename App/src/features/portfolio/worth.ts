import { entryAt, entryPath } from '@/core/entries';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { add, compare, cutAmount, multiply, percentOf, subtract } from '@/core/money/decimal';
import { formatCurrency, formatUnrealizedGain, groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { type Get, useTracked } from '@/core/react/tracked';
import type { AnyRecord } from '@/core/records';
import type { PortfolioRecord } from '@/data/store/portfolioRecord';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';
import { dayGain } from './valuation/dayGain';

const cryptoOf = (get: Get) => (entryAt(get, 'portfolioData') ?? {}) as Partial<PortfolioRecord>;
const summaryAt = (get: Get, path: string) => (get(`${path}.portfolio_summary`) ?? {}) as AnyRecord;

/** In place of a card whose figures are not known yet, so that nothing moves when they are. */
const outline = ({ attributes = {} }: LayoutNode, height: number): LayoutNode => ({
  type: 'shimmer',
  attributes: { style: { ...marginStyle(attributes as Margins), height, borderRadius: 12 } },
});

const signed = (amount: string) => (compare(amount, 0) > 0 ? '+' : '') + formatCurrency(amount);

/** What the user's coins are worth, and what they have gained today and altogether. */
export const useCryptoNetWorthRealtime: DataHook = (node) => {
  const attributes = useTracked((get) => {
    const { portfolio_summary: summary = {}, portfolio_balance = {} } = cryptoOf(get);
    const { current_value, invested_value, stringForNotAvailableData: unknown } = summary;
    if (parseAmount(current_value) === undefined) return undefined;
    const today = dayGain(
      Object.entries(portfolio_balance).map(([symbol, holding]) => ({
        value: holding.current_value,
        change: entryAt(get, `allCoins.${symbol}.change_day`),
      })),
    );
    const gain = subtract(current_value, invested_value);
    const percentage = percentOf(gain, invested_value);
    const boosted = Object.keys(entryAt(get, 'portfolioBoostData.portfolio_balance') ?? {}).length;
    return {
      netWorth: formatCurrency(current_value),
      change: unknown || signed(gain),
      percentageChange: unknown ? '--' : formatUnrealizedGain(percentage, false),
      percentSign: Number(percentage),
      isPercentagePositive: compare(gain, 0) >= 0,
      dayChange: today && signed(today.amount),
      dayPercentageChange: today ? formatUnrealizedGain(today.percentage, false) : '--',
      isPercentagePositiveOneDay: compare(today?.amount, 0) >= 0,
      hasPillCta: compare(current_value, 0) > 0,
      isBottomTailVisible: boosted > 0,
      bottomTailText: boosted,
    };
  });
  return { itemData: attributes ? withAttributes(node, attributes) : outline(node, 140) };
};

/** The rupees in the wallet, those in open orders included. */
export const useWalletBalanceRealtime: DataHook = (node) => {
  const balance = useTracked((get) => {
    const { inr_free_balance, inr_blocked_balance } = summaryAt(get, entryPath('portfolioData'));
    return inr_free_balance === undefined ? '--' : formatCurrency(add(inr_free_balance, inr_blocked_balance));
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

/** Rupees for a dollar, when no portfolio tells. */
const USUAL_RATE = 80;

/** What all asset classes that the user has are worth together. */
export const useUserInvestmentInfo: DataHook = (node) => {
  const attributes = useTracked((get) => {
    const crypto = summaryAt(get, entryPath('portfolioData'));
    if (parseAmount(crypto.current_value) === undefined) return undefined;
    const has = (flag: string) => get(`authReducer.authState.${flag}`) === true;
    const us = summaryAt(get, 'user.usPortfolioData');
    const rate = crypto.usd_inr ?? us.usd_inr ?? USUAL_RATE;
    const portfolios = [
      crypto,
      ...(has('isFixedDepositEnabled') ? [summaryAt(get, 'user.fixedDepositPortfolioData')] : []),
      ...(has('isMutualFundsEnabled') ? [summaryAt(get, 'user.mutualFundPortfolioData')] : []),
    ];
    const total = (field: 'current_value' | 'invested_value') =>
      add(
        ...portfolios.map((summary) => summary[field]),
        has('isUSStockEnabled') ? multiply(us[field], rate) : 0,
      );
    const [value, invested] = [total('current_value'), total('invested_value')];
    return {
      amount: formatCurrency(value, { stripTrailingZeros: true }),
      percentChange: groupIndian(cutAmount(percentOf(subtract(value, invested), invested), 2)),
    };
  });
  return { itemData: attributes ? withAttributes(node, attributes) : outline(node, 88) };
};
