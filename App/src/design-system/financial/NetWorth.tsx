/*
 * Draws the worth of a portfolio on a panel, with the gain for the chosen period below it. The
 * store decides between all time and one day, gainOf picks the matching figures, and the resulting
 * object feeds both the coloured strip and the line with the percentage, so the two agree. A
 * second arrangement puts the invested value first and moves the current worth to the bottom
 * right. Children and the strip of boosted orders follow under the panel.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import type { RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { BoostedOrders } from './BoostedOrders';
import { isLong } from './kit/figures';
import { onBright } from './kit/onBright';
import { SideBySide } from './kit/SideBySide';
import { GainGround, GainLine, gainOf } from './NetWorthGain';
import { PeriodChoice, WorthFigure, type WorthProps } from './NetWorthParts';

export interface NetWorthProps extends WorthProps {
  /** Puts the invested value at the top left and the current one at the bottom right. */
  enableNewPositionCard?: boolean;
  /**
   * Read only with `enableNewPositionCard`, where a missing label becomes "Invested".
   */
  topLeftLabel?: string;
  topLeftValue?: string | number;
  hasPillCta?: boolean;
  onCtaClick?: () => unknown;
  pillWrapperStyle?: StyleProp<ViewStyle>;
  onClick?: (event?: unknown) => unknown;
  /** Width in pixels of the strip at the right edge that has the colour of the gain. */
  paddingRight?: number;
  /**
   * Does two things: it changes the colour of the outer card and adds BoostedOrders at the end.
   * The other `bottomTail` properties are only handed to that component, so they have no effect
   * without this.
   */
  isBottomTailVisible?: boolean;
  bottomTailText?: string | number;
  bottomTailIcon?: string;
  bottomTailPriceKey?: string;
  topLeftValueProps?: RealtimeTextProps;
  /**
   * Spread after the colour and the click handler, so it can replace them, but before the margins,
   * which therefore have to be set on the widget itself.
   */
  backgroundProps?: CardProps;
}

/** The least height. The page has a placeholder of the same height until the portfolio has loaded. */
const HEIGHT = 140;

/** What a portfolio is worth, and how much of that is gain. */
export const NetWorth = widget<NetWorthProps>(
  'NetWorth',
  { fetched: { netWorth: 'text', label: 'text' }, kinds: { percentSign: 'number', paddingRight: 'number' } },
  ({ label = 'Current value', ...props }) => {
    const { isDayChangeKey, enableNewPositionCard: isInvestedFirst, m, mx, my, mt, mr, mb, ml } = props;
    // Anything truthy at the path counts as one day; without a path the fallback is false, which
    // means all time.
    const isOneDay = Boolean(useLive(isDayChangeKey, false));
    // Worked out once for both users. With `percentSign` -4.81 the gain of all time is marked as
    // falling; with 0 the sign gives no answer and `isPercentagePositive` is used instead.
    const gain = gainOf(props, isOneDay);

    // True when two large values are on the card. Only then does a long value shrink to header4;
    // alone it has the width to stay at header3.
    const isShared = Boolean(isInvestedFirst || props.rightValue);
    // Builds one captioned value. `look` is spread last, so the properties of a single figure beat
    // the shared size and colour. With no value and no state key in `look`, WorthFigure draws no
    // figure under the caption.
    const figure = (
      caption?: string,
      value?: string | number,
      look?: RealtimeTextProps,
      isRight?: boolean,
    ) => (
      <WorthFigure
        caption={caption}
        captionProps={{ ...onBright, ...props.labelProps }}
        align={isRight ? 'flex-end' : undefined}
        value={value}
        isAsGiven={props.removeCurrency}
        look={{
          variant: isShared && isLong(value) ? 'header4' : 'header3',
          color: 'black01',
          ...look,
        }}
      />
    );
    // The current worth is drawn once: at the top left by default, or at the bottom right, aligned
    // to that side, when the invested value comes first.
    const current = (isRight?: boolean) => figure(label, props.netWorth, props.netWorthProps, isRight);
    return (
      <Card
        color={props.isBottomTailVisible ? 'action' : 'blue09'}
        onClick={props.onClick}
        {...props.backgroundProps}
        {...{ m, mx, my, mt, mr, mb, ml }}
      >
        <View style={[styles.block, { paddingRight: props.paddingRight ?? 40 }]}>
          <GainGround gain={gain} />
          <Card color="white_green" p="sm" pr="xs" gap={12} minHeight={HEIGHT} justifyContent="space-between">
            <SideBySide gap={12} alignItems="flex-end">
              {isInvestedFirst
                ? figure(props.topLeftLabel ?? 'Invested', props.topLeftValue, props.topLeftValueProps)
                : current()}
              {figure(props.rightLabel, props.rightValue, props.rightValueProps, true)}
            </SideBySide>
            <View style={styles.row}>
              <View style={{ flexShrink: 1, gap: 4 }}>
                <PeriodChoice card={props} isOneDay={isOneDay} look={onBright} />
                <GainLine gain={gain} isOnBright />
              </View>
              {isInvestedFirst && current(true)}
            </View>
          </Card>
          {props.hasPillCta && (
            <View style={[styles.pill, props.pillWrapperStyle]}>
              <Pills
                variant="quinary"
                size="lg"
                icon="right_arrow_white"
                iconSize="xxs"
                accessibilityLabel="See portfolio"
                onClick={props.onCtaClick}
              />
            </View>
          )}
        </View>
        {props.children}
        {props.isBottomTailVisible && (
          <BoostedOrders
            count={props.bottomTailText}
            icon={props.bottomTailIcon}
            gainKey={props.bottomTailPriceKey}
          />
        )}
      </Card>
    );
  },
);

/**
 * The ground fills the whole block, and the panel covers it except for the right padding, 40 by
 * default, which leaves the coloured strip. `overflow` cuts the ground to the rounded corners.
 * With no direction there is no ground, and the outer card's colour shows there. The pill spans
 * the full height so that it is centred vertically over the strip.
 */
const styles = StyleSheet.create({
  block: { borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: 12 },
  pill: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
});
