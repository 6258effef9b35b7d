import { StyleSheet, View } from 'react-native';
import { type Direction, directionOf } from '@/core/money/change';
import { useTracked } from '@/core/react/tracked';
import { Gradient } from '@/design-system/basics/Gradient';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Lets the right edge of a card glow in the colour of its gain or loss, behind the siblings that come after it. */
export function Glow({ direction }: { direction?: Direction }) {
  const { card } = useTheme();
  if (!direction) return null;
  const colour = direction > 0 ? card.market_up : card.market_down;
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
  /** Addresses of pictures in place of the glow: one for a gain, one for a loss. */
  pictures?: readonly [up?: string, down?: string];
  pictureProps?: Partial<ImageProps>;
}

/** A glow for cards in a list, so faint that it does not distract from the figures. */
export const FaintGlow = ({ direction }: { direction?: Direction }) => (
  <View style={styles.glow}>
    <Glow direction={direction} />
  </View>
);

/** The glow of a live gain. It only renders again when the direction changes. */
export function LiveGlow({ value, stateKey, pictures = [], pictureProps }: LiveGlowProps) {
  const direction = useTracked((get) => directionOf(stateKey && get(stateKey)) ?? directionOf(value));
  const src = direction && pictures[direction > 0 ? 0 : 1];
  if (!src) return <FaintGlow direction={direction} />;
  return (
    <View style={styles.picture}>
      <Image src={src} width={150} resizeMode="contain" sameForLight={false} {...pictureProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  glow: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
