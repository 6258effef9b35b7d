/*
 * Lays out a section: an optional heading with a pill and a switch, then the children in a scroll
 * view, as a column or a row. The children are cut to the number that `useBatches` gives for this
 * render, and each is wrapped in a view that carries its width and margins. A long column passes
 * these wrappers on to `Rows`. Colours and spacings arrive as names and are looked up before use.
 * The background gradient is drawn before the content and the fade at the right edge after it, so
 * that they lie below and above it.
 */
import { type DimensionValue, ScrollView, View, type ViewStyle } from 'react-native';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { useWidth } from '@/core/react/useWidth';
import { own } from '@/core/records';
import { Box } from '@/design-system/basics/Box';
import { Gradient, NAMED_STOPS } from '@/design-system/basics/Gradient';
import { Pills } from '@/design-system/basics/Pills';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { SwitchButton } from '@/design-system/fields/SwitchButton';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import { type Margins, marginStyle, margins, space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, Gradient as GradientName, MarginKey } from '@/design-system/theme/vocabulary';
import { Rows } from './Rows';
import { useBatches } from './useBatches';

export interface StackProps extends Margins {
  title?: string;
  subTitle?: string;
  isHorizontalSubTitle?: boolean;
  /**
   * Spread after the subtitle's own settings, so these can replace its variant, colour, weight and
   * label.
   */
  subTitleProps?: TextProps;
  pillLabel?: string;
  onCTAClick?: (label: string) => unknown;
  /**
   * The switch is part of the heading, which needs a title, a pill label or the loading state to
   * appear. Labels alone do not bring it up.
   */
  switchButtonLabels?: readonly string[];
  switchLabelDefaultIndex?: number;
  onSwitchButtonClick?: (index: number) => unknown;
  titleAccessLabel?: string;
  subTitleAccesLabel?: string;
  pillsLabelAccessLabel?: string;
  variant?: 'vertical' | 'horizontal';
  /**
   * Only used in a row. In a column, each child takes the full width.
   */
  itemWidth?: DimensionValue;
  /** Wraps a row into several lines, on a strip that is `screenMultiplier` times as wide as the window. */
  isFlexWrap?: boolean;
  /**
   * 1.24 if absent, so a width of 500 gives a strip of 620. Without wrapping, or with
   * `isScreenWidth`, it has no effect.
   */
  screenMultiplier?: number;
  /**
   * Lets the content grow to fill the scroll view, and keeps a wrapped row at 100% instead of the
   * wider strip.
   */
  isScreenWidth?: boolean;
  /**
   * This and `alignItems` apply to the view around the children, not to the heading.
   */
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  /** Space after each child. */
  space?: MarginKey;
  /** Space after the last child of a row. */
  spacingRight?: MarginKey;
  /**
   * True if absent. With false the scroll view is still there, but does not react to scrolling.
   */
  isScrollView?: boolean;
  gradientColor?: GradientName;
  /** A row fades into this colour at its right edge. */
  rightGradientColor?: CardColour;
  layoutBatchSize?: number;
  batchingTimeOut?: number;
}

/** A list with more children than this draws only those near the visible part. */
const LONG = 30;

/** A section: a heading with its controls, and the children in a column or a row. */
export const Stack = widget<StackProps>(
  'Stack',
  { required: ['children'], checkWhileLoading: false },
  ({ children, isScrollView = true, mt, ...props }) => {
    const { card, gradient } = useTheme();
    const width = useWidth();
    const isRow = props.variant === 'horizontal';
    const entries = Array.isArray(children) ? children : [children];
    // Rows side by side are left out, because `Rows` stacks its groups and replaces them by empty
    // height. A column of 30 is still drawn directly; one of 31 is grouped.
    const isLong = !isRow && entries.length > LONG;
    // A long column hands over 30 whether it has 31 children or 500; other lists hand over their
    // real length.
    const shown = useBatches(isLong ? LONG : entries.length, props.layoutBatchSize, props.batchingTimeOut);
    const gap = own(margins, props.space);
    // Decides two things that belong together: the scroll view reaches `space(4)` further to the
    // right, and the fade is placed over that same edge. The fade ignores the pointer, so that
    // items beneath it can still be pressed.
    const edge = own(card, props.rightGradientColor);
    const items = childList(entries.slice(0, shown)).map((item, i, { length }) => {
      // Both conditions are needed. With 3 of 6 children drawn, the third is last for now but must
      // keep the normal gap; only the sixth gets `spacingRight`.
      const isLast = shown >= entries.length && i === length - 1;
      // Reusing the child's key keeps each wrapper with its child when later batches arrive. A
      // wrapped row needs the gap below as well as to the right, to separate its lines.
      return (
        <View
          key={item.key}
          style={{
            flexShrink: 0,
            width: isRow ? styleValue(props.itemWidth) : '100%',
            marginBottom: isRow && !props.isFlexWrap ? 0 : gap,
            marginRight: isRow ? (isLast ? own(margins, props.spacingRight) : gap) : 0,
          }}
        >
          {item}
        </View>
      );
    });
    // `mt` was taken out of `props` above, so this margin style does not contain it; the heading
    // applies it instead.
    return (
      <View style={[{ width: '100%' }, marginStyle(props)]}>
        {!!props.gradientColor && (
          <Gradient colours={own(gradient, props.gradientColor)} locations={NAMED_STOPS} />
        )}
        {(props.title || props.pillLabel || props.isLoading) && <Header {...props} mt={mt} />}
        <ScrollView
          horizontal={isRow}
          scrollEnabled={isScrollView}
          showsHorizontalScrollIndicator={false}
          {...(isRow && mouseDrag)}
          style={edge && { marginRight: -space(4) }}
          contentContainerStyle={props.isScreenWidth && { flexGrow: 1 }}
        >
          <View
            style={{
              flexDirection: isRow ? 'row' : 'column',
              flexWrap: isRow && props.isFlexWrap ? 'wrap' : 'nowrap',
              width:
                isRow && props.isFlexWrap && !props.isScreenWidth
                  ? width * (props.screenMultiplier ?? 1.24)
                  : '100%',
              justifyContent: props.justifyContent,
              alignItems: props.alignItems,
            }}
          >
            {isLong ? <Rows>{items}</Rows> : items}
          </View>
        </ScrollView>
        {edge && (
          <View
            style={{
              position: 'absolute',
              top: 0,
              bottom: 0,
              right: -space(4),
              width: 30,
              pointerEvents: 'none',
            }}
          >
            <Gradient colours={[fade(edge, '00'), edge]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
          </View>
        )}
      </View>
    );
  },
);

/**
 * The heading's left half may shrink, so a long title gives way to the controls. While loading,
 * the pill is drawn even without a label, as a placeholder, whereas title and subtitle still need
 * a text to appear.
 */
function Header(props: StackProps & { isLoading?: boolean }) {
  // The empty default lets the length be read below when no labels are given.
  const { isLoading, isHorizontalSubTitle, switchButtonLabels = [] } = props;
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        gap: space(2),
        marginTop: own(margins, props.mt),
        marginBottom: space(3),
      }}
    >
      <View
        style={{
          flexShrink: 1,
          ...(isHorizontalSubTitle && { flexDirection: 'row', alignItems: 'flex-end' }),
        }}
      >
        {!!props.title && (
          <Text
            variant="header4"
            weight={700}
            isLoading={isLoading}
            shimmerWidth={100}
            shimmerHeight={16}
            accessibilityLabel={props.titleAccessLabel}
          >
            {props.title}
          </Text>
        )}
        {!!props.subTitle && (
          <Box {...(isHorizontalSubTitle ? { ml: '1b', my: '1/2b' } : { mt: '1/2b' })}>
            <Text
              variant="label2"
              color="grey01_black04"
              weight={700}
              isLoading={isLoading}
              shimmerWidth={140}
              shimmerHeight={16}
              accessibilityLabel={props.subTitleAccesLabel}
              {...props.subTitleProps}
            >
              {props.subTitle}
            </Text>
          </Box>
        )}
      </View>
      {(props.pillLabel || isLoading) && (
        <Pills
          label={props.pillLabel}
          size="sm"
          borderRadius="xxl"
          variant="quaternary"
          isLoading={isLoading}
          textAccessLabel={props.pillsLabelAccessLabel}
          onClick={props.onCTAClick}
        />
      )}
      {switchButtonLabels.length > 0 && (
        <SwitchButton
          labels={switchButtonLabels}
          defaultIndex={props.switchLabelDefaultIndex}
          onClick={props.onSwitchButtonClick}
        />
      )}
    </View>
  );
}
