import { calculatedENV } from '@/core/config/settings';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { directionOf, trendColour } from '@/core/money/change';
import { add, compare, cutAmount, percentOf, subtract } from '@/core/money/decimal';
import { formatChangePercent } from '@/core/money/format';
import { type AnyRecord, isRecord, own, readKeys } from '@/core/records';
import { PORTFOLIO_MARKET_CAP_CARD, PORTFOLIO_MARKET_CAP_GROWTH } from '@/data/catalogue/portfolio';
import { useAsk } from '@/data/graphql/useAsk';
import { useStore } from '@/data/store/useStore';
import { cardList, cardOf } from '@/features/shared/assets/cardList';
import { useCategory } from './pills';

type Operation = typeof PORTFOLIO_MARKET_CAP_CARD | typeof PORTFOLIO_MARKET_CAP_GROWTH;

/** Asks the backend about the chosen category. */
function useCategoryAnswer(operation: Operation) {
  const params = useCategory();
  return useAsk(operation as typeof PORTFOLIO_MARKET_CAP_CARD, { params });
}

/** The card of one coin, made from the layout's template. */
function coinCard(template: LayoutNode, coin: AnyRecord, currentIndex: number, totalData: number) {
  const { coinSymbol = '', coinFullName = '', percentageChange = '', logo = '' } = coin;
  const shown = {
    totalData,
    currentIndex,
    coinSymbol,
    coinName: coinFullName,
    percentChange: percentageChange,
    coinIcon: logo,
  };
  return cardOf(template, String(coinSymbol), shown, (event) => ({
    ...event,
    event_properties: {
      assetClass: { value: 'Crypto' },
      assetType: { value: String(coinSymbol) },
      assetCap: { value: String(coinFullName) },
    },
  }));
}

/** Fills a list with the user's coins in the chosen category. */
export const usePortfolioListRealtime: DataHook = (node) =>
  cardList(node, useCategoryAnswer(PORTFOLIO_MARKET_CAP_CARD), coinCard);

const NAMES = { large_cap: 'Large Cap', mid_cap: 'Mid Cap', small_cap: 'Small Cap' };

/** What the user's coins of the chosen category have gained, at the prices of the moment. */
export const useMarketCapGrowthData: DataHook = (node) => {
  const { value, isCurrent } = useCategoryAnswer(PORTFOLIO_MARKET_CAP_GROWTH);
  const symbols = isRecord(value) && Array.isArray(value.coinSymbols) ? value.coinSymbols : [];
  const growth = useStore((_, entry) => {
    const held = symbols
      .map((symbol) => readKeys(entry('portfolioData.portfolio_balance'), [String(symbol)]))
      .filter(isRecord);
    const invested = add(...held.map((holding) => holding.invested_value));
    if (compare(invested, 0) === 0) return undefined;
    const worth = add(...held.map((holding) => holding.current_value));
    return cutAmount(percentOf(subtract(worth, invested), invested), 2);
  });
  const id = useCategory().id;
  if (!isCurrent || growth === undefined) return { itemData: null, loading: !isCurrent };

  const direction = directionOf(growth) ?? 0;
  const category = own(NAMES, id);
  const caption = ` ${direction < 0 ? 'Loss' : 'Growth'}${category ? ` with ${category}` : ''}!`;
  const words = (part: LayoutNode) =>
    part.componentIdentifier === 'growth_percentage'
      ? { children: formatChangePercent(growth), color: trendColour(direction) }
      : { children: caption, color: 'white' };
  const picture = `${calculatedENV('ASSET_URL')}/assets/market_${direction > 0 ? 'up' : 'down'}.png`;
  const src = direction ? picture : '';
  const parts = node.subComponents?.map((part) =>
    part.subComponents?.length
      ? {
          ...part,
          subComponents: part.subComponents.map((text) =>
            withAttributes(text, { text: undefined, ...words(text) }),
          ),
        }
      : withAttributes(part, { src }),
  );
  return { itemData: { ...withAttributes(node, { isVisible: true }), subComponents: parts } };
};
