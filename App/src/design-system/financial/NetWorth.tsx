import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/frame/Touchable';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import type { IconName } from '@/design-system/theme/vocabulary';
import { BoostedOrders } from './BoostedOrders';
import { Captioned } from './kit/Captioned';
import { isGiven, isLong, money } from './kit/figures';
import { onBright } from './kit/onBright';
import { GainGround, GainLine, type Gains, gainOf } from './NetWorthGain';

export interface NetWorthProps extends Gains, Margins {
  netWorth?: string | number;
  label?: string;
  /** Second arrangement: the invested value at the top left, the current one at the bottom right. */
  enableNewPositionCard?: boolean;
  topLeftLabel?: string;
  topLeftValue?: string | number;
  rightLabel?: string;
  rightValue?: string | number;
  /** Store path of the choice between the gain of all time and that of one day. */
  isDayChangeKey?: string;
  secondTitle?: string;
  /** In place of `secondTitle`: for all time, and for one day. */
  dayChangeLabels?: readonly string[];
  secondTitleIcon?: IconName;
  /** Gets the wanted choice: true for one day. */
  onSecondTitleIconClick?: (isOneDay: boolean) => unknown;
  /** The values carry their currency already. */
  removeCurrency?: boolean;
  hasPillCta?: boolean;
  onCtaClick?: () => unknown;
  pillWrapperStyle?: StyleProp<ViewStyle>;
  onClick?: (event?: unknown) => unknown;
  /** Pixels at the right edge in which the colour of the gain shows. */
  paddingRight?: number;
  isBottomTailVisible?: boolean;
  bottomTailText?: string | number;
  bottomTailIcon?: string;
  bottomTailPriceKey?: string;
  netWorthProps?: RealtimeTextProps;
  topLeftValueProps?: RealtimeTextProps;
  rightValueProps?: RealtimeTextProps;
  labelProps?: TextProps;
  secondTitleProps?: TextProps;
  secondTitleIconProps?: IconProps;
  backgroundProps?: CardProps;
}

/** That of the placeholder which stands in the page until there is a portfolio. */
const HEIGHT = 140;

/** What a portfolio is worth, and how much of that is gain. */
export const NetWorth = widget<NetWorthProps>(
  'NetWorth',
  { fetched: { netWorth: 'text', label: 'text' } },
  ({ label = 'Current value', ...props }) => {
    const { isDayChangeKey, enableNewPositionCard: isInvestedFirst, m, mx, my, mt, mr, mb, ml } = props;
    const isOneDay = Boolean(useLive(isDayChangeKey, false));
    const gain = gainOf(props, isOneDay);
    const { onSecondTitleIconClick: onChoice, removeCurrency } = props;

    const isShared = Boolean(isInvestedFirst || props.rightValue);
    const figure = (
      caption?: string,
      value?: string | number,
      look?: RealtimeTextProps,
      isRight?: boolean,
    ) => (
      <Captioned caption={caption} captionProps={{ ...onBright, ...props.labelProps }} isRight={isRight}>
        {(isGiven(value) || !!look?.stateKey) && (
          <RealtimeTextComponent
            variant={isShared && isLong(String(value)) ? 'header4' : 'header3'}
            weight={800}
            color="black01"
            value={removeCurrency ? value : money(value)}
            {...look}
          />
        )}
      </Captioned>
    );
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
            <Row>
              {isInvestedFirst
                ? figure(props.topLeftLabel ?? 'Invested', props.topLeftValue, props.topLeftValueProps)
                : current()}
              {figure(props.rightLabel, props.rightValue, props.rightValueProps, true)}
            </Row>
            <Row>
              <View style={{ flexShrink: 1, gap: 4 }}>
                <Touchable onClick={onChoice && (() => onChoice(!isOneDay))} role="button" hitSlop={12}>
                  <View style={styles.choice}>
                    <Text variant="label2" weight={700} {...onBright} {...props.secondTitleProps}>
                      {props.dayChangeLabels?.[isOneDay ? 1 : 0] || (props.secondTitle ?? '')}
                    </Text>
                    {!!props.secondTitleIcon && (
                      <Icon
                        name={props.secondTitleIcon}
                        size="xxxxs"
                        theme={onBright.theme}
                        {...props.secondTitleIconProps}
                      />
                    )}
                  </View>
                </Touchable>
                <GainLine gain={gain} />
              </View>
              {isInvestedFirst && current(true)}
            </Row>
          </Card>
          {props.hasPillCta && (
            <View style={[styles.pill, props.pillWrapperStyle]}>
              <Pills
                variant="quinary"
                size="lg"
                icon="right_arrow_white"
                iconSize="xxs"
                accessibilityLabel={label}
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

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  block: { borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: 12 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
});
