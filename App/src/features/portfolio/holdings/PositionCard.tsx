/*
 * Draws one position as a row with logo, name, quantity, profit and last price, and puts any
 * children below it. The profit and price each come with a given value and a store path; Profit
 * and LastPrice pass both to useLive and draw what it returns. A given value is also the condition
 * for showing a figure at all. A closed position is drawn faintly, but its children keep their
 * full strength.
 */
import { View } from 'react-native';
import { directionOf } from '@/core/money/change';
import { formatCurrency } from '@/core/money/format';
import { Card } from '@/design-system/basics/Card';
import { ChangeFigure } from '@/design-system/basics/ChangeFigure';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading } from '@/design-system/financial/kit/AssetHeading';
import { isGiven } from '@/design-system/financial/kit/figures';
import { LiveGlow } from '@/design-system/financial/kit/Glow';
import { RowFigures } from '@/design-system/financial/kit/RowFigures';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';

export interface PositionCardProps {
  assetName?: string;
  /** The quantity, ready to be shown. */
  assetQuantity?: string;
  /** Address of the logo. */
  assetIcon?: string;
  assetSymbol?: string;
  /** In rupees. */
  assetProfit?: string | number;
  /** Price of the last trade. */
  assetPrice?: string | number;
  /** The quantity that is still open. 0 means that the position is closed. */
  netQty?: string | number;
  /** Store paths of the live price and profit. */
  customRealtimeProps?: { priceStateKey?: string; profitStateKey?: string };
  onClick?: (event?: unknown) => unknown;
}

/**
 * Opacity of the row of a closed position.
 */
const CLOSED = 0.2;

/** One of the user's positions in futures or options on Indian shares, with its live profit. */
export const PositionCard = widget<PositionCardProps>(
  'PortfolioAssetCardLitePositions',
  {},
  ({ assetName = '', assetSymbol, assetIcon, netQty, children, onClick, ...card }) => {
    const { priceStateKey, profitStateKey } = card.customRealtimeProps ?? {};
    // Number makes 0, '0' and '0.00' all count as closed. A position without netQty is treated as
    // open.
    const isClosed = netQty !== undefined && Number(netQty) === 0;
    // With children the card still takes the press but has no button role, because assistive
    // technology would flatten the controls nested inside a button.
    return (
      <Card radius="md" isOverflowHidden role={onClick && !children ? 'button' : undefined} onClick={onClick}>
        <Card
          color="black01"
          px="sm"
          py="xsm"
          gap={12}
          flexDirection="row"
          alignItems="center"
          style={isClosed && { opacity: CLOSED }}
        >
          <LiveGlow value={card.assetProfit} stateKey={profitStateKey} />
          <AssetHeading
            logo={<CoinIcon src={assetIcon} alt={assetSymbol} size="lg" hasBackground={!!assetIcon} />}
            title={assetName}
            titleProps={{ variant: 'title2' }}
            subTitle={card.assetQuantity}
            subTitleProps={{ variant: 'label1' }}
          />
          <RowFigures>
            <Profit value={card.assetProfit} stateKey={profitStateKey} />
            <LastPrice value={card.assetPrice} stateKey={priceStateKey} />
          </RowFigures>
        </Card>
        {children}
      </Card>
    );
  },
);

interface Live {
  value?: string | number;
  stateKey?: string;
}

/**
 * The hook runs before the early return, since React needs the same hooks on each draw. If no
 * value is given, nothing is shown, even when the store has a live one.
 */
function Profit({ value, stateKey }: Live) {
  const profit = formatCurrency(useLive(stateKey, value));
  // Read from the formatted text and not from the raw number, so that the direction agrees with
  // the figure on screen.
  const direction = directionOf(profit);
  if (!isGiven(value) || direction === undefined) return null;
  // The direction already tells a loss, so the minus is dropped: -1250 is announced as "Down
  // ₹1,250.00".
  const change = { direction, text: profit.replace('-', '') };
  return <ChangeFigure variant="title2" weight={700} change={change} />;
}

/**
 * Unlike the profit, the price is drawn as it comes, without formatting: '120.10' stays '120.10'.
 */
function LastPrice({ value, stateKey }: Live) {
  const price = useLive(stateKey, value);
  if (!isGiven(value)) return null;
  return (
    <View style={{ flexDirection: 'row', gap: 4 }}>
      <Text variant="label1" weight={700} color="grey01_black04">
        LTP
      </Text>
      <Text variant="label1" weight={700}>
        {price}
      </Text>
    </View>
  );
}
