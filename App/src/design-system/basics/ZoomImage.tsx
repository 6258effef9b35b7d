/*
 * Draws a picture in a frame of fixed height and lets gestures enlarge and move it. Pinch, drag
 * and double tap work at the same time and write to three shared values, which the animated style
 * turns into a transform. React state holds only what the gesture set-up needs: the measured width
 * and whether the picture is enlarged.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { widget } from '@/design-system/frame/widget';
import { Picture } from './Picture';

export interface ZoomImageProps {
  imageUrl: string;
  height: number;
}

const LARGEST = 4;

/** A picture that two fingers or a double tap enlarge, and that one finger then moves. */
export const ZoomImage = widget<ZoomImageProps>(
  'ZoomImage',
  { required: ['imageUrl', 'height'], fetched: { height: 'number' } },
  ({ imageUrl, height, accessibilityLabel, testId }) => {
    // Stays 0 until the first layout, and until then the picture has no room to move sideways.
    const [width, setWidth] = useState(0);
    // until the picture is enlarged, one finger scrolls the page
    const [isLarge, setLarge] = useState(false);
    const scale = useSharedValue(1);
    const x = useSharedValue(0);
    const y = useSharedValue(0);

    /** Moves the picture, but never so far that a part of its frame is empty. */
    const move = (toX: number, toY: number, toScale: number) => {
      'worklet';
      // The scale grows from the centre, so half of the extra size lies on each side: 300 wide at
      // scale 2 gives 300 * 1 / 2 = 150 each way. At scale 1 the room is 0, which brings the
      // picture back to the middle.
      const roomX = (width * (toScale - 1)) / 2;
      const roomY = (height * (toScale - 1)) / 2;
      scale.value = toScale;
      x.value = clamp(toX, -roomX, roomX);
      y.value = clamp(toY, -roomY, roomY);
    };
    const pinch = Gesture.Pinch()
      .onChange(({ scaleChange }) => {
        move(x.value * scaleChange, y.value * scaleChange, clamp(scale.value * scaleChange, 1, LARGEST));
      })
      .onEnd(() => scheduleOnRN(setLarge, scale.value > 1));
    const drag = Gesture.Pan()
      .enabled(isLarge)
      .onChange(({ changeX, changeY }) => move(x.value + changeX, y.value + changeY, scale.value));
    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd(() => {
        scale.value = withTiming(isLarge ? 1 : 2);
        x.value = withTiming(0);
        y.value = withTiming(0);
        scheduleOnRN(setLarge, !isLarge);
      });
    // The moves stand before the scale, so x and y count in points of the screen and are not
    // multiplied by the scale.
    const zoomed = useAnimatedStyle(() => ({
      transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
    }));
    return (
      <GestureDetector
        gesture={Gesture.Simultaneous(pinch, drag, doubleTap)}
        touchAction={isLarge ? 'none' : 'pan-y'}
      >
        <View
          testID={testId}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={{ width: '100%', height, overflow: 'hidden' }}
        >
          <Animated.View style={[{ width: '100%', height }, zoomed]}>
            <Picture
              addresses={[imageUrl]}
              resizeMode="contain"
              label={accessibilityLabel}
              style={{ width: '100%', height }}
            />
          </Animated.View>
        </View>
      </GestureDetector>
    );
  },
);
