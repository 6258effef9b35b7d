/*
 * Puts a title and an arrow on a card. All other props go to `Card` after the defaults, so a
 * caller can replace colour, spacing, layout or accessibility label, but not the content, because
 * children written in JSX win over spread ones.
 */
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface CategoryCardProps extends CardProps {
  /**
   * Also the accessibility label, unless the caller gives another.
   */
  title: string;
}

/** A card that opens a category. */
export const CategoryCard = widget<CategoryCardProps>(
  'CategoryCard',
  { required: ['title'] },
  ({ title, ...card }) => (
    <Card
      color="black02_blue10"
      p="sm"
      gap={8}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      accessibilityLabel={title}
      {...card}
    >
      <Text variant="title3" weight={700} flexShrink={1}>
        {title}
      </Text>
      <Icon name="right_triangle_arrow_white" size="xxs" />
    </Card>
  ),
);
