import { createElement, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { keptAnswer } from '@/core/storage/keptAnswer';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { loadHoldings } from '@/features/shared/balances/holdings';
import type { Patches } from '@/sdui/page/patchNodes';
import { readPage, type ServerLayout } from '@/sdui/page/readPage';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { CoinsList } from './CoinsList';

interface PortfolioParams {
  pageName?: string;
  /** The asset class, as queries name it. */
  assetClass?: string;
  /** The user is on this page. Nothing is loaded before that. */
  isFocused?: boolean;
}
export interface NewPortfolioProps extends PortfolioParams {
  /** The route, when the portfolio is a screen of its own. */
  route?: { params?: PortfolioParams };
}

const PAGE = 'PORTFOLIO_SCREEN';
const CRYPTO = 'CRYPTO';

/**
 * Key under which the page is stored, one for each page and asset class. The page for coins has a fixed key, because it
 * is also stored before the PIN is typed.
 */
const keptAs = (pageName: string, assetClass: string) =>
  pageName === PAGE && assetClass === CRYPTO
    ? 'portfolioLayout'
    : `portfolioLayout ${pageName} ${assetClass}`;

/** The list of the user's coins. It is loaded separately from the page. */
const coins: LayoutNode = {
  type: 'cardContainer',
  uid: 'coins',
  attributes: { radius: 'zero', px: 'sm', children: createElement(CoinsList) },
};
/** The position of the coins among the nodes of the page. */
const PLACE = 3;

const look = {
  isNativeView: true,
  isAbsoluteHeader: true,
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  isFooterFirst: false,
};

const withCoins = (layout: ServerLayout): ServerLayout => ({
  ...layout,
  attributes: { ...look, ...layout.attributes },
  nodes:
    layout.nodes.length > PLACE
      ? [...layout.nodes.slice(0, PLACE), coins, ...layout.nodes.slice(PLACE)]
      : layout.nodes,
});

/** Removes the balances from a stored page, because they are out of date. */
const withoutBalances: Patches = { portfolioHackingComp: ({ attributes: _, ...node }) => node };

/** The portfolio: a tab of the app, and also a part of other pages. */
export function NewPortfolio({ route, ...own }: NewPortfolioProps) {
  const given: PortfolioParams = route?.params ?? own;
  const { pageName = PAGE, assetClass = CRYPTO, isFocused = false } = given;
  const stored = keptAs(pageName, assetClass);
  const [isKept, setKept] = useState(() => !!readPage(keptAnswer(stored))?.nodes.length);
  const params = useStore(({ authReducer, user }) => ({
    userId: user.userId,
    assetClass,
    isSuperAppHome: authReducer.authState.isSuperAppHome,
  }));
  const page = useServerPage({
    document: FETCH_DYNAMIC_LAYOUT,
    variables: { page: pageName, params },
    tenant: assetClass,
    stored,
    // the stored page is used until the user trades or pulls
    skip: isKept || !isFocused,
    isCovered: !isFocused,
  });
  const { layout, answeredAt } = page;
  // the stored page may turn out to be unusable
  if (isKept && !layout) setKept(false);

  const refresh: typeof page.refresh = (reason) => {
    if (reason !== 'changed') void loadHoldings();
    return page.refresh(reason);
  };
  const reload = useEffectEvent(async (reason: 'changed' | 'pull') => {
    await refresh(reason);
    // also after a failure, because the surrounding page shows its refresh spinner until then
    setEntries({ tabularScreenOnRefreshLoading: false });
  });
  const isSeen = useFocused() && isFocused;
  const hasTraded = useStore((_, entry) => entry('has_traded_successfully') === true);
  useEffect(() => {
    if (hasTraded && isSeen) void reload('changed');
  }, [hasTraded, isSeen]);
  // inside a page of tabs, that page is pulled down, and tells it by this entry
  const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  useEffect(() => {
    if (isPulled && isSeen) void reload('pull');
  }, [isPulled, isSeen]);
  useEffect(() => {
    if (answeredAt) setEntries({ tabularScreenOnRefreshLoading: false, has_traded_successfully: false });
  }, [answeredAt]);

  const shown = useMemo(() => layout && withCoins(layout), [layout]);
  const isPart = useContext(ScrolledContext);
  return (
    <PageView
      page={{ ...page, layout: shown, refresh }}
      patches={answeredAt ? undefined : withoutBalances}
      body={{ shimmerType: 'portfolio' }}
      isWhole={isPart}
      isPart={isPart}
    />
  );
}
