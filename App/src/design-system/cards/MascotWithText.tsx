import { View } from 'react-native';
import { Mascot } from '@/design-system/basics/Mascot';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { MascotColour, MascotExpression, TextColour } from '@/design-system/theme/vocabulary';

export interface MascotWithTextProps {
  label: string;
  textColor?: TextColour;
  mascotColor?: MascotColour;
  mascotExpression?: MascotExpression;
  /** Pixels. */
  mascotSize?: number;
}

/** The mascot with a short text beside it. */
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
