import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import type { ActionDescriptor, DataHook, Json, JsonRecord, LayoutNode } from '@/core/layout';
import { distinct } from '@/core/lists';
import { compare } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, isRecord, mapRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { LIVE_SHARES } from '@/features/shared/balances/holdings';
import { classNamed, type Summaries, summariesOf } from './classes';
import { useWayOn } from './worth';

/** A holding as the backend sends it. */
type Holding = Readonly<AnyRecord>;
type Class = keyof Summaries;

const CAPTIONS = { footerLabel1: 'Current', footerLabel2: 'Invested' };
const VALUE = 'current_value_formatted_and_shortened';
const INVESTED = 'invested_value_with_fee_rounded_formatted_and_shortened';
const PROFIT = 'profit_loss_formatted_and_shortened';
const PERCENTAGE = 'profit_loss_percentage_formatted';

const properties = (values: AnyRecord) =>
  mapRecord(values, (value) => ({ type: 'all', value: value ?? '' })) as Record<string, { value?: Json }>;

/** The names of the asset classes in analytics events. */
const reported: Partial<Record<Class, string>> = {
  INDIAN_STOCKS: 'Indian Stocks',
  MUTUAL_FUNDS: 'Mutual Funds',
  USST: 'US Stocks',
};

function open(assetClass: Class, holding: Holding): ActionDescriptor {
  const { symbol, name, logo, category, sub_category, securityInfo } = holding;
  const isCoin = assetClass === 'CRYPTO';
  const isFund = assetClass === 'MUTUAL_FUNDS';
  const isShare = assetClass === 'INDIAN_STOCKS';
  const security = Array.isArray(securityInfo) ? securityInfo.find((each) => each?.symObj) : undefined;
  const figures = {
    currentValue: VALUE,
    investedValue: INVESTED,
    totalChange: PROFIT,
    percentageChange: PERCENTAGE,
  };
  const eventDetails = {
    component_name: 'Asset Card',
    event_name: 'Clicked',
    tenant: getAssetClassEventLogTenant(assetClass),
    event_properties: properties({
      page: 'Portfolio',
      assetClass: reported[assetClass] ?? 'Crypto',
      assetType: category,
      assetCap: sub_category,
      asset: name,
      assetName: name,
      ...(!isCoin && !isFund && mapRecord(figures, (field) => holding[field as string])),
    }),
    // the figures of a coin are read from the store when it is pressed, because they change all the time
    ...(isCoin && {
      state_identifiers: mapRecord(
        figures,
        (field) => `portfolioData.portfolio_balance.${symbol}.${field}`,
      ) as Record<string, string>,
    }),
  };
  return {
    name: 'goToPage',
    page: isFund ? 'MF_PORTFOLIO_ORDER_DETAILS' : isShare ? 'DYNAMIC' : 'ASSET',
    params: {
      ...(isShare && { pageName: 'IE_ASSET' }),
      symbol,
      name,
      coinIcon: logo,
      assetType: assetClass,
      symObj: security?.symObj ?? holding.symObj,
      schemeRiskStatus: holding.schemeRiskStatus,
      hapticReference: true,
      ...(!isCoin && { itemData: holding }),
      eventDetails,
    },
  };
}

/** Connects a card to the live values of its share. */
const live = (node: LayoutNode, { stream_symbol }: Holding, mapper: JsonRecord): LayoutNode =>
  stream_symbol
    ? {
        ...node,
        hookType: 'DYNAMIC',
        hookIdentifier: 'updateAttributes_main',
        dataFetchDetails: { stateKey: LIVE_SHARES, symbol: String(stream_symbol), mapper },
      }
    : node;

function position(holding: Holding): LayoutNode {
  const { name, title, quantity, inst_name } = holding;
  const side = (parseAmount(quantity) ?? 0) < 0 ? 'Sell' : 'Buy';
  const attributes = {
    assetName: title || name,
    assetQuantity: [inst_name, side, quantity].filter(Boolean).join(' · '),
    assetIcon: holding.logo,
    assetSymbol: holding.symbol,
    assetPrice: holding.last_price,
    assetProfit: holding.profit_loss,
    netQty: quantity,
    actions: { onClick: open('INDIAN_STOCKS', holding) },
  };
  return live({ type: 'portfolioAssetCardPositions', attributes }, holding, {
    assetPrice: 'ltpPrice',
    assetProfit: 'profit_loss_positions',
  });
}

function valued(assetClass: Class, holding: Holding): LayoutNode {
  // either of them may come without its sign
  const isProfit = [holding.profit_loss, holding[PERCENTAGE]].every((figure) => compare(figure, 0) >= 0);
  const attributes = {
    ...CAPTIONS,
    assetType: assetClass,
    coinName: holding.name,
    coinIcon: holding.logo,
    coinSymbol: holding.symbol,
    amount: assetClass === 'MUTUAL_FUNDS' ? undefined : holding.total_balance_formatted,
    percentChange: holding[PERCENTAGE],
    percentChangeWithSign: holding.profit_loss,
    percentChangeLabel: isProfit ? 'Profit%' : 'Loss%',
    footerLabel3: isProfit ? 'Total profit' : 'Total loss',
    footerValue1: holding[VALUE],
    footerValue2: holding[INVESTED],
    footerValue3: holding[PROFIT],
    actions: { onClick: open(assetClass, holding) },
  };
  return live({ type: 'portfolioAssetCardLite', attributes }, holding, {
    footerLabel3: 'profit_loss_label',
    percentChangeLabel: 'profit_loss_perc_label',
    footerValue1: 'current_value',
    footerValue3: 'profit_loss',
    percentChange: 'profit_loss_perc',
    percentChangeWithSign: 'profit_loss',
  });
}

/** The card of a coin. It reads its figures from the store itself, so that a new price only redraws this card. */
const coin = ({ symbol, name, logo }: Holding): LayoutNode => ({
  type: 'portfolioAssetCardLiteV2',
  attributes: {
    ...CAPTIONS,
    coinSymbol: symbol,
    coinName: name,
    coinIcon: logo,
    actions: { onClick: open('CRYPTO', { symbol, name, logo }) },
  },
});

const deposit = (holding: Holding): LayoutNode => ({
  type: 'fdInvestmentCard',
  attributes: { assetType: 'FIXED_DEPOSIT', forPortfolio: true, orderData: holding, page: 'Portfolio' },
});

function cardOf(assetClass: Class, holding: Holding): LayoutNode {
  if (assetClass === 'CRYPTO') return coin(holding);
  if (assetClass === 'FIXED_DEPOSIT') return deposit(holding);
  return holding.portfolio_type === 'positions' ? position(holding) : valued(assetClass, holding);
}

function cardsOf(assetClass: Class, balance: unknown) {
  const held = Object.entries((balance ?? {}) as object).filter(([, holding]) => isRecord(holding));
  // the same symbol may exist in two asset classes, and two deposits may be alike
  const names = distinct(held.map(([key, { symbol }]) => `${assetClass} ${symbol ?? key}`));
  return held.map(([, holding], i) => ({ ...cardOf(assetClass, holding), uid: names[i] }));
}

/**
 * Fills a list with all the user's holdings, or with those of one asset class if the layout names one. Until they have
 * come, the layout's own content is shown.
 */
export const usePortfolioAssetCardListRealtime: DataHook = (node) => {
  const { type } = node.attributes ?? {};
  const { subComponents, isAwaited } = useStore((state, entry) => {
    const { user } = state;
    const balances: Record<Class, unknown> = {
      USST: user.usPortfolioData.portfolio_balance,
      CRYPTO: entry('portfolioData.portfolio_balance'),
      INDIAN_STOCKS: user.iePortfolioData.portfolio_balance,
      FIXED_DEPOSIT: user.fixedDepositPortfolioData.portfolio_balance,
      MUTUAL_FUNDS: user.mutualFundPortfolioData.portfolio_balance,
    };
    const wanted = type ? [classNamed(type)] : (Object.keys(balances) as Class[]);
    const summaries = summariesOf(state, entry);
    const subComponents = wanted.flatMap((assetClass) => cardsOf(assetClass, balances[assetClass]));
    const isUnknown = wanted.some((assetClass) => !summaries[assetClass]);
    return { subComponents, isAwaited: isUnknown && !subComponents.length };
  });
  const wayOn = useWayOn(isAwaited, {});
  if (isAwaited) return { itemData: wayOn ?? (node.subComponents?.length ? node : null) };
  if (!subComponents.length) return { itemData: null };
  return { itemData: { ...node, attributes: { ...node.attributes, title: undefined }, subComponents } };
};
