import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTracked } from '@/core/react/tracked';
import { Card } from '@/design-system/basics/Card';
import { Icon, iconSize } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import type { Size } from '@/design-system/theme/vocabulary';
import { isGiven } from './kit/figures';
import { clampPercent, positionIn } from './kit/range';

export interface StaticRangeProps {
  /** Position of the marker in percent, used if it cannot be worked out from the three values. */
  position: number | string;
  /** Address of the band's picture. */
  backgroundImage: string;
  /** Address of the marker's picture. */
  iconSrc: string;
  staticRangeCardHeight: number | string;
  iconSize?: Size;
  isIconSameForLight?: boolean;
  /** Milliseconds in which the marker slides to a new place. */
  sliderDuration?: number;
  lowValue?: number | string;
  highValue?: number | string;
  currentValue?: number | string;
  lowStateKey?: string;
  highStateKey?: string;
  currentStateKey?: string;
}

/** A band from a low to a high value, and a marker where the current one stands. */
export const StaticRange = widget<StaticRangeProps>(
  'StaticRange',
  {
    required: ['position', 'backgroundImage', 'iconSrc', 'staticRangeCardHeight'],
    fetched: {
      position: 'number',
      backgroundImage: 'text',
      iconSrc: 'text',
      staticRangeCardHeight: 'text',
    },
  },
  ({ iconSize: size = 'sm', sliderDuration: duration = 300, ...range }) => {
    const position = useTracked((get) => {
      const live = (path: string | undefined, value: unknown) => {
        const found = path && get(path);
        return isGiven(found) ? found : value;
      };
      const low = live(range.lowStateKey, range.lowValue);
      const high = live(range.highStateKey, range.highValue);
      return (
        positionIn(low, high, live(range.currentStateKey, range.currentValue)) ?? clampPercent(range.position)
      );
    });
    const place = useSharedValue(0);
    useEffect(() => {
      place.set(withTiming(position, { duration }));
    }, [position, duration, place]);
    const slide = useAnimatedStyle(() => ({ left: `${place.get()}%` }));
    return (
      <View style={{ justifyContent: 'center' }}>
        <Card
          color="black02"
          height={styleValue(range.staticRangeCardHeight)}
          backgroundImage={range.backgroundImage}
          resizeMode="stretch"
        />
        {/* narrower than the band by the width of the marker, so that the marker never sticks out */}
        <View style={[styles.track, { right: iconSize(size) }]}>
          <Animated.View style={[styles.marker, slide]}>
            {/* the blank label draws a plain disc if the picture cannot be loaded */}
            <Icon src={range.iconSrc} label=" " size={size} sameForLight={range.isIconSameForLight} />
          </Animated.View>
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  track: { position: 'absolute', top: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  marker: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
