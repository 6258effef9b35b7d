/*
 * Draws an order as a card with a heading on the left, a tag and status icon on the right, and a
 * footer of three captioned figures under a rule. The full props object is spread on the outer
 * Card, so its ordinary card props work here as well. Texts take a default look first and the
 * caller's props record after it, so the caller wins. The last figure is a RealtimeTextComponent,
 * which gets a store path beside its starting text.
 */
import { StyleSheet, View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Icon } from '@/design-system/basics/Icon';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour, IconName, Size } from '@/design-system/theme/vocabulary';
import { AssetHeading } from './kit/AssetHeading';
import { Captioned } from './kit/Captioned';

/**
 * `color` is left out because the card sets it from `backgroundColor`, after the spread, so a
 * `color` that slips through has no effect.
 */
export interface OrderHistoryCardV2Props extends Omit<CardProps, 'color'> {
  /**
   * An empty string counts as missing here and also gives 'black02'.
   */
  backgroundColor?: CardColour;
  /** Address of the asset's picture. */
  iconSrc?: string;
  title?: string;
  /**
   * Merged over the 'title2' variant: a record with only a colour keeps that variant, one with a
   * `variant` replaces it.
   */
  titleProps?: TextRecord;
  assetName?: string;
  assetNameProps?: TextRecord;
  /**
   * Without a tag, or with an empty one, the whole badge is left out, not only its text.
   */
  tag?: string;
  tagTextProps?: TextRecord;
  /**
   * Falls back to 'blue01' when missing or empty.
   */
  tagBackgroundColor?: CardColour;
  /**
   * Either this or `statusIconSrc` is enough to show the icon; both are handed to Icon, which is
   * left out when neither is set.
   */
  statusIcon?: IconName;
  statusIconSrc?: string;
  /**
   * A missing size becomes 'xxs', but an empty string gets past `??` and becomes 'sm'.
   */
  statusIconSize?: Size;
  footerLeftPreText?: string;
  footerLeftPreTextProps?: TextRecord;
  footerLeftText?: string;
  footerLeftTextProps?: TextRecord;
  footerMiddlePreText?: string;
  footerMiddlePreTextProps?: TextRecord;
  footerMiddleText?: string;
  footerMiddleTextProps?: TextRecord;
  footerRightPreText?: string;
  footerRightPreTextProps?: TextRecord;
  /** Shown until the store has a value at `stateKey`. */
  footerRightText?: string;
  /**
   * Spread after the value, the path and the default look, so any of these given in here takes
   * their place.
   */
  footerRightTextProps?: RealtimeTextProps;
  /**
   * Has an effect only together with a non-empty `footerRightText`: without that text the live
   * component is not mounted, so the figure stays absent whatever the store holds.
   */
  stateKey?: string;
}

/** An order for a stock: its name and status, and three figures, the last of which can be live. */
export const OrderHistoryCardV2 = widget<OrderHistoryCardV2Props>('OrderHistoryCardV2', {}, (order) => (
  <Card {...order} color={order.backgroundColor || 'black02'}>
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space(3) }}>
      <View style={{ flex: 1, flexDirection: 'row', paddingLeft: space(4) }}>
        <AssetHeading
          icon={order.iconSrc}
          hasLogoBackground
          title={order.title}
          titleProps={{ variant: 'title2', ...order.titleProps }}
          subTitle={order.assetName}
          subTitleProps={{ variant: 'label2', color: 'grey01_black04', ...order.assetNameProps }}
        />
      </View>
      <View style={{ alignItems: 'flex-end', gap: 4 }}>
        {!!order.tag && (
          <Card
            color={order.tagBackgroundColor || 'blue01'}
            radius="xs"
            hasRightRadius={false}
            px="xs"
            py="xxxs"
          >
            <Text variant="tag" weight={800} color="white_white" {...order.tagTextProps}>
              {order.tag}
            </Text>
          </Card>
        )}
        {!!(order.statusIcon || order.statusIconSrc) && (
          <View style={{ paddingRight: space(4) }}>
            <Icon
              name={order.statusIcon}
              src={order.statusIconSrc}
              size={(order.statusIconSize ?? 'xxs') || 'sm'}
              sameForLight
            />
          </View>
        )}
      </View>
    </View>
    <Hr color="black02" height={0.5} />
    <View style={styles.footer}>
      <Captioned align="center" caption={order.footerLeftPreText} captionProps={order.footerLeftPreTextProps}>
        <Text {...value} {...order.footerLeftTextProps}>
          {order.footerLeftText ?? ''}
        </Text>
      </Captioned>
      <Captioned
        align="center"
        caption={order.footerMiddlePreText}
        captionProps={order.footerMiddlePreTextProps}
      >
        <Text {...value} {...order.footerMiddleTextProps}>
          {order.footerMiddleText ?? ''}
        </Text>
      </Captioned>
      <Captioned
        align="center"
        caption={order.footerRightPreText}
        captionProps={order.footerRightPreTextProps}
      >
        {!!order.footerRightText && (
          <RealtimeTextComponent
            value={order.footerRightText}
            stateKey={order.stateKey}
            {...value}
            {...order.footerRightTextProps}
          />
        )}
      </Captioned>
    </View>
  </Card>
));

/**
 * The look that the three footer figures start from, kept in one place so that they stay alike.
 */
const value = { variant: 'label2', weight: 700 } as const;
/**
 * The footer may wrap, so long figures move to a second row with the same gap of 8 between rows as
 * between columns.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: space(4),
    paddingVertical: space(3),
  },
});
