import { View } from 'react-native';
import type { ActionDescriptor } from '@/core/layout';
import { readChange } from '@/core/money/change';
import { Card } from '@/design-system/basics/Card';
import { ChangeFigure } from '@/design-system/basics/ChangeFigure';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Hr } from '@/design-system/basics/Hr';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { runAction } from '@/sdui/kit/runAction';

export interface PortfolioCardLiteProps {
  item: {
    attributes?: {
      coinSymbol?: string;
      isCoinSymbolSmallCase?: boolean;
      coinName?: string;
      coinIcon?: string;
      percentChange?: string | number;
      /** Number of rows in the list, and the place of this one. The last row has no line below it. */
      totalData?: number;
      currentIndex?: number;
      actions?: { onClick?: ActionDescriptor };
    };
  };
}

/** One of the user's holdings in a short list: its name and its price change. */
export const PortfolioCardLite = widget<PortfolioCardLiteProps>(
  'PortfolioCardLite',
  { required: ['item'], skeleton: () => <Shimmer style={{ height: 40, margin: 4, borderRadius: 12 }} /> },
  ({ item }) => {
    const {
      coinSymbol = '',
      coinName = '',
      totalData = 0,
      currentIndex,
      actions,
      ...asset
    } = item.attributes ?? {};
    const { page, params } = actions?.onClick ?? {};
    const symbol = typeof params?.symbol === 'string' ? params.symbol.toLowerCase() : undefined;
    const open = () => runAction('goToPage', { page, params: { ...params, hapticReference: true, symbol } });
    return (
      <Card
        color="transparent"
        applyScalingFeedback={false}
        testId={`AssetCardLite ${coinSymbol}`}
        role={page ? 'button' : undefined}
        onClick={page ? open : undefined}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 }}>
          <View aria-hidden>
            <CoinIcon src={asset.coinIcon} alt={coinSymbol} size="sm" />
          </View>
          <Text variant="value4" weight={700} numberOfLines={1}>
            {asset.isCoinSymbolSmallCase ? coinSymbol : coinSymbol.toUpperCase()}
          </Text>
          <View style={{ flex: 1 }}>
            <Text variant="value4" weight={700} color="grey01" numberOfLines={1}>
              {coinName}
            </Text>
          </View>
          <ChangeFigure variant="value4" weight={700} change={readChange(asset.percentChange)} />
        </View>
        {Number(currentIndex) !== totalData - 1 && <Hr />}
      </Card>
    );
  },
);
