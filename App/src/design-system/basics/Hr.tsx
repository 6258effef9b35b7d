import { Card, type CardProps } from './Card';

/** A line between two parts of a card, sheet or list. */
export const Hr = ({ color = 'black03', height = 1, ...props }: CardProps) => (
  <Card alignSelf="stretch" {...props} color={color} height={height} />
);
