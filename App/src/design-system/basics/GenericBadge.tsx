/*
 * Draws a title on a card, with padding and text variant taken from one table of sizes. The
 * accessibility label has one carrier at a time: the card when the badge can be pressed, otherwise
 * the text.
 */
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import type { BadgeSize, CardColour, Radius, TextColour, Weight } from '@/design-system/theme/vocabulary';
import { Card } from './Card';
import { Text } from './Text';

export interface GenericBadgeProps {
  title: string;
  backgroundColor?: CardColour;
  color?: TextColour;
  radius?: Radius;
  size?: BadgeSize;
  weight?: Weight;
  /**
   * Only false hides the badge; left out, it is shown.
   */
  isVisible?: boolean;
  /**
   * Makes the card pressable. The card is then announced by the caller's accessibility label, or
   * by the title if there is none.
   */
  onClick?: () => unknown;
}

const sizes = {
  sm: { text: 'tag', px: 'xxs', py: 'xxxs' },
  md: { text: 'label2', px: 'xs', py: 'xxs' },
  lg: { text: 'body', px: 'xs', py: 'xxs' },
} as const;

/** A badge in colours of the caller's choice. */
export const GenericBadge = widget<GenericBadgeProps>(
  'GenericBadge',
  { required: ['title'] },
  ({ title, backgroundColor = 'purple01', color = 'black_white', radius = 'md', weight = 800, ...props }) => {
    if (props.isVisible === false) return null;
    // A size that is missing or not in the table falls back to sm, so the three values are defined
    // for the card and the text.
    const { text, px, py } = own(sizes, props.size) ?? sizes.sm;
    return (
      <Card
        color={backgroundColor}
        radius={radius}
        px={px}
        py={py}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        onClick={props.onClick}
        accessibilityLabel={props.onClick && (props.accessibilityLabel ?? title)}
        testId={props.testId}
      >
        <Text
          color={color}
          weight={weight}
          variant={text}
          accessibilityLabel={props.onClick ? undefined : props.accessibilityLabel}
        >
          {title}
        </Text>
      </Card>
    );
  },
);
