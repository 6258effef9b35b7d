import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { entryPath } from '@/core/entries';
import { directionOf, trendColour } from '@/core/money/change';
import { compare } from '@/core/money/decimal';
import { useTracked } from '@/core/react/tracked';
import { useStore } from '@/data/store/useStore';
import { AssetGraphHeader, type AssetGraphHeaderProps } from '@/design-system/financial/AssetGraphHeader';
import { openItemSheet } from '@/features/shared/sheets/itemSheet';
import { useChangePath } from './period';

export const LAST_PRICE_SHEET = 'ltpInfoBottomSheet';
const explain = () => openItemSheet({ name: LAST_PRICE_SHEET, id: LAST_PRICE_SHEET });

/**
 * The lowest and highest price in the chart's period, or those from the backend until the chart has loaded. A live
 * price outside the chart's range widens it.
 */
const useReach = (symbol: string, told: Partial<AssetGraphHeaderProps>) =>
  useStore(({ graph }, entry) => {
    if (told.isHighLowVisible === false) return {};
    const { lowPrice, highPrice, lowLabel, highLabel } = graph.timeIndexHighLow;
    const price = entry(`allCoins.${symbol}.buy_rate`) as string | undefined;
    return {
      lowPrice: price && lowPrice && compare(price, lowPrice) < 0 ? price : (lowPrice ?? told.lowPrice),
      highPrice: price && highPrice && compare(price, highPrice) > 0 ? price : (highPrice ?? told.highPrice),
      lowLabel: lowLabel ?? told.lowLabel,
      highLabel: highLabel ?? told.highLabel,
    };
  });

const widthOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

/**
 * Scales its content down when that is too wide: with large letters, the price of a coin would be cut off at both
 * sides.
 */
function Fitting({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const scale = room && width > room ? room / width : 1;
  return (
    <View style={{ alignItems: 'center' }} onLayout={(event) => setRoom(widthOf(event))}>
      <View style={{ transform: [{ scale }] }} onLayout={(event) => setWidth(widthOf(event))}>
        {children}
      </View>
    </View>
  );
}

interface PriceHeaderProps {
  symbol: string;
  name: string;
  /** Properties from the header in the backend's layout, once that has arrived. */
  given?: Partial<AssetGraphHeaderProps> & {
    ltpTitle?: string;
    non_ltp_title?: string;
    iconSrc?: string;
    is_ltp_enabled?: unknown;
  };
}

/** The live price of a coin, with a title that tells whether it is the last traded price. */
export function PriceHeader({ symbol, name, given = { isHighLowVisible: false } }: PriceHeaderProps) {
  const { ltpTitle = 'Last Traded Price', non_ltp_title = `${name} Price`, ...look } = given;
  const isLastTraded = useStore((_, entry) => {
    const told = entry(`allCoins.${symbol}.isLTP`) ?? entry(`allCoins.${symbol}.is_ltp_enabled`);
    return Boolean(told ?? given.is_ltp_enabled);
  });
  const changePath = useChangePath(symbol);
  const direction = useTracked((get) => directionOf(get(changePath) ?? given.percentChange));
  const reach = useReach(symbol, look);
  return (
    <Fitting>
      <AssetGraphHeader
        imageWidth={16}
        imageHeight={16}
        onClick={explain}
        price="--"
        priceStateKey={entryPath(`allCoins.${symbol}.${isLastTraded ? 'ltp_rate' : 'buy_rate'}`)}
        {...look}
        {...reach}
        title={isLastTraded ? ltpTitle : non_ltp_title}
        src={
          isLastTraded
            ? (given.iconSrc ?? `${calculatedENV('ASSET_URL')}/icons/general/png/info_white.png`)
            : undefined
        }
        priceColor={trendColour(direction)}
      />
    </Fitting>
  );
}
