import { View } from 'react-native';
import { formatChangePercent } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { marginStyle } from '@/design-system/theme/spacing';
import { Icon } from './Icon';
import { Text, type TextProps } from './Text';

export interface RealtimeTextProps extends TextProps {
  /** Shown until the store has a value. */
  value?: string | number;
  /** Path of the live value in the store: "localState.componentState.allCoins.btc.buy_rate". */
  stateKey?: string;
  /** Path of a colour name in the store. */
  colorStateKey?: string;
  prefix?: string;
  suffix?: string;
  /** The value is a change in percent: an arrow and the colour tell its direction. */
  isMarketPrice?: boolean;
}

// biome-ignore format: a list reads best in a row
const bare = { m: undefined, mx: undefined, my: undefined, mt: undefined, mr: undefined, mb: undefined, ml: undefined };

/** A text that follows the store. */
export const RealtimeTextComponent = widget<RealtimeTextProps>(
  'RealtimeTextComponent',
  { anyOf: ['value', 'stateKey'] },
  ({ stateKey, colorStateKey, prefix = '', suffix = '', isMarketPrice, ...props }) => {
    const value = useLive(stateKey, props.value);
    const look = { ...props, color: useLive(colorStateKey, props.color) };
    if (value === undefined || value === null || value === '') return null;
    if (!isMarketPrice) return <Text {...look}>{`${prefix}${value}${suffix}`}</Text>;
    const change = parseAmount(value);
    if (change === undefined) return null;
    const isUp = change >= 0;
    const text = `${prefix}${formatChangePercent(value)}${suffix}`;
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4, ...marginStyle(look) }}>
        <Icon name={isUp ? 'arrow_up_green' : 'arrow_down_red'} size="xxxxs" />
        <Text
          {...look}
          {...bare}
          color={isUp ? 'marketUp' : 'marketDown'}
          accessibilityLabel={`${isUp ? 'Up' : 'Down'} ${text}`}
        >
          {text}
        </Text>
      </View>
    );
  },
);
