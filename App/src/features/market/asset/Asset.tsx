import { useMemo } from 'react';
import type { JsonRecord } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { readPath } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { useTheme } from '@/design-system/theme/useTheme';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { isUserKnown } from '@/features/shared/user/userData';
import { renderPlain } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { Screen } from '@/sdui/page/LayoutNodes';
import { AssetHeader } from './AssetHeader';
import { buyFrom, buyRisky, nextSteps } from './buying';
import { LockedSheet } from './LockedSheet';
import { PriceOverview } from './PriceOverview';
import { PriceRecord } from './PriceRecord';
import { RiskSheet } from './RiskSheet';
import { assetIn } from './route';
import { StateSheet } from './StateSheet';
import { TradeBar } from './TradeBar';
import { isReadyToTrade, useTradeRules } from './tradeRules';
import { useAssetNodes } from './useAssetNodes';
import { useAssetPage } from './useAssetPage';
import {
  useHoldingLogged,
  useOrderPads,
  useOwnState,
  useRefusal,
  useReturnAfterCheck,
  useRisk,
} from './visit';

const outline = [160, 220].map((height) => (
  <Shimmer key={height} style={{ height, borderRadius: 12, marginTop: 24 }} />
));

function AssetPage({ route }: ScreenProps<'ASSET'>) {
  const { symbol, assetType, isCoin, ...told } = assetIn(route.params);
  useOwnState();
  useReturnAfterCheck(symbol);
  const { isReady, isKnown } = useStore((state) => ({
    isReady: isReadyToTrade(state),
    isKnown: isUserKnown(state),
  }));
  useOrderPads(isCoin && isKnown ? symbol : undefined);
  useRefusal(route.params);

  const known = useStore((_, entry) => entry(`allCoins.${symbol}.coin_name`) as string | undefined);
  const name = known ?? told.name ?? symbol.toUpperCase();
  const page = useAssetPage(symbol, assetType);
  const { riskoMeter, logServiceEvent, pageLayout } = page.answer;
  useRisk(riskoMeter);
  useHoldingLogged(symbol, readPath(logServiceEvent, 'assetPortfolio'));

  const { warning, isBuyClosed, isSellClosed } = useTradeRules(symbol);
  const asset = {
    symbol,
    name,
    isCoin,
    logo: told.coinIcon ?? (isCoin ? coinPicture(symbol) : ''),
    event: readPath(logServiceEvent, 'assetHeader'),
  };
  const nodes = page.layout?.nodes ?? [];
  const { body, footer } = useAssetNodes(nodes, asset);
  const { callAPI, callAPIBottomSheet } = nextSteps(nodes);
  const { text } = useTheme();
  const screen = useMemo(
    () => ({ ...route, params: { ...route.params, symbol, name } }) as unknown as JsonRecord,
    [route, symbol, name],
  );
  return (
    <Screen route={screen} refresh={page.isRefreshing}>
      <ScreenBody
        horizontalPadding="sm"
        bottomPadding="lg"
        stickyHeaderIndex={1}
        stickyFooterIndex={1}
        footerChildrenPaddingTop="xs"
        footerChildrenPaddingBottom="xs"
        refreshControl={
          <PullToRefresh
            isRefreshing={page.isPulled}
            onRefresh={() => page.refresh('pull')}
            colour={text.white}
          />
        }
      >
        <AssetHeader {...asset} />
        {isCoin && <PriceOverview symbol={symbol} name={name} warning={warning} />}
        {page.hasFailed ? renderPlain(tryAgain(page.retry), 'failed') : page.layout ? body : outline}
        {/* to somebody whom the app does not know yet, the page offers what they may have done long ago */}
        {isCoin && (isReady || !footer || !isKnown) ? (
          <TradeBar
            symbol={symbol}
            name={name}
            isReady={isReady}
            hasFailed={isKnown && page.hasFailed}
            isBuyClosed={isBuyClosed}
            isSellClosed={isSellClosed}
          />
        ) : (
          isKnown && footer
        )}
      </ScreenBody>
      <StateSheet onSubmit={(state) => buyFrom(state, symbol, callAPI)} />
      <RiskSheet
        isLoading={page.isLoading || page.isRefreshing}
        onRetry={page.hasFailed ? page.retry : () => page.refresh('changed')}
        onUnderstood={() => buyRisky(symbol, callAPIBottomSheet)}
      />
      <LockedSheet symbol={symbol} isCoin={isCoin} />
      {isCoin && (
        <PriceRecord symbol={symbol} hasLevels={readPath(pageLayout, 'exptag') === 'supportResistance'} />
      )}
    </Screen>
  );
}

/** The page of an asset. Each asset gets a new page, so that nothing of the last one stays. */
export const Asset = (props: ScreenProps<'ASSET'>) => {
  const { symbol, assetType } = assetIn(props.route.params);
  return <AssetPage key={`${assetType} ${symbol}`} {...props} />;
};
