import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { momentText, type PriceLook, priceText } from '@/charts/model/texts';
import { SharedText } from '@/design-system/basics/SharedText';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Size } from './corners';
import type { Spot } from './reading';

interface CursorProps {
  spot: SharedValue<Spot>;
  isShown: SharedValue<boolean>;
  /** Colour and name of each line, which stand beside its price. */
  lines: readonly { colour: string; name?: string }[];
  size: Size;
  /** Pixels to the right of the lines that the bubble may use, too. */
  beyond: number;
  look: PriceLook;
  hasClock: boolean;
}

const DOT = 16;
/** Widths of the bubble: for one price, and for several with their names. */
const [ALONE, NAMED] = [132, 192];

/** A dot on each line, a guide through them, and a bubble that tells the prices and their time. */
export function Cursor({ spot, isShown, lines, size, beyond, look, hasClock }: CursorProps) {
  const { text, tokens } = useTheme();
  const presence = useAnimatedStyle(() => ({ opacity: withTiming(isShown.get() ? 1 : 0, { duration: 80 }) }));
  const guide = useAnimatedStyle(() => ({ transform: [{ translateX: spot.get().x }] }));
  const isCompared = lines.some(({ name }) => name);
  const width = isCompared ? NAMED : ALONE;
  const place = useAnimatedStyle(() => {
    const most = size.width + beyond - width;
    return { transform: [{ translateX: Math.max(0, Math.min(most, spot.get().x - width / 2)) }] };
  });
  const moment = useDerivedValue(() => momentText(spot.get().time, hasClock));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[StyleSheet.absoluteFill, presence]}>
      <Animated.View style={guide}>
        <Svg width={1} height={size.height}>
          <Line y2={size.height} stroke={text.white} strokeWidth={1} strokeDasharray="4 4" />
        </Svg>
      </Animated.View>
      {lines.map(({ colour }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
        <Dot key={i} spot={spot} line={i} colour={colour} />
      ))}
      <Animated.View style={[styles.bubble, { width, backgroundColor: tokens['brand04.18'] }, place]}>
        {lines.map(({ colour, name }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
          <View key={i} style={styles.row}>
            {isCompared && <View style={[styles.mark, { backgroundColor: colour }]} />}
            {name && (
              <Text variant="tag" weight={700} color="white_white">
                {name}
              </Text>
            )}
            <Price spot={spot} line={i} look={look} isAlone={!isCompared} />
          </View>
        ))}
        <SharedText sharedValue={moment} variant="tag" weight={700} color="white_white" textAlign="center" />
      </Animated.View>
    </Animated.View>
  );
}

interface PartProps {
  spot: SharedValue<Spot>;
  line: number;
}

function Dot({ spot, line, colour }: PartProps & { colour: string }) {
  const place = useAnimatedStyle(() => {
    const { x, points } = spot.get();
    return { transform: [{ translateX: x }, { translateY: points[line]?.y ?? 0 }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: colour }, place]} />;
}

function Price({ spot, line, look, isAlone }: PartProps & { look: PriceLook; isAlone: boolean }) {
  const price = useDerivedValue(() => {
    const point = spot.get().points[line];
    return point ? priceText(point.price, look) : '';
  });
  return (
    <View style={styles.price}>
      <SharedText
        sharedValue={price}
        variant="label2"
        weight={800}
        color="white_white"
        textAlign={isAlone ? 'center' : 'right'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    left: -DOT / 2,
    top: -DOT / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: '#fff',
  },
  // above the lines, so that it never hides what it tells about
  bubble: { position: 'absolute', bottom: '100%', marginBottom: 6, padding: 6, borderRadius: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 6, height: 6, borderRadius: 3 },
  price: { flex: 1, minWidth: 0 },
});
