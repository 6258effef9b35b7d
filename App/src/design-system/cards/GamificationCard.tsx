import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { ripples } from '@/content/animations/rewards';
import { hapticFeedback } from '@/core/platform/haptics';
import { Lottie } from '@/design-system/basics/Lottie';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey } from '@/design-system/theme/vocabulary';
import { nearestPlace, placesAround } from './around';
import { type GameAsset, GameAssetDisc } from './GameAssetDisc';
import { LayeredIcon } from './LayeredIcon';

export interface GamificationCardProps {
  companyIconSrc: string;
  companyIconPadding?: PaddingKey;
  layeredColors?: readonly CardColour[];
  layerSpacing?: number;
  assetData: readonly GameAsset[];
  circleRadius?: number;
  titleBackgroundColor?: CardColour;
  lottieWidth?: number;
  /** Gets the chosen asset, or an empty text when a second press has undone the choice. */
  onAssetClick?: (asset?: GameAsset | '') => unknown;
}

const HEIGHT = 320;
/** Half of an asset's height, with a name of two lines. */
const REACH = 53;
const NONE = -1;
const RINGS = ['blue05', 'blue08', 'blue09', 'white_white'] as const;
// otherwise a browser would scroll the page during the drag
const ownsDrag = { touchAction: 'none' } as ViewStyle;

/**
 * Assets in a circle around the picture of a game. The user chooses one by a press, or by dragging a finger along the
 * circle.
 */
export const GamificationCard = widget<GamificationCardProps>(
  'GamificationCard',
  {
    anyOf: ['companyIconSrc'],
    kinds: { layerSpacing: 'number' },
    isUsable: ({ assetData, layeredColors = RINGS }) => assetData?.length > 0 && layeredColors.length > 0,
    fetched: { companyIconSrc: 'text', assetData: 'object' },
  },
  ({ assetData, circleRadius = 120, lottieWidth = 150, onAssetClick, ...props }) => {
    const { card } = useTheme();
    const [index, setIndex] = useState(NONE);
    // the list may have become shorter
    const chosen = index < assetData.length ? index : NONE;
    const places = placesAround(assetData.length, circleRadius);
    const target = places[chosen];
    const height = Math.max(HEIGHT, 2 * (circleRadius + REACH));

    const width = useSharedValue(0);
    /** The last asset that the current drag has reached. */
    const reached = useSharedValue(NONE);
    const choose = (next: number) => {
      if (next !== chosen) hapticFeedback('impactLight');
      setIndex(next);
    };
    const press = (next: number) => {
      // in a browser, a drag ends with a press on the asset that it began on, which does not count
      if (reached.get() !== NONE) return undefined;
      if (next !== chosen) choose(next);
      else setIndex(NONE);
      return onAssetClick?.(next === chosen ? '' : assetData[next]);
    };
    const letGo = (last: number) => {
      setTimeout(() => reached.set(NONE));
      void onAssetClick?.(assetData[last === NONE ? chosen : last]);
    };

    const under = (x: number, y: number) => {
      'worklet';
      return nearestPlace(places, { x: x - width.get() / 2, y: y - height / 2 });
    };
    const drag = Gesture.Pan()
      .onTouchesDown(({ allTouches: [finger] }, manager) => {
        // a drag that begins between the assets scrolls the page
        if (!finger || under(finger.x, finger.y) === NONE) manager.fail();
      })
      .onUpdate(({ x, y }) => {
        const next = under(x, y);
        if (next === NONE || next === reached.get()) return;
        reached.set(next);
        scheduleOnRN(choose, next);
      })
      .onEnd(() => scheduleOnRN(letGo, reached.get()));

    const side = 2 * circleRadius;
    return (
      <GestureDetector gesture={drag} touchAction="auto">
        <View
          testID={props.testId}
          onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
          style={[styles.area, { height }]}
        >
          {target && (
            <Svg
              width={side}
              height={side}
              viewBox={`${-circleRadius} ${-circleRadius} ${side} ${side}`}
              style={styles.layer}
            >
              <Line
                x1={0}
                y1={0}
                x2={target.x}
                y2={target.y}
                stroke={card.green01}
                strokeWidth={2}
                strokeDasharray="5 5"
                strokeLinecap="round"
              />
            </Svg>
          )}
          <View style={styles.layer}>
            <Lottie source={ripples} width={lottieWidth} height={lottieWidth} />
          </View>
          <LayeredIcon
            width={70}
            colors={props.layeredColors ?? RINGS}
            layerSpacing={props.layerSpacing}
            iconSrc={props.companyIconSrc}
            iconPadding={props.companyIconPadding}
          />
          {inOrder(assetData, (asset, i) => (
            <View
              style={[
                styles.layer,
                ownsDrag,
                { transform: [{ translateX: places[i]?.x ?? 0 }, { translateY: places[i]?.y ?? 0 }] },
              ]}
            >
              <GameAssetDisc
                {...asset}
                state={i === chosen ? 'chosen' : target ? 'other' : 'open'}
                nameColour={props.titleBackgroundColor ?? 'black1'}
                onClick={() => press(i)}
              />
            </View>
          ))}
        </View>
      </GestureDetector>
    );
  },
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
});
