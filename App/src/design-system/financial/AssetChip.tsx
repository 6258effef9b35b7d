/*
 * Draws a small chip with an asset's logo, a short text and its change. The outer widget settles
 * the layout and leaves the change to `ChipChange`, which picks one of three ways to show it. In a
 * graph header, `PeriodChange` also reads the period from the store and decides whether the live
 * change applies. The chip therefore works with fixed values, live values or both.
 */
import { View } from 'react-native';
import { isRecord } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { RealtimeTextComponent } from '@/design-system/basics/RealtimeTextComponent';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour, Size, TextVariant } from '@/design-system/theme/vocabulary';
import { ChangeText, type ChangeTextProps } from './kit/ChangeText';

export interface AssetChipProps {
  assetIcon?: string;
  displayText?: string;
  displayTextAccessLabel?: string;
  percentChange?: string | number;
  /**
   * Path of the live change in the store. In a graph header it only counts while the graph shows
   * one day.
   */
  percentageStateKey?: string;
  /** Shows the change over the period of the asset's graph, which is in the store at `timeIndexHighLowStateKey`. */
  isGraphHeader?: boolean;
  timeIndexHighLowStateKey?: string;
  /** The change always has two decimals. */
  isRealtimeText?: boolean;
  /**
   * Only an explicit false hides the change.
   */
  isPercentageVisible?: boolean;
  percentChangeAccessLabel?: string;
  iconSize?: Size;
  variant?: 'primary' | 'secondary';
  isFluid?: boolean;
  isBackground?: boolean;
  isBorder?: boolean;
  /**
   * Without this flag the logo is still left out if there is neither an address nor a text to make
   * it from.
   */
  isLogoHidden?: boolean;
  /** The logo lies on a disc of this colour. */
  iconBackground?: CardColour;
  placeHolderTextVariant?: TextVariant;
  /** Wider gaps behind the logo and the text. */
  displayMarginRight?: boolean;
}

/** An asset's logo, a short text and its change, in one line. */
export const AssetChip = widget<AssetChipProps>('AssetChip', {}, (props) => {
  const { assetIcon, displayText, isFluid, isBackground = true, isLogoHidden, iconBackground } = props;
  const isSecondary = props.variant === 'secondary';
  // Steps for `space`: first the gap between logo and text, then the one behind the text. The
  // default is 2 and 2; with `displayMarginRight`, a secondary chip gets 3 and 2, any other chip 1
  // and 3.
  const [logoGap, textGap] = !props.displayMarginRight ? [2, 2] : isSecondary ? [3, 2] : [1, 3];
  // Built once, because it is placed either on a coloured disc or directly in the row.
  const logo = (
    <View aria-hidden>
      <CoinIcon
        src={assetIcon}
        alt={displayText}
        size="xxs"
        placeHolderTextVariant={props.placeHolderTextVariant}
      />
    </View>
  );
  return (
    <Card
      color={isBackground ? 'black05' : 'transparent'}
      borderColor={props.isBorder ? 'grey' : undefined}
      height={space(11)}
      pl={isSecondary ? 'zero' : 'sm'}
      pr="sm"
      flexDirection="row"
      alignItems="center"
      justifyContent={isFluid ? 'center' : 'space-between'}
      alignSelf={isFluid ? 'stretch' : 'center'}
      maxWidth="100%"
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          flexShrink: 1,
          gap: space(logoGap),
          marginRight: space(textGap),
        }}
      >
        {!isLogoHidden && (assetIcon || displayText) && (
          // hidden from screen readers, because the text beside it says the same
          <View aria-hidden>
            {iconBackground ? (
              <Card color={iconBackground} p="xxxs" radius="xxl">
                {logo}
              </Card>
            ) : (
              logo
            )}
          </View>
        )}
        {!!displayText && (
          <Text
            weight={700}
            numberOfLines={1}
            flexShrink={1}
            accessibilityLabel={props.displayTextAccessLabel}
          >
            {displayText}
          </Text>
        )}
      </View>
      {props.isPercentageVisible !== false && <ChipChange {...props} />}
    </Card>
  );
});

/**
 * The order of the checks matters: `isRealtimeText` wins over `isGraphHeader`, so a chip with both
 * flags ignores the graph's period.
 */
function ChipChange({ percentChange, percentageStateKey, ...props }: AssetChipProps) {
  if (props.isRealtimeText)
    return (
      <RealtimeTextComponent
        value={percentChange}
        stateKey={percentageStateKey}
        isMarketPrice
        variant="title1"
        weight={700}
      />
    );
  // The constant type keeps "title1" a literal; as a plain string it would not fit the text
  // variants that `ChangeText` accepts.
  const look = {
    variant: 'title1',
    iconSize: props.iconSize,
    accessibilityLabel: props.percentChangeAccessLabel,
  } as const;
  if (props.isGraphHeader)
    return (
      <PeriodChange
        {...look}
        value={percentChange}
        stateKey={percentageStateKey}
        periodKey={props.timeIndexHighLowStateKey}
      />
    );
  return <ChangeText {...look} value={percentChange} stateKey={percentageStateKey} />;
}

/** The graph of one day ends at the live price, so there the live change counts; longer periods bring their own. */
function PeriodChange({ periodKey, value, stateKey, ...look }: ChangeTextProps & { periodKey?: string }) {
  // Nothing guarantees the shape of what the store holds, so it is read as unknown and checked
  // before its fields are used. Until a record arrives, both fields are undefined and the second
  // branch below applies.
  const period = useLive<unknown>(periodKey, undefined);
  const { graphType, percentChange } = isRecord(period) ? period : {};
  // For a day, the period's own change only stands in for a missing live one, and the layout's
  // value is not used. Other periods get no state key, so a live change cannot overwrite them:
  // with 12.5 for a week and -1 live, the chip shows 12.50%. Their 0 is kept too, because only a
  // missing change falls back to the layout's value.
  return graphType === '1D' ? (
    <ChangeText {...look} value={percentChange} stateKey={stateKey} />
  ) : (
    <ChangeText {...look} value={percentChange ?? value} />
  );
}
