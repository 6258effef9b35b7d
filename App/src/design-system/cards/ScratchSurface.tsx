import { useEffect, useId, useRef, useState } from 'react';
import { ActivityIndicator, Image as NativeImage, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Defs, G, Image, Mask, Path, Rect } from 'react-native-svg';
import { usePress } from '@/design-system/frame/usePress';
import { themes } from '@/design-system/theme/theme';
import { brush, Scratching } from './scratching';

export interface ScratchSurfaceProps {
  width: number;
  height: number;
  /** The address of the picture that is wiped away. */
  cover?: string;
  /** How many per cent of the surface have to be wiped. */
  threshold: number;
  /**
   * Called once, when enough is wiped. Where its promise is rejected, the next touch calls it again: a prize must not
   * be lost to a bad connection.
   */
  onDone: () => unknown;
}

const GROUND = themes.dark.card;

/**
 * Whether the picture has loaded. It must not be drawn before: inside an SVG, a browser would show its symbol for a
 * broken picture.
 */
function useArrived(address: string | undefined) {
  const [arrived, setArrived] = useState<string>();
  useEffect(() => {
    if (!address) return;
    NativeImage.prefetch(address).then(
      () => setArrived(address),
      () => {},
    );
  }, [address]);
  return Boolean(address) && arrived === address;
}

/** Covers a prize until a finger wipes it away. For the keyboard and for screen readers it is a button. */
export function ScratchSurface({ width, height, cover, threshold, onDone }: ScratchSurfaceProps) {
  const mask = `scratched${useId().replaceAll(/\W/g, '')}`;
  const [scratching] = useState(() => new Scratching(width, height));
  const [trail, setTrail] = useState('');
  const hasCover = useArrived(cover);
  const claim = useRef<'asked' | 'failed'>(undefined);
  const { press: finish, isBusy } = usePress(async () => {
    if (claim.current === 'asked') return;
    claim.current = 'asked';
    try {
      await onDone();
    } catch (error) {
      claim.current = 'failed';
      throw error;
    }
  });
  const finishOnce = () => {
    if (!claim.current && scratching.share * 100 >= threshold) finish();
  };

  const wipe = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ x, y }) => {
      if (claim.current === 'failed') claim.current = undefined;
      scratching.begin({ x, y });
      setTrail((before) => `${before}M${x} ${y}L${x} ${y}`);
      finishOnce();
    })
    .onUpdate(({ x, y }) => {
      scratching.moveTo({ x, y });
      setTrail((before) => `${before}L${x} ${y}`);
      finishOnce();
    });
  const size = { width, height };
  return (
    <View style={StyleSheet.absoluteFill}>
      <GestureDetector gesture={wipe}>
        <View aria-hidden style={size}>
          <Svg {...size}>
            <Defs>
              <Mask id={mask}>
                <Rect {...size} fill="#fff" />
                <Path
                  d={trail}
                  fill="none"
                  stroke="#000"
                  strokeWidth={brush}
                  strokeLinecap="round"
                  strokeLinejoin="round"
                />
              </Mask>
            </Defs>
            <G mask={`url(#${mask})`}>
              <Rect {...size} fill={GROUND.purple01} />
              {hasCover && <Image {...size} href={cover} preserveAspectRatio="xMidYMid slice" />}
            </G>
          </Svg>
        </View>
      </GestureDetector>
      {isBusy && <ActivityIndicator size="large" color={GROUND.white_white} style={styles.wait} />}
      <Pressable
        role="button"
        aria-busy={isBusy}
        accessibilityLabel="Scratch card. Press to see your reward"
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={finish}
        onPress={finish}
        // touches and clicks pass through it
        style={{ position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, pointerEvents: 'none' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // has its own background, because the picture may already be wiped away
  wait: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 64,
    height: 64,
    margin: -32,
    borderRadius: 32,
    backgroundColor: GROUND.purple01,
    pointerEvents: 'none',
  },
});
