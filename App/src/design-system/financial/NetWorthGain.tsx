import { StyleSheet, View } from 'react-native';
import { readChange } from '@/core/money/change';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { useTheme } from '@/design-system/theme/useTheme';
import { ChangeChip } from './kit/ChangeChip';
import { isGiven } from './kit/figures';
import { onBright } from './kit/onBright';

/** The gain of all time and that of one day: amounts, percentages and signs, each with the store path of its live value. */
export interface Gains {
  change?: string | number;
  dayChange?: string | number;
  changeProps?: RealtimeTextProps & { changeOneDayStateKey?: string };
  percentageChange?: string | number;
  percentageChangeKey?: string;
  dayPercentageChange?: string | number;
  percentageOneDayChangeKey?: string;
  isPercentagePositive?: boolean;
  percentageIsPositiveKey?: string;
  isPercentagePositiveOneDay?: boolean;
  percentageIsPositiveOneDayKey?: string;
  /** A number with the sign of the gain of all time. */
  percentSign?: number;
  /** The percentages are shown as they come. */
  removePercentage?: boolean;
}

/** The gain of all time, or that of one day. */
export interface Gain {
  percent?: string | number;
  percentKey?: string;
  isUp?: boolean;
  isUpKey?: string;
  isAsGiven?: boolean;
  amount?: RealtimeTextProps;
}

export function gainOf(gains: Gains, isOneDay: boolean): Gain {
  const { changeOneDayStateKey, ...look } = gains.changeProps ?? {};
  const hasAmount = isGiven(gains.change);
  if (isOneDay)
    return {
      percent: gains.dayPercentageChange,
      percentKey: gains.percentageOneDayChangeKey,
      isUp: gains.isPercentagePositiveOneDay,
      isUpKey: gains.percentageIsPositiveOneDayKey,
      isAsGiven: gains.removePercentage,
      amount: hasAmount ? { ...look, value: gains.dayChange, stateKey: changeOneDayStateKey } : undefined,
    };
  const { percentSign, isPercentagePositive } = gains;
  return {
    percent: gains.percentageChange,
    percentKey: gains.percentageChangeKey,
    isUp: percentSign ? percentSign > 0 || isPercentagePositive === true : isPercentagePositive,
    isUpKey: gains.percentageIsPositiveKey,
    isAsGiven: gains.removePercentage,
    amount: hasAmount ? { ...look, value: gains.change } : undefined,
  };
}

/** Figures in the store win over those of the layout. Without a given direction, the sign of the figure decides. */
function useGain({ percent, percentKey, isUp, isUpKey, isAsGiven }: Gain) {
  const known = useLive(percentKey, percent);
  const figure = isGiven(known) ? String(known) : '--';
  const change = readChange(figure, useLive(isUpKey, isUp));
  return { figure, change: change && isAsGiven ? { ...change, text: figure } : change };
}

/** The coloured background behind the card's panel, which is visible at its edge. */
export function GainGround({ gain }: { gain: Gain }) {
  const { card } = useTheme();
  const direction = useGain(gain).change?.direction;
  if (!direction) return null;
  const backgroundColor = direction > 0 ? card.green05 : card.peach_secondary07;
  return <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />;
}

export function GainLine({ gain, isOnBright }: { gain: Gain; isOnBright?: boolean }) {
  const { figure, change } = useGain(gain);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 }}>
      {change ? (
        <ChangeChip change={change} />
      ) : (
        <Text variant="label1" weight={700} color="grey01_black04" {...(isOnBright && onBright)}>
          {figure.includes('--') ? `${figure}%` : figure}
        </Text>
      )}
      {gain.amount && (isGiven(gain.amount.value) || !!gain.amount.stateKey) && (
        <RealtimeTextComponent
          variant="label1"
          weight={700}
          color={isOnBright ? 'black01' : undefined}
          numberOfLines={1}
          flexShrink={1}
          {...gain.amount}
        />
      )}
    </View>
  );
}
