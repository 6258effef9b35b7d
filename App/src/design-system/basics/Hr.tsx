import { widget } from '@/design-system/frame/widget';
import { Card, type CardProps } from './Card';

/** A line between two parts of a card, sheet or list. */
export const Hr = widget<CardProps>(
  'Hr',
  { fetched: { color: 'text' } },
  ({ color = 'black03', height = 1, ...props }) => (
    <Card alignSelf="stretch" {...props} color={color} height={height} />
  ),
);
