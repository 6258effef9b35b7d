/*
 * Draws a text on a card and, with `isReadMore`, opens the same text in a bottom sheet when it is
 * pressed. Card and sheet share one piece of state: the press sets it, closing the sheet clears
 * it.
 */
import { useState } from 'react';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { TextAlign, TextColour, TextVariant } from '@/design-system/theme/vocabulary';

export interface TextBoxProps {
  text: string;
  color?: TextColour;
  /**
   * Like `textAlign`, this applies to the card only; the sheet takes over just the colour.
   */
  variant?: TextVariant;
  textAlign?: TextAlign;
  /** A press shows the text in a sheet. */
  isReadMore?: boolean;
}

/** A text on a card of its own. */
export const TextBox = widget<TextBoxProps>(
  'TextBox',
  { required: ['text'] },
  ({ text, color, variant, textAlign, isReadMore, accessibilityLabel }) => {
    // Stays false without `isReadMore`, as the text then gets no press handler.
    const [isOpen, setOpen] = useState(false);
    return (
      <Card color="black01" p="4b">
        <Text
          {...{ color, variant, textAlign, accessibilityLabel }}
          onClick={isReadMore ? () => setOpen(true) : undefined}
        >
          {text}
        </Text>
        <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)}>
          <Text color={color}>{text}</Text>
        </BottomSheet>
      </Card>
    );
  },
);
