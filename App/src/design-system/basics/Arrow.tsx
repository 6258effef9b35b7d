import { View } from 'react-native';
import { iconSizes } from '@/design-system/theme/sizes';
import type { Size } from '@/design-system/theme/vocabulary';

interface ArrowProps {
  isUp: boolean;
  /** A colour value. */
  colour: string;
  size?: Size;
}

const side = { borderLeftColor: 'transparent', borderRightColor: 'transparent' };

/** An arrow up or down beside a price. The app draws it itself, so that a list need not load a picture for each row. */
export function Arrow({ isUp, colour, size = 'xxxxs' }: ArrowProps) {
  const width = iconSizes[size] * 0.75;
  const edge = isUp ? 'Bottom' : 'Top';
  return (
    <View
      style={{
        ...side,
        width: 0,
        height: 0,
        borderLeftWidth: width / 2,
        borderRightWidth: width / 2,
        [`border${edge}Width`]: width * 0.8,
        [`border${edge}Color`]: colour,
      }}
    />
  );
}
