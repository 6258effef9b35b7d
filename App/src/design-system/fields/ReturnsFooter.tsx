import { View, type ViewStyle } from 'react-native';
import { readChange, trendColour } from '@/core/money/change';
import { Text } from '@/design-system/basics/Text';

export interface ReturnsFooterProps {
  /** The currency of the 0 that is shown as long as nothing was invested. */
  currency: string;
  returnsLabel: string;
  formattedCalculatedValue: string;
  /** Also shows the gain in percent and the invested amount. */
  showInvestedAndProfits?: boolean;
  /** Shows value and gain in one row, without the invested amount. */
  isSingleFooter?: boolean;
  footer?: { title?: string; subTitle?: string };
  totalInvestedValue?: string;
  totalProfit?: string;
  /** Decides the colour of the gain. Without it, the sign of the gain does. */
  isProfit?: boolean;
  flexWrapProfitPercentageText?: boolean;
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
};

const Caption = ({ children }: { children?: string }) =>
  children ? (
    <Text variant="label1" weight={700} color="grey01_black04" numberOfLines={2} flexShrink={1}>
      {children}
    </Text>
  ) : null;

/** What an investment would have become. */
export function ReturnsFooter({ footer = {}, formattedCalculatedValue, ...props }: ReturnsFooterProps) {
  const { totalProfit = '0%', totalInvestedValue = `${props.currency}0`, isSingleFooter } = props;
  if (!props.showInvestedAndProfits) {
    return (
      <View style={row}>
        <Caption>{props.returnsLabel}</Caption>
        <Text variant="header3" weight={700} textAlign="right">
          {formattedCalculatedValue}
        </Text>
      </View>
    );
  }
  // calculators put the gain in brackets
  const gain = readChange(totalProfit.replace(/[()]/g, ''), props.isProfit);
  const result = (
    <View style={[row, { gap: 4 }]}>
      <Text variant="header4" weight={700}>
        {formattedCalculatedValue}
      </Text>
      <Text variant="label2" weight={700} color={trendColour(gain?.direction)}>
        {totalProfit}
      </Text>
    </View>
  );
  if (isSingleFooter) {
    return (
      <View style={[row, { flexWrap: 'wrap' }]}>
        <Caption>{footer.title}</Caption>
        {result}
      </View>
    );
  }
  return (
    <View style={{ gap: 4 }}>
      <View style={row}>
        <Caption>{footer.title}</Caption>
        <Caption>{totalInvestedValue}</Caption>
      </View>
      <View style={[row, props.flexWrapProfitPercentageText && { flexWrap: 'wrap' }]}>
        <Caption>{footer.subTitle}</Caption>
        {result}
      </View>
    </View>
  );
}
