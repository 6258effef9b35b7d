import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import type { EventDetails, JsonRecord, LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { isRecord, readPath } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import type { RootState } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { InfoBox } from '@/design-system/cards/InfoBox';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { useTheme } from '@/design-system/theme/useTheme';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { renderPlain } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { Screen } from '@/sdui/page/LayoutNodes';
import { LoadPageEvent } from '@/sdui/widgets/StateWidgets';
import { AssetHeader } from './AssetHeader';
import { buyFrom, buyRisky } from './buying';
import { LockedSheet } from './LockedSheet';
import type { PageCallBackActionsProps } from './PageCallBackActions';
import { PageGrid } from './PageGrid';
import { PriceChart } from './PriceChart';
import { PriceHeader } from './PriceHeader';
import { PriceRecord } from './PriceRecord';
import { RiskSheet } from './RiskSheet';
import type { AssetParams } from './route';
import { StateSheet } from './StateSheet';
import { TradeBar } from './TradeBar';
import { useTradeRules } from './tradeRules';
import { useAssetNodes } from './useAssetNodes';
import { useAssetPage } from './useAssetPage';
import { useHoldingLogged, useOrderPads, useOwnState, useRefusal, useWayBack } from './visit';

const everywhere = (value = '') => ({ type: 'all', value });
const opened: EventDetails = {
  screen_name: 'Asset Page',
  event_name: 'Loaded Successfully',
  event_properties: {
    tradingActivity: everywhere('disabled'),
    symbol: everywhere(),
    assetPrice: everywhere(),
    priceMovementValue: everywhere(),
    coinCategoryTitle: everywhere(),
    totalViewsValue: everywhere(),
    coinCategoryValue: everywhere(),
    assetClass: everywhere(),
    logoUrl: everywhere(),
  },
};

/** Whether nothing more is asked of the user before a trade. */
const isReadyToTrade = ({ user }: RootState) => {
  const { is_kyc_complete, is_rekyc_enabled, is_pmla_done, is_verified_email } = user.userInfo;
  return (
    user.isBankAccountVerified &&
    is_kyc_complete === true &&
    is_rekyc_enabled !== true &&
    is_pmla_done === true &&
    is_verified_email === true
  );
};

/** What the backend's page asks for after each of the sheets. */
const nextSteps = (nodes: readonly LayoutNode[]): PageCallBackActionsProps =>
  (nodes.findLast(({ type }) => type === 'pageCallBackActions')?.attributes ??
    {}) as PageCallBackActionsProps;

const outline = [160, 220].map((height) => (
  <Shimmer key={height} style={{ height, borderRadius: 12, marginTop: 24 }} />
));

/** The card has the same colour in both themes, and so has what stands on it. */
const Warning = ({ words }: { words: string }) => (
  <InfoBox
    variant="secondary"
    text={words}
    cardColor="pending"
    subTitleProps={{ variant: 'label1', color: 'black01' }}
    iconName="circled_info_black"
    iconSize="sm"
    iconProps={{ sameForLight: true }}
  />
);

interface AssetProps {
  route: { params?: AssetParams };
}

function AssetPage({ route }: AssetProps) {
  const params = route.params ?? {};
  const { symbol = 'btc', assetType = 'CRYPTO' } = params;
  const isCoin = assetType === 'CRYPTO';
  useOwnState();
  useWayBack(symbol);
  useOrderPads(isCoin ? symbol : undefined);
  useRefusal(params);

  const isReady = useStore(isReadyToTrade);
  const known = useStore((_, entry) => entry(`allCoins.${symbol}.coin_name`) as string | undefined);
  const name = known ?? params.name ?? symbol.toUpperCase();
  const page = useAssetPage(symbol, assetType);
  const { riskoMeter, logServiceEvent, pageLayout } = page.answer;
  useEffect(() => setEntries({ riskoMeterData: isRecord(riskoMeter) ? riskoMeter : {} }), [riskoMeter]);
  useHoldingLogged(symbol, readPath(logServiceEvent, 'assetPortfolio'));

  const { warning, isBuyClosed, isSellClosed } = useTradeRules(symbol);
  const asset = {
    symbol,
    name,
    isCoin,
    logo: params.coinIcon ?? (isCoin ? coinPicture(symbol) : ''),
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
            isRefreshing={page.isRefreshing}
            onRefresh={() => page.refresh()}
            colour={text.white}
          />
        }
      >
        <AssetHeader {...asset} />
        {isCoin && (
          <View style={{ gap: 16, paddingTop: 16 }}>
            <PageGrid />
            {warning ? <Warning words={warning} /> : <LoadPageEvent eventDetails={opened} />}
            <PriceHeader symbol={symbol} name={name} />
            <PriceChart symbol={symbol} />
          </View>
        )}
        {page.hasFailed ? renderPlain(tryAgain(page.retry), 'failed') : page.layout ? body : outline}
        {isCoin && (isReady || !footer) ? (
          <TradeBar
            symbol={symbol}
            name={name}
            isReady={isReady}
            isBuyClosed={isBuyClosed}
            isSellClosed={isSellClosed}
          />
        ) : (
          footer
        )}
      </ScreenBody>
      <StateSheet onSubmit={(state) => buyFrom(state, symbol, callAPI)} />
      <RiskSheet
        isLoading={page.isLoading || page.isRefreshing}
        onRetry={page.hasFailed ? page.retry : () => page.refresh()}
        onUnderstood={() => buyRisky(symbol, callAPIBottomSheet)}
      />
      <LockedSheet symbol={symbol} isCoin={isCoin} />
      {isCoin && (
        <PriceRecord symbol={symbol} hasLevels={readPath(pageLayout, 'exptag') === 'supportResistance'} />
      )}
    </Screen>
  );
}

/** The page of a coin. Another coin is another page: nothing of the last one stays. */
export const Asset = (props: AssetProps) => {
  const { symbol, assetType } = props.route.params ?? {};
  return <AssetPage key={`${assetType} ${symbol}`} {...props} />;
};
