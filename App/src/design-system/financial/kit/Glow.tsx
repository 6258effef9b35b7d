import { StyleSheet, View } from 'react-native';
import { readChange } from '@/core/money/change';
import { useTracked } from '@/core/react/tracked';
import { Gradient } from '@/design-system/basics/Gradient';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';

/** A card's right edge glows in the colour of its gain or loss. Lies behind what follows it in its parent. */
export function Glow({ isUp }: { isUp: boolean }) {
  const { card } = useTheme();
  const colour = isUp ? card.market_up : card.market_down;
  return (
    <View style={{ position: 'absolute', top: 0, right: 0, bottom: 0, width: '60%' }}>
      <Gradient colours={[fade(colour, 0), fade(colour, 45)]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
    </View>
  );
}

interface LiveGlowProps {
  /** In percent. */
  value: unknown;
  stateKey?: string;
  isZeroUp?: boolean;
  /** Addresses of pictures that a layout has in its place, for a gain and for a loss. */
  pictures?: readonly [up?: string, down?: string];
  pictureProps?: Partial<ImageProps>;
}

/** Faint: in a list of many, the figures are what the eye is to find. It changes only when the direction does. */
export function LiveGlow({ value, stateKey, isZeroUp, pictures = [], pictureProps }: LiveGlowProps) {
  const isUp = useTracked(
    (get) => (readChange(stateKey && get(stateKey), isZeroUp) ?? readChange(value, isZeroUp))?.isUp,
  );
  if (isUp === undefined) return null;
  const src = pictures[isUp ? 0 : 1];
  return src ? (
    <View style={styles.picture}>
      <Image src={src} width={150} resizeMode="contain" sameForLight={false} {...pictureProps} />
    </View>
  ) : (
    <View style={styles.glow}>
      <Glow isUp={isUp} />
    </View>
  );
}

const styles = StyleSheet.create({
  glow: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
