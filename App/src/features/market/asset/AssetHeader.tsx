import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { useLatest } from '@/core/react/useLatest';
import { logRecord } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import { Icon } from '@/design-system/basics/Icon';
import { Header } from '@/design-system/screens/Header';
import { showToast } from '@/design-system/sheets/toasts';
import { WatchlistStar } from '@/features/market/watchlist/WatchlistStar';
import { loadWatchlist } from '@/features/market/watchlist/watchlist';
import { HeaderChip } from '@/features/shared/assets/HeaderChip';
import { useChangePath } from './period';

interface AssetHeaderProps {
  symbol: string;
  name: string;
  logo: string;
  isCoin: boolean;
  /** The event that a press on the star logs. */
  event?: unknown;
}

/** The header of an asset's page: the back button, the asset, and for coins the star of the watchlist. */
export function AssetHeader({ symbol, name, logo, isCoin, event }: AssetHeaderProps) {
  const changePath = useChangePath(symbol);
  const load = useLatest(
    () => loadWatchlist(),
    () => {},
    { repeats: true },
  );
  const start = useEffectEvent(() => {
    if (isCoin && !store.getState().assets.watchlistAssets.length) void load();
  });
  useEffect(() => start(), []);

  const tell = (isOn: boolean) => {
    showToast({
      type: 'action',
      topOffset: 50,
      visibilityTime: 6000,
      props: { title: isOn ? 'Added to watchlist' : 'Removed from watchlist', isDismissible: true },
    });
    const action = isOn ? 'Added' : 'Removed';
    logRecord(event, { iconTitle: 'Watchlist Star Icon', action, assetClass: 'Crypto', assetSymbol: symbol });
  };
  return (
    <Header gradientColor="black" pt="sm" pb="sm">
      <Icon name="left_arrow_white" isPadding accessibilityLabel="Back" onClick={() => goBack()} />
      <HeaderChip
        assetIcon={logo}
        displayText={symbol.toUpperCase()}
        displayMarginRight
        percentChange="--"
        percentageStateKey={changePath}
        isPercentageVisible={isCoin}
      />
      {isCoin ? (
        <WatchlistStar symbol={symbol} name={name} onChange={tell} />
      ) : (
        <View style={{ width: 24 }} />
      )}
    </Header>
  );
}
