import { View } from 'react-native';
import { textStyles } from '@/design-system/theme/typography';
import type { TextVariant } from '@/design-system/theme/vocabulary';

interface LegendDotProps {
  colour: string | undefined;
  size: number;
  /** Of the text beside it: the dot stands at its first line. */
  variant: TextVariant;
}

/** Tells in a legend which colour is meant. */
export const LegendDot = ({ colour, size, variant }: LegendDotProps) => (
  <View style={{ height: textStyles[variant].lineHeight, justifyContent: 'center' }}>
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colour }} />
  </View>
);
