/*
 * Supplies the card about a coin that the user holds. The hook takes the symbol from the route,
 * the holding from the store and the number of open orders from the backend, and returns the
 * layout's card filled with these figures. Without a holding it returns a heading and a link to
 * the orders instead. The button for leaving a boosted position runs `exitBoost`, which joins the
 * layout's variables and the stored position in one query.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency, groupIndian } from '@/core/money/format';
import { box, node, text } from '@/core/nodes';
import { useOnReturn } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, isRecord, readKeys, readPath } from '@/core/records';
import { GET_TRADE_PENDING_ORDER_COUNT } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { runAction } from '@/sdui/kit/runAction';

/** The number of open orders for the coin. It is loaded again on each visit, because the user may have placed one. */
function usePendingOrders(symbol: string): number {
  const [count, setCount] = useState(0);
  // The answer may be a record with a `count` or the bare number. Whatever does not convert to a
  // number counts as 0, which hides the badge.
  const load = useLatest(
    (signal) => ask(GET_TRADE_PENDING_ORDER_COUNT, { symbol }, { signal }),
    (answer) => setCount(Number(isRecord(answer) ? answer.count : answer) || 0),
    { repeats: true },
  );
  // The effect event keeps `load` out of the dependencies, so the effect loads once on mount and
  // not again when a render brings another `load`. Later visits are left to `useOnReturn`.
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);
  useOnReturn(load);
  return count;
}

/**
 * Prefix of the keys in the query's identifiers and in the values sent with it;
 * `boostOrderSellBottomSheet_main` has to be the same in both.
 */
const BOOST_SHEET = 'boostOrderSellBottomSheet';

/** Opens the sheet for selling a boosted position, and asks the backend what it would bring now. */
function exitBoost({ attributes }: LayoutNode, symbol: string) {
  const given = readPath(attributes, 'actions.onBoostOrderExitClick.params.queries[0].variables');
  const position = readKeys(entries().portfolioBoostData, ['portfolio_balance', symbol]);
  // Later entries win: the stored position replaces the layout's variables of the same name, and
  // `symbol` and `identifiers` replace both. Either source may be undefined, which adds nothing.
  const query = {
    name: 'handleBoostExitClick',
    type: 'query',
    context: { tenant: 'CRYPTO' },
    variables: {
      ...(given as AnyRecord | undefined),
      ...(position as AnyRecord | undefined),
      symbol,
      identifiers: { [`${BOOST_SHEET}_main`]: true, portfolioBoostData: 'portfolioBoostData' },
    },
  };
  const eventDetails = {
    component_name: 'Portfolio Info Boost Exit',
    event_name: 'Clicked',
    event_properties: { symbol: { value: symbol } },
  };
  const value = { [`${BOOST_SHEET}_main`]: true, [`${BOOST_SHEET}_data_loading`]: true };
  return runAction('callAPI', { params: { eventDetails, queries: [query], value } });
}

/** What the user holds of the coin whose page is open, or a link to their orders when they hold nothing. */
export const useAssetPagePortfolioInfo: DataHook = (card, route) => {
  const params = (readPath(route, 'params') ?? {}) as AnyRecord;
  const symbol = String(params.symbol ?? params.assetCoinSymbol ?? '');
  const pending = usePendingOrders(symbol);
  // With 3 open orders the label is `3 Pending`; with none the badge is off and its label empty.
  const badge = {
    showBadge: pending > 0,
    badgeCount: pending,
    badgeLabel: pending > 0 ? `${pending} Pending` : '',
  };
  const held = useStore((_, entry) => {
    const holding = entry(`portfolioData.portfolio_balance.${symbol}`) as AnyRecord | undefined;
    // an unknown value must not look like 0
    const shown = (field: string) => holding?.[field] ?? '--';
    // Without a holding the selector returns undefined, and that is what leads to the link to the
    // orders below. A holding without a name gets the title `Your Portfolio`, since empty parts
    // are dropped before joining.
    return (
      holding && {
        title: ['Your', holding.name, 'Portfolio'].filter(Boolean).join(' '),
        assetBalance: groupIndian(holding.main_balance_formatted ?? holding.main_balance) || 0,
        assetCurrentValue: formatCurrency(holding.current_value_without_blocked_formatted) || '--',
        assetLockedAmount: formatCurrency(holding.current_total_blocked_value_formatted),
        assetLockedQuantity: holding.total_blocked_balance ?? 0,
        averageBuyPrice: shown('buy_average_price_formatted'),
        percentChange: holding.stringForNotAvailableData ? '--' : shown('profit_loss_percentage_formatted'),
      }
    );
  });

  const { type: assetType, actions } = card.attributes ?? {};
  // A function, because the two uses differ: the link without a holding has no event details,
  // while the filled card hands on those that the layout gave for its button.
  const orders = (eventDetails?: EventDetails) => ({
    name: 'goToPage' as const,
    page: 'ASSET_ORDERS',
    params: { symbol, assetType, eventDetails },
  });
  if (!held) {
    const title = `${params.name || symbol.toUpperCase()} History`;
    const history = node('verificationCard', {
      icon: 'history_white',
      title: 'Order & History',
      iconRight: 'right_triangle_arrow_white',
      backgroundColor: 'black01',
      titleColor: 'white',
      subTitleColor: 'grey01',
      badgeLabel: badge.badgeLabel,
      badgeVariant: 'popular',
      actions: { onClick: orders() },
    });
    const heading = text(title, { variant: 'value3', weight: 800, mb: 'sm' });
    // the code that draws the card may still be loading
    return { itemData: box({ mt: 'xxl' }, heading, box({ minHeight: 52 }, history)), loading: true };
  }
  // The layout's actions are spread first, so the three handlers here replace any of the same
  // name. `exitBoost` gets the original `card` and not the filled one, because it reads the
  // query's variables from the layout's `onBoostOrderExitClick`, which is overwritten here.
  const filled = withAttributes(card, {
    ...held,
    ...badge,
    symbol: symbol.toUpperCase(),
    ctaLabel: 'Order & History',
    actions: {
      ...actions,
      onBoostOrderExitClick: { name: () => exitBoost(card, symbol) },
      onCtaClick: orders(actions?.onCtaClick?.params?.eventDetails),
      onInfoClick: { name: 'openLockedDataInfo', params: { symbol } },
    },
  });
  // the card inside is fed already: with these names it would ask for itself again
  const shown = { ...filled, dataFetchType: undefined, hookType: undefined };
  return { itemData: { type: 'cardContainer', attributes: { mt: 'xxxl' }, subComponents: [shown] } };
};
