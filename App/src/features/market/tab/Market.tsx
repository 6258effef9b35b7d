import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { directionOf } from '@/core/money/change';
import { parseAmount } from '@/core/money/parse';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused, useWhileActive } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { type AnyRecord, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { GET_MARKET_LAYOUT, LOAD_MARKET_STATUS_DATA } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { MarketStatusFooter } from '@/design-system/financial/MarketStatusFooter';
import { CustomViewHOC } from '@/design-system/screens/CustomViewHOC';
import { InvertedRadius } from '@/design-system/screens/InvertedRadius';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { TABS_HEIGHT } from '@/features/market/lists/CategoryTabs';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

export interface MarketParams {
  /** The category to open on this visit only. */
  categoryKey?: string;
  assetType?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MARKET: MarketParams & AnyRecord;
  }
}

const MINUTE = 60_000;
const FOOTER = 58;
const request = { document: GET_MARKET_LAYOUT, variables: {}, stored: 'marketLayout' };
const body = { shimmerType: 'market' } as const;

/** The change of the whole market in a day, in percent. */
function useMarketChange() {
  const [change, setChange] = useState<number>();
  const follow = useCallback(
    () =>
      poll(async (signal) => {
        const answer = await ask(LOAD_MARKET_STATUS_DATA, { assetType: 'CRYPTO' }, { signal });
        const told = parseAmount(readPath(answer, 'data.overall_market'));
        if (told !== undefined) setChange(told);
      }, MINUTE),
    [],
  );
  useWhileActive(follow);
  return change;
}

/**
 * Passes the route's category to the tabs, and removes it from the route, so that the next visit does not open it
 * again.
 */
function useRequestedCategory(categoryKey = '') {
  const navigation = useNavigation();
  const isFocused = useFocused();
  const hand = useEffectEvent(() => {
    put('market', { categoryKey });
    navigation.setParams({ categoryKey: '', assetType: '' } as never);
  });
  useEffect(() => {
    if (isFocused && categoryKey) hand();
  }, [isFocused, categoryKey]);
}

const ways = { '1': 'up', '0': 'steady', '-1': 'down' };

/** The market of coins, as a tab of the app. */
export function Market({ route }: Partial<ScreenProps<'MARKET'>>) {
  const page = useServerPage(request);
  const change = useMarketChange();
  useRequestedCategory(route?.params?.categoryKey);

  const event = readPath(page.answer, 'logServiceEvent.marketPageLoad');
  useEffect(() => logEvent(event as EventDetails | undefined), [event]);
  const hasTraded = useStore((_, entry) => entry('has_traded_successfully'));
  useEffect(() => {
    if (hasTraded) void loadHoldingsOf('CRYPTO');
  }, [hasTraded]);

  const { card, screen } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: screen.black01 }]}>
      <CustomViewHOC removeLinearGrad={change !== undefined}>
        <View style={[styles.page, page.isLoading && styles.outline]}>
          <PageView page={page} body={body} isWhole />
        </View>
        {change !== undefined && (
          <>
            <InvertedRadius myStyle={styles.corners} />
            <View style={[styles.footer, { borderColor: card.black01 }]}>
              <MarketStatusFooter
                title={`Market is ${ways[directionOf(change) ?? 0]} in the last 24H`}
                percentChange={change}
                pt="xs"
                pb="xs"
              />
            </View>
          </>
        )}
      </CustomViewHOC>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // room for the title and the tabs, which come with the page
  outline: { paddingTop: 56 + TABS_HEIGHT },
  corners: { position: 'absolute', bottom: FOOTER, left: 0, right: 0, zIndex: 3 },
  footer: { height: FOOTER, paddingHorizontal: space(4), borderBottomWidth: 1 },
});
