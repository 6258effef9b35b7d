import { useId, useRef, useState } from 'react';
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
  /**
   * Called once for a touch that has wiped enough. A later touch calls it again: as long as the surface is there, the
   * prize has not come, and must not be lost to a bad connection.
   */
  onDone: () => unknown;
}

const GROUND = themes.dark.card;

/** Lies over a prize, and is wiped away with a finger. Who has none for it presses it as a button. */
export function ScratchSurface({ width, height, cover, threshold, onDone }: ScratchSurfaceProps) {
  const mask = `scratched${useId().replaceAll(/\W/g, '')}`;
  const [scratching] = useState(() => new Scratching(width, height));
  const [trail, setTrail] = useState('');
  const finish = usePress(() => onDone());
  const hasAsked = useRef(false);
  const askOnce = () => {
    if (hasAsked.current || scratching.share * 100 < threshold) return;
    hasAsked.current = true;
    finish();
  };

  const wipe = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ x, y }) => {
      hasAsked.current = false;
      scratching.begin({ x, y });
      setTrail((before) => `${before}M${x} ${y}L${x} ${y}`);
      askOnce();
    })
    .onUpdate(({ x, y }) => {
      scratching.moveTo({ x, y });
      setTrail((before) => `${before}L${x} ${y}`);
      askOnce();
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
      <Pressable
        role="button"
        accessibilityLabel="Scratch card. Press to see your reward"
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={finish}
        onPress={finish}
        // fingers and mice go through it
        style={{ position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, pointerEvents: 'none' }}
      />
    </View>
  );
}
