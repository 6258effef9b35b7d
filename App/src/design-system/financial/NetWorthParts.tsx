import { View } from 'react-native';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import type { Margins } from '@/design-system/theme/spacing';
import type { TextLook } from '@/design-system/theme/textStyle';
import type { IconName } from '@/design-system/theme/vocabulary';
import { Captioned, type CaptionedProps } from './kit/Captioned';
import { isGiven, money } from './kit/figures';
import type { Gains } from './NetWorthGain';

/** The properties that both cards for the worth of a portfolio share. */
export interface WorthProps extends Gains, Margins {
  netWorth?: string | number;
  label?: string;
  rightLabel?: string;
  rightValue?: string | number;
  /** Store path of the choice between the gain of all time and that of one day. */
  isDayChangeKey?: string;
  secondTitle?: string;
  /** Titles in place of `secondTitle`: one for all time, and one for one day. */
  dayChangeLabels?: readonly string[];
  secondTitleIcon?: IconName;
  /** Asks for the other period: true for one day, false for all time. */
  onSecondTitleIconClick?: (isOneDay: boolean) => unknown;
  /** The values carry their currency already. */
  removeCurrency?: boolean;
  netWorthProps?: RealtimeTextProps;
  rightValueProps?: RealtimeTextProps;
  labelProps?: TextProps;
  secondTitleProps?: TextProps;
  secondTitleIconProps?: IconProps;
}

interface WorthValueProps {
  value?: string | number;
  /** It carries its currency already. */
  isAsGiven?: boolean;
  look?: RealtimeTextProps;
}

export const WorthValue = ({ value, isAsGiven, look }: WorthValueProps) =>
  (isGiven(value) || !!look?.stateKey) && (
    <RealtimeTextComponent
      variant="header3"
      weight={800}
      value={isAsGiven ? value : money(value)}
      {...look}
    />
  );

/** One of the values of a portfolio. */
export const WorthFigure = ({ value, isAsGiven, look, ...props }: CaptionedProps & WorthValueProps) => (
  <Captioned {...props}>
    <WorthValue value={value} isAsGiven={isAsGiven} look={look} />
  </Captioned>
);

interface PeriodChoiceProps {
  card: WorthProps;
  isOneDay: boolean;
  /** Look of the text, and theme of the icon. */
  look?: TextLook & Pick<IconProps & { theme?: 'light' }, 'theme'>;
}

/** Names the period of the gain. A press asks for the other one. */
export const PeriodChoice = ({ card, isOneDay, look }: PeriodChoiceProps) => {
  const { onSecondTitleIconClick: onChoice, secondTitleIcon: icon } = card;
  return (
    <Touchable onClick={onChoice && (() => onChoice(!isOneDay))} role="button" hitSlop={12}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
        <Text variant="label2" weight={700} color="grey01_black04" {...look} {...card.secondTitleProps}>
          {card.dayChangeLabels?.[isOneDay ? 1 : 0] || (card.secondTitle ?? '')}
        </Text>
        {!!icon && <Icon name={icon} size="xxxxs" theme={look?.theme} {...card.secondTitleIconProps} />}
      </View>
    </Touchable>
  );
};
