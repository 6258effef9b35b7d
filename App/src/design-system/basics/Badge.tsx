import { View } from 'react-native';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { orderStatuses } from '@/design-system/theme/statuses';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type { BadgeSize, BadgeVariant } from '@/design-system/theme/vocabulary';
import { Label } from './Label';

export interface BadgeProps {
  variant: BadgeVariant;
  size?: BadgeSize;
  isRounded?: boolean;
  weight?: unknown;
}

const sizes = {
  sm: { text: 'tag', horizontal: 4, vertical: 2, radius: radii.xs },
  md: { text: 'label2', horizontal: 8, vertical: 4, radius: 0 },
  lg: { text: 'body', horizontal: 8, vertical: 4, radius: radii.sm },
} as const;

/**
 * A coloured label for a status. Variants named after a state of an order show that state, the others their children.
 */
export const Badge = widget<BadgeProps>(
  'Badge',
  { required: ['variant'] },
  ({ variant, size = 'sm', isRounded = true, weight = 800, children, ...props }) => {
    const { badge } = useTheme();
    // a status that this version of the app does not know yet still gets a badge
    const look = badge[variant] ?? badge.generic;
    const { text, horizontal, vertical, radius } = own(sizes, size) ?? sizes.sm;
    return (
      <View
        testID={props.testId}
        style={{
          alignSelf: 'center',
          alignItems: 'center',
          paddingHorizontal: horizontal,
          paddingVertical: vertical,
          borderRadius: isRounded ? radius : 0,
          backgroundColor: look.fill,
        }}
      >
        <Label
          size={textStyles[text]}
          weight={weight}
          color={look.text}
          accessibilityLabel={props.accessibilityLabel}
        >
          {own(orderStatuses, variant.toUpperCase()) ?? children}
        </Label>
      </View>
    );
  },
);
