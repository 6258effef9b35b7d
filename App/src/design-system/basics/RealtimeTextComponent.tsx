import { textOf } from '@/core/expressions/values';
import { readChange } from '@/core/money/change';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { ChangeFigure } from './ChangeFigure';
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

/** A text that follows the store. */
export const RealtimeTextComponent = widget<RealtimeTextProps>(
  'RealtimeTextComponent',
  { anyOf: ['value', 'stateKey'] },
  ({ stateKey, colorStateKey, prefix = '', suffix = '', isMarketPrice, ...props }) => {
    const value = useLive(stateKey, props.value);
    const look = { ...props, color: useLive(colorStateKey, props.color) };
    if (value === undefined || value === null || value === '') return null;
    if (isMarketPrice)
      return <ChangeFigure {...look} change={readChange(value)} prefix={prefix} suffix={suffix} />;
    return <Text {...look}>{prefix + textOf(value) + suffix}</Text>;
  },
);
