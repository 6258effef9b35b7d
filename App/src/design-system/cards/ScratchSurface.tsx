import { useId, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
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
  /** Per cent of it that have to be wiped. */
  threshold: number;
  /** Called once, and again only after it has failed. */
  onDone: () => unknown;
}

const GROUND = themes.dark.card;

/** Lies over a prize, and is wiped away with a finger. Who has none for it presses it as a button. */
export function ScratchSurface({ width, height, cover, threshold, onDone }: ScratchSurfaceProps) {
  const mask = `scratched${useId().replaceAll(/\W/g, '')}`;
  const [scratching] = useState(() => new Scratching(width, height));
  const [trail, setTrail] = useState('');
  const [isDone, setDone] = useState(false);
  const finish = usePress(
    async () => {
      setDone(true);
      try {
        await onDone();
      } catch (error) {
        // the prize must not be lost to a bad connection
        setDone(false);
        throw error;
      }
    },
    { disabled: isDone },
  );

  const wipe = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ x, y }) => {
      scratching.begin({ x, y });
      setTrail((before) => `${before}M${x} ${y}L${x} ${y}`);
    })
    .onUpdate(({ x, y }) => {
      scratching.moveTo({ x, y });
      setTrail((before) => `${before}L${x} ${y}`);
      if (scratching.share * 100 >= threshold) finish();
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
              {!!cover && <Image {...size} href={cover} preserveAspectRatio="xMidYMid slice" />}
            </G>
          </Svg>
        </View>
      </GestureDetector>
      {!isDone && (
        <Pressable
          role="button"
          accessibilityLabel="Scratch card. Press to see your reward"
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={finish}
          onPress={finish}
          // fingers and mice go through it
          style={{ position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, pointerEvents: 'none' }}
        />
      )}
    </View>
  );
}
