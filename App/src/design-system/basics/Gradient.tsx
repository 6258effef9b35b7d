import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Point = Readonly<{ x: number; y: number }>;

export interface GradientProps {
  /** Colour values; fewer than two draw nothing. */
  colours?: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without them. */
  locations?: readonly number[];
  /** Start and end of the gradient, as fractions of width and height. By default it runs from top to bottom. */
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
}

/** The positions of the four colours in the theme's named gradients. */
export const NAMED_STOPS = [0, 0.3, 0.7, 1];

/** Fills its parent, behind the siblings that come after it. */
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
