import { View } from 'react-native';
import { lineHeightOf } from '@/design-system/theme/typography';
import type { TextVariant } from '@/design-system/theme/vocabulary';

interface LegendDotProps {
  colour: string | undefined;
  size: number;
  /** Variant of the text beside the dot, whose first line the dot is centred on. */
  variant: TextVariant;
}

/** The coloured dot in front of an entry in a legend. */
export const LegendDot = ({ colour, size, variant }: LegendDotProps) => (
  <View style={{ height: lineHeightOf(variant), justifyContent: 'center' }}>
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colour }} />
  </View>
);
