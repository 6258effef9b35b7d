/*
 * Draws a row with an icon, a title over an amount, and a pill at the end. The one `onClick` goes
 * either to the card or to the touchable around the amount, as `hasPriceClick` decides, while the
 * pill has a handler of its own. The parts take their defaults first and the caller's `...Props`
 * after them, so the caller wins. The margins and the handler of the pill are set later still, and
 * win over both.
 */
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { GenericBadge, type GenericBadgeProps } from '@/design-system/basics/GenericBadge';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Pills, type PillsProps } from '@/design-system/basics/Pills';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import type { Size } from '@/design-system/theme/vocabulary';

export interface WalletBalanceCardProps extends Margins {
  title: string;
  subTitle: string;
  /**
   * Without it the icon is `wallet_card_purple`; with it no icon name is passed, unless
   * `iconProps` brings one.
   */
  iconSrc?: string;
  iconSize?: Size;
  /**
   * Only null or undefined gives "Add Money"; an empty label is passed on as it is.
   */
  pillLabel?: string;
  /**
   * Without it there is no badge and `badgeProps` has no effect. An empty title becomes false
   * before it is drawn, since React Native does not take a bare string inside a View.
   */
  badgeTitle?: string;
  /** An arrow behind the balance. */
  hasPriceIcon?: boolean;
  /** `onClick` belongs to the balance alone, not to the whole card. */
  hasPriceClick?: boolean;
  /**
   * With `hasPriceClick`, a press on the amount, its badge or its arrow calls this, but a press on
   * the title does not.
   */
  onClick?: (event?: unknown) => unknown;
  onCtaClick?: (label: string) => unknown;
  /**
   * Margins in here are lost, because the card's own `m` to `ml` are spread later, even when they
   * are undefined. An `onClick` in here replaces the one that `hasPriceClick` has chosen.
   */
  wrapperProps?: CardProps;
  titleProps?: TextProps;
  subTitleProps?: TextProps;
  iconProps?: IconProps;
  badgeProps?: GenericBadgeProps;
  /**
   * May change the label or the look of the pill, but its `onClick` gives way to `onCtaClick`,
   * even if that is undefined.
   */
  pillProps?: PillsProps;
  priceIconProps?: IconProps;
}

/** The balance of the user's wallet, with a button to add money. */
export const WalletBalanceCard = widget<WalletBalanceCardProps>(
  'WalletBalanceCard',
  { required: ['title', 'subTitle'], missingMessage: 'Error in WalletBalanceCard' },
  ({ title, subTitle, onClick, hasPriceClick, badgeTitle, m, mx, my, mt, mr, mb, ml, ...props }) => (
    <Card
      color="black05"
      p="sm"
      gap={12}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      // an amount is never cut: a long one has the line for itself
      flexWrap="wrap"
      onClick={hasPriceClick ? undefined : onClick}
      {...props.wrapperProps}
      {...{ m, mx, my, mt, mr, mb, ml }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 12 }}>
        <Icon
          name={props.iconSrc ? undefined : 'wallet_card_purple'}
          src={props.iconSrc}
          size={props.iconSize ?? 'md'}
          sameForLight
          {...props.iconProps}
        />
        <View style={{ flexShrink: 1, gap: 4 }}>
          <Text variant="label2" color="grey07" weight={700} numberOfLines={1} {...props.titleProps}>
            {title}
          </Text>
          <Touchable onClick={hasPriceClick ? onClick : undefined} role="button">
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 }}>
              <Text variant="title1" weight={800} {...props.subTitleProps}>
                {subTitle}
              </Text>
              {!!badgeTitle && (
                <GenericBadge
                  title={badgeTitle}
                  backgroundColor="error"
                  color="white_white"
                  {...props.badgeProps}
                />
              )}
              {props.hasPriceIcon && (
                <Icon name="right_triangle_arrow_white" size="xxxxs" {...props.priceIconProps} />
              )}
            </View>
          </Touchable>
        </View>
      </View>
      <Pills
        label={props.pillLabel ?? 'Add Money'}
        variant="primary"
        size="sm"
        borderRadius="lg"
        {...props.pillProps}
        onClick={props.onCtaClick}
      />
    </Card>
  ),
);
