/*
 * Draws a row that can be pressed, with icon, label and an optional badge at the left and a pill
 * at the right. Row and pill are given the same handler, so either way of pressing leads to the
 * same place. While loading, the flag goes on to icon, label and pill, which stay in the layout,
 * but the badge is left out.
 */
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { BadgeVariant, IconName, PillVariant, Size } from '@/design-system/theme/vocabulary';

export interface AssetActionCardProps {
  icon: IconName;
  label: string;
  /**
   * Needs `badgeVariant` as well: if either is missing or empty, or the row is loading, no badge
   * is drawn.
   */
  badgeLabel?: string;
  badgeVariant?: BadgeVariant;
  pillLabel: string;
  pillIcon: IconName;
  /**
   * Falls back to `xxxs`.
   */
  pillIconSize?: Size;
  /**
   * Handed on as it is, so without it the pill uses its own default.
   */
  pillVariant?: PillVariant;
  /** Gets the pill's label when the pill was pressed. */
  onClick: (label?: unknown) => unknown;
  /**
   * The three access labels replace nothing on the screen. They go to the label, the badge and the
   * text of the pill, in this order.
   */
  labelAccessLabel?: string;
  badgeAccessLabel?: string;
  ctaLabelAccessLabel?: string;
}

/** A row with a pill at its end; both can be pressed. */
export const AssetActionCard = widget<AssetActionCardProps>(
  'AssetActionCard',
  { required: ['icon', 'label', 'onClick', 'pillLabel', 'pillIcon'], fetched: { onClick: 'function' } },
  ({ icon, label, badgeLabel, badgeVariant, onClick, isLoading, ...props }) => (
    <PressableView
      onClick={onClick}
      testID={props.testId}
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        gap: space(2),
        paddingVertical: space(5),
        paddingHorizontal: space(4),
      }}
    >
      <View style={{ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space(2) }}>
        <Icon name={icon} size="md" isLoading={isLoading} />
        <Text
          variant="title1"
          flexShrink={1}
          accessibilityLabel={props.labelAccessLabel}
          isLoading={isLoading}
          shimmerWidth={100}
          shimmerHeight={20}
        >
          {label}
        </Text>
        {!isLoading && badgeVariant && badgeLabel && (
          <Badge variant={badgeVariant} accessibilityLabel={props.badgeAccessLabel}>
            {badgeLabel}
          </Badge>
        )}
      </View>
      <Pills
        label={props.pillLabel}
        icon={props.pillIcon}
        iconPosition="right"
        iconSize={props.pillIconSize ?? 'xxxs'}
        iconSameForLight
        size="sm"
        borderRadius="xxl"
        variant={props.pillVariant}
        isLoading={isLoading}
        textAccessLabel={props.ctaLabelAccessLabel}
        onClick={onClick}
      />
    </PressableView>
  ),
);
