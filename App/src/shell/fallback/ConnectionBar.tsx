import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from '@/data/store/useStore';
import { Spoken } from '@/design-system/basics/Spoken';
import { Text } from '@/design-system/basics/Text';
import { useFootHeight } from '@/design-system/frame/Foot';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Connection } from './connection';

/** High enough to leave the tabs free. */
const ABOVE = 84;
const GAP = 8;

const words: Partial<Record<Connection, string>> = { back: 'Back Online', lost: 'Internet Not Found' };

/** Tells that the connection was just lost, or is back, or brings no prices. Touches go through to the page. */
export function ConnectionBar({ connection }: { connection: Connection }) {
  const { card } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const foot = useFootHeight();
  const isBack = connection === 'back';
  const arePricesOld = useStore((_, entry) => entry('arePricesOld') === true);
  const text = words[connection] ?? (arePricesOld && connection === 'online' && 'Prices are out of date');
  return (
    <Spoken words={text} style={[styles.layer, { bottom: Math.max(bottom + ABOVE, foot + GAP) }]}>
      {text && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOut.delay(500)}
          style={[styles.bar, { backgroundColor: isBack ? '#a8e110' : card.error }]}
        >
          <Text variant="label1" weight={700} color={isBack ? 'black01' : 'white_white'}>
            {text}
          </Text>
        </Animated.View>
      )}
    </Spoken>
  );
}

const styles = StyleSheet.create({
  // has a fixed height, because a bar needs its place until it has faded out
  layer: { position: 'absolute', left: 0, right: 0, height: 36, alignItems: 'center', pointerEvents: 'none' },
  bar: { height: 36, justifyContent: 'center', borderRadius: 18, paddingHorizontal: 20 },
});
