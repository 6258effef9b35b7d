/*
 * Holds the three bodies for the head of a home page, one for each stage a user can be at. They
 * take the same props, so the caller can choose one by variant and spread everything into it; each
 * reads only the fields it needs. None keeps state, and missing texts become empty strings or
 * leave their part out.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { falling, growing, rising } from '@/content/animations/marketMotion';
import { readChange } from '@/core/money/change';
import { Icon } from '@/design-system/basics/Icon';
import { Lottie } from '@/design-system/basics/Lottie';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import { ChangeChip } from './kit/ChangeChip';
import { isGiven, money } from './kit/figures';
import type { UserInvestmentInfoProps } from './UserInvestmentInfo';

/**
 * The props come from the module that imports these forms, as a type only, so no import cycle
 * exists at run time.
 */
type Form = UserInvestmentInfoProps & { children?: ReactNode };

/**
 * Without children nothing is drawn, not even the title and description. Each child is wrapped in
 * a full-width view, because the centred column would otherwise shrink it to its content. A null
 * among several children still gets a wrapper, and with it a gap.
 */
export const NewUser = ({ title = '', description = '', children }: Form) =>
  children ? (
    <View style={{ alignItems: 'center', gap: space(6) }}>
      <View style={{ width: '70%', gap: 4 }}>
        <Text variant="header4" weight={800} textAlign="center">
          {title}
        </Text>
        <Text variant="label1" color="grey01_black04" weight={700} textAlign="center">
          {description}
        </Text>
      </View>
      {Children.map(children, (child) => (
        <View style={{ width: '100%' }}>{child}</View>
      ))}
    </View>
  ) : null;

/**
 * Keyed by the status as it arrives, before it is put in capitals for display. A status with no
 * entry shows its text without a triangle.
 */
const triangles = { UP: 'neon_green_triangle', DOWN: 'neon_red_triangle' } as const;

/**
 * The market line needs both the status and its label; with only one of them the whole line is
 * left out. The animation beside the text runs in either case.
 */
export const VerifiedUser = ({ userMessage = '', title = '', marketStatus, marketLabel, ...props }: Form) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <View style={{ flex: 1, gap: 4 }}>
      <Text variant="header3" weight={800}>
        {userMessage}
      </Text>
      <Text variant="header3" weight={800} accessibilityLabel={props.titleAccessLabel}>
        {title}
      </Text>
      {marketStatus && marketLabel && (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          <Text variant="header4" accessibilityLabel={props.marketsAccessLabel}>
            {marketLabel}
          </Text>
          <Text variant="header4" weight={800} accessibilityLabel={props.marketStatusAccessLabel}>
            {marketStatus.toUpperCase()}
          </Text>
          {triangles[marketStatus] && <Icon name={triangles[marketStatus]} />}
        </View>
      )}
    </View>
    <Lottie source={growing} autoPlay loop height={120} style={{ width: '50%' }} />
  </View>
);

/**
 * The invested amount and the animation appear independently: the label, amount and chip need
 * investedValue, the animation needs a change with a direction.
 */
export function InvestedUser({ userMessage = '', investedValue, percentChange, currency, ...props }: Form) {
  // Read once for both the chip and the animation, so they cannot disagree. It may be empty, hence
  // the optional access below; a direction of 0 draws no animation, one above 0 picks rising and
  // one below 0 falling.
  const change = readChange(percentChange);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(4) }}>
      <View style={{ minWidth: '45%', alignItems: 'flex-start', gap: space(4) }}>
        <Text variant="header3" weight={700}>
          {userMessage}
        </Text>
        {isGiven(investedValue) && (
          <View style={{ alignItems: 'flex-start', gap: 4 }}>
            <Text variant="label1" color="grey01_black04" accessibilityLabel={props.investedAccessLabel}>
              {props.investedLabel ?? 'My Investments'}
            </Text>
            <Text variant="value2" weight={800} accessibilityLabel={props.investedValueAccessLabel}>
              {money(investedValue, currency)}
            </Text>
            <ChangeChip change={change} />
          </View>
        )}
      </View>
      {!!change?.direction && (
        <Lottie
          key={props.marketStatus}
          source={change.direction > 0 ? rising : falling}
          autoPlay
          loop={false}
          style={{ flex: 1 }}
        />
      )}
    </View>
  );
}
