/*
 * Shows a text on a card and, if asked to, the same text again in a sheet that a press opens. One
 * local state links the two: the press sets it, and closing the sheet clears it.
 */
import { useState } from 'react';
import { BottomSheet } from '@/design-system/containers/BottomSheet';
import { Card } from '@/design-system/foundation/Card';
import type { TextAlign, TextColour, TextVariant } from '@/design-system/foundation/data/vocabulary';
import { Text } from '@/design-system/foundation/Text';
import { widget } from '@/design-system/foundation/widget';

export interface TextBoxProps {
  text: string;
  color?: TextColour;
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
    // Only a press on a text with isReadMore sets this. The sheet does not look at isReadMore
    // itself, so one that is open stays open until it is closed, even if that property changes
    // meanwhile.
    const [isOpen, setOpen] = useState(false);
    // The sheet takes over the colour alone; variant, alignment and label apply to the text on the
    // card.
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
