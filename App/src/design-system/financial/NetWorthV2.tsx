/*
 * Draws the worth of a portfolio and its gain, either of which gives way to a picture while the
 * store says that values are hidden. The card keeps no state of its own: the eye calls
 * `setIsHiddenValues` with the wanted state, and the drawing changes once the value at
 * `isHiddenValuesKey` does. The period of the gain works the same way through PeriodChoice and
 * `isDayChangeKey`. The value at the right is drawn in both cases, since hiding covers only the
 * worth and the gain.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { Captioned } from './kit/Captioned';
import { isLong } from './kit/figures';
import { SideBySide } from './kit/SideBySide';
import { GainLine, gainOf } from './NetWorthGain';
import { PeriodChoice, WorthFigure, type WorthProps, WorthValue } from './NetWorthParts';

export interface NetWorthV2Props extends WorthProps {
  /** Store path: the user's values are hidden while there is a value at it. */
  isHiddenValuesKey?: string;
  /** Called with true when the user wants to hide the values. Without it, there is no icon for that. */
  setIsHiddenValues?: (isHidden: boolean) => unknown;
  /**
   * Adds a round button with an arrow, placed 16 from the right and bottom. `onCtaClick` is its
   * handler and has no effect without it.
   */
  hasPillCta?: boolean;
  onCtaClick?: () => unknown;
  pillWrapperStyle?: StyleProp<ViewStyle>;
  onClick?: (event?: unknown) => unknown;
  /**
   * Can replace the colour and click handler of the outer card, but not its margins, which are
   * spread after it.
   */
  backgroundProps?: CardProps;
  /**
   * Spread after the size of 138 by 32, so it can change the size as well as the picture. It
   * applies to the worth only.
   */
  priceHiddenStateProps?: Partial<ImageProps>;
  /**
   * The same for the picture in place of the gain, which is 118 by 31 by default.
   */
  percentageHiddenStateProps?: Partial<ImageProps>;
  sliceImageProps?: Partial<ImageProps>;
}

/**
 * Builds the address of an asset from its bare name: 'pivrel_slice' gives the setting ASSET_URL
 * followed by /assets/pivrel_slice.png. The setting is read on each call, not once when the module
 * loads.
 */
const file = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;

/**
 * A picture in place of hidden figures. The figures are not drawn at all, because a screen reader would read them out.
 */
const Hidden = (props: Partial<ImageProps>) => (
  <Image
    src={file('holdings_hidden_percentage_state')}
    alt="Hidden"
    sameForLight={false}
    resizeMode="contain"
    {...props}
  />
);

/** What a portfolio is worth. The user can hide the figures from other people by pressing an eye icon. */
export const NetWorthV2 = widget<NetWorthV2Props>(
  'NetWorthV2',
  { kinds: { percentSign: 'number' } },
  ({ label = 'Current value', setIsHiddenValues: hide, ...props }) => {
    const { m, mx, my, mt, mr, mb, ml } = props;
    const isOneDay = Boolean(useLive(props.isDayChangeKey, false));
    // Any truthy value at the path hides the figures; without a path they are shown. The eye
    // passes the opposite of this, so a press on visible values calls `hide(true)`.
    const isHidden = Boolean(useLive(props.isHiddenValuesKey, false));
    // One size for both values, so that they match side by side. It depends on the length of
    // `netWorth` alone, and a long worth with no `rightValue` beside it stays at header3. The
    // value may still be overridden through the properties of each figure.
    const variant = isLong(props.netWorth) && props.rightValue ? 'header4' : 'header3';
    // The outer card takes the press and the margins. The dark panel inside holds the figures, and
    // the children follow below it on the outer colour.
    return (
      <Card
        color="blue09"
        onClick={props.onClick}
        {...props.backgroundProps}
        {...{ m, mx, my, mt, mr, mb, ml }}
      >
        <Card color="black01" borderColor="black15" p="sm" gap={8} isOverflowHidden>
          <View style={styles.slice}>
            <Image src={file('pivrel_slice')} width={85} {...props.sliceImageProps} />
          </View>
          <SideBySide gap={12}>
            <Captioned caption={label} captionProps={props.labelProps}>
              <View style={styles.value}>
                {isHidden ? (
                  <Hidden width={138} height={32} {...props.priceHiddenStateProps} />
                ) : (
                  <WorthValue
                    value={props.netWorth}
                    isAsGiven={props.removeCurrency}
                    look={{ variant, ...props.netWorthProps }}
                  />
                )}
                {hide && (
                  <Icon
                    name={isHidden ? 'unhide_eye' : 'hide_eye'}
                    accessibilityLabel={isHidden ? 'Show values' : 'Hide values'}
                    onClick={() => hide(!isHidden)}
                  />
                )}
              </View>
            </Captioned>
            <WorthFigure
              caption={props.rightLabel}
              captionProps={props.labelProps}
              align="flex-end"
              value={props.rightValue}
              isAsGiven={props.removeCurrency}
              look={{ variant, ...props.rightValueProps }}
            />
          </SideBySide>
          <PeriodChoice card={props} isOneDay={isOneDay} />
          {isHidden ? (
            <Hidden width={118} height={31} {...props.percentageHiddenStateProps} />
          ) : (
            <GainLine gain={gainOf(props, isOneDay)} />
          )}
          {props.hasPillCta && (
            <View style={[styles.pill, props.pillWrapperStyle]}>
              <Card
                color="black"
                radius="xxl"
                p="xs"
                accessibilityLabel="See portfolio"
                onClick={props.onCtaClick}
              >
                <Icon name="right_arrow_white" size="xxs" />
              </Card>
            </View>
          )}
        </Card>
        {props.children}
      </Card>
    );
  },
);

/**
 * The row for the worth keeps its height when the picture comes or goes, so the card does not
 * jump. The slice is mere decoration in the corner, and `pointerEvents: 'none'` lets presses pass
 * through it to what it overlaps.
 */
const styles = StyleSheet.create({
  // as high as the picture that replaces a hidden value
  value: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  slice: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  pill: { position: 'absolute', right: 16, bottom: 16 },
});
