import { Card, type CardProps } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface LearnCardProps extends CardProps {
  title: string;
  subTitle: string;
}

/** A card that opens something to read or watch. */
export const LearnCard = widget<LearnCardProps>(
  'LearnCard',
  { required: ['title', 'subTitle'] },
  ({ title, subTitle, children, ...card }) => (
    <Card color="black02_blue10" p="sm" gap={4} accessibilityLabel={title} {...card}>
      <Text weight={700}>{title}</Text>
      <Text variant="body" color="grey01_black04">
        {subTitle}
      </Text>
      {children}
    </Card>
  ),
);
