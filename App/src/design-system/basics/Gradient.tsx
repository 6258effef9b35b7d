import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Point = Readonly<{ x: number; y: number }>;

export interface GradientProps {
  /** Colour values; fewer than two draw nothing. */
  colours?: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without them. */
  locations?: readonly number[];
  /** From top to bottom unless these say otherwise: fractions of the width and the height. */
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
}

/** Where the stops of the theme's named gradients stand. */
export const NAMED_STOPS = [0, 0.3, 0.7, 1];

/** Lies behind what follows it in its parent, and fills that. */
export function Gradient({ colours = [], locations, start, end, style }: GradientProps) {
  const [first, second, ...others] = colours;
  if (!first || !second) return null;
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      locations={locations as [number, number]}
      start={start}
      end={end}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
