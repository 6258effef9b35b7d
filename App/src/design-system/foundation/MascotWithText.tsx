/*
 * Lays out the mascot and a label in a row, centred on each other. The label may shrink, so a long
 * one wraps beside the mascot instead of pushing past the edge.
 */
import { View } from 'react-native';
import type { MascotColour, MascotExpression, TextColour } from './data/vocabulary';
import { Mascot } from './Mascot';
import { Text } from './Text';
import { widget } from './widget';

export interface MascotWithTextProps {
  label: string;
  /**
   * Passed on to the text as it is; no default is set here.
   */
  textColor?: TextColour;
  mascotColor?: MascotColour;
  /**
   * Like the colour, handed to the mascot even when undefined.
   */
  mascotExpression?: MascotExpression;
  /** Pixels. */
  mascotSize?: number;
}

/** The mascot, saying something. */
export const MascotWithText = widget<MascotWithTextProps>(
  'MascotWithText',
  { required: ['label'] },
  ({ label, textColor, mascotColor, mascotExpression, mascotSize = 40 }) => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Mascot color={mascotColor} expression={mascotExpression} width={mascotSize} />
      <Text variant="title3" weight={700} color={textColor} flexShrink={1}>
        {label}
      </Text>
    </View>
  ),
);
