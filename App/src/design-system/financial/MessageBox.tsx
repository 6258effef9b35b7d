/*
 * Draws a card with a text, a line with an icon, or both, the text first. The `isUsable` test asks
 * for at least one with words, and the same two tests decide what is drawn.
 */
import { Card, type CardProps } from '@/design-system/basics/Card';
import { IconWithText, type IconWithTextProps } from '@/design-system/basics/IconWithText';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface MessageBoxProps {
  /** Its words are the `children`. */
  textProps?: TextRecord;
  /**
   * Drawn only if its `text` is filled; an icon alone is not enough.
   */
  iconWithTextProps?: IconWithTextProps;
  cardProps?: CardProps;
}

/** A note, with an optional line that has an icon. */
export const MessageBox = widget<MessageBoxProps>(
  'MessageBox',
  { isUsable: ({ textProps, iconWithTextProps }) => !!(textProps?.children || iconWithTextProps?.text) },
  ({ textProps, iconWithTextProps, cardProps }) => (
    <Card {...cardProps}>
      {!!textProps?.children && <Text {...textProps} />}
      {!!iconWithTextProps?.text && <IconWithText {...iconWithTextProps} />}
    </Card>
  ),
);
