import { Platform, useWindowDimensions } from 'react-native';

/** In a browser's wide window the app stays as wide as a large phone. */
export const WIDEST = Platform.OS === 'web' ? 480 : undefined;

/** The width of the app. */
export function useWidth(): number {
  const { width } = useWindowDimensions();
  return Math.min(width, WIDEST ?? width);
}
