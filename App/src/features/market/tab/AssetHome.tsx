import { useEffectEvent, useLayoutEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { withAttributes } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { useWidth } from '@/core/react/useWidth';
import { equalShare, readPath } from '@/core/records';
import { GET_ASSET_CLASS_HOME_LAYOUT } from '@/data/catalogue/home';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { useBackKey } from '@/sdui/page/Dynamic';
import type { DynamicParams } from '@/sdui/page/dynamicRequest';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { AssetHomeLoadingState } from './AssetHomeLoadingState';

interface AssetHomeParams extends Pick<DynamicParams, 'handleBackDetails'> {
  /** The asset class, in any of its names. */
  asset?: string;
  /** Where the user came from. */
  from?: string;
  readonly [param: string]: unknown;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ASSETHOME: AssetHomeParams;
    FD_HOME: AssetHomeParams;
    PORTFOLIO: AssetHomeParams;
  }
}

/** What the backend wants to know of the user. */
const useFacts = () =>
  useStore(({ authReducer, user }) => ({
    ieAppId: authReducer.ieAppId,
    ieUserID: authReducer.ieUserID,
    riskProfileStatus: user.riskProfileMutualFunds,
    is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? false,
    mf_workflow_status: user.MFKYCData.mf_workflow_status,
  }));

const versions = { version: 'v1', mfVersion: 'v3', stakingVersion: 'v4' };

/** Opens the tab that was chosen last, by the user or by an action. Without one, it opens the tab of the route. */
function useOpenTab(routeName: string): Patches {
  const { selected, nested } = useStore((_, entry) => ({
    selected: entry('assetHomeSelectedTab'),
    nested: entry('nestedSelectedTabData'),
  }));
  return useMemo(
    () => ({
      collapsibleTabContainer: (node) => {
        const tabs = node.attributes?.tabRoutes;
        const place = Array.isArray(tabs)
          ? tabs.indexOf(typeof selected === 'string' ? selected : routeName)
          : -1;
        return withAttributes(node, {
          selectedTabIndex: place < 0 ? undefined : place,
          selectedNestedTabIndex: readPath(nested, `${place}.selectedNestedIndex`),
        });
      },
    }),
    [selected, nested, routeName],
  );
}

/** The entries in which all homes keep their open tab. */
const TAB = ['assetHomeSelectedTab', 'assetHomeSelectedTabParams', 'nestedSelectedTabData'] as const;
type Tab = Partial<Record<(typeof TAB)[number], unknown>>;

const forget = (names: readonly string[] = TAB) =>
  setEntries(Object.fromEntries(names.map((name) => [name, undefined])));

const tabNow = (): Tab => {
  const held = entries();
  return Object.fromEntries(TAB.map((name) => [name, held[name]]));
};

/**
 * A home empties these entries when it closes, except those that were written while it was covered: a link that leads to
 * the home below has done that. Without such a link, that one goes back to its own tab.
 */
function useOwnTab(route: object) {
  const isFocused = useFocused();
  const noted = useRef<{ route: object; tab: Tab }>(undefined);
  // draws again when the user opens another tab
  useStore((_, entry) => TAB.map(entry));
  useLayoutEffect(() => {
    if (!isFocused) return;
    const tab = tabNow();
    const isEmptied = TAB.every((name) => tab[name] === null);
    if (isEmptied && noted.current?.route === route) setEntries(noted.current.tab);
    else noted.current = { route, tab };
  });
  /** What they held when another page has covered this home. */
  const covered = useRef<Tab>(undefined);
  useLayoutEffect(() => {
    covered.current = isFocused ? undefined : tabNow();
  }, [isFocused]);
  const leave = () => {
    const before = covered.current;
    const now = tabNow();
    const kept = TAB.filter((name) => before && equalShare(before[name], now[name]) !== before[name]);
    // the last entry is also written by lists that have loaded late
    const isLinked = kept.some((name) => name !== 'nestedSelectedTabData');
    forget(TAB.filter((name) => !isLinked || !kept.includes(name)));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads what was noted last
  useLayoutEffect(() => leave, []);
}

/** Not `ScreenProps`: MARKET and ORDERS, too, are declared by the screens that other users have under these names. */
interface AssetHomeProps {
  route: { name: string; params?: AssetHomeParams };
}

function AssetHomePage({ route }: AssetHomeProps) {
  const { params = {}, name } = route;
  const facts = useFacts();
  const width = useWidth();
  const page = useServerPage({
    document: GET_ASSET_CLASS_HOME_LAYOUT,
    variables: { params: { ...versions, ...facts, width, ...params, from: params.from ?? '' } },
    dependsOn: useIdentityProgress(),
    tenant: getAssetClassQueryTenant(params.asset),
  });
  const patches = useOpenTab(name);
  useBackKey(params);
  const { screen } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <PageView page={page} patches={patches} isWhole outline={<AssetHomeLoadingState />} />
    </View>
  );
}

/** How many homes are open, one above the other. */
let openHomes = 0;

/**
 * The home of an asset class: a header above tabs, each with a route of its own. Another class gets a new page, so that
 * nothing of the last one stays.
 */
export function AssetHome(props: AssetHomeProps) {
  const { name } = props.route;
  const begin = useEffectEvent(() => {
    // the home below this one may have left its own tab there, which would open in place of the page that was asked for
    if (openHomes && entries().assetHomeSelectedTab !== name) forget();
  });
  useLayoutEffect(() => {
    begin();
    openHomes += 1;
    return () => {
      openHomes -= 1;
    };
  }, []);
  useOwnTab(props.route);
  return <AssetHomePage key={getAssetClassQueryTenant(props.route.params?.asset)} {...props} />;
}
